using System.Numerics;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Interface;

public class ControlTests
{
    [Fact]
    public void A_click_reaches_every_binding_even_after_one_that_fails()
    {
        var clicks = 0;
        using var game = new TestGame(scene => scene.AddCanvas("Menu", menu =>
        {
            var button = menu.AddButton("Jugar", new(300, -100), "kit/button-leaf", "kit/icon-play");
            button.Clicked += () => throw new InvalidOperationException("a mistake in a scene");
            button.Clicked += () => clicks++;
        }));
        game.ExpectError("a mistake in a scene");

        game.Press("Jugar");

        Assert.Equal(1, clicks);
    }
}

using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class VavoruvTests
{
    [Theory]
    [InlineData("Idle_", "Idle_")]
    [InlineData("Correr_", "Correr_")]
    [InlineData("Hablar_", "Hablar_")]
    [InlineData("Saltar_", "Aire_")]
    public void He_goes_on_with_what_he_does_and_a_jump_leads_into_the_air(string asked, string end)
    {
        Animator right = null!, left = null!;
        using var game = new TestGame(scene => (right, left) = (scene.Add("Right").AddVavoruv(), scene.Add("Left").AddVavoruv()));
        right.Play(asked + "D");
        left.Play(asked + "I");
        game.Play(1);
        Assert.Equal((end + "D", end + "I"), (right.State, left.State));
    }
}

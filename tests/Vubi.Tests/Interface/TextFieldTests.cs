/*
 * Checks that typed characters go to the text field pressed last, and that editing, the length
 * limit and the placeholder behave while the text comes in one character a frame.
 */
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Interface;

public class TextFieldTests
{
    [Fact]
    public void What_is_typed_goes_to_the_field_touched_last()
    {
        using var game = new TestGame(scene => scene.AddCanvas("Profile", canvas =>
        {
            canvas.AddTextField("Name", new(0, 200), 500, "Ana");
            canvas.AddTextField("Friend", new(0, 0), 500, "Leo").MaximumLength = 4;
        }));
        TextField Field(string name) => game.See(name).Get<TextField>();

        game.Type("x");
        Assert.True(Field("Name").Placeholder.Visible);
        game.Press("Name");
        game.Type("Íñigoo\b");
        game.Press("Friend");
        // The fifth letter exceeds the limit of 4, the surplus backspaces do nothing, and the
        // emoji's two halves are dropped. After the return the x is ignored, though "Zoe" would
        // have room for it.
        game.Type("Lucía\b\b\b\b\b\bZo😀e\rx");

        Assert.Equal(("Íñigo", "Zoe"), (Field("Name").Value, Field("Friend").Value));
        Assert.Equal("Ana", Field("Name").Placeholder.Value);
        Assert.False(Field("Name").Placeholder.Visible);
    }
}

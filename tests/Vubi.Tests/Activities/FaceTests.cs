/*
 * Switches on one object of a scene by hand, lets it play for three seconds and then reads the
 * order in which the pictures were drawn. What is drawn later covers what came earlier, so the
 * named picture has to come before the guide's own.
 */
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class FaceTests
{
    [Theory]
    [InlineData("L17D1R2", "Camera", "Zoom", "flight/heart")]
    [InlineData("L17D1R3", "Behind", "Party", "flight/heart")]
    [InlineData("L17D3R3", "Party", null, "flight/heart")]
    [InlineData("L25D1R2", "Bar", "ProgressBar", "kit/bar-frame")]
    public void Neither_a_party_nor_the_bar_of_magic_covers_him(string scene, string root, string? child, string picture)
    {
        using var game = CourseGame.Open(scene);
        var found = game.Game.Scenes.Find(scene)!.Roots.Single(o => o.Name == root);
        (child is null ? found : found.Child(child)!).SetActive(true);
        game.Game.Show();
        game.Play(3);
        var items = game.Game.Picture!.Items.Select(item => item.Picture.Name).ToList();
        Assert.Contains(picture, items);
        // FindIndex gives -1 when no picture of his is drawn, so this fails as well if he is
        // missing.
        Assert.True(items.LastIndexOf(picture) < items.FindIndex(name => name.StartsWith("vubi/")));
    }
}

/*
 * Plays the way of a new child from the first start to the end of the first part, quits, and
 * starts a second game on the same data folder. The second game must find the child and its
 * progress there, so the order of presses matters: each one relies on the panel or scene that the
 * one before it brought up.
 */
using Vubi.Course;
using Vubi.Course.Profiles;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class FirstWayTests
{
    [Fact]
    public void A_child_finds_the_first_lesson_and_its_progress_is_kept()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        // The block ends the first game before the second one reads the folder.
        using (var game = new TestGame(SceneList.All, data: folder))
        {
            game.Arrive("HomeScreen");
            game.Press("Close");
            game.Press("Children");
            game.Press("Player2");
            game.Press("Name2");
            game.Type("Ana");
            game.Press("Girl2");
            game.Press("Older2");
            game.Press("Face3");
            game.Press("EditorDone");
            game.Play(0.5);
            Assert.Equal("¡Hola, Ana!", game.Game.Instance<SocialScript>()!.PlayerNameRecord.Value);

            game.Press("RecordPlay");
            game.Play(0.5);
            game.Press("Book1");
            game.Arrive("L1_Map");
            game.Press("Lesson1");
            game.Arrive("L1D1R1");
            // Leaving through the pause completes nothing, so Lesson1 must lead to L1D1R1 again.
            game.Press("PauseButton");
            game.Play(0.5);
            game.Press("Exit");
            game.Arrive("L1_Map");
            game.Press("Lesson1");
            game.Arrive("L1D1R1");
            // PlayOn is repeated until it answers with the map, which comes at the end of the
            // part.
            var child = new Child(game);
            while (child.PlayOn() != "L1_Map") ;
            Assert.Contains(game.Game.Voices.Sounding, sound => sound.Playing && sound.Object.Name == "Voice");
            game.Press("MuyBienClose");
            game.Press("Back");
            game.Arrive("HomeScreen");
            game.Press("BooksBack");
            game.Press("Exit");
            Assert.True(game.Game.HasQuit);
        }

        using var later = new TestGame(SceneList.All, data: folder);
        later.Arrive("HomeScreen");
        // The welcome was closed in the first game, so Play can be pressed without a Close before
        // it.
        Assert.False(later.Sees("panelIntroAndriod"));
        later.Press("Play");
        later.Play(0.5);
        later.Press("Book1");
        later.Arrive("L1_Map");
        later.Press("MuyBienClose");
        later.Press("Lesson1");
        // Arriving at the second part instead of L1D1R1 shows that the finished part was saved.
        later.Arrive("L1D2R1");
        later.Game.Quit();
        Directory.Delete(folder, recursive: true);
    }
}

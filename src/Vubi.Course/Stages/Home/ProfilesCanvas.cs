/*
 * Builds a canvas with three pages that take turns: the list of children, the editor and the
 * record of one child. Build holds the way between them, while AddList, AddEditor and AddRecord
 * lay out a page, put its parts into SocialScript's fields and call the actions they were given. A
 * free place in the list leads to the editor, a taken one is chosen and leads to its record.
 * SocialScript.PlayerNumber carries the child from page to page; it counts from 0, object names
 * from 1.
 */
using System.Numerics;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Home;

/// <summary>Three faces to choose from. Behind each are its stars, and a page to change name, age and face.</summary>
static class ProfilesCanvas
{
    /// <summary>
    /// A face's place here is its number: social.Avatar is filled in this order, and the editor
    /// passes the index to PlayerImageSelect. Putting a face in between would shift the numbers of
    /// those after it. The editor doesn't offer index 0.
    /// </summary>
    static readonly string[] Faces = ["none", "girl1", "boy1", "girl2", "boy2", "girl3", "boy3", "girl4", "boy4"];

    public static SceneObject Build(Scene scene, CanvasMenuController menu, SocialScript social, Action play) =>
        scene.AddCanvas("canvasProfile", canvas =>
        {
            SceneObject list = null!, editor = null!, record = null!;
            // Goes through all three pages, so it must not run before each has been assigned; a
            // null among them would throw.
            void Show(SceneObject shown)
            {
                foreach (var page in (SceneObject[])[list, editor, record])
                    page.SetActive(page == shown);
            }

            social.Avatar = [.. Faces.Select(face => scene.Game.Pictures["avatars/" + face])];
            social.AnyFace = scene.Game.Pictures["avatars/star"];
            Action[] check = [social.CheckPlayer1, social.CheckPlayer2, social.CheckPlayer3];
            // Saves after the check, so that what is saved includes the choice.
            void Choose(int s)
            {
                check[s]();
                social.SaveAll();
            }

            var details = new SceneObject[3];
            // Sets PlayerNumber first, because Back and Done of the editor read it later to know
            // whom they are about. The details hold one set of fields for each child, and just
            // this child's set is shown.
            void Edit(int child)
            {
                social.PlayerNumber = child;
                for (var s = 0; s < 3; s++)
                    details[s].SetActive(s == child);
                // The preview starts from the face in the list, not from a picture of its own.
                social.PlayerAvatar.Picture = social.PlayerButtonImage[child].Picture;
                Show(editor);
            }

            list = AddList(canvas, social, s =>
            {
                // A free place is not chosen yet; that waits for Done, so Back can still leave it
                // free.
                if (social.IsFree(s))
                    Edit(s);
                else
                {
                    Choose(s);
                    Show(record);
                }
            }, menu.ProfileBack);
            editor = AddEditor(canvas, social, details, () =>
            {
                // Kept before Undo, so that the next page is picked for the child just edited,
                // whatever Undo does to PlayerNumber.
                var child = social.PlayerNumber;
                social.Undo();
                // Asked after Undo: a place that is free again has no record to show, so the way
                // goes back to the list.
                Show(social.IsFree(child) ? list : record);
            }, () =>
            {
                Choose(social.PlayerNumber);
                Show(record);
            });
            record = AddRecord(canvas, social, () => Edit(social.PlayerNumber), () => Show(list), () =>
            {
                // Turns back to the list before leaving, so the canvas opens with it next time.
                // Then it goes out as the list's back button does, and on to the books.
                Show(list);
                menu.ProfileBack();
                play();
            });
            Show(list);
            canvas.SetActive(false);
        });

    static SceneObject AddList(SceneObject canvas, SocialScript social, Action<int> chosen, Action back) =>
        canvas.Add("List", list =>
        {
            list.AddRibbon(new(0, 390), "¿Quién juega?", "panel-title-sea");
            (social.PlayerButtonImage, social.PlayerNameLabel, social.PlayerStars) = (new Image[3], new Text[3], new Text[3]);
            for (var s = 0; s < 3; s++)
            {
                // The actions below run long after the loop, when s is 3 for all of them, so each
                // turn needs its own child. The cards stand at x = -520, 0 and 520.
                var (child, x) = (s, -520 + 520 * s);
                list.AddImage("Card", new(x, -60), "kit/panel", new(460, 620));
                var face = list.AddPictureButton($"Player{s + 1}", new(x, 20), new(380), "avatars/none", () => chosen(child));
                social.PlayerButtonImage[s] = face.Image;
                social.PlayerNameLabel[s] = list.AddText("Name", new(x, -260), new(400, 120), "", 76);
                list.Add("Stars", new(x, -255), stars =>
                {
                    stars.AddImage("Star", new(-50, 5), "kit/star", new(110));
                    social.PlayerStars[child] = stars.AddText("Count", new(55, 0), new(100, 110), "", 90);
                });
            }
            list.AddRoundButton("ProfileBack", new(-850, 430), "sky", "back", 160, back);

            // One UnlockLevel serves both corners, so what they report comes together in one
            // place.
            var unlock = list.Add("UnlockLevel").Add<UnlockLevel>(u =>
            {
                (u.socialScript, u.levelStat, u.level) = (social, 33, 297);
                u.enabledhack = u.Object.Add<SoundSource>(s => (s.Clip, s.Group) = (list.Game.Sounds["effects/magic"], Volumes.Of(list.Game).Effects));
            });
            Unlock Corner(string name, float x) => list.AddRoom(name, new(x, -480), new(200, 120)).Add<Unlock>(u => u.unlockLevel = unlock);
            var (left, right) = (Corner("UnlockA", -860), Corner("UnlockB", 860));
            // The left corner calls unlockA and the right one unlockB; with the same method on
            // both, the other would never be called from here.
            left.onLongPress += left.unlockA;
            right.onLongPress += right.unlockB;
        });

    /// <summary>
    /// Preview, faces, Back and Done serve all children. Name, gender and age are built three
    /// times, as SocialScript has its own methods and fields for each child. The caller passes
    /// details with empty places, and they are filled here.
    /// </summary>
    static SceneObject AddEditor(SceneObject canvas, SocialScript social, SceneObject[] details, Action back, Action done) =>
        canvas.Add("Editor", editor =>
        {
            editor.PopsUp();
            editor.AddImage("Paper", default, "kit/panel", new(1700, 960));
            social.PlayerAvatar = editor.AddImage("Preview", new(-540, 240), "avatars/none", new(340));
            for (var face = 1; face < Faces.Length; face++)
            {
                // Four faces to a row: face 5 has x = 4 and begins the lower one at (-190, 70).
                // There is room for eight; a ninth would land on that same place.
                var (x, index) = (face - 1, face);
                editor.AddPictureButton("Face" + face, new(-190 + x % 4 * 260, x < 4 ? 320 : 70), new(230), "avatars/" + Faces[face], () => social.PlayerImageSelect(index));
            }

            (social.PlayerNameText, social.PlayerPlaceHoldName, social.PlayerAgeText, social.Genero) = (new Text[3], new Text[3], new Text[3], new Button[6]);
            // Each array is in the children's order, so one index picks the action that belongs to
            // the fields beside it.
            Action[] boy = [social.Player1M, social.Player2M, social.Player3M], girl = [social.Player1F, social.Player2F, social.Player3F];
            Action[] older = [social.Edad1Sum, social.Edad2Sum, social.Edad3Sum], younger = [social.Edad1Rest, social.Edad2Rest, social.Edad3Rest];
            for (var s = 0; s < 3; s++)
            {
                // A copy for the actions that run later, as s goes on changing.
                var child = s;
                details[s] = editor.Add($"Child{s + 1}", o =>
                {
                    var name = o.AddTextField($"Name{child + 1}", new(0, -125), 1420, "Nombre");
                    name.Pressed += _ => social.OpenKeyboard();
                    (social.PlayerNameText[child], social.PlayerPlaceHoldName[child]) = (name.Typed, name.Placeholder);
                    // Genero holds two buttons for each child, the boy first: child 1 has places 2
                    // and 3.
                    social.Genero[2 * child] = o.AddRoundButton($"Boy{child + 1}", new(-615, -320), "sky", "boy", 190, boy[child]);
                    social.Genero[2 * child + 1] = o.AddRoundButton($"Girl{child + 1}", new(-405, -320), "coral", "girl", 190, girl[child]);
                    o.AddRoundButton($"Younger{child + 1}", new(-160, -320), "stone", "minus", 130, younger[child]);
                    social.PlayerAgeText[child] = o.AddText("Age", new(0, -300), new(170, 130), "", 120);
                    o.AddText("Years", new(0, -385), new(200, 70), "años", 56);
                    o.AddRoundButton($"Older{child + 1}", new(160, -320), "stone", "plus", 130, older[child]);
                });
            }
            editor.AddRoundButton("EditorBack", new(-850, 430), "sky", "back", 160, back);
            social.EditorDone = editor.AddRoundButton("EditorDone", new(595, -315), "leaf", "ok", 230, done);
        });

    /// <summary>
    /// Lays out empty places: face, name and stars start neutral, and SocialScript holds the parts
    /// to fill them in for the chosen child.
    /// </summary>
    static SceneObject AddRecord(SceneObject canvas, SocialScript social, Action edit, Action back, Action play) =>
        canvas.Add("Record", record =>
        {
            var pictures = record.Game.Pictures;
            // SocialScript gets these by index, from 0 for star-empty to 5 for star-chapter, so
            // the order must not change.
            social.Stars = [.. new[] { "star-empty", "star-half", "star", "star-closed", "star-chapter-closed", "star-chapter" }.Select(star => pictures["kit/" + star])];
            record.PopsUp();
            record.AddImage("Paper", new(0, -110), "kit/panel", new(1700, 800));
            social.AvatarCanvasRecord = record.AddImage("Avatar", new(-560, 340), "avatars/none", new(300));
            social.PlayerNameRecord = record.AddRibbon(new(70, 390), "", "panel-title-sea");
            // Six lessons in each of six books, one after the other: the fourth star of the third
            // book is 6 * 2 + 3 = 15.
            social.LessonStars = new Image[36];
            for (var book = 0; book < 6; book++)
            {
                // Two columns and three rows. The whole division must come before the product:
                // book = 3 gives 3 / 2 = 1, so the corner is (110, -130).
                var corner = new Vector2(book % 2 == 0 ? -730 : 110, 90 - book / 2 * 220);
                // Takes the cover without stars, index 0, since the lessons' own stars stand
                // beside it.
                record.AddImage("Book", corner, $"shell/book{book + 1}", new Vector2(360, 460) * .4f).Picture = BookCovers.Of(pictures, book + 1)[0];
                for (var i = 0; i < 6; i++)
                    social.LessonStars[6 * book + i] = record.AddImage("Star", corner + new Vector2(130 + 100 * i, 0), "kit/star-closed", new(100));
            }
            record.AddRoundButton("RecordBack", new(-850, 430), "sky", "back", 160, back);
            record.AddRoundButton("Edit", new(560, 400), "stone", "edit", 130, edit);
            record.Add("Go", new(790, 370), o => o.Hops().AddRoundButton("RecordPlay", default, "sun", "play", 240, play));
        });
}

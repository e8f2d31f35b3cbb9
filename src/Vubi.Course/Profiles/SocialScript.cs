using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Services;

namespace Vubi.Course.Profiles;

/// <summary>
/// The children's profiles on the home screen: who they are, who plays, and how many stars each has. What is changed here is
/// kept once its child is chosen, or all are saved.
/// </summary>
public sealed class SocialScript : Component
{
    static readonly Color Chosen = Color.White, NotChosen = Color.White.WithAlpha(0.5f);

    CloudServiceGame cloudServiceGame = null!;
    ScreenKeyboard? Kboard;

    // ---- who plays

    public int PlayerNumber;
    public int PlayerLevel;
    public int PlayerLevelStat;

    // ---- for each child

    public Text[] PlayerNameText = [];
    public Text[] PlayerAgeText = [];

    /// <summary>The names below the faces to choose from.</summary>
    public Text[] PlayerNameLabel = [];

    /// <summary>How many stars a child has won who plays without a name. They stand in the place of the name.</summary>
    public Text[] PlayerStars = [];

    /// <summary>Shows the stored name as long as nothing else is typed.</summary>
    public Text[] PlayerPlaceHoldName = [];

    public Image[] PlayerButtonImage = [];

    /// <summary>Boy and girl, for each child in turn.</summary>
    public Button[] Genero = [];

    public double[] PlayerGender = new double[CloudServiceGame.Children];
    public double[] PlayerImage = new double[CloudServiceGame.Children];
    public double[] PlayerAgeLong = new double[CloudServiceGame.Children];
    public string[] PlayerNameString = ["", "", ""];

    // ---- shared

    /// <summary>The faces; the first means that none is chosen.</summary>
    public Picture[] Avatar = [];

    /// <summary>The face of a child who plays without having chosen one.</summary>
    public Picture AnyFace = null!;

    /// <summary>The avatar chooser's preview.</summary>
    public Image PlayerAvatar = null!;

    /// <summary>Who plays, on their record and in the corner of the home screen.</summary>
    public Image AvatarCanvasRecord = null!, PlayerOnMenu = null!;

    /// <summary>Keeps what was changed. A new child needs a name or a face first.</summary>
    public Button EditorDone = null!;

    public Text PlayerNameRecord = null!;
    public Image[] LessonStars = [];
    public Picture[] Stars = [];

    /// <summary>Shown while signed out, and while signed in.</summary>
    public SceneObject[] Loggin = [];

    public bool logeado;

    string askForName = "";

    protected override void OnStart()
    {
        Game.SetInstance(this);
        cloudServiceGame = Game.Objects.Find("Manager")!.Get<CloudServiceGame>();
        askForName = PlayerPlaceHoldName[0].Value;
        ShowLoggin(cloudServiceGame.loggin);
        Load();
    }

    protected override void OnFrame()
    {
        playerlevelrec();
        if (Kboard is { Visible: false, Done: true })
            Kboard = null;
        for (var s = 0; s < CloudServiceGame.Children; s++)
        {
            PlayerAgeText[s].Value = PlayerAgeLong[s] == 0 ? "?" : PlayerAgeLong[s].ToString(Time.Culture);
            PlayerNameLabel[s].Value = IsFree(s) ? "Nuevo" : PlayerNameString[s];
            PlayerButtonImage[s].Picture = Face(s);
            PlayerStars[s].Object.Parent!.SetActive(PlayerNameString[s] == "" && HasPlayed(s));
            // there is something to see from the first day on
            PlayerStars[s].Value = Math.Max(1, cloudServiceGame.PlayerLevelStat[s]).ToString(Time.Culture);
        }
        EditorDone.Interactable = !IsFree(PlayerNumber);
    }

    /// <summary>Nobody has this place yet. Whoever began to play without telling a name has.</summary>
    internal bool IsFree(int s) => PlayerNameString[s] == "" && PlayerNameText[s].Value.Trim() == "" && PlayerImage[s] == 0 && !HasPlayed(s);

    bool HasPlayed(int s) => cloudServiceGame.PlayerLevel[s] != 0 || cloudServiceGame.PlayerLevelStat[s] != 0;

    Picture Face(int s) => PlayerImage[s] == 0 && !IsFree(s) ? AnyFace : Avatar[(int)PlayerImage[s]];

    // ---- choosing

    public void CheckPlayer1() => Select(0);
    public void CheckPlayer2() => Select(1);
    public void CheckPlayer3() => Select(2);

    public void Check()
    {
        CheckPlayer1();
        CheckPlayer2();
        CheckPlayer3();
    }

    void Select(int s)
    {
        ResetStars();
        PlayerSelectSave(s);
        PlayerLevel = cloudServiceGame.PlayerLevel[s];
        PlayerLevelStat = cloudServiceGame.PlayerLevelStat[s];
        playerlevelrec();
        cloudServiceGame.PlayerselectLoad();
        ChangeImageCanvasRecord();
        SaveTypedName(s);
        cloudServiceGame.SavePlayer(s, PlayerAgeLong[s], PlayerGender[s], PlayerImage[s]);
        ChangeName();
    }

    public void PlayerSelectSave(int x)
    {
        PlayerNumber = x;
        Game.Preferences.Set("PlayerSelected", x);
    }

    public void ChangeImageCanvasRecord() => AvatarCanvasRecord.Picture = PlayerOnMenu.Picture = Face(PlayerNumber);

    public void ChangeName() => PlayerNameRecord.Value = PlayerNameString[PlayerNumber] is "" ? "¡Hola!" : $"¡Hola, {PlayerNameString[PlayerNumber]}!";

    /// <summary>An empty field leaves the name as it was.</summary>
    void SaveTypedName(int s)
    {
        var typed = PlayerNameText[s].Value.Trim();
        if (typed == "")
            return;
        PlayerNameString[s] = typed;
        cloudServiceGame.SaveName(s, PlayerNameString[s]);
    }

    // ---- changing a profile

    public void PlayerImageSelect(int x)
    {
        PlayerImage[PlayerNumber] = x;
        PlayerAvatar.Picture = Avatar[x];
        cloudServiceGame.SaveAvatar(PlayerNumber, x);
    }

    public void Edad1Sum() => ChangeAge(0, 1);
    public void Edad2Sum() => ChangeAge(1, 1);
    public void Edad3Sum() => ChangeAge(2, 1);
    public void Edad1Rest() => ChangeAge(0, -1);
    public void Edad2Rest() => ChangeAge(1, -1);
    public void Edad3Rest() => ChangeAge(2, -1);

    void ChangeAge(int s, int by) => PlayerAgeLong[s] = Math.Max(0, PlayerAgeLong[s] + by);

    public void Player1M() => SetGender(0, 0);
    public void Player2M() => SetGender(1, 0);
    public void Player3M() => SetGender(2, 0);
    public void Player1F() => SetGender(0, 1);
    public void Player2F() => SetGender(1, 1);
    public void Player3F() => SetGender(2, 1);

    /// <summary>Boy and girl both stand out as long as none is chosen.</summary>
    void SetGender(int s, int gender)
    {
        PlayerGender[s] = gender;
        for (var g = 0; g < 2; g++)
        {
            var button = Genero[2 * s + g];
            button.Image.Color = button.Icon!.Color = g == gender || gender == CloudServiceGame.NoGender ? Chosen : NotChosen;
        }
    }

    /// <summary>Takes back what was changed and not kept. Whoever played before plays on.</summary>
    internal void Undo()
    {
        Forget(PlayerNumber);
        Refresh();
    }

    public void OpenKeyboard() => Kboard = new ScreenKeyboard();
    public void OpenKeyboardNumber() => Kboard = new ScreenKeyboard();

    // ---- keeping all of them

    /// <summary>Saves ages, genders and avatars of all children.</summary>
    public void CheckPlayers()
    {
        for (var s = 0; s < CloudServiceGame.Children; s++)
            cloudServiceGame.SavePlayer(s, PlayerAgeLong[s], PlayerGender[s], PlayerImage[s]);
    }

    /// <summary>Saves everything, and who plays with which progress.</summary>
    public void SaveAll()
    {
        if (logeado)
            Game.Cloud.Synchronize();
        for (var s = 0; s < CloudServiceGame.Children; s++)
        {
            cloudServiceGame.SaveProfile(s, PlayerAgeLong[s], PlayerGender[s], PlayerImage[s], logeado);
            SaveTypedName(s);
        }
        Game.Preferences.Set("PlayerSelected", PlayerNumber);
        Game.Preferences.Set("PlayerLevel", PlayerLevel);
        Game.Preferences.Set("PlayerLevelStat", PlayerLevelStat);
    }

    /// <summary>Shows the children as the store knows them, and who of them plays.</summary>
    public void Load()
    {
        for (var s = 0; s < CloudServiceGame.Children; s++)
        {
            PlayerNameString[s] = cloudServiceGame.PNombre[s];
            if (PlayerNameString[s] != "")
                PlayerPlaceHoldName[s].Value = PlayerNameString[s];
            PlayerAgeLong[s] = cloudServiceGame.PEdad[s];
            SetGender(s, cloudServiceGame.PGenero[s] switch { 0 => 0, 1 => 1, _ => CloudServiceGame.NoGender });
            if ((int)cloudServiceGame.PAvatar[s] is > 0 and var avatar && avatar < Avatar.Length)
                PlayerImage[s] = avatar;
        }
        PlayerNumber = Game.Preferences.Int("PlayerSelected");
        if (!CloudServiceGame.IsChild(PlayerNumber))
        {
            PlayerSelectSave(0);
            cloudServiceGame.CopySelected();
        }
        PlayerLevel = Game.Preferences.Int("PlayerLevel");
        PlayerLevelStat = Game.Preferences.Int("PlayerLevelStat");
        ChangeImageCanvasRecord();
    }

    // ---- erasing

    /// <summary>Erases all children and settings, here and in the cloud.</summary>
    public void clearkey()
    {
        cloudServiceGame.EraseAll();
        for (var s = 0; s < CloudServiceGame.Children; s++)
            Forget(s);
        ResetStars();
        Load();
    }

    /// <summary>Erases the third child alone.</summary>
    public void clearkeyperfil3()
    {
        cloudServiceGame.Erase(2);
        Forget(2);
    }

    /// <summary>Shows what the store holds now, after somebody has written into the preferences.</summary>
    internal void Refresh()
    {
        cloudServiceGame.Read();
        cloudServiceGame.CopySelected();
        ResetStars();
        Load();
    }

    void Forget(int s)
    {
        PlayerNameText[s].Value = "";
        PlayerPlaceHoldName[s].Value = askForName;
        PlayerImage[s] = 0;
    }

    // ---- the stars of the child who plays

    public void ResetStars()
    {
        for (var i = 0; i < LessonStars.Length; i++)
            LessonStars[i].Picture = Stars[i < 33 ? 3 : 4];
    }

    /// <summary>A star for each finished lesson, a part of one for the lesson at hand, and the chapters that are reached.</summary>
    public void playerlevelrec()
    {
        if (PlayerLevel is < 1 or > 300)
            return;
        var finished = Math.Min(PlayerLevel / 9, 33);
        for (var i = 0; i < finished; i++)
            LessonStars[i].Picture = Stars[2];
        if (finished < 33)
            LessonStars[finished].Picture = Stars[PlayerLevel % 9 / 3];
        for (var i = 33; i <= Math.Min(PlayerLevel - 297 + 33, 35); i++)
            LessonStars[i].Picture = Stars[5];
    }

    // ---- signing in

    public void LogginStart() => Run(_Loggin());

    /// <summary>Asks twice: an account may take its moment.</summary>
    Steps _Loggin()
    {
        cloudServiceGame.Loggin();
        yield return Wait.Seconds(1);
        cloudServiceGame.Loggin();
    }

    public void LogginOut() => cloudServiceGame.LoggOut();

    internal void ShowLoggin(bool signedIn)
    {
        Loggin[0].SetActive(!signedIn);
        Loggin[1].SetActive(signedIn);
        logeado = signedIn;
    }
}

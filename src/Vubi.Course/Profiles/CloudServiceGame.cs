using Vubi.Runtime.Objects;

namespace Vubi.Course.Profiles;

/// <summary>
/// The three children of this device and how far they have come. Every change goes to the preferences, and to the cloud
/// while the device is signed in. Child s has the keys "Player(s+1)...".
/// </summary>
public sealed class CloudServiceGame : Component
{
    public const int Children = 3;

    /// <summary>The gender as long as nobody has chosen one. A boy is 0, a girl 1.</summary>
    public const int NoGender = -1;

    /// <summary>For trying things out: the selected child has finished nearly everything, and the cloud isn't told of it.</summary>
    public bool debug;

    public int playerSelect;
    public int[] PlayerLevel = new int[Children];
    public int[] PlayerLevelStat = new int[Children];
    public string[] PNombre = ["", "", ""];
    public double[] PGenero = new double[Children];
    public double[] PAvatar = new double[Children];
    public double[] PEdad = new double[Children];

    /// <summary>The device is signed in: what is saved goes to the cloud, too.</summary>
    public bool loggin;

    public bool isAuthenticated;

    /// <summary>Where the profiles are shown.</summary>
    SocialScript HomeScreen => Game.Objects.Find("GameController")!.Get<SocialScript>();

    static string Key(int child, string what) => $"Player{child + 1}{what}";

    static readonly string[] Progress = ["Level", "LevelStat"], Profile = ["Name", "Edad", "Sexo", "Image"];

    protected override void OnEnabled() => Game.Cloud.Synchronized += OnSynchronizeComplete;

    protected override void OnDisabled() => Game.Cloud.Synchronized -= OnSynchronizeComplete;

    protected override void OnStart()
    {
        LoadGame();
        if (!debug)
            return;
        SaveLevel(299);
        SaveLevelStat(36);
    }

    // ---- save

    public void PlayerselectLoad() => playerSelect = Game.Preferences.Int("PlayerSelected");

    /// <summary>The selected child's progress. It is written as it comes: the caller sees to it that it never goes down.</summary>
    public void SaveLevel(int x) => SaveProgress("Level", PlayerLevel, x);

    /// <summary>The selected child's finished lessons.</summary>
    public void SaveLevelStat(int x) => SaveProgress("LevelStat", PlayerLevelStat, x);

    void SaveProgress(string what, int[] values, int x)
    {
        PlayerselectLoad();
        if (!IsChild(playerSelect))
            return;
        values[playerSelect] = x;
        Game.Preferences.Set(Key(playerSelect, what), x);
        Game.Preferences.Set("Player" + what, x);
        if (loggin && !debug)
            Game.Cloud.Set(Key(playerSelect, what), x);
    }

    public void SaveName(int Player, string Nombre)
    {
        if (!IsChild(Player))
            return;
        PNombre[Player] = Nombre;
        Game.Preferences.Set(Key(Player, "Name"), Nombre);
        if (loggin)
            Game.Cloud.Set(Key(Player, "Name"), Nombre);
    }

    /// <summary>Only remembered: the face is stored with the rest of the profile.</summary>
    public void SaveAvatar(int Player, double Avatar)
    {
        if (IsChild(Player))
            PAvatar[Player] = Avatar;
    }

    public void SavePlayer1(double Edad, double Genero, double Avatar) => SavePlayer(0, Edad, Genero, Avatar);
    public void SavePlayer2(double Edad, double Genero, double Avatar) => SavePlayer(1, Edad, Genero, Avatar);
    public void SavePlayer3(double Edad, double Genero, double Avatar) => SavePlayer(2, Edad, Genero, Avatar);

    internal void SavePlayer(int child, double Edad, double Genero, double Avatar)
    {
        (PGenero[child], PEdad[child]) = (Genero, Edad);
        SaveProfile(child, Edad, Genero, Avatar, loggin);
    }

    internal void SaveProfile(int child, double edad, double genero, double avatar, bool inCloud)
    {
        foreach (var (what, value) in new[] { ("Edad", edad), ("Sexo", genero), ("Image", avatar) })
        {
            Game.Preferences.Set(Key(child, what), (int)value);
            if (inCloud)
                Game.Cloud.Set(Key(child, what), value);
        }
    }

    internal static bool IsChild(int child) => child is >= 0 and < Children;

    // ---- load

    public void LoadGame()
    {
        if (loggin)
            Merge();
        else
            Read();
    }

    /// <summary>Takes everything as the device has it.</summary>
    internal void Read()
    {
        var device = Game.Preferences;
        for (var s = 0; s < Children; s++)
        {
            PlayerLevel[s] = device.Int(Key(s, "Level"));
            PlayerLevelStat[s] = device.Int(Key(s, "LevelStat"));
            PNombre[s] = device.Text(Key(s, "Name"));
            PEdad[s] = device.Int(Key(s, "Edad"));
            PGenero[s] = device.Int(Key(s, "Sexo"), NoGender);
            PAvatar[s] = device.Int(Key(s, "Image"));
        }
    }

    /// <summary>Brings device and cloud together: the further progress counts, and the cloud's profile.</summary>
    void Merge()
    {
        var (device, cloud) = (Game.Preferences, Game.Cloud);
        for (var s = 0; s < Children; s++)
        {
            PlayerLevel[s] = Further(Key(s, "Level"));
            PlayerLevelStat[s] = Further(Key(s, "LevelStat"));
            // what the cloud has never heard of stays as it is here
            if (cloud.Has(Key(s, "Name")))
                device.Set(Key(s, "Name"), cloud.Text(Key(s, "Name")));
            foreach (var what in (string[])["Edad", "Sexo"])
                if (cloud.Has(Key(s, what)))
                    device.Set(Key(s, what), (int)cloud.Number(Key(s, what)));
            PNombre[s] = device.Text(Key(s, "Name"));
            PEdad[s] = device.Int(Key(s, "Edad"));
            PGenero[s] = device.Int(Key(s, "Sexo"), NoGender);
            if ((int)cloud.Number(Key(s, "Image")) is not 0 and var avatar)
            {
                PAvatar[s] = avatar;
                device.Set(Key(s, "Image"), avatar);
            }
        }
        CopySelected();
        HomeScreen.Load();
    }

    int Further(string key)
    {
        var (here, there) = (Game.Preferences.Int(key), (int)Game.Cloud.Number(key));
        if (there > here)
            Game.Preferences.Set(key, there);
        else if (!debug)
            Game.Cloud.Set(key, here);
        return Math.Max(here, there);
    }

    /// <summary>The maps read the selected child's progress from keys of its own. An old value there could lower the new one.</summary>
    internal void CopySelected()
    {
        PlayerselectLoad();
        if (!IsChild(playerSelect))
            return;
        Game.Preferences.Set("PlayerLevel", PlayerLevel[playerSelect]);
        Game.Preferences.Set("PlayerLevelStat", PlayerLevelStat[playerSelect]);
    }

    // ---- sign in and out

    public void Loggin()
    {
        Game.Log.Write("Loggin");
        AuthenticateUser();
    }

    void AuthenticateUser()
    {
        Game.SignIn.SignIn();
        isAuthenticated = Game.SignIn.SignedIn;
        loggin = isAuthenticated;
        if (isAuthenticated)
        {
            Game.Log.Write("SI-Authenticated");
            Game.Preferences.Set("Loggin", 1);
            HomeScreen.ShowLoggin(true);
            Game.Cloud.Synchronize();
        }
        else
            Game.Log.Write("NO-Authenticated");
        LoadGame();
    }

    /// <summary>Signs out; what is saved stays, here and in the cloud.</summary>
    public void LoggOut()
    {
        if (!Game.SignIn.SignedIn)
            return;
        Game.SignIn.SignOut();
        Game.Preferences.Set("Loggin", 0);
        loggin = false;
        HomeScreen.ShowLoggin(false);
        Game.Log.Write("Is authenticated: " + isAuthenticated);
    }

    void OnSynchronizeComplete(bool success)
    {
        Game.Log.Write("Received synchronize finish callback.");
        Game.Log.Write("Status: " + success);
    }

    // ---- erase

    public void RemoveKeyCloud() => RemoveFromCloud(Progress);

    void RemoveFromCloud(string[] what)
    {
        foreach (var key in what)
            for (var s = 0; s < Children; s++)
                Game.Cloud.Remove(Key(s, key));
    }

    /// <summary>Erases everything of all children, here and in the cloud, and the settings with it.</summary>
    internal void EraseAll()
    {
        RemoveFromCloud([.. Progress, .. Profile]);
        Game.Preferences.DeleteAll();
        Read();
    }

    /// <summary>Erases one child on this device.</summary>
    internal void Erase(int child)
    {
        foreach (var what in (string[])[.. Progress, .. Profile])
            Game.Preferences.Delete(Key(child, what));
    }
}

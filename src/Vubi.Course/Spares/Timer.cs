using System.Globalization;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Remembers a moment, and how long ago it was when the scene began.</summary>
public sealed class Timer : Component
{
    const string Key = "sysString";

    /// <summary>The hours that <see cref="checkTime"/> asks for.</summary>
    public int hours;

    public DateTime currentDate { get; private set; }
    public DateTime oldDate { get; private set; }
    public TimeSpan difference { get; private set; }

    protected override void OnCreated()
    {
        currentDate = Time.Clock();
        if (!long.TryParse(Game.Preferences.Text(Key), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var packed))
            return;
        try
        {
            oldDate = DateTime.FromBinary(packed);
            difference = currentDate - oldDate;
        }
        catch (ArgumentException)
        {
            // no moment has this number: as if none was kept
        }
    }

    /// <summary>Whole days don't count.</summary>
    public bool checkTime() => difference.Hours >= hours;

    public void SetTime()
    {
        var now = Time.Clock();
        Game.Preferences.Set(Key, now.ToBinary().ToString(CultureInfo.InvariantCulture));
        Game.Log.Write("Saving this time to prefs: " + now.ToString(Time.Culture));
    }
}

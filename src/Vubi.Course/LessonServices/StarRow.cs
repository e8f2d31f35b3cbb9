using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>As many stars as there is to do; each lights up when its part is done. A child sees how much is left.</summary>
public sealed class StarRow : Component
{
    int lit;

    /// <summary>The lit stars, over the empty ones.</summary>
    public SceneObject[] stars = [];

    /// <summary>What is heard as each lights up.</summary>
    public Clip[] chimes = [];

    /// <summary>Springs up, even if it has left the picture before.</summary>
    public void Come()
    {
        Object.SetActive(true);
        Object.Get<Animator>().Fire("In");
    }

    public void Leave() => Object.Get<Animator>().Fire("Out");

    /// <summary>They run together into the star of the day.</summary>
    public void Merge() => Object.Get<Animator>().Fire("Star");

    public void Light()
    {
        stars[lit].SetActive(true);
        Game.Voices.PlayOnce(this, chimes[lit++], .6f, Volumes.Of(Game).Effects);
    }
}

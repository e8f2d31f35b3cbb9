namespace Vubi.Course.Chapters;

/// <summary>In the last two chapters he is gone before the way behind Vavoruv closes.</summary>
public abstract class LateRiriController : RiriController
{
    protected override Exit TimesOf(int region) => region == 1 ? new(Path: 1, Barrier: 1, Controls: 2) : new(Path: 2, Barrier: 3, Controls: 4);
}

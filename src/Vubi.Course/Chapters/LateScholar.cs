namespace Vubi.Course.Chapters;

/// <summary>Vavoruv in the later chapters: the log says when he talks, and which way.</summary>
public abstract class LateScholar : Scholar
{
    public override void Hablar()
    {
        Game.Log.Write("hablar");
        Game.Log.Write(facingRight ? "der" : "izq");
        base.Hablar();
    }
}

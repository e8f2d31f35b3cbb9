namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 1: the syllables once more, then words or sentences that light up while the guide reads them.</summary>
public abstract class ReadingDirector : DrillDirector;

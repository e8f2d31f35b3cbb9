namespace Vubi.Course.Activities;

/// <summary>For most of the first lessons: he has a word for the child, and the book closes before the party.</summary>
public abstract class FirstWordsAloud : WordsAloud
{
    protected override Steps Close() => CloseBeforeParty(Pick(farewell, 0), Pick(farewell, 1));
}

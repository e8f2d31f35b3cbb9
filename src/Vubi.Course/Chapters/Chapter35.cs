/*
 * Gives chapter 35 its number and otherwise keeps to the shared chapter script; the types below
 * add nothing to their bases.
 */
namespace Vubi.Course.Chapters;

/// <summary>Chapter 35, on the mountain in a thunderstorm.</summary>
public sealed class SoundManagerL35 : ChapterDirector
{
    protected override int Chapter => 35;

    /// <summary>
    /// Logs at the call, then hands on the base's steps.
    /// </summary>
    protected override Steps Parrafo1()
    {
        Game.Log.Write("aqui");
        return base.Parrafo1();
    }
}

public sealed class ParrafosPerdidosL35 : LostParagraphs;

public sealed class Vavoruv_PlayerControllerL35 : LateScholar;

public sealed class Riri_ControllerL35 : LateRiriController;

public sealed class Vavoruv_Riri_ControllerL35 : RiriContacts;

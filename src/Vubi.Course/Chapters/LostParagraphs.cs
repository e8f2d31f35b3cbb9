using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>
/// Sits on Vavoruv. Where he reaches a lost paragraph the chapter's text is read: first it is listened to, then repeated, and
/// then the child reads it alone.
/// </summary>
public abstract class LostParagraphs : Component
{
    /// <summary>The paragraphs' names end with 1, 2 and 3.</summary>
    public const string Paragraph = "Parrafo";

    bool found;

    public ChapterDirector soundManager = null!;

    /// <summary>Of each paragraph: it is solid until it is taken, and then its animator begins.</summary>
    public Collider[] boxColliderParrafo = [];
    public Animator[] animatorParrafo = [];
    public ParticleSystem[] particleSystemParrafo = [];

    public SoundSource soundParrafo = null!;

    /// <summary>Vavoruv's steps.</summary>
    public SoundSource FxMix4Foot = null!;

    protected override void OnContactEnter(Contact contact)
    {
        switch (contact.Other.Name)
        {
            case Paragraph + "1" when !found:
                found = true;
                Run(_Parte1());
                break;
            case Paragraph + "2":
                Take(2);
                break;
            case Paragraph + "3":
                Take(3);
                break;
        }
    }

    /// <summary>The first one glows for a while before it is read.</summary>
    Steps _Parte1()
    {
        yield return Wait.Seconds(5);
        Take(1);
    }

    void Take(int paragraph)
    {
        // one that is touched while another is read waits for its turn
        if (soundManager.Reading)
        {
            found = false;
            return;
        }
        SetMode(paragraph);
        Game.Instance<Scholar>()!.clickUp();
        FxMix4Foot.Stop();
        soundManager.Parrafo(paragraph);
        soundParrafo.Play();
        boxColliderParrafo[paragraph - 1].Enabled = false;
        animatorParrafo[paragraph - 1].Enabled = true;
        particleSystemParrafo[paragraph - 1].Play();
    }

    /// <summary>Who reads: Vavoruv, both in turn, or the child alone.</summary>
    protected virtual void SetMode(int paragraph)
    {
        soundManager.recAndPlay = paragraph > 1;
        if (paragraph != 2)
            soundManager.vavoruvHabla = paragraph == 1;
    }
}

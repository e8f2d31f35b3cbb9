using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Activities;

/// <summary>Reads the sentences out in a director's place, with his voice and on his board.</summary>
public abstract class OracionesManager : Component
{
    public ReadAloudDirector director = null!;

    /// <summary>Gives back 0 when it has been read.</summary>
    public Routine rutinaOracion(int sentence) => Run(Read(sentence));

    Steps Read(int sentence)
    {
        yield return Run(director.ReadOut(sentence));
        yield return Wait.Result(0);
    }
}

using Vubi.Course.Texts;

namespace Vubi.Course.LessonServices;

/// <summary>Letters that a timeline can light up: a written text, or a row of tiles.</summary>
public interface ILights
{
    void Light(Glow glow);

    void Leave();
}

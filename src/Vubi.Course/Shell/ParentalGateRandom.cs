using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>Before it goes on to what is meant for parents, it asks one of five questions that a young child can't answer.</summary>
public sealed class ParentalGateRandom : Component
{
    public SceneObject[] ParentalGateParents = [], ParentalGatePrivacidad = [], ParentalGateCondiciones = [];

    public void RandomParentalGateParents() => ShowOne(ParentalGateParents);
    public void RandomParentalGatePrivacidad() => ShowOne(ParentalGatePrivacidad);
    public void RandomParentalGateCondiciones() => ShowOne(ParentalGateCondiciones);

    void ShowOne(SceneObject[] panels) => Game.Chance.Any(panels)?.SetActive(true);
}

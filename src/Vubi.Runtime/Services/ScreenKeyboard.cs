namespace Vubi.Runtime.Services;

/// <summary>The keyboard that a phone would show. A desktop has a real one: nothing is shown, and it is done at once.</summary>
public sealed class ScreenKeyboard
{
    public bool Visible => false;
    public bool Done => true;
}

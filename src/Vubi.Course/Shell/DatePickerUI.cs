/*
 * Stands between the start and SocialScript's sign-in. CheckPlatform goes straight to Loggin when
 * the stored mark isn't 0, and otherwise opens the age canvas. There each picked date sets the
 * images and the button, and CalcularEdad tests the age again before it signs in and stores the
 * mark.
 */
using Vubi.Course.Profiles;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Services;

namespace Vubi.Course.Shell;

/// <summary>Only a grown-up signs in: it asks for a birth date, and once it has had a good one it doesn't ask on later visits.</summary>
public sealed class DatePickerUI : Component
{
    public SceneObject CanvasEdad = null!, ImagenMayorDeEdad = null!, ImagenMenorDeEdad = null!;
    public Button continuar = null!;
    public int edadMinima = 18;
    public DateTime fechaPlayer;
    /// <summary>
    /// Read once in OnStart; CalcularEdad changes only the preference, not this copy.
    /// </summary>
    public int temporalCalendario;

    protected override void OnStart()
    {
        Game.SetInstance(this);
        temporalCalendario = Game.Preferences.Int("LogginCalendario");
    }

    public void CheckPlatform()
    {
        if (temporalCalendario != 0)
            Loggin();
        else
            CanvasEdad.SetActive(true);
    }

    public void MostrarCalendario() => DatePicker.Show(this,
        changed: date =>
        {
            Game.Log.Write("Date Time Change: " + date.ToString(Time.Culture));
            // Stored first, because Calcularimagen judges the age by this field.
            fechaPlayer = date;
            Calcularimagen();
        },
        // whoever closes it without a touch has chosen nothing new
        closed: date => Game.Log.Write("Dismissed the picker with selected date : " + date.ToString(Time.Culture)));

    /// <summary>
    /// The limit itself passes: with 18, an age of 18 is enough and 17 isn't.
    /// </summary>
    bool IsGrownUp => Age.Years(fechaPlayer, Time.Clock()) >= edadMinima;

    public void Calcularimagen()
    {
        var grownUp = IsGrownUp;
        ImagenMayorDeEdad.SetActive(grownUp);
        ImagenMenorDeEdad.SetActive(!grownUp);
        continuar.Interactable = grownUp;
    }

    public void CalcularEdad()
    {
        if (!IsGrownUp)
        {
            Game.Log.Write("La persona es menor de edad.");
            return;
        }
        Game.Log.Write("La persona es mayor de edad.");
        Loggin();
        // Comes after Loggin, so a sign-in that throws leaves no mark.
        Game.Preferences.Set("LogginCalendario", 1);
    }

    /// <summary>
    /// SocialScript must have registered its instance before this is called.
    /// </summary>
    public void Loggin() => Game.Instance<SocialScript>()!.LogginStart();
}

using System.Globalization;
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>The age check for a scene where the birth date is typed. It asks every time.</summary>
public sealed class VerificarEdad : Component
{
    public TextField fechaNacimientoInput = null!;
    public int edadMinima = 18;
    public string fechaNacimientoUsuario = "";
    public SceneObject CanvasEdad = null!;

    public void CheckPlatform() => CanvasEdad.SetActive(true);

    public void CalcularEdad()
    {
        fechaNacimientoUsuario = fechaNacimientoInput.Value.Replace('-', '/');
        if (!DateTime.TryParseExact(fechaNacimientoUsuario, "yyyy/MM/dd", Time.Culture, DateTimeStyles.None, out var birth))
            Game.Log.Write("El formato de fecha ingresado no es válido. Utiliza el formato 'yyyy/MM/dd'.");
        else if (Age.Years(birth, Time.Clock()) < edadMinima)
            Game.Log.Write("La persona es menor de edad.");
        else
        {
            Game.Log.Write("La persona es mayor de edad.");
            Loggin();
        }
    }

    public void Loggin() => Game.Instance<SocialScript>()!.LogginStart();

    /// <summary>Pressed by whoever doesn't want to sign in: nothing happens.</summary>
    public void noLoggin() { }
}

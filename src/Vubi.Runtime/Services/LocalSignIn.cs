namespace Vubi.Runtime.Services;

/// <summary>A machine without accounts: whoever asks is let in at once.</summary>
sealed class LocalSignIn : ISignIn
{
    public bool SignedIn { get; private set; }

    public void SignIn() => SignedIn = true;
    public void SignOut() => SignedIn = false;
}

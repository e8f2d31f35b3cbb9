namespace Vubi.Runtime.Services;

/// <summary>The account that the cloud belongs to.</summary>
public interface ISignIn
{
    bool SignedIn { get; }
    void SignIn();
    void SignOut();
}

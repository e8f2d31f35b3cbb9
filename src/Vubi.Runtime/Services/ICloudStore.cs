namespace Vubi.Runtime.Services;

/// <summary>Numbers and texts that follow a signed-in child from one device to another.</summary>
public interface ICloudStore
{
    /// <summary>0 where there is none.</summary>
    double Number(string key);

    /// <summary>Empty where there is none.</summary>
    string Text(string key);

    bool Has(string key);
    void Set(string key, double number);
    void Set(string key, string text);
    void Remove(string key);

    /// <summary>Asks for an exchange with the cloud; <see cref="Synchronized"/> tells its end.</summary>
    void Synchronize();

    /// <summary>True if it went well.</summary>
    event Action<bool>? Synchronized;
}

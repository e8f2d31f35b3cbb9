using Vubi.Runtime.Storage;

namespace Vubi.Runtime.Services;

/// <summary>Stands in for the cloud on a machine that has none: a file of its own, always in step with itself.</summary>
sealed class LocalCloudStore(Preferences store) : ICloudStore
{
    public event Action<bool>? Synchronized;

    public double Number(string key) => store.Number(key);
    public string Text(string key) => store.Text(key);
    public bool Has(string key) => store.Has(key);
    public void Set(string key, double number) => store.Set(key, number);
    public void Set(string key, string text) => store.Set(key, text);
    public void Remove(string key) => store.Delete(key);
    public void Synchronize() => Synchronized?.Invoke(true);
}

using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vubi.Runtime.Storage;

/// <summary>
/// Numbers and texts by key, kept in a file. What is set can be read at once, and is on the disk within a second.
/// </summary>
public sealed class Preferences
{
    /// <summary>Real seconds. Changes in between are written together.</summary>
    const double WriteEvery = 0.4;

    static readonly JsonSerializerOptions Format = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly string? path;
    readonly Log log;
    readonly JsonObject values;
    Task writing = Task.CompletedTask;
    bool changed;
    double waited;

    /// <param name="path">Null keeps them in memory only.</param>
    public Preferences(string? path, Log log)
    {
        (this.path, this.log) = (path, log);
        values = (path is null ? null : SafeFile.Read(path, Parse, log)) ?? [];
        // so that a folder that can't be written is known before there is something to lose, and a damaged file is replaced
        changed = path is not null;
    }

    /// <summary>What is set now would be gone with the game: the disk is full, or the folder can't be written.</summary>
    public bool Failing { get; private set; }

    JsonObject Parse(string text)
    {
        try
        {
            using var file = JsonDocument.Parse(text);
            if (file.RootElement.ValueKind != JsonValueKind.Object)
                throw new FormatException("it holds no preferences");
            var whole = new JsonObject();
            foreach (var entry in file.RootElement.EnumerateObject())
                try
                {
                    whole.Add(entry.Name, Read(entry.Value));
                }
                // a text with half a character, say, which could be neither shown nor written again
                catch (InvalidOperationException e)
                {
                    log.Write($"A value in {path} is left out: {e.Message}");
                }
            return whole;
        }
        // two values by one key, or no such file at all
        catch (Exception e) when (e is ArgumentException or JsonException)
        {
            throw new FormatException(e.Message, e);
        }
    }

    static JsonNode? Read(JsonElement value) =>
        value.ValueKind != JsonValueKind.Number ? value.GetString()
        : value.GetDouble() is var number && double.IsFinite(number) ? number
        : throw new InvalidOperationException($"{value} is no number to reckon with");

    public double Number(string key, double otherwise = 0) =>
        values[key] is JsonValue value && value.TryGetValue(out double number) ? number : otherwise;

    public float Float(string key, float otherwise = 0) => (float)Number(key, otherwise);

    public int Int(string key, int otherwise = 0) => (int)Number(key, otherwise);

    public string Text(string key, string otherwise = "") =>
        values[key] is JsonValue value && value.TryGetValue(out string? text) ? text : otherwise;

    public bool Has(string key) => values.ContainsKey(key);

    public void Set(string key, double number)
    {
        if (!double.IsFinite(number))
            throw new ArgumentException($"{key} can't be {number}");
        if (values[key] is not JsonValue old || !old.TryGetValue(out double before) || before != number)
            Put(key, number);
    }

    public void Set(string key, string text)
    {
        if (values[key] is not JsonValue old || !old.TryGetValue(out string? before) || before != text)
            Put(key, text);
    }

    void Put(string key, JsonNode value)
    {
        values[key] = value;
        changed = true;
    }

    public void Delete(string key) => changed |= values.Remove(key);

    public void DeleteAll()
    {
        changed |= values.Count > 0;
        values.Clear();
    }

    // ---- on the disk

    /// <summary>Lets time pass. A disk can be slow, so the game doesn't wait for it.</summary>
    internal void Advance(double realSeconds)
    {
        waited += realSeconds;
        if (waited < WriteEvery || !writing.IsCompleted)
            return;
        waited = 0;
        Write();
    }

    /// <summary>Returns when all is on the disk: the game is about to end.</summary>
    public void Save()
    {
        ((IAsyncResult)writing).AsyncWaitHandle.WaitOne();
        Write();
        ((IAsyncResult)writing).AsyncWaitHandle.WaitOne();
        CheckLastWrite();
    }

    void Write()
    {
        CheckLastWrite();
        if (path is null || !changed)
            return;
        changed = false;
        var text = values.ToJsonString(Format);
        writing = Task.Run(() => SafeFile.Write(path, text));
    }

    /// <summary>A full disk, say, is told once, and tried again until there is room.</summary>
    void CheckLastWrite()
    {
        var problem = writing.Exception?.InnerException;
        if (problem is not null && !Failing)
            log.Error($"{path} can't be written: {problem.Message}");
        Failing = problem is not null;
        changed |= Failing;
    }
}

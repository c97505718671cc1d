using System.Buffers;
using System.Text.Json;

namespace Tallowen.Engine.Hosting;

/// <summary>The file behind <see cref="Preferences"/>; a damaged one is kept aside.</summary>
internal sealed class PreferenceStore
{
    private static readonly Log Log = new(typeof(Preferences));

    private readonly string path = Path.Combine(Application.DataFolder, "preferences.json");
    private readonly Dictionary<string, string> values;
    private bool isFailing;

    public PreferenceStore() => values = Read();

    public string Get(string key) => values.GetValueOrDefault(key, "");

    public bool Has(string key) => values.ContainsKey(key);

    public void Set(string key, string value) => values[key] = value;

    public void Remove(string key) => values.Remove(key);

    public void Save()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, ToBytes());
            isFailing = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error("Can't save the preferences", exception, isKnown: isFailing);
            isFailing = true;
        }
    }

    private Dictionary<string, string> Read()
    {
        try
        {
            if (!File.Exists(path)) return [];
            if (Parse(File.ReadAllBytes(path)) is { } known) return known;
            File.Move(path, path + ".damaged", overwrite: true);
            Log.Warning($"The preferences can't be read; they are kept aside as {path}.damaged");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error("Can't read the preferences", exception);
        }

        return [];
    }

    // Pair by pair: what writes and reads objects of any kind takes longer to get ready than a frame lasts.
    private ReadOnlySpan<byte> ToBytes()
    {
        var file = new ArrayBufferWriter<byte>();
        using var writer = new Utf8JsonWriter(file);
        writer.WriteStartObject();
        foreach (var (key, value) in values) writer.WriteString(key, value);
        writer.WriteEndObject();
        writer.Flush();
        return file.WrittenSpan;
    }

    /// <summary>Null for what isn't a list of keys with their texts.</summary>
    private static Dictionary<string, string>? Parse(byte[] file)
    {
        try
        {
            var reader = new Utf8JsonReader(file);
            if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject) return null;
            var values = new Dictionary<string, string>();
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var key = reader.GetString()!;
                if (!reader.Read() || reader.TokenType != JsonTokenType.String) return null;
                values[key] = reader.GetString()!;
            }

            return reader.Read() ? null : values;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

using System.Collections;
using System.Security.Cryptography;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Tallowen.Core.Json;
using Tallowen.Data.Documents;
using Version = Tallowen.Data.Documents.Version;

namespace Tallowen.Data.Saves;

/// <summary>One save file: the encrypted text of a document, then its signature.</summary>
public static class SaveHelper
{
    private const int HmacLength = HMACSHA1.HashSizeInBytes;

    private static readonly Log Log = new(typeof(SaveHelper));
    private static readonly StringEnumConverter NameWriter = new();

    /// <summary>Writes and reads documents with one of everything, on a worker: the player's own then take no longer than any later ones.</summary>
    public static void WarmUp()
    {
        var encryption = new EncryptionService(EncryptionSettings.Generate());
        foreach (object document in new object[] { new Player(), new Inventory(), new State(), new Version() })
        {
            foreach (var property in document.GetType().GetProperties())
            {
                if (!property.CanWrite || property.GetValue(document) is not IDictionary { Count: 0 } entries) continue;
                var (key, value) = (property.PropertyType.GetGenericArguments()[0], property.PropertyType.GetGenericArguments()[1]);
                entries.Add(key == typeof(string) ? "" : Activator.CreateInstance(key)!, Activator.CreateInstance(value));
            }

            var bytes = ToBytes(ToText(document), encryption);
            JsonExtension.FromJson(encryption.DecodeString(bytes.AsSpan()[..^HmacLength]), document.GetType());
        }
    }

    /// <summary>The document as it stands now.</summary>
    public static string ToText(object document) => JsonExtension.ToJson(document, Formatting.None, NameWriter);

    public static void Save(object document, string path, EncryptionService encryption) => SaveText(ToText(document), path, encryption);

    public static void SaveText(string text, string path, EncryptionService encryption) => SafeFile.Write(path, ToBytes(text, encryption));

    /// <summary>What the file of this text holds.</summary>
    public static byte[] ToBytes(string text, EncryptionService encryption)
    {
        var payload = encryption.EncodeString(text);
        return [.. payload, .. encryption.GetHmac(payload)];
    }

    /// <summary>Null when the file can't be trusted or read; the log says why.</summary>
    /// <param name="path">The file.</param>
    /// <param name="encryption">The cipher that it was written with.</param>
    /// <param name="mark">A member that no other document has: without it the file holds one of them.</param>
    public static T? Load<T>(string path, EncryptionService encryption, string? mark = null)
        where T : class => LoadText(path, encryption) is { } text ? Parse<T>(text, path, mark) : null;

    /// <summary>The text of the document; null when the file can't be trusted or read.</summary>
    public static string? LoadText(string path, EncryptionService encryption)
    {
        try
        {
            var data = File.ReadAllBytes(path);
            if (IsSigned(data, encryption)) return encryption.DecodeString(data.AsSpan()[..^HmacLength]);
            Log.Error($"File {path} verification failed");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException or CryptographicException)
        {
            Log.Error($"File {path} corrupted", exception);
        }

        return null;
    }

    /// <summary>Whether this player's game has written the file.</summary>
    public static bool IsSigned(ReadOnlySpan<byte> file, EncryptionService encryption) =>
        file.Length > HmacLength && CryptographicOperations.FixedTimeEquals(encryption.GetHmac(file[..^HmacLength]), file[^HmacLength..]);

    private static T? Parse<T>(string text, string path, string? mark)
        where T : class
    {
        try
        {
            if (mark is null || HasMember(text, mark)) return JsonExtension.FromJson<T>(text);
            Log.Error($"File {path} holds another document");
        }
        catch (JsonException exception)
        {
            Log.Error($"File {path} corrupted", exception);
        }

        return null;
    }

    private static bool HasMember(string text, string name)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        while (reader.Read())
            if (reader is { Depth: 1, TokenType: JsonToken.PropertyName } && name.Equals(reader.Value)) return true;
        return false;
    }
}

using System.Security.Cryptography;
using System.Text;
using Tallowen.Core.Json;

namespace Tallowen.Data.Saves;

/// <summary>Keeps the secrets of an installation beside its saves, twice, since no save can be read without them.</summary>
public static class KeyFile
{
    private const string Name = "save.key";

    private static readonly Log Log = new(typeof(KeyFile));

    /// <summary>The secrets of this folder; new ones when it has none yet.</summary>
    public static EncryptionSettings LoadOrCreate(string folder)
    {
        if (Load(folder) is { } known)
        {
            Restore(Main(folder), known);
            Restore(Backup(folder), known);
            return known;
        }

        Aside.Move(Main(folder));
        Aside.Move(Backup(folder));
        var made = EncryptionSettings.Generate();
        Write(Backup(folder), made);
        Write(Main(folder), made);
        return made;
    }

    /// <summary>Null when there is no readable key.</summary>
    public static EncryptionSettings? Load(string folder)
    {
        if (Read(Main(folder)) is { } main) return main;
        if (Read(Backup(folder)) is not { } backup) return null;

        Log.Warning($"{Main(folder)} can't be read; its copy is used");
        return backup;
    }

    private static string Main(string folder) => Path.Combine(folder, Name);

    private static string Backup(string folder) => Path.Combine(folder, "_" + Name);

    /// <summary>Writes a copy anew that is lost or damaged, before the other one goes the same way.</summary>
    private static void Restore(string path, EncryptionSettings known)
    {
        try
        {
            if (Read(path) is not null) return;
            Aside.Move(path);
            Write(path, known);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be written anew", exception);
        }
    }

    private static void Write(string path, EncryptionSettings settings)
    {
        var text = JsonExtension.ToJson(settings);
        SafeFile.Write(path, Encoding.UTF8.GetBytes($"{text}\n{Check(text)}"));
    }

    // A changed letter would give other keys without notice, hence the second line.
    private static EncryptionSettings? Read(string path)
    {
        if (!File.Exists(path)) return null;
        var lines = File.ReadAllText(path).Split('\n');
        if (lines.Length == 2 && lines[1] == Check(lines[0])) return JsonExtension.FromJson<EncryptionSettings>(lines[0]);

        Log.Error($"{path} is damaged");
        return null;
    }

    private static string Check(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}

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
        var (main, backup) = (Read(Main(folder), out var fault), Read(Backup(folder), out var second));

        // A key that is there, but can't be read now, must not be replaced by a new one.
        if (main is null && backup is null && (fault ?? second) is { } reason) throw reason;
        if (backup is null || main == backup) return main;
        if (main is not null && (Opens(main, folder) || !Opens(backup, folder))) return main;

        Log.Warning($"{Main(folder)} can't be used; its copy is");
        return backup;
    }

    private static string Main(string folder) => Path.Combine(folder, Name);

    private static string Backup(string folder) => Path.Combine(folder, "_" + Name);

    /// <summary>Writes a copy anew that is lost or damaged, before the other one goes the same way.</summary>
    private static void Restore(string path, EncryptionSettings known)
    {
        try
        {
            if (Read(path, out _) == known) return;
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
    private static EncryptionSettings? Read(string path, out Exception? fault)
    {
        fault = null;
        if (!File.Exists(path)) return null;
        try
        {
            var lines = File.ReadAllText(path).Split('\n');
            if (lines.Length == 2 && lines[1] == Check(lines[0])) return JsonExtension.FromJson<EncryptionSettings>(lines[0]);
            Log.Error($"{path} is damaged");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            fault = exception;
        }

        return null;
    }

    /// <summary>Whether a save was signed with this key: files of two players may have been mixed up.</summary>
    private static bool Opens(EncryptionSettings key, string folder)
    {
        var encryption = new EncryptionService(key);
        return Directory.EnumerateFiles(folder, "*.json").Any(path => SaveHelper.IsSigned(File.ReadAllBytes(path), encryption));
    }

    private static string Check(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
}

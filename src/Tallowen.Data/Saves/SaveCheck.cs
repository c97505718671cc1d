using Newtonsoft.Json.Linq;
using Version = Tallowen.Data.Documents.Version;

namespace Tallowen.Data.Saves;

/// <summary>Looks at the saves before the store opens them: those of earlier builds get the current cipher, those of later ones are refused.</summary>
public sealed class SaveCheck(string folder, string deviceIdentifier)
{
    private static readonly Log Log = new(typeof(SaveCheck));

    /// <summary>False when the saves are newer than this game, which must not touch them then.</summary>
    public bool Run()
    {
        try
        {
            return !IsNewer();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The saves in {folder} can't be checked", exception);
            return true;
        }
    }

    private bool IsNewer()
    {
        if (KeyFile.Load(folder) is not { } key) return false;

        var encryption = new EncryptionService(key);
        var files = new SaveFolder(folder, encryption);
        files.FinishSet();
        var version = Read(files.Version.MainPath, encryption);
        if (version is null && File.Exists(files.Version.MainPath)) version = RenewLegacy(files, encryption);
        version ??= Read(files.Version.BackupPath, encryption);
        return string.CompareOrdinal(version?.saveVersion, Version.CurrentVersion) > 0;
    }

    private static Version? Read(string path, EncryptionService encryption) =>
        File.Exists(path) ? SaveHelper.Load<Version>(path, encryption, nameof(Version.saveVersion)) : null;

    /// <summary>The version of saves that had the cipher of earlier builds; null when it isn't theirs either.</summary>
    private Version? RenewLegacy(SaveFolder files, EncryptionService encryption)
    {
        var legacy = encryption.ForDevice(deviceIdentifier);
        if (Read(files.Version.MainPath, legacy) is not { } version)
        {
            Log.Info("Failed to get legacy code, iv is changed.");
            return null;
        }

        Log.Info("Success to get legacy code.");
        // The version goes last: as long as it has the old cipher, an interrupted renewal begins again.
        foreach (var slot in files.All)
        {
            Renew(slot.BackupPath, legacy, encryption);
            Renew(slot.MainPath, legacy, encryption);
        }

        return version;
    }

    private static void Renew(string path, EncryptionService legacy, EncryptionService encryption)
    {
        // With the wrong cipher only the first letters are garbled: the text must make sense too.
        if (!File.Exists(path) || SaveHelper.Load<JObject>(path, legacy) is null) return;
        SaveHelper.SaveText(SaveHelper.LoadText(path, legacy)!, path, encryption);
        Log.Info($"Update doc with new encryption. path={path}");
    }
}

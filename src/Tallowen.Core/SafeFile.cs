namespace Tallowen.Core;

/// <summary>Writes files so that a crash leaves the old one or the new one, never half of either.</summary>
public static class SafeFile
{
    // The disk is full, or the player's share of it; Windows has a number of its own.
    private static readonly int[] NoRoom = [28, 122, unchecked((int)0x80070070)];

    /// <summary>Writes beside the file, waits for the disk, then swaps; the old file may become the backup.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes, string? backup = null)
    {
        Prepare(path, bytes);
        Swap(path, backup);
    }

    /// <summary>Writes beside the file and waits for the disk; the file itself stays as it is until <see cref="Swap"/>.</summary>
    public static void Prepare(string path, ReadOnlySpan<byte> bytes)
    {
        try
        {
            WriteFresh(path, bytes);
        }
        catch (IOException exception) when (NoRoom.Contains(exception.HResult))
        {
            if (!SpareFiles.Instance.Delete()) throw;
            WriteFresh(path, bytes);
        }
    }

    /// <summary>Puts what was prepared in the file's place; does nothing when that has happened already.</summary>
    public static void Swap(string path, string? backup = null)
    {
        if (!File.Exists(Fresh(path))) return;
        if (backup is not null && File.Exists(path)) File.Move(path, backup, overwrite: true);
        File.Move(Fresh(path), path, overwrite: true);
    }

    private static string Fresh(string path) => path + ".new";

    private static void WriteFresh(string path, ReadOnlySpan<byte> bytes)
    {
        try
        {
            using var stream = new FileStream(Fresh(path), Options());
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        catch (IOException)
        {
            // On a full disk half a file would take the room that other files need.
            if (File.Exists(Fresh(path))) File.Delete(Fresh(path));
            throw;
        }
    }

    // What the game keeps of a player is his alone.
    private static FileStreamOptions Options()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 0 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}

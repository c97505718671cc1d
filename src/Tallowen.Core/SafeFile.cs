namespace Tallowen.Core;

/// <summary>Writes files so that a crash leaves the old one or the new one, never half of either.</summary>
public static class SafeFile
{
    /// <summary>Writes beside the file, waits for the disk, then swaps; the old file may become the backup.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes, string? backup = null)
    {
        var fresh = path + ".new";
        using (var stream = new FileStream(fresh, Options()))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }

        if (backup is not null && File.Exists(path)) File.Move(path, backup, overwrite: true);
        File.Move(fresh, path, overwrite: true);
    }

    // What the game keeps of a player is his alone.
    private static FileStreamOptions Options()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None, BufferSize = 0 };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}

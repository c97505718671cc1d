namespace Tallowen.Core;

/// <summary>Writes files so that a crash leaves the old one or the new one, never half of either.</summary>
public static class SafeFile
{
    /// <summary>Writes beside the file, waits for the disk, then swaps.</summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var fresh = path + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }

        File.Move(fresh, path, overwrite: true);
    }
}

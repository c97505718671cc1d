namespace Tallowen.App;

/// <summary>Keeps a second game off the saves of this one: each would overwrite what the other has written.</summary>
public sealed class DataLock : IDisposable
{
    private const string Name = "lock";

    // The system's number for a disk that can only be read.
    private const int ReadOnly = 30;

    private readonly FileStream? file;

    /// <summary>Throws <see cref="UsageException"/> when another game plays in this folder.</summary>
    public DataLock(string folder)
    {
        Folder = folder;
        var path = Path.Combine(folder, Name);
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (File.Exists(path) && exception.HResult != ReadOnly)
        {
            throw new UsageException($"Another game is being played with the saves in {folder}; --data FOLDER plays with others");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, no game can spoil another's saves.
        }
    }

    public string Folder { get; }

    /// <summary>Finds a folder for a game that plays by itself: the first below this one that no other uses, without what the last has saved there.</summary>
    public static DataLock WithoutSaves(string folder)
    {
        for (var number = 1; ; number++)
        {
            var place = Path.Combine(folder, $"{number}");
            // What lies behind a link belongs to somebody else.
            if (new DirectoryInfo(place).LinkTarget is not null) continue;
            DataLock? found = null;
            try
            {
                found = new(place);
                found.Clear();
                return found;
            }
            catch (Exception exception) when (exception is UsageException or IOException or UnauthorizedAccessException)
            {
                found?.Dispose();
            }
        }
    }

    public void Dispose() => file?.Dispose();

    /// <summary>Saves are files; the folders beside them hold pictures of the screen.</summary>
    private void Clear()
    {
        if (!Directory.Exists(Folder)) return;
        foreach (var saved in Directory.GetFiles(Folder))
            if (Path.GetFileName(saved) != Name) File.Delete(saved);
    }
}

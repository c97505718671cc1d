namespace Tallowen.App;

/// <summary>Keeps a second game off the saves of this one: each would overwrite what the other has written.</summary>
public sealed class DataLock : IDisposable
{
    private readonly FileStream? file;

    /// <summary>Throws <see cref="UsageException"/> when another game plays in this folder.</summary>
    public DataLock(string folder)
    {
        var path = Path.Combine(folder, "lock");
        try
        {
            Directory.CreateDirectory(folder);
            file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(path))
        {
            throw new UsageException($"Another game is being played with the saves in {folder}; --data FOLDER plays with others");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, no game can spoil another's saves.
        }
    }

    public void Dispose() => file?.Dispose();
}

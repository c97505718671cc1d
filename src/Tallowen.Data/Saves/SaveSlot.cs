namespace Tallowen.Data.Saves;

/// <summary>The file of one document, its backup, and the text that waits to be written.</summary>
/// <param name="folder">Holds the saves.</param>
/// <param name="fileName">The file's own name; that of the backup begins with a line.</param>
/// <param name="mark">A member by which the document is known.</param>
/// <param name="encryption">The cipher of this player's saves.</param>
public sealed class SaveSlot(string folder, string fileName, string mark, EncryptionService encryption)
{
    private static readonly Log Log = new(typeof(SaveSlot));

    private string? waiting;

    public string MainPath { get; } = Path.Combine(folder, fileName);

    public string BackupPath { get; } = Path.Combine(folder, "_" + fileName);

    public bool Exists => File.Exists(MainPath) || File.Exists(BackupPath);

    /// <summary>The file was lost or damaged, and what was loaded is a little older.</summary>
    public bool IsFromBackup { get; private set; }

    /// <summary>The document from its file or else from the backup; null when neither can be read.</summary>
    public T? Load<T>()
        where T : class
    {
        // A game that ended between the two steps of a swap has left the newest text beside its place.
        if (!File.Exists(MainPath) && File.Exists(BackupPath)) Swap();
        if (File.Exists(MainPath))
        {
            if (SaveHelper.Load<T>(MainPath, encryption, mark) is { } main)
            {
                // Written once more, the file becomes the backup that it lacks.
                if (!File.Exists(BackupPath)) Put(main);
                return main;
            }

            Aside.Move(MainPath);
        }

        if (!File.Exists(BackupPath) || SaveHelper.Load<T>(BackupPath, encryption, mark) is not { } backup) return null;

        Log.Warning($"{MainPath} is missing or damaged; its backup is used");
        IsFromBackup = true;
        Put(backup);
        return backup;
    }

    /// <summary>Keeps the document as it stands now for the next <see cref="Take"/>.</summary>
    public void Put(object document) => Interlocked.Exchange(ref waiting, SaveHelper.ToText(document));

    /// <summary>What waits to be written; null when nothing does.</summary>
    public string? Take() => Interlocked.Exchange(ref waiting, null);

    /// <summary>Lets a text that couldn't be written go on waiting, unless something newer does.</summary>
    public void GiveBack(string text) => Interlocked.CompareExchange(ref waiting, text, null);

    /// <summary>Writes the text beside the file.</summary>
    public void Prepare(string text) => SafeFile.Prepare(MainPath, SaveHelper.ToBytes(text, encryption));

    /// <summary>Puts what was prepared in the place of the file, which becomes the backup.</summary>
    public void Swap()
    {
        // A folder in the place of a file would keep out all that is saved from now on.
        if (Directory.Exists(MainPath)) Aside.Move(MainPath);
        if (Directory.Exists(BackupPath)) Aside.Move(BackupPath);
        SafeFile.Swap(MainPath, BackupPath);
    }

    /// <summary>Takes both files out of the way of a new save without deleting them.</summary>
    public void MoveAside()
    {
        Aside.Move(MainPath);
        Aside.Move(BackupPath);
    }
}

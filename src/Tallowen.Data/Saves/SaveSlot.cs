using Tallowen.Core;

namespace Tallowen.Data.Saves;

/// <summary>The file of one document, its backup, and the text that waits to be written.</summary>
public sealed class SaveSlot(string folder, string fileName, EncryptionService encryption)
{
    private static readonly Log Log = new(typeof(SaveSlot));

    private string? waiting;

    public string MainPath { get; } = Path.Combine(folder, fileName);

    public string BackupPath { get; } = Path.Combine(folder, "_" + fileName);

    public bool Exists => File.Exists(MainPath) || File.Exists(BackupPath);

    /// <summary>The document from its file or else from the backup; null when neither can be read.</summary>
    public T? Load<T>()
        where T : class
    {
        if (File.Exists(MainPath))
        {
            if (SaveHelper.Load<T>(MainPath, encryption) is { } main)
            {
                // Written once more, the file becomes the backup that it lacks.
                if (!File.Exists(BackupPath)) Put(main);
                return main;
            }

            Aside.Move(MainPath);
        }

        if (!File.Exists(BackupPath) || SaveHelper.Load<T>(BackupPath, encryption) is not { } backup) return null;

        Log.Warning($"{MainPath} is missing or damaged; its backup is used");
        Put(backup);
        return backup;
    }

    /// <summary>Keeps the document as it stands now for the next <see cref="Write"/>.</summary>
    public void Put(object document) => Interlocked.Exchange(ref waiting, SaveHelper.ToText(document));

    /// <summary>Writes what waits; after a failure it goes on waiting, unless something newer does.</summary>
    public void Write()
    {
        if (Interlocked.Exchange(ref waiting, null) is not { } text) return;
        try
        {
            SaveHelper.SaveText(text, MainPath, encryption, BackupPath);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Interlocked.CompareExchange(ref waiting, text, null);
            Log.Error($"{MainPath} can't be written now and will be tried again", exception);
        }
    }

    /// <summary>Takes both files out of the way of a new save without deleting them.</summary>
    public void MoveAside()
    {
        Aside.Move(MainPath);
        Aside.Move(BackupPath);
    }
}

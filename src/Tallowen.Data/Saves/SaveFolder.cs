using System.Text;

namespace Tallowen.Data.Saves;

/// <summary>The save files of one player. What changed together is written as one set: a crash keeps all of it or nothing.</summary>
public sealed class SaveFolder
{
    private static readonly Log Log = new(typeof(SaveFolder));

    // Back at the title the saves are looked at anew, while the last changes may still be on their way to the disk.
    private static readonly Lock Disk = new();

    private readonly SaveSlot[] all;
    // Names the files of a set that is complete, but not yet in its place.
    private readonly string setPath;

    /// <summary>Makes the folder and its key when they are missing.</summary>
    public SaveFolder(string path)
        : this(path, new EncryptionService(KeyFile.LoadOrCreate(Directory.CreateDirectory(path).FullName)))
    {
    }

    public SaveFolder(string path, EncryptionService encryption)
    {
        Player = new SaveSlot(path, "Player.json", nameof(Documents.Player.Gold), encryption);
        Inventory = new SaveSlot(path, "Inventory.json", nameof(Documents.Inventory.CharacterItems), encryption);
        State = new SaveSlot(path, "State.json", nameof(Documents.State.LevelStates), encryption);
        Version = new SaveSlot(path, "Version.json", nameof(Documents.Version.saveVersion), encryption);
        all = [Player, Inventory, State, Version];
        setPath = Path.Combine(path, "save.set");
    }

    /// <summary>Held by whoever puts several documents that belong together.</summary>
    public Lock Gate { get; } = new();

    public SaveSlot Player { get; }

    public SaveSlot Inventory { get; }

    public SaveSlot State { get; }

    public SaveSlot Version { get; }

    public IReadOnlyList<SaveSlot> All => all;

    /// <summary>The last time that something had to be written, it couldn't be.</summary>
    public bool IsFailing { get; private set; }

    public bool HasDocuments => all.Any(slot => slot.Exists);

    /// <summary>Writes what waits in all slots; after a failure it goes on waiting.</summary>
    public void Write()
    {
        var set = new List<(SaveSlot Slot, string Text)>(all.Length);
        lock (Gate)
        {
            foreach (var slot in all)
                if (slot.Take() is { } text) set.Add((slot, text));
        }

        if (set.Count == 0) return;
        var failing = set[0].Slot;
        using var _ = Disk.EnterScope();
        try
        {
            FinishSet();
            foreach (var (slot, text) in set)
            {
                failing = slot;
                slot.Prepare(text);
            }

            if (set.Count > 1) SafeFile.Write(setPath, Encoding.UTF8.GetBytes(string.Join('\n', set.Select(part => Path.GetFileName(part.Slot.MainPath)))));
            foreach (var (slot, _) in set)
            {
                failing = slot;
                slot.Swap();
            }

            File.Delete(setPath);
            IsFailing = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            foreach (var (slot, text) in set) slot.GiveBack(text);
            Log.Error($"{failing.MainPath} can't be written now and will be tried again", exception, isKnown: IsFailing);
            IsFailing = true;
        }
    }

    /// <summary>Puts in place what an interrupted game had already written as a whole.</summary>
    public void FinishSet()
    {
        using var _ = Disk.EnterScope();
        if (!File.Exists(setPath)) return;
        var names = File.ReadAllLines(setPath);
        foreach (var slot in all)
            if (names.Contains(Path.GetFileName(slot.MainPath))) slot.Swap();
        File.Delete(setPath);
    }

    /// <summary>Makes room for a new save without deleting the old one.</summary>
    public void MoveAside()
    {
        foreach (var slot in all) slot.MoveAside();
    }
}

namespace Tallowen.Data.Saves;

/// <summary>The save files of one player.</summary>
public sealed class SaveFolder
{
    private readonly SaveSlot[] all;

    /// <summary>Makes the folder and its key when they are missing.</summary>
    public SaveFolder(string path)
        : this(path, new EncryptionService(KeyFile.LoadOrCreate(Directory.CreateDirectory(path).FullName)))
    {
    }

    public SaveFolder(string path, EncryptionService encryption)
    {
        Player = new SaveSlot(path, "Player.json", encryption);
        Inventory = new SaveSlot(path, "Inventory.json", encryption);
        State = new SaveSlot(path, "State.json", encryption);
        Version = new SaveSlot(path, "Version.json", encryption);
        all = [Player, Inventory, State, Version];
    }

    public SaveSlot Player { get; }

    public SaveSlot Inventory { get; }

    public SaveSlot State { get; }

    public SaveSlot Version { get; }

    public IReadOnlyList<SaveSlot> All => all;

    public bool HasDocuments => all.Any(slot => slot.Exists);

    public void Write()
    {
        foreach (var slot in all) slot.Write();
    }

    /// <summary>Makes room for a new save without deleting the old one.</summary>
    public void MoveAside()
    {
        foreach (var slot in all) slot.MoveAside();
    }
}

using Tallowen.Core.Json;
using Tallowen.Data.Documents;
using Tallowen.Data.Tables;
using Version = Tallowen.Data.Documents.Version;

namespace Tallowen.Data.Saves;

/// <summary>
/// Holds the documents of the player and keeps them on disk. The text of a document is made when it is updated;
/// a thread of its own encrypts and writes it, so that no change is half in a file.
/// </summary>
public sealed class DatabaseService : IDisposable
{
    private static readonly Log Log = new(typeof(DatabaseService));
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly GameSaveManager gameSaveManager = new();
    private readonly WorkerThread worker;
    private SaveFolder? files;
    private Player playerDoc = new();
    private Inventory inventoryDoc = new();
    private State stateDoc = new();
    private Version versionDoc = new();
    private SaveTrouble trouble;

    public DatabaseService()
    {
        worker = new WorkerThread(SaveDocuments);
        worker.Start();
    }

    public static DatabaseService Instance => RunningGame.Get<DatabaseService>();

    /// <summary>Where the saves live: the host sets it before <see cref="Load"/>. Without it nothing is read or kept, as tests like it.</summary>
    public string? DataFolder { get; set; }

    /// <summary>What the player has to know about his saves, asked by whoever tells him: once for each time that it begins.</summary>
    public SaveTrouble TakeTrouble() => Interlocked.Exchange(ref trouble, SaveTrouble.None);

    /// <summary>Reads the saved documents, or begins with those of a new player and returns true.</summary>
    public bool Load()
    {
        files = DataFolder is null ? null : Open(DataFolder);
        var hadSave = files is { HasDocuments: true };
        if (files is not null && LoadDocuments(files))
        {
            // What was read from a backup is written again.
            worker.DoWork();
            return false;
        }

        files?.MoveAside();
        if (hadSave) trouble = SaveTrouble.Unreadable;
        BeginNewSave();
        return true;
    }

    public Player FindPlayer() => playerDoc;

    public Inventory FindInventory() => inventoryDoc;

    public State FindState() => stateDoc;

    /// <summary>What is updated until this ends is on disk as a whole or not at all: a price never without its goods.</summary>
    public Lock.Scope Together() => files is null ? default : files.Gate.EnterScope();

    /// <summary>Saves the player as he is now.</summary>
    public void Update(Player doc) => Update(files?.Player, playerDoc);

    public void Update(Inventory doc) => Update(files?.Inventory, inventoryDoc);

    public void Update(State doc) => Update(files?.State, stateDoc);

    public void Update(Version doc) => Update(files?.Version, versionDoc);

    /// <summary>Ends when the last change is on disk: the host holds the end of the program for it.</summary>
    public Task Shutdown() => worker.Stop();

    public void Dispose()
    {
        if (!Shutdown().Wait(Patience)) Log.Error("Gave up waiting for the last save");
    }

    private SaveFolder? Open(string folder)
    {
        try
        {
            var files = new SaveFolder(folder);
            files.FinishSet();
            return files;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{folder} can't be used: this game will not be saved", exception);
            trouble = SaveTrouble.NoFolder;
            return null;
        }
    }

    private bool LoadDocuments(SaveFolder from)
    {
        if (!from.HasDocuments) return false;

        var version = from.Version.Load<Version>();
        if (version is not null && version.saveVersion != Version.CurrentVersion) return UpgradeSave(version);

        var player = from.Player.Load<Player>();
        var inventory = from.Inventory.Load<Inventory>();
        var state = from.State.Load<State>();
        if (player is null || inventory is null || state is null) return false;

        (playerDoc, inventoryDoc, stateDoc, versionDoc) = (player, inventory, state, version ?? CurrentVersion());
        if (from.Player.IsFromBackup || from.Inventory.IsFromBackup || from.State.IsFromBackup) trouble = SaveTrouble.Restored;
        if (version is null)
        {
            Log.Warning($"{from.Version.MainPath} is lost; the other documents can be read and are taken as current");
            Update(versionDoc);
        }

        return true;
    }

    private static Version CurrentVersion() => new() { saveVersion = Version.CurrentVersion };

    private bool UpgradeSave(Version version)
    {
        if (!gameSaveManager.UpdateSave(version.saveVersion)) return false;
        versionDoc = CurrentVersion();
        UpdateAll();
        return true;
    }

    private void BeginNewSave()
    {
        // The loader keeps the template for all who ask; a player must not change it.
        var template = DataManager.Instance.Load<NewUserData>("Local/NewUserData") ?? throw new InvalidDataException("There is no template for a new player");
        var fresh = JsonExtension.Clone(template)!;
        (playerDoc, inventoryDoc, stateDoc, versionDoc) = (fresh.player, fresh.inventory, fresh.state, fresh.version);
        UpdateAll();
    }

    private void UpdateAll()
    {
        using var together = Together();
        Update(versionDoc);
        Update(playerDoc);
        Update(inventoryDoc);
        Update(stateDoc);
    }

    private void Update(SaveSlot? slot, object document)
    {
        if (slot is null) return;
        slot.Put(document);
        worker.DoWork();
    }

    private void SaveDocuments()
    {
        if (files is null) return;
        var wasFailing = files.IsFailing;
        files.Write();
        if (files.IsFailing && !wasFailing) trouble = SaveTrouble.NotKept;
    }
}

/*
 * Plays, damages and reopens save folders to check what survives. SaveGame.Play runs one game that
 * raises the numbers of player, inventory and state by one, and SaveGame.Read starts again and
 * returns them in that order, or nothing if the start is refused. Each file has a backup with a
 * leading underscore, one game older, so a lost file costs one step. The log, gathered through
 * Hear, shows what the player's support would read.
 */
using Tallowen.Core.Testing;
using Tallowen.Data.Saves;
using Version = Tallowen.Data.Documents.Version;

namespace Tallowen.Data.Tests.Saves;

public sealed class DatabaseServiceTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly List<string> log = [];

    public DatabaseServiceTests() => Log.Written += Hear;

    /// <summary>
    /// Each row gives the kind of damage, the files it hits and the numbers expected after three
    /// games. A 2 means that the backup served, which is one game behind. An empty list means that
    /// a file and its backup are both lost, so the start is refused.
    /// </summary>
    public static TheoryData<string, string[], long[]> Damages => new()
    {
        { "none", [], [3, 3, 3] },
        { "flip", ["Player.json"], [2, 3, 3] },
        { "empty", ["Inventory.json"], [3, 2, 3] },
        { "delete", ["State.json"], [3, 3, 2] },
        { "another document", ["Inventory.json"], [3, 2, 3] },
        { "another document", ["Player.json", "Version.json"], [2, 3, 3] },
        { "flip", ["_Player.json", "_State.json"], [3, 3, 3] },
        { "flip", ["Version.json", "_Version.json"], [3, 3, 3] },
        { "delete", ["Version.json", "_Version.json"], [3, 3, 3] },
        { "flip", ["save.key"], [3, 3, 3] },
        { "another player's", ["save.key"], [3, 3, 3] },
        { "another player's", ["_save.key"], [3, 3, 3] },
        { "folder", ["save.key"], [3, 3, 3] },
        { "folder", ["Player.json"], [2, 3, 3] },
        { "folder", ["_Player.json"], [3, 3, 3] },
        { "flip", ["State.json", "_State.json"], [] },
        { "flip", ["save.key", "_save.key"], [] },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void Damage_costs_no_more_than_the_file_it_hits(string kind, string[] files, long[] expected)
    {
        for (var i = 0; i < 3; i++) SaveGame.Play(folder.FullName);
        log.Clear();
        foreach (var file in files) Damage(kind, folder.File(file));
        // Taken after the damage and before any start, as the measure of what must not get lost.
        var damaged = Directory.GetFiles(folder.FullName).Select(File.ReadAllBytes).ToList();

        Assert.Equal(expected, SaveGame.Read(folder.FullName));
        // A second start finds everything in order again.
        Assert.Equal(expected.Length == 0 ? [0, 0, 0] : expected, SaveGame.Read(folder.FullName));

        // The refused files must still exist somewhere, although the second start begins at zero.
        if (expected.Length == 0) AssertKept(damaged);
        // Damage to a backup alone doesn't have to be logged; damage to a file in use does, by its
        // name.
        if (files.Any(file => file[0] != '_')) Assert.Contains(log, line => line.Contains(files[0]));
    }

    [Fact]
    public void A_backup_that_serves_is_told_and_one_that_neednt_isnt()
    {
        SaveGame.Play(folder.FullName);
        SaveGame.Play(folder.FullName);
        // As a game leaves it that ended between the two steps of a swap.
        File.Move(folder.File("Player.json"), folder.File("Player.json.new"));
        // The finished new file is taken up, so nothing is lost and there is no trouble to tell.
        Assert.Equal((2, SaveTrouble.None), Start());
        File.Delete(folder.File("Player.json"));
        // Now just the backup is left, which is one game older and has to be reported.
        Assert.Equal((1, SaveTrouble.Restored), Start());

        (long, SaveTrouble) Start()
        {
            using var store = SaveGame.Open(folder.FullName, out _);
            return (store.FindPlayer().Gold, store.TakeTrouble());
        }
    }

    [Fact]
    public void Each_copy_of_the_key_may_be_lost_once()
    {
        SaveGame.Play(folder.FullName);
        // Each start has to put the missing copy back. Otherwise the second deletion would take
        // the last key and leave the saves unreadable.
        foreach (var copy in new[] { "save.key", "_save.key", "save.key" })
        {
            File.Delete(folder.File(copy));
            Assert.Equal([1, 1, 1], SaveGame.Read(folder.FullName));
        }
    }

    [Fact]
    public async Task What_can_not_be_written_now_is_written_later()
    {
        SaveGame.Play(folder.FullName);
        // A folder in the way makes writing fail as a full disk does.
        var obstacle = Directory.CreateDirectory(folder.File("Player.json.new"));
        SaveGame.Play(folder.FullName);
        Assert.Contains(log, line => line.Contains("Player.json can't be written now"));
        // Only Player.json is blocked, yet all three numbers stay at 1: the files of one game are
        // kept together or not at all.
        Assert.Equal([1, 1, 1], SaveGame.Read(folder.FullName));

        var store = SaveGame.Open(folder.FullName, out _);
        store.FindPlayer().Gold = 50;
        store.Update(store.FindPlayer());
        SpinWait.SpinUntil(() => log.Count(line => line.Contains("can't be written now")) > 1, 5000);
        // Writing goes on beside the test, so it polls for up to five seconds. Taking the trouble
        // also clears it.
        Assert.True(SpinWait.SpinUntil(() => store.TakeTrouble() == SaveTrouble.NotKept, 5000));
        store.Update(store.FindPlayer());
        // The repeated failure is logged without its stack trace, and the next line shows that it
        // isn't reported to the player a second time.
        Assert.True(SpinWait.SpinUntil(() => log.Exists(line => line.Contains("can't be written now") && !line.Contains("   at ")), 5000));
        Assert.Equal(SaveTrouble.None, store.TakeTrouble());
        obstacle.Delete();
        // With the folder gone, Shutdown writes what is still waiting, and the 50 arrives without
        // another Update.
        await store.Shutdown();
        Assert.Equal([50, 1, 1], SaveGame.Read(folder.FullName));
    }

    [Fact]
    public async Task A_folder_that_can_not_be_used_is_told_and_the_game_goes_on()
    {
        await File.WriteAllTextAsync(folder.File("file"), "");
        // A file stands where the parent folder should be, so the folder can't be created.
        // Updating and shutting down must still not throw.
        var store = SaveGame.Open(folder.File("file/saves"), out _);
        Assert.Equal(SaveTrouble.NoFolder, store.TakeTrouble());
        store.FindPlayer().Gold = 50;
        store.Update(store.FindPlayer());
        await store.Shutdown();
    }

    /// <summary>
    /// The limit lies between 1.0.0 and 1.0.1, so the last part of the version counts too.
    /// </summary>
    [Theory]
    [InlineData("1.0.1", false)]
    [InlineData("2.0", false)]
    [InlineData("1.0.0", true)]
    [InlineData("0.9", true)]
    public void Saves_of_a_newer_game_are_refused(string version, bool mayStart)
    {
        SaveGame.Play(folder.FullName);
        // Uses the folder's own key, so that the file is intact and its version is the one reason
        // to refuse it.
        var encryption = new EncryptionService(KeyFile.Load(folder.FullName)!);
        SaveHelper.Save(new Version { saveVersion = version }, folder.File("Version.json"), encryption);
        Assert.Equal(mayStart, new SaveCheck(folder.FullName, "device").Run());
    }

    [Fact]
    public void Saves_of_earlier_builds_get_the_current_cipher_on_their_device_only()
    {
        SaveGame.Play(folder.FullName);
        SaveGame.Play(folder.FullName);
        var encryption = new EncryptionService(KeyFile.Load(folder.FullName)!);
        var old = encryption.ForDevice("device");
        // Rewrites each document, backups included, with the cipher bound to the device; the two
        // games before made sure that backups exist.
        foreach (var path in Directory.GetFiles(folder.FullName, "*.json")) SaveHelper.SaveText(SaveHelper.LoadText(path, encryption)!, path, old);
        var before = Directory.GetFiles(folder.FullName, "*.json").Select(File.ReadAllBytes).ToList();

        // The wrong device comes first, while the old cipher is still in place. The check passes
        // but leaves each file as it was, byte for byte.
        Assert.True(new SaveCheck(folder.FullName, "another").Run());
        Assert.Equal(before, Directory.GetFiles(folder.FullName, "*.json").Select(File.ReadAllBytes));

        Assert.True(new SaveCheck(folder.FullName, "device").Run());
        Assert.Equal([2, 2, 2], SaveGame.Read(folder.FullName));
    }

    [Fact]
    public void A_check_before_the_first_start_leaves_no_trace()
    {
        Assert.True(new SaveCheck(folder.FullName, "device").Run());
        // The check must create neither a key nor a folder where no game has been played.
        Assert.Empty(Directory.GetFileSystemEntries(folder.FullName));
    }

    public void Dispose()
    {
        // Log.Written is static; without this step, later tests would go on writing into this
        // object's list.
        Log.Written -= Hear;
        folder.Dispose();
    }

    /// <summary>
    /// Applies one kind of damage to one file. The deletion stands before the folder, since a
    /// directory can't be created where a file still lies.
    /// </summary>
    private static void Damage(string kind, string path)
    {
        // This copy is intact and encrypted with the right key; it merely holds the wrong
        // document.
        if (kind == "another document") File.Copy(Path.Combine(Path.GetDirectoryName(path)!, "State.json"), path, overwrite: true);
        if (kind is "delete" or "folder") File.Delete(path);
        if (kind == "folder") Directory.CreateDirectory(path);
        // Brings in a well-formed key from another folder, one that can be read but doesn't open
        // these saves.
        if (kind == "another player's")
        {
            using var other = new TemporaryFolder();
            KeyFile.LoadOrCreate(other.FullName);
            File.Copy(other.File("save.key"), path, overwrite: true);
        }

        if (kind == "empty") File.WriteAllBytes(path, []);
        if (kind != "flip") return;
        var bytes = File.ReadAllBytes(path);
        // Turns a single bit in the middle of the file, so the length stays the same.
        bytes[bytes.Length / 2] ^= 4;
        File.WriteAllBytes(path, bytes);
    }

    /// <summary>
    /// Compares contents and searches subfolders too, so a file may have been moved or renamed but
    /// not changed.
    /// </summary>
    private void AssertKept(List<byte[]> files)
    {
        var kept = Directory.GetFiles(folder.FullName, "*", SearchOption.AllDirectories).Select(File.ReadAllBytes).ToList();
        Assert.All(files, file => Assert.Contains(kept, other => other.SequenceEqual(file)));
    }

    private void Hear(LogLevel level, string source, string text)
    {
        // Lines can come from the thread that writes the saves as well as from the test, so adding
        // takes a lock.
        lock (log) log.Add(text);
    }
}

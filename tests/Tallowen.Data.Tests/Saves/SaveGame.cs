using System.Text;
using Tallowen.Data.Documents;
using Tallowen.Data.Saves;
using Tallowen.Data.Tables;

namespace Tallowen.Data.Tests.Saves;

/// <summary>Starts a game on a save folder and ends it, as the host does.</summary>
internal static class SaveGame
{
    private static readonly byte[] NewPlayer = Encoding.UTF8.GetBytes("""
        {"version": {"saveVersion": "1.0.0"}, "player": {"Gold": 0}, "inventory": {}, "state": {"UnlockedLevels": 0}}
        """);

    public static DatabaseService Open(string? folder, out bool isNew)
    {
        RunningGame.Start();
        DataManager.Instance.PreLoad("Local/NewUserData", typeof(NewUserData), NewPlayer);
        var store = DatabaseService.Instance;
        store.DataFolder = folder;
        isNew = store.Load();
        return store;
    }

    /// <summary>Writes the next number into each document, and waits until all are on disk.</summary>
    public static long Play(string folder)
    {
        var store = Open(folder, out _);
        var count = ++store.FindPlayer().Gold;
        store.FindInventory().FragmentItems["Shard"] = new() { ItemID = "Shard", Count = (int)count };
        store.FindState().UnlockedLevels = (int)count;
        using (store.Together())
        {
            store.Update(store.FindPlayer());
            store.Update(store.FindInventory());
            store.Update(store.FindState());
        }

        store.Shutdown().Wait();
        return count;
    }

    /// <summary>The numbers that <see cref="Play"/> has written; none when a new save was begun.</summary>
    public static long[] Read(string folder)
    {
        var store = Open(folder, out var isNew);
        store.Shutdown().Wait();
        return isNew ? [] : [store.FindPlayer().Gold, store.FindInventory().GetFragmentItem("Shard")?.Count ?? 0, store.FindState().UnlockedLevels];
    }
}

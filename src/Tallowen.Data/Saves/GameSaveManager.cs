namespace Tallowen.Data.Saves;

/// <summary>Brings saves of older formats up to date, one format after the other.</summary>
public sealed class GameSaveManager
{
    private static readonly Log Log = new(typeof(GameSaveManager));

    private readonly List<IGameSave> versionList;

    /// <summary>The formats from the oldest to the newest.</summary>
    public GameSaveManager(params IEnumerable<IGameSave> versions) => versionList = [.. versions];

    /// <summary>False when the format is unknown or a step gave up.</summary>
    public bool UpdateSave(string? versionString)
    {
        var first = versionList.FindIndex(step => step.VersionString == versionString);
        if (first < 0) return false;

        var last = versionList[first];
        last.Load();
        foreach (var step in versionList.Skip(first + 1))
        {
            if (!step.Update(last))
            {
                Log.Error($"Update save failed. from {last.VersionString} to {step.VersionString}");
                return false;
            }

            Log.Info($"Update save files. from {last.VersionString} to {step.VersionString}");
            last = step;
        }

        last.Setup();
        return true;
    }
}

namespace Tallowen.Core;

/// <summary>The folder of all that only spares the next start work: on a full disk it makes room for what the player would lose.</summary>
public sealed class SpareFiles
{
    private static readonly Log Log = new(typeof(SpareFiles));

    public static SpareFiles Instance => RunningGame.Get<SpareFiles>();

    /// <summary>The host sets it.</summary>
    public string? Folder { get; set; }

    /// <summary>False when there is nothing to delete.</summary>
    public bool Delete()
    {
        if (!Directory.Exists(Folder)) return false;

        // Somebody else may keep things there, too: the game's own lie in folders that bear the number of a build.
        var builds = Directory.GetDirectories(Folder, "*", SearchOption.AllDirectories);
        builds = Array.FindAll(builds, static path => Guid.TryParseExact(Path.GetFileName(path), "N", out _));
        foreach (var build in builds) Delete(build);
        return builds.Length > 0;
    }

    private static void Delete(string build)
    {
        try
        {
            Directory.Delete(build, recursive: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"{build} can't be deleted as a whole: {exception.Message}");
        }
    }
}

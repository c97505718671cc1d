using System.Security.Cryptography;

namespace Tallowen.Core;

/// <summary>The folder of all that only spares the next start work: on a full disk it makes room for what the player would lose.</summary>
public sealed class SpareFiles
{
    /// <summary>The names of the game's own folders begin with it: somebody else may keep things beside them, as where the folder is a link.</summary>
    public const string Mark = "tallowen-build-";

    // Several times what all saves of a player take.
    private const int Reserved = 1 << 20;

    private static readonly Log Log = new(typeof(SpareFiles));

    public static SpareFiles Instance => RunningGame.Get<SpareFiles>();

    /// <summary>The host sets it.</summary>
    public string? Folder { get; set; }

    /// <summary>Where the disk has no room for such files, there is still something to delete when the last of it goes.</summary>
    public void Reserve()
    {
        var folder = Path.Combine(Folder!, Mark + "reserve");
        try
        {
            var file = new FileInfo(Path.Combine(Directory.CreateDirectory(folder).FullName, "room"));
            // Some disks would pack zeros.
            if (file is not { Exists: true, Length: Reserved }) File.WriteAllBytes(file.FullName, RandomNumberGenerator.GetBytes(Reserved));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Debug($"No room can be reserved: {exception.Message}");
            // Half of it would take the last room at once.
            Delete(folder);
        }
    }

    /// <summary>False when there is nothing to delete.</summary>
    public bool Delete() => Delete(Folder, Mark + "*");

    /// <summary>Deletes the folders with such a name, however deep they lie, but none behind a link. False when there are none.</summary>
    public static bool Delete(string? folder, string names)
    {
        if (!Directory.Exists(folder)) return false;
        var withoutLinks = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint };
        var builds = Directory.GetDirectories(folder, names, withoutLinks);
        foreach (var build in builds) Delete(build);
        return builds.Length > 0;
    }

    /// <summary>As much of it as can be deleted.</summary>
    public static void Delete(string build)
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

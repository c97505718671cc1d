namespace Tallowen.Engine.Resourcing;

/// <summary>Reads files below the content folder; a path can't leave it.</summary>
internal static class ContentFiles
{
    private static readonly Log Log = new(typeof(Resources));
    private static readonly string[] Endings = ["", ".json", ".txt", ".bytes"];

    /// <summary>Null when there is no such file, or none that can be read.</summary>
    public static TextAsset? Read(string path)
    {
        try
        {
            return Find(path) is { } file ? new TextAsset(path, File.ReadAllBytes(file)) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"Can't read {path}", exception);
            return null;
        }
    }

    private static string? Find(string path)
    {
        var folder = Path.GetFullPath(Application.ContentFolder) + Path.DirectorySeparatorChar;
        foreach (var ending in Endings)
        {
            var file = Path.GetFullPath(Path.Combine(folder, path + ending));
            if (!file.StartsWith(folder, StringComparison.Ordinal)) return null;
            if (File.Exists(file)) return file;
        }

        return null;
    }
}

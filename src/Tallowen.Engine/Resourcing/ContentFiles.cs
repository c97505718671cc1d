namespace Tallowen.Engine.Resourcing;

/// <summary>Reads files below the content folder; a path can't leave it.</summary>
internal static class ContentFiles
{
    private static readonly string[] Endings = ["", ".json", ".txt", ".bytes"];

    public static TextAsset? Read(string path)
    {
        var folder = Path.GetFullPath(Application.ContentFolder) + Path.DirectorySeparatorChar;
        foreach (var ending in Endings)
        {
            var file = Path.GetFullPath(Path.Combine(folder, path + ending));
            if (!file.StartsWith(folder, StringComparison.Ordinal)) return null;
            if (File.Exists(file)) return new TextAsset(path, File.ReadAllBytes(file));
        }

        return null;
    }
}

namespace Tallowen.Data.Saves;

/// <summary>Keeps what can't be used for whoever may still rescue it: files, and folders that stand where a file belongs.</summary>
internal static class Aside
{
    private static readonly Log Log = new(typeof(Aside));

    public static void Move(string path)
    {
        if (!Path.Exists(path)) return;
        var aside = Path.Combine(Path.GetDirectoryName(path)!, $"aside-{Clock.Now:yyyyMMdd-HHmmss}");
        try
        {
            Directory.CreateDirectory(aside);
            var place = Path.Combine(aside, Path.GetFileName(path));
            if (Directory.Exists(path)) Directory.Move(path, place);
            else File.Move(path, place, overwrite: true);
            Log.Warning($"{path} was moved to {aside}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be moved aside", exception);
        }
    }
}

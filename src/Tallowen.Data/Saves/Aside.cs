namespace Tallowen.Data.Saves;

/// <summary>Keeps files that can't be used for whoever may still rescue them.</summary>
internal static class Aside
{
    private static readonly Log Log = new(typeof(Aside));

    public static void Move(string path)
    {
        if (!File.Exists(path)) return;
        var aside = Path.Combine(Path.GetDirectoryName(path)!, $"aside-{Clock.Now:yyyyMMdd-HHmmss}");
        try
        {
            Directory.CreateDirectory(aside);
            File.Move(path, Path.Combine(aside, Path.GetFileName(path)), overwrite: true);
            Log.Warning($"{path} was moved to {aside}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be moved aside", exception);
        }
    }
}

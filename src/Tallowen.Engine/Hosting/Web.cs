namespace Tallowen.Engine.Hosting;

/// <summary>Fetches small texts from the network.</summary>
public static class Web
{
    /// <summary>Only https, except from this machine; at most 64 KB within 10 s, unless more is allowed.</summary>
    public static WebRequest GetText(string url, int mostBytes = 64 * 1024, float seconds = 10) =>
        WebClient.Start(url, mostBytes, TimeSpan.FromSeconds(seconds));

    /// <summary>The text of a file, handed over in the same way.</summary>
    public static WebRequest ReadFile(string path) => WebClient.Read(path);
}

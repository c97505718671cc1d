namespace Tallowen.Engine.Hosting;

/// <summary>Fetches small texts from the network.</summary>
public static class Web
{
    /// <summary>Only https, except from this machine; at most 64 KB within 10 s.</summary>
    public static WebRequest GetText(string url) => WebClient.Start(url);
}

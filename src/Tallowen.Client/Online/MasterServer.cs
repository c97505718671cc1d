namespace Tallowen.Client.Online;

/// <summary>Holds the remote configuration; until one was downloaded the game is played offline.</summary>
public sealed class MasterServer : Component
{
    /// <summary>Below the content base address.</summary>
    public const string ConfigPath = "config/serverConfig.json";

    /// <summary>The content base address; a build brings its own.</summary>
    public string cdnUrl = OnlineSettings.Instance.CdnUrl;

    public Config currentConfig = new();

    public static MasterServer? Instance => Scene.Find<MasterServer>();

    /// <summary>The downloaded document.</summary>
    public sealed class Config
    {
        public bool enableGameServer;

        /// <summary>An address in numbers, IPv4 or IPv6.</summary>
        public string? gameServer;
        public int gameServerPort;
        public bool enablePatchServer;
        public int[] patchVersions = [];
    }
}

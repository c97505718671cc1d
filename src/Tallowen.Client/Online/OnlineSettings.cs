using Tallowen.Core.Json;

namespace Tallowen.Client.Online;

/// <summary>
/// What a build shares with its online service. It comes with the build as "online.json" in the content folder
/// and never with the source; without it the game is played offline.
/// </summary>
public sealed class OnlineSettings
{
    /// <summary>Where the remote configuration lies.</summary>
    public string CdnUrl { get; set; } = "";

    /// <summary>Only a client and a server of the same name talk to each other.</summary>
    public string NetworkID { get; set; } = "";

    /// <summary>The text that both make the key of their cipher from.</summary>
    public string PublicKey { get; set; } = "";

    public static OnlineSettings Instance
    {
        get
        {
            if (!RunningGame.Has<OnlineSettings>()) RunningGame.Set(Load());
            return RunningGame.Get<OnlineSettings>();
        }
    }

    private static OnlineSettings Load() =>
        Resources.Load<TextAsset>("online") is { } file ? JsonExtension.FromJson<OnlineSettings>(file.Text) ?? new() : new();
}

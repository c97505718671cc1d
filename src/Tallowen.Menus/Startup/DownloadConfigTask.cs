using Tallowen.Core.Json;

namespace Tallowen.Menus.Startup;

/// <summary>Fetches the remote configuration. Without one the game goes on with what it has.</summary>
public sealed class DownloadConfigTask : Component, ITask
{
    private static readonly ClassLogger Logger = new(typeof(DownloadConfigTask));

    public string configUri = MasterServer.ConfigPath;

    /// <summary>Seconds that the player waits for a server that says nothing.</summary>
    public float patience = 3;

    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask() => StartRoutine(Download());

    private IEnumerator<Wait> Download()
    {
        // A build without a content server has nobody to ask.
        if (MasterServer.Instance is { cdnUrl.Length: > 0 } server)
        {
            var url = $"{server.cdnUrl}/{configUri}";
            Logger.Info("Download config from {0}", url);
            var request = Web.GetText(url, seconds: patience);
            yield return Wait.For(request);
            if (Read(request) is { } config) server.currentConfig = config;
        }

        IsDone = true;
    }

    private static MasterServer.Config? Read(WebRequest request)
    {
        if (request.Error is not null)
        {
            Logger.Warn("Failed to download config.");
            return null;
        }

        if (string.IsNullOrWhiteSpace(request.Text))
        {
            Logger.Warn("Invalid config.");
            return null;
        }

        try
        {
            var config = JsonExtension.FromJson<MasterServer.Config>(request.Text);
            if (config is not null) Logger.Info("Download config success. config={0}", JsonExtension.ToJson(config));
            return config;
        }
        catch (Newtonsoft.Json.JsonException)
        {
            Logger.Error("Invalid config.");
            return null;
        }
    }
}

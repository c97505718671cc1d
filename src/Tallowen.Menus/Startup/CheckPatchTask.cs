namespace Tallowen.Menus.Startup;

/// <summary>
/// Chooses where the content bundles come from: the server, if it has published this version's patch, or else
/// the ones that came with the game.
/// </summary>
public sealed class CheckPatchTask : Component, ITask
{
    private static readonly Log Log = new(typeof(CheckPatchTask));

    /// <summary>Below the content base address.</summary>
    public string bundleUri = "bundles";
    public int currentPatchVersion = 100;
    public string messageBoxName = ScreenStates.GeneralTextMessagebox;
    public bool enableDebug;

    public float Progress => IsDone ? 1 : 0;

    public bool IsDone { get; private set; }

    public void StartTask() => StartRoutine(Check());

    private IEnumerator<Wait> Check()
    {
        var loader = BundleLoader.Instance;
        if (MasterServer.Instance is { currentConfig: { enablePatchServer: true } config } server
            && Application.IsOnline && config.patchVersions.Contains(currentPatchVersion))
        {
            loader.BaseAddress = $"{server.cdnUrl}/{bundleUri}/v{currentPatchVersion}/";
            Debug($"Initialize Manager. url={loader.BaseAddress}");
            yield return Wait.For(StartRoutine(loader.Initialize()));
            if (!loader.HasManifest)
            {
                Debug("Failed to download server AssetBundles, use local instead.");
                loader.Reset();
            }
        }

        if (!loader.HasManifest)
        {
            loader.BaseAddress = Path.Combine(Application.ContentFolder, "AssetBundles") + "/";
            Debug($"Initialize Manager. url={loader.BaseAddress}");
            yield return Wait.For(StartRoutine(loader.Initialize()));
        }

        IsDone = loader.HasManifest;
        Debug(IsDone ? "AssetBundle initialized." : "Failed to load local AssetBundle.");
        if (!IsDone) LastNotice.Show(messageBoxName, "数据错误", "游戏资源错误\n请重新安装游戏！", "The packaged bundles can't be read");
    }

    private void Debug(string text)
    {
        if (enableDebug) Log.Info(text);
    }
}

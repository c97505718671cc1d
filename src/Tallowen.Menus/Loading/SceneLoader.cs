namespace Tallowen.Menus.Loading;

/// <summary>Prepares the next scene and says meanwhile how far it is, and something useful.</summary>
public sealed class SceneLoader : ScreenModel, IResultSource
{
    private static readonly Log Log = new(typeof(SceneLoader));

    public int tipsPictureCount = 4;

    /// <summary>Added to what is shown, since the last step takes no time of its own.</summary>
    public float offset = 0.1f;

    /// <summary>Goes on as soon as the next scene is ready; otherwise <see cref="ActivateScene"/> does.</summary>
    public bool sceneActivation = true;

    private SceneLoad? async;

    /// <summary>The next scene only waits to be let in.</summary>
    public bool AlmostDone { get; private set; }

    public float Progress { get; private set => SetProperty(ref field, value); } = 0.01f;

    public int ProgressPercent { get; private set => SetProperty(ref field, value); } = 1;

    public string TipsText { get; private set => SetProperty(ref field, value); } = "";

    public int TipsPictureIndex { get; private set => SetProperty(ref field, value); }

    /// <summary>The postcard on the table: an episode shows its own road, all else one of the usual ones.</summary>
    public string Postcard { get; private set => SetProperty(ref field, value); } = Postcards.All[0].Name;

    /// <summary>A game can end between two scenes.</summary>
    public IEnumerable<(string Name, object Value)> Results => GameStateManager.Instance.Results;

    /// <summary>A scene that isn't there leads back to the menu.</summary>
    public void LoadScene(string sceneName)
    {
        if (SceneDefinition.Named(sceneName) is null)
        {
            Log.Error($"There is no scene {sceneName}");
            sceneName = ScreenStack.MainMenu;
        }

        StartRoutine(Load(sceneName));
    }

    public void ActivateScene()
    {
        if (async is null) Log.Warning("Null async object");
        else async.Activate = true;
    }

    protected override void OnStart()
    {
        if (GameDataManager.GetInstance().nextSceneName is { Length: > 0 } next) LoadScene(next);
        var tips = DataManager.Instance.Load<SceneLoadTipsItemContainer>("Client/SceneLoadTipsItemData")?.SceneLoadTipsItems;
        if (tips is { Count: > 0 }) TipsText = GameDataManager.GetInstance().lastTip = ChooseTip(tips, GameDataManager.GetInstance().lastTip);
        TipsPictureIndex = Rng.Menu.Next(0, tipsPictureCount);
        Postcard = GameDataManager.GetInstance().nextSceneName is { } scene && ChunkLibrary.Instance.Faces.TryGetValue(scene, out var face)
            ? Postcards.NameOf(face.Sight) : Postcards.All[TipsPictureIndex].Name;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (async is null) return;
        Progress = Math.Clamp(async.Progress + offset, Progress, 1);
        AlmostDone = async.Progress >= 0.9f;
        if (AlmostDone && sceneActivation)
        {
            async.Activate = true;
            Progress = 1;
        }

        if (async.IsDone) async = null;
        ProgressPercent = (int)(Progress * 100);
    }

    /// <summary>One of those that the player can follow by now; the last of the table never comes.</summary>
    private static string ChooseTip(Dictionary<int, SceneLoadTipsItemData> tips, string last)
    {
        var reached = Math.Max(1, GameStateManager.Instance.StateMsg.UnlockedLevels);
        var known = tips.Where(tip => tip.Key < Math.Max(2, tips.Count) && tip.Value.episode <= reached)
            .Select(static tip => tip.Value.tipsText).Where(text => text != last).ToArray();
        return known.Length == 0 ? "" : known[Rng.Menu.Next(0, known.Length)];
    }

    private IEnumerator<Wait> Load(string sceneName)
    {
        Progress = ProgressPercent = 0;
        yield return Wait.EndOfFrame;
        async = Scene.LoadAsync(sceneName);
        async.Activate = false;
    }
}

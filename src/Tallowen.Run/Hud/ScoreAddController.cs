namespace Tallowen.Run.Hud;

/// <summary>Shows beside the road what he has just gained or missed; gains of a kind add up.</summary>
public sealed class ScoreAddController : BindableComponent
{
    public const string SourceName = nameof(ScoreAddController);
    public const string CoinIcon = "Icon_jinbi";
    public const string ScoreIcon = "Icon_guanka_defen";
    public const string MissIcon = "txt_miss";
    public const string CriticalIcon = "txt_Hurtx2";
    public const string DiamondIcon = "Icon_zuanshi";

    private static readonly Vector2 ItemSize = new(271, 100);

    /// <summary>Where labels may begin: the road is never there, and they end beside it, clear of the helps at the edge.</summary>
    private static readonly Vector2 LeastCorner = new(78, 210), MostCorner = new(330, 420);

    /// <summary>Where the lowest label is while the names of the helps stand beside the road.</summary>
    private const float AboveNames = 706;

    private static readonly Log Log = new(typeof(ScoreAddController));

    public int maxPopItemNumber = 4;

    /// <summary>Seconds after the last gain.</summary>
    public float itemDuration = 1.2f;

    /// <summary>From the kerb on his left to the lowest label.</summary>
    public Vector2 screenOffset = new(-300, 60);

    private readonly Queue<ScoreAddItem> free = new();

    public static ScoreAddController? Instance => Scene.Find<ScoreAddController>();

    public ObservableList<ScoreAddItem> ScoreAddItemlist { get; } = [];

    /// <summary>The last gain of coins or diamonds.</summary>
    public int Count { get; private set => SetProperty(ref field, value); }

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public int PerfectCollectionScore { get; private set => SetProperty(ref field, value); }

    /// <summary>Praises a pattern that was collected to the last piece.</summary>
    public AnimatorTrigger AnimationTrigger { get; } = new();

    /// <summary>Praises what flew out of the way.</summary>
    public AnimatorTrigger KnockAnimation { get; } = new();

    /// <param name="score">Below 1 it shows nothing.</param>
    /// <param name="scoreExtra">Stands behind it.</param>
    public void AddScoreItem(int score, string scoreExtra = "")
    {
        if (score >= 1) Pop(ScoreIcon, score, scoreExtra, hasIcon: true);
    }

    public void PopCoinItem(int coinNumber)
    {
        if (coinNumber >= 1) Pop(CoinIcon, coinNumber, "", hasIcon: true);
    }

    /// <summary>A blow went past him.</summary>
    public void EnableMissItem() => Pop(MissIcon, 0, "", hasIcon: false);

    public void EnableCriticalItem() => Pop(CriticalIcon, 0, "", hasIcon: false);

    public void AddCoinItem(int coinNumber)
    {
        if (coinNumber > 0) ShowGain(coinNumber, CoinIcon);
    }

    public void AddDiamondItem(int diamond) => ShowGain(diamond, DiamondIcon);

    /// <summary>A whole group of patterns was collected.</summary>
    public void PlayPerfectCollection(float score)
    {
        PerfectCollectionScore = (int)MathF.Ceiling(score);
        AnimationTrigger.SetTrigger();
    }

    public void PlayKnockAnimation(float score)
    {
        PerfectCollectionScore = (int)MathF.Ceiling(score);
        KnockAnimation.SetTrigger();
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < maxPopItemNumber; i++) free.Enqueue(new());
    }

    protected override void OnActivate() => BindingManager.Instance.AddSource(this, SourceName);

    protected override void OnDeactivate()
    {
        BindingManager.Instance.RemoveSource(this);
        ScoreAddItemlist.Clear();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (ScoreAddItemlist.Count > 0) Place();
        for (var i = ScoreAddItemlist.Count - 1; i >= 0; i--)
        {
            var item = ScoreAddItemlist[i];
            item.timer -= time.Delta;
            if (item.timer >= 0) continue;
            ScoreAddItemlist.RemoveAt(i);
            free.Enqueue(item);
        }
    }

    private static Vector2 KerbOnScreen()
    {
        if (Camera.Main is not { } eye) Log.Warning($"curCamera == null");
        else if (PlayerController.Instance is not { } runner) Log.Warning($"player == null");
        else return eye.ToCanvas(runner.Owner.WorldPosition with { X = -1.5f * Landscape.Lane }) is var at ? new(at.X, at.Y) : default;
        return default;
    }

    /// <summary>One above the other, beside him wherever he runs.</summary>
    private void Place()
    {
        var corner = Vector2.Clamp(KerbOnScreen() + screenOffset, LeastCorner, MostCorner);
        if (Scene.Find<InGamePowerUpShop>() is { ShowsNames: true, ItemList.Count: > 0 }) corner.Y = AboveNames;
        foreach (var item in ScoreAddItemlist)
        {
            (item.ItemOffsetMin, item.ItemOffsetMax) = (corner, corner + ItemSize);
            corner.Y += ScorePops.Height;
        }
    }

    private void ShowGain(int count, string icon)
    {
        if (GameData.Instance is { } run) run.CurrentHintState = GameData.HintState.GeneralHint;
        Count = count;
        IconName = icon;
    }

    private void Pop(string icon, int score, string extra, bool hasIcon)
    {
        foreach (var shown in ScoreAddItemlist)
        {
            if (shown.IconName != icon) continue;
            shown.timer = itemDuration;
            (shown.Score, shown.ScoreExtra) = (shown.Score + score, extra);
            return;
        }

        if (ScoreAddItemlist.Count >= maxPopItemNumber) return;
        if (!free.TryDequeue(out var item)) item = new ScoreAddItem();
        item.timer = itemDuration;
        (item.Score, item.ScoreExtra, item.EnableIcon, item.IconName) = (score, extra, hasIcon, icon);
        ScoreAddItemlist.Add(item);
        Place();
    }
}

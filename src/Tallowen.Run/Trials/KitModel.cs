namespace Tallowen.Run.Trials;

/// <summary>What the parts of the kit show in their gallery.</summary>
public sealed class KitModel : BindableComponent
{
    private static readonly string[] Frames = ["BG_icon1", "BG_icon1_4", "BG_icon1_3", "BG_icon1_6", "BG_icon1_5"];
    private static readonly string[] Icons = ["Icon_jinbi", "Icon_PowerUp_1", "Icon_WP_Fan", "Icon_juese_touxiang_2", "Icon_PET_Owl", "Icon_FE_Wood"];

    private int count = 6;
    private float share = 0.7f;

    public float Share
    {
        get => share;
        set => SetProperty(ref share, value);
    }

    public int Stars { get; } = 2;

    public int Count
    {
        get => count;
        set => SetProperty(ref count, value);
    }

    public string NextAttack { get; } = "28";

    /// <summary>The second page asks whether to leave.</summary>
    public bool IsAsking { get; set => SetProperty(ref field, value); }

    public ICommand AskCommand { get; private set; } = null!;

    public ICommand MoreCommand { get; private set; } = null!;

    public ICommand LessCommand { get; private set; } = null!;

    public ObservableList<RewardItemModel> Rewards { get; } = [.. Icons.Select((icon, index) => new RewardItemModel
    {
        IconName = icon, FrameName = Frames[index % Frames.Length], Count = index * 7, IsExtra = index == 1,
        IsExtraGive = index == 3, IsGetReward = index == 4, CanUseGlowBg = index == 2,
    })];

    public ObservableList<ChestItemModel> Chests { get; } =
    [
        .. new[]
        {
            (20, MissionState.Claimed), (40, MissionState.Completed), (80, MissionState.Uncompleted), (100, MissionState.Uncompleted),
        }.Select(chest => new KitChest(chest.Item1, chest.Item2)),
    ];

    protected override void OnCreate()
    {
        AskCommand = new RelayCommand(() => IsAsking = !IsAsking);
        MoreCommand = new RelayCommand(() => Count++);
        LessCommand = new RelayCommand(() => Count--, () => Count > 1);
        BindingManager.Instance.AddSource(this, nameof(KitModel));
    }

    /// <summary>The bars fill again and again; whenever they are full, the rewards fly to their counters.</summary>
    protected override void OnUpdate(in FrameTime time)
    {
        var now = (float)(time.RealTime * 0.1 % 1);
        if (now < Share)
            foreach (var reward in Rewards) reward.FlyEvent.SetTrigger();
        Share = now;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    private sealed class KitChest : ChestItemModel
    {
        public KitChest(int target, MissionState state)
            : base(BaseNodeType.None, target, []) => SetMissionMessage(new MissionMessage { State = state });
    }
}

namespace Tallowen.Run.Bow;

/// <content>What the screen shows of an episode, and how its rewards are paid.</content>
public sealed partial class FPSModeController
{
    private const float SmallestStep = 0.001f;

    /// <summary>Shown in the result, and not yet in the player's hands.</summary>
    private readonly List<RewardItemModel> unpaid = [];
    private int arrowCount;
    private float viewProgress;

    /// <summary>From the first target to the last arrow.</summary>
    public bool EnableFpsMode { get; private set => SetProperty(ref field, value); }

    public bool EnableEnterView { get; private set => SetProperty(ref field, value); }

    public bool EnableExitView { get; private set => SetProperty(ref field, value); }

    public bool EnableStatisticView { get; private set => SetProperty(ref field, value); }

    public int ArrowCount
    {
        get => arrowCount;
        private set
        {
            if (!SetProperty(ref arrowCount, value)) return;
            NotifyPropertyChanged(nameof(ArrowCountDesc));
            ArrowCountTrigger.SetTrigger();
        }
    }

    public string ArrowCountDesc => ArrowCount > lowArrowCount ? $"<color=#FFFFFFFF>x{ArrowCount}</color>"
        : ArrowCount > 0 ? $"<color=#FFC11FFF>x{ArrowCount}</color>"
        : $"<color=red>x{ArrowCount}</color>";

    /// <summary>Of the next arrow.</summary>
    public float ReloadProgress
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) ReloadDesc = ReloadingDesc;
        }
    }

    public string ReloadDesc { get; private set => SetProperty(ref field, value); } = "";

    public float RemainTime
    {
        get;
        private set
        {
            SetProperty(ref field, value);
            RemainTimeCount = (int)MathF.Round(value);
        }
    }

    public int RemainTimeCount { get; private set => SetProperty(ref field, value); }

    public float RemainProgress { get; private set => SetProperty(ref field, value); } = 1;

    /// <summary>Each star is a third of the way.</summary>
    public float Progress { get; private set => SetProperty(ref field, value); }

    public float ViewProgress
    {
        get => viewProgress;
        private set
        {
            if (MathF.Abs(viewProgress - value) > SmallestStep) SetProperty(ref viewProgress, value);
        }
    }

    public TargetStage Stage
    {
        get;
        private set
        {
            if (!SetProperty(ref field, value)) return;
            for (var i = 0; i < Prizes.Count; i++) Prizes[i].IsGetReward = i <= (int)value;
            if (value == TargetStage.One) StarOneTrigger.SetTrigger();
            else if (value == TargetStage.Two) StarTwoTrigger.SetTrigger();
            else if (value == TargetStage.Three) StarThreeTrigger.SetTrigger();
        }
    } = TargetStage.None;

    public int FirstTarget => TargetOf(0);

    public int SecondTarget => TargetOf(1);

    public int ThirdTarget => TargetOf(2);

    /// <summary>What the three stars pay; earned ones are ticked.</summary>
    public ObservableList<RewardItemModel> Prizes { get; } = [];

    /// <summary>What was earned, once the shooting is over.</summary>
    public ObservableList<RewardItemModel> RewardModelList { get; } = [];

    /// <summary>Why a tap was no shot.</summary>
    public string Notice { get; private set => SetProperty(ref field, value); } = "";

    public AnimatorTrigger NoticeTrigger { get; } = new();

    public AnimatorTrigger StarOneTrigger { get; } = new();

    public AnimatorTrigger StarTwoTrigger { get; } = new();

    public AnimatorTrigger StarThreeTrigger { get; } = new();

    public AnimatorTrigger FadeOutTrigger { get; } = new();

    public AnimatorTrigger ArrowCountTrigger { get; } = new();

    /// <summary>Gold or pet food for the run.</summary>
    public static void AddRewardData(RewardItemModel model)
    {
        if (GameData.Instance is not { } run) return;
        if (model.ItemType == ItemType.Currency) run.GoldNumber += model.Count;
        else if (model.ItemType == ItemType.Fragment) run.DogFoodCount += model.Count;
    }

    private static void PayHit()
    {
        if (GameData.Instance is not { DataSource: var sheet } run) return;
        var gold = (int)MathF.Round(sheet.GetFloatParameter(ModifyDataType.BowLevelScore));
        run.GoldNumber += gold;
        ScoreAddController.Instance?.PopCoinItem(gold);
    }

    private int TargetOf(int star) => row?.TargetValues.ElementAtOrDefault(star) ?? 0;

    /// <summary>Adds what isn't in the result yet; a star that comes after it is paid at once.</summary>
    private void ListRewards()
    {
        for (var k = RewardModelList.Count; k <= (int)Stage && k < row!.Rewards.Count; k++)
        {
            var cell = new RewardItemModel(row.Rewards[k]);
            cell.FlyFinishCommand = new RelayCommand(() => Pay(cell));
            unpaid.Add(cell);
            RewardModelList.Add(cell);
        }

        if (Hsm.In(nameof(IdleState))) PayRewards();
    }

    private void Pay(RewardItemModel cell)
    {
        if (unpaid.Remove(cell)) AddRewardData(cell);
    }

    /// <summary>Whatever has become of their flight.</summary>
    private void PayRewards()
    {
        while (unpaid.Count > 0) Pay(unpaid[^1]);
    }
}

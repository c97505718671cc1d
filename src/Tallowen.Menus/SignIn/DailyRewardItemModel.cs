namespace Tallowen.Menus.SignIn;

/// <summary>A day of the tea card: what it brings, and whether it was stamped.</summary>
public sealed class DailyRewardItemModel : BindableObject
{
    private const int DaysInRound = 7;

    private readonly DailyRewardData row;
    private RewardItemModel? shown;

    public DailyRewardItemModel(DailyRewardData row)
    {
        this.row = row;
        if (RewardNow is { } reward) shown = NestRewardItemModel = new RewardItemModel(reward);
    }

    public DailyRewardData NestDailyRewardData => row;

    /// <summary>Null for a day without a reward.</summary>
    public RewardItemModel? NestRewardItemModel { get; }

    public AnimatorTrigger SignInEvent { get; } = new();

    public int Day => row.Day;

    public string Title => row.Title;

    public string Desc => IsDrawn ? GameDataSet.GetHintText("SignIn_DrawText") : row.Description;

    public int Round => (SignDays - 1) / DaysInRound;

    public string AwardIconName => IsDrawn ? "Icon_tin" : shown?.IconName ?? "";

    public string AwardIconBgName => shown?.IconBGName ?? "";

    public string AwardName => IsDrawn ? GameDataSet.GetHintText("SignIn_DrawName") : shown?.Name ?? "";

    /// <summary>What the stamp really brings.</summary>
    public string AwardText => IsVip ? $"{AwardValue:#,0}×{Factor}" : $"{AwardValue:#,0}";

    public int AwardValue => RewardNow?.Amount ?? 0;

    /// <summary>VIPs get more.</summary>
    public bool IsVip => Factor > 1;

    public int NeedVipLevel => row.MinVipLevel;

    public bool CanSign => SignInViewModel.HasNotSignedToday;

    /// <summary>Its stamp is coming down right now.</summary>
    public bool IsStampFalling
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(IsStamped));
        }
    }

    public bool IsStamped => !IsSignIn && !IsStampFalling;

    /// <summary>Still to come.</summary>
    public bool IsSignIn => Day > SignDays;

    public bool IsCurrentSign => CanSign && Day == SignDays + 1;

    /// <summary>From the second week on the last day is a draw.</summary>
    public bool IsDrawn => IsSpecialDay && PlayerCharacter.Instance.PlayerMsg?.SignStage == DailyRewardType.DailyReward_B;

    public bool IsSpecialDay => Day % DaysInRound == 0;

    private static int Factor => PlayerCharacter.Instance.PlayerMsg?.PaymentState.DailyRewardFactor ?? 1;

    private static int SignDays => PlayerCharacter.Instance.PlayerMsg?.SignDays ?? 0;

    /// <summary>They come in place of a pet that is at home already.</summary>
    private RewardItemModel? Footprints => RewardNow is { ItemType: ItemType.Pet } reward
        && BagManager.Instance.PetItemDic.GetValueOrDefault(reward.ItemID) is { IsOwnItem: true }
        && GameDataSet.Instance.GetSubstitute(reward.ItemType, reward.ItemID) is { } footprints
            ? new(footprints) : null;

    private Reward? RewardNow => row.Rewards.Count == 0 ? null : row.Rewards[Math.Clamp(Round, 0, row.Rewards.Count - 1) == Round ? Round : 0];

    public void Update()
    {
        // Once stamped it keeps what it was stamped for.
        if (IsSignIn) shown = Footprints ?? NestRewardItemModel;
        NotifyAllPropertiesChanged();
        if (Day == SignDays) SignInEvent.SetTrigger();
    }
}

/*
 * Turns the record of a mission into progress, state and sort order. Derived classes supply
 * Record, ItemValue and ItemDesc, and everything about progress is computed from these on each
 * read. As nothing is stored, a derived class must listen to its record and call TellProgress or
 * TellState when it changes.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>Base of daily missions and achievements: progress, reward and the way to go on.</summary>
public abstract class MissionItemModel : BindableObject, IMissionItemModel, IComparable
{
    /// <summary>Shows that the bar is there.</summary>
    private const float Begun = 0.001f;

    /// <summary>
    /// Record must not be read here: this runs before the derived constructor's body, where a daily
    /// mission first stores its message.
    /// </summary>
    protected MissionItemModel(KPIType type, string gotoWayItemID)
    {
        NestKPIConfig = GameDataSet.Instance.GetKPIConfig(type);
        // NestWayItem stays null for a mission without a way.
        if (gotoWayItemID.Length > 0) NestWayItem = new CollectWayItemModel(gotoWayItemID);
        GoToTaskMenu = new RelayCommand(() => GameStateManager.Instance.GoToMissionTargetMenu(this));
    }

    public KPIConfig? NestKPIConfig { get; }

    public CollectWayItemModel? NestWayItem { get; }

    public string TypeIcon => NestKPIConfig?.IconName ?? "";

    public abstract string ItemDesc { get; }

    public abstract long ItemValue { get; }

    public long ItemCurrentValue => Record.CurrentValue;

    /// <summary>
    /// Capped at the target, so 12 of 10 reads 10/10.
    /// </summary>
    public string CurrentProgressFormatDesc => $"{Math.Min(ItemCurrentValue, ItemValue)}/{ItemValue}";

    /// <summary>
    /// The cast keeps the division from cutting to whole numbers: 3 of 4 gives 0.75 and not 0.
    /// Unlike the text it isn't capped, so 12 of 10 gives 1.2.
    /// </summary>
    public float Progress => ItemCurrentValue <= 0 ? Begun : (float)ItemCurrentValue / ItemValue;

    public MissionState State => Record.State;

    public bool IsDone => Record.State != MissionState.Uncompleted;

    public bool IsGetAward => Record.State == MissionState.Claimed;

    public ObservableList<RewardItemModel> AwardList { get; set => SetProperty(ref field, value); } = [];

    public string RewardIconName => AwardList.FirstOrDefault()?.IconName ?? "";

    public int RewardCount => AwardList.FirstOrDefault()?.Count ?? 0;

    public string GotoMenuName => "";

    public OpenPageType OpenPageName => OpenPageType.None;

    public ICommand? GoToTaskMenu { get; set => SetProperty(ref field, value); }

    public ICommand? GetAwardCommand { get; set => SetProperty(ref field, value); }

    protected abstract IMissionMessage Record { get; }

    /// <summary>What can be claimed first, what was claimed last.</summary>
    public int CompareTo(object? obj)
    {
        if (obj is not MissionItemModel other) throw new ArgumentException($"{obj ?? "null"} is no mission");
        // False sorts before true, so the first comparison puts claimed missions last. The second
        // has its sides swapped to put done ones first. The order is Completed, Uncompleted,
        // Claimed.
        return IsGetAward != other.IsGetAward ? IsGetAward.CompareTo(other.IsGetAward) : other.IsDone.CompareTo(IsDone);
    }

    /// <summary>
    /// For a change of the record's state: all three values are derived from it, and none has a
    /// setter that would announce it.
    /// </summary>
    protected void TellState()
    {
        NotifyPropertyChanged(nameof(State));
        NotifyPropertyChanged(nameof(IsDone));
        NotifyPropertyChanged(nameof(IsGetAward));
    }

    protected void TellProgress()
    {
        NotifyPropertyChanged(nameof(ItemCurrentValue));
        NotifyPropertyChanged(nameof(CurrentProgressFormatDesc));
        NotifyPropertyChanged(nameof(Progress));
    }
}

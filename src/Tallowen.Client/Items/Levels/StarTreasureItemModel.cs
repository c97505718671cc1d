/*
 * Compares a treasure's star target with the chapter's record to tell whether it can be claimed,
 * was claimed or how many stars are missing. SetLevelChapterState attaches the record, and
 * OnRecordChanged then announces the derived values and brings the badge up to date. A claim goes
 * out to the server, and its result shows when the record's ClaimState changes.
 */
namespace Tallowen.Client.Items.Levels;

/// <summary>A treasure for the stars of a chapter.</summary>
public sealed class StarTreasureItemModel : BindableObject
{
    /// <summary>
    /// Null until SetLevelChapterState is called; until then nothing can be claimed and
    /// MissingStars is the full target.
    /// </summary>
    private LevelChapterState? record;

    public StarTreasureItemModel(LevelChapterStarItemData row)
    {
        NestStarItemData = row;
        foreach (var reward in row.Rewards) RewardItemList.Add(new RewardItemModel(reward));
        ClaimRewardCommand = new RelayCommand(ClaimRewardAction, () => CanGetAward);
    }

    public LevelChapterStarItemData NestStarItemData { get; }

    public int TargetStarNumber => NestStarItemData.TargetStarNumber;

    /// <summary>There are stars enough.</summary>
    public bool CanGetAward => record is not null && record.LevelChapterStarNumber >= TargetStarNumber;

    /// <summary>
    /// ClaimState holds the claims of the chapter's treasures as flags, and this looks at the one
    /// that the row names.
    /// </summary>
    public bool IsGetedAward => record is not null && record.ClaimState.HasFlag(NestStarItemData.ClaimLevel);

    /// <summary>It can be claimed now.</summary>
    public bool Waits => CanGetAward && !IsGetedAward;

    /// <summary>
    /// For a target of 20, 14 stars leave 6 missing, and 25 stars give 0 and not -5.
    /// </summary>
    public int MissingStars => Math.Max(0, TargetStarNumber - (record?.LevelChapterStarNumber ?? 0));

    public ObservableList<RewardItemModel> RewardItemList { get; set => SetProperty(ref field, value); } = [];

    public ICommand ClaimRewardCommand { get; set => SetProperty(ref field, value); }

    /// <summary>Only the first three chapters have a badge.</summary>
    private BaseNodeType Category => NestStarItemData.ChapterID switch
    {
        1 => BaseNodeType.StoryLevelTreasureA,
        2 => BaseNodeType.StoryLevelTreasureB,
        3 => BaseNodeType.StoryLevelTreasureC,
        _ => BaseNodeType.None,
    };

    /// <summary>
    /// The badge isn't touched here, so UpdateRedPoint has to follow, as through
    /// UpdateChapterRedPoint of the page.
    /// </summary>
    public void SetLevelChapterState(LevelChapterState state)
    {
        if (record is not null) record.PropertyChanged -= OnRecordChanged;
        record = state;
        record.PropertyChanged += OnRecordChanged;
        NotifyAllPropertiesChanged();
    }

    public void UpdateRedPoint()
    {
        if (Category == BaseNodeType.None) return;
        // The claim is tested first because a claimed treasure still has stars enough and would
        // otherwise get its badge back.
        if (IsGetedAward) RedPointUtility.RemoveItem(Category, this);
        else if (CanGetAward) RedPointUtility.AddItem(Category, this);
    }

    public void ClaimRewardAction()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        // Nothing is marked as claimed here; IsGetedAward changes with the record.
        ClientService.Instance.ServerService.ClaimLevelChapterStarTreasure(NestStarItemData.MissionID);
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(LevelChapterState.ClaimState)) NotifyPropertyChanged(nameof(IsGetedAward));
        else if (property == nameof(LevelChapterState.LevelChapterStarNumber)) NotifyPropertyChanged(nameof(CanGetAward));
        else return;
        NotifyPropertyChanged(nameof(Waits));
        NotifyPropertyChanged(nameof(MissingStars));
        UpdateRedPoint();
    }
}

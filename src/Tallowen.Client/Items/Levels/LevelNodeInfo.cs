/*
 * Joins a level's fixed row with the player's record of it, so the map can bind to one object. The
 * constructor reads the row, its statistic and its rewards; SetLevelNodeInfoStateMsg later swaps
 * in a record and listens to it. Stars, lock and score aren't stored but computed from row, record
 * or GameStateManager on each read, so a view learns of a change through the notifications raised
 * here. UpdateLock raises them for the lock, which depends on the player's overall progress and
 * not on the record.
 */
namespace Tallowen.Client.Items.Levels;

/// <summary>A story level on the map.</summary>
public sealed class LevelNodeInfo : BindableObject
{
    public LevelNodeInfo(LevelData row)
    {
        NestLevelData = row;
        NestKPIConfig = GameDataSet.Instance.GetKPIConfig(row.TaskType);
        RewardList = [];
        foreach (var reward in row.FixedRewards) RewardList.Add(new RewardItemModel(reward));
        // A random reward is listed with its least amount: one that gives 2 to 5 shows 2.
        foreach (var reward in row.RandomRewards) RewardList.Add(new RewardItemModel(new Reward(reward.ItemRef, reward.MinAmount)));
    }

    public LevelData NestLevelData { get; }

    /// <summary>
    /// Starts as an empty record, so that stars and score can be read before
    /// SetLevelNodeInfoStateMsg brings one.
    /// </summary>
    public LevelState NestLevelStateMsg { get; private set; } = new();

    /// <summary>The statistic that earns its stars.</summary>
    public KPIConfig? NestKPIConfig { get; }

    public int NodeId => NestLevelData.LevelID;

    public int NodeNo => NodeId;

    public string LevelName => $"第{NodeId}集";

    public string NodeName => $"{NodeId}";

    public int ChapterID => NestLevelData.ChapterID;

    /// <summary>
    /// UnlockedLevels is compared as the highest open number: at 5, level 5 is open and level 6 is
    /// locked.
    /// </summary>
    public bool IsLock => GameStateManager.Instance.StateMsg.UnlockedLevels < NodeId;

    public SelectState CurrentState => IsLock ? SelectState.Lock : SelectState.Normal;

    /// <summary>The most stars of all runs.</summary>
    public int NodeStarNumber => (int)NestLevelStateMsg.BestStarLevel;

    public int LastStarNumber => (int)NestLevelStateMsg.LastStarLevel;

    public bool IsPerfect => NestLevelStateMsg.BestStarLevel == LevelStarNumber.Three;

    public int ChallengeCount => NestLevelStateMsg.ChallengeCount;

    public long BestLevelScore => NestLevelStateMsg.BestScore;

    /// <summary>The strength that it takes.</summary>
    public int RecommendTip => NestLevelData.adviceAttack;

    public bool IsBossLevel => NestLevelData.levelCategory == LevelCategory.Boss;

    public bool IsEliteLevel => NestLevelData.levelCategory == LevelCategory.Elite;

    public string HintFxName => "PointHint";

    public string OpenFxName => "PointOpen";

    /// <summary>What a win brings for sure, then what it may bring.</summary>
    public ObservableList<RewardItemModel> RewardList { get; set => SetProperty(ref field, value); }

    public ICommand? ClickLevelNode { get; set => SetProperty(ref field, value); }

    public ICommand? ClickLockLevelNode { get; set => SetProperty(ref field, value); }

    public bool PlayUnlockFx { get; set => SetProperty(ref field, value); }

    public bool PlayLatestLevelFx { get; set => SetProperty(ref field, value); }

    /// <summary>Goes to 1 and back with each tap.</summary>
    public int ClickNodeButton { get; set => SetProperty(ref field, value); }

    public int LastBestStarNumber { get; set => SetProperty(ref field, value); }

    public int AddBestStarNumber { get; set => SetProperty(ref field, value); }

    public void SetLevelNodeInfoStateMsg(LevelState? msg)
    {
        // Without a new record the current one stays, together with its handler.
        if (msg is null) return;
        // The handler must leave the old record first, or later changes to that record would still
        // be announced here.
        NestLevelStateMsg.PropertyChanged -= OnRecordChanged;
        NestLevelStateMsg = msg;
        msg.PropertyChanged += OnRecordChanged;
        // Keeps the best star count as it stood when the record was set; OnRecordChanged leaves it
        // alone, so it can be compared with a newer NodeStarNumber.
        LastBestStarNumber = NodeStarNumber;
        NotifyAllPropertiesChanged();
    }

    /// <summary>The player may have come as far as this level.</summary>
    public void UpdateLock()
    {
        NotifyPropertyChanged(nameof(IsLock));
        NotifyPropertyChanged(nameof(CurrentState));
    }

    private void OnRecordChanged(object sender, string? property)
    {
        switch (property)
        {
            case nameof(LevelState.BestStarLevel):
                AddBestStarNumber = 0;
                NotifyPropertyChanged(nameof(NodeStarNumber));
                // A new best also concerns the star count across levels, which the manager keeps
                // and not this object.
                GameStateManager.Instance.UpdateUnlockLevelsStarCount();
                break;
            case nameof(LevelState.LastStarLevel):
                NotifyPropertyChanged(nameof(LastStarNumber));
                break;
            case nameof(LevelState.ChallengeCount):
                NotifyPropertyChanged(nameof(ChallengeCount));
                break;
        }
    }
}

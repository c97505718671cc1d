namespace Tallowen.Client.Stats;

/// <summary>
/// Owns the player's stat sheet and carries what one scene leaves for the next. Its first use brings up the mirrors
/// of the player's documents.
/// </summary>
[Order(FrameOrder.GameData)]
public sealed class GameDataManager : Component
{
    /// <summary>The player's sheet; a run works on a copy.</summary>
    public readonly GameDataSourceModel dataSource = new();

    /// <summary>Written by the run and the screens of its results.</summary>
    public StatisticData statisticData;

    /// <summary>How the last run ended.</summary>
    public RunEnding ending;

    /// <summary>The task that the ladder sets for endless runs.</summary>
    public GameTaskModel? ladderGroupTaskModel;

    /// <summary>What the last run has counted; the screen of its results takes it.</summary>
    public Dictionary<KPIType, GameTaskModel>? taskModelDataDic;

    /// <summary>Where the loading scene leads to.</summary>
    public string nextSceneName = "";

    /// <summary>What it said last, so that it says something else next time.</summary>
    public string lastTip = "";

    private readonly List<IDataModifier> modifierList = [];
    private GameDataSourceModel clonedDataSource = null!;

    /// <summary>Null until somebody has called <see cref="GetInstance"/>.</summary>
    public static GameDataManager? Instance => Scene.Find<GameDataManager>();

    public StateMemento StateMementtoSave { get; } = new();

    public static GameDataManager GetInstance()
    {
        if (Instance is { } found) return found;
        var made = new GameDataManager();
        Scene.Keep(Scene.Add(new SceneObject(nameof(GameDataManager)) { Components = [made] }));
        return made;
    }

    /// <summary>Counts the modifier once, however often it is added.</summary>
    public void AddModifier(IDataModifier modifier)
    {
        AddModifierManualRefresh(modifier);
        Refresh();
    }

    public void RemoveModifier(IDataModifier modifier)
    {
        RemoveModifierManualRefresh(modifier);
        Refresh();
    }

    /// <summary>For several changes at once, followed by one <see cref="Refresh"/>.</summary>
    public void AddModifierManualRefresh(IDataModifier modifier)
    {
        if (!modifierList.Contains(modifier)) modifierList.Add(modifier);
    }

    public void RemoveModifierManualRefresh(IDataModifier modifier) => modifierList.Remove(modifier);

    /// <summary>Builds the sheet anew: the base values, then each modifier.</summary>
    public void Refresh()
    {
        LoadData();
        foreach (var modifier in modifierList) modifier.Modify(dataSource);
    }

    /// <summary>Makes the sheet as it is now the base of all that follows.</summary>
    public void SaveData() => clonedDataSource = dataSource.Clone();

    public void LoadData() => dataSource.CopyClone(clonedDataSource);

    /// <summary>Lets go of the mirrors.</summary>
    public void Cleaner()
    {
        PlayerCharacter.Instance.ClearInstance();
        GameStateManager.Instance.CleanInstance();
    }

    protected override void OnCreate()
    {
        dataSource.SetDefaultScale();
        SaveData();
        PlayerCharacter.Instance.InitInstance();
        GameStateManager.Instance.CreateInstance();
    }
}

namespace Tallowen.Menus.Results;

/// <summary>Tells the game's rules how the run went, once, and shows it.</summary>
public sealed class RunReport : ScreenModel
{
    public RunReport() => ContinueCommand = new RelayCommand(static () => SceneLoaderManager.LoadScene(ScreenStack.MainMenu));

    public ICommand ContinueCommand { get; }

    public string Title => Data.isSuccess || Data.levelModel == GameLevelModeType.EndlessMode ? "谢幕" : "差一点";

    public int Stars => Data.starLevel;

    public long Score => Data.score;

    public long Coins => Data.coinCount;

    private static StatisticData Data => GameDataManager.GetInstance().statisticData;

    protected override void OnStart()
    {
        var manager = GameDataManager.GetInstance();
        if (manager.taskModelDataDic is not { } counted || ClientService.Instance.ServerService is not { } rules) return;
        manager.taskModelDataDic = null;
        var values = counted.ToDictionary(static entry => entry.Key, static entry => (int)MathF.Ceiling(entry.Value.CurrentDoneProgress));
        if (Data.levelModel == GameLevelModeType.EndlessMode) rules.EndEndlessLevel(new() { treasureboxCount = Data.treasureBoxCount, valueDictionary = values });
        else rules.EndStoryLevel(new() { isClearLevel = Data.isSuccess, valueDictionary = values });
    }
}

namespace Tallowen.Menus.Results;

/// <summary>What both result screens do: hand the run's counters to the rules once, count up, and go back to a place of the menus.</summary>
public abstract class ResultModel : ScreenModel
{
    /// <summary>Frames that score and coins take to count up.</summary>
    public int scorllScoreAndCoinFrameCount = 60;

    private Routine? counting;

    public long Score { get; private set => SetProperty(ref field, value); }

    public long Coin { get; private set => SetProperty(ref field, value); }

    public int DogFood { get; private set => SetProperty(ref field, value); }

    public bool ShowScaleItems
    {
        get;
        private set
        {
            if (!SetProperty(ref field, value)) return;
            NotifyPropertyChanged(nameof(ScoreBonus));
            NotifyPropertyChanged(nameof(CoinBonus));
        }
    }

    public bool IsBestScore { get; private set => SetProperty(ref field, value); }

    /// <summary>Goes to 1 and back when the player leaves for the main menu.</summary>
    public int ClickMainMenuButton { get; private set => SetProperty(ref field, value); }

    /// <summary>What equipment has added, once all numbers stand: "+20%"; empty for nothing.</summary>
    public string ScoreBonus => BonusOf(Data.scoreScale);

    public string CoinBonus => BonusOf(Data.coinScale);

    /// <summary>What the arrow at the upper left does, and Escape with it.</summary>
    protected abstract ICommand Back { get; }

    protected static StatisticData Data => GameDataManager.GetInstance().statisticData;

    /// <summary>The counters of the run, each rounded up; null when they were handed over before.</summary>
    protected static Dictionary<KPIType, int>? TakeCounters()
    {
        var manager = GameDataManager.GetInstance();
        if (manager.taskModelDataDic is not { } counted) return null;
        manager.taskModelDataDic = null;
        return counted.ToDictionary(
            static entry => entry.Key,
            static entry => (int)Math.Clamp(Math.Ceiling((double)entry.Value.CurrentDoneProgress), int.MinValue, int.MaxValue));
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (Input.WasReleased(Key.Escape) && MessageBoxManager.Instance is not { IsShowing: true }) Back.Execute();
    }

    /// <summary>Opens the screen with the result, unless it is seen already.</summary>
    protected static void NextPanel(string name)
    {
        if (ScreenManagerEx.Instance is { } screens && screens.GetPeekStateName() != name) screens.PushState(name);
    }

    protected static void Confirm() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);

    /// <summary>A command that opens the menus at these states, with a box over them if one is named.</summary>
    protected static RelayCommand Leave(string[] states, string box = "") => new(() => GoTo(states, box));

    protected static void GoTo(string[] states, string box = "")
    {
        Confirm();
        GameDataManager.GetInstance().StateMementtoSave.SetData(new() { stateList = [.. states], messageBox = box });
        if (!Data.isSuccess && IMenuGuide.Instance is { } guide)
        {
            if (box.Length > 0) guide.ResetToLevelNodePanel();
            else guide.ResetToLevelPanel();
        }

        SceneLoaderManager.LoadScene(ScreenStack.MainMenu);
    }

    protected void PressMainMenu()
    {
        ClickMainMenuButton++;
        ClickMainMenuButton = 0;
    }

    /// <summary>Begins to count anew, from nothing.</summary>
    protected void CountUp(long bestBefore)
    {
        StopCounting();
        (Score, Coin, DogFood, ShowScaleItems, IsBestScore) = (0, 0, 0, false, false);
        counting = StartRoutine(Count(bestBefore));
    }

    protected void StopCounting() => counting?.Stop();

    /// <summary>The hero on the podium jumps for joy, or sits down.</summary>
    protected static void Act(bool isWon) =>
        GameMainMenuModelManager.GetInstance()?.SetModelAnimatorTrigger(
            GameMainMenuModelManager.CharacterModel, isWon ? StageAnimator.Upgrade : StageAnimator.Beaten);

    /// <summary>All numbers stand.</summary>
    protected virtual void OnCounted()
    {
    }

    private string BonusOf(float scale) => ShowScaleItems && scale > 1 ? $"+{MathF.Round((scale - 1) * 100)}%" : "";

    private IEnumerator<Wait> Count(long bestBefore)
    {
        var (score, coins, food) = (Data.score, Data.coinCount, Data.dogFoodCount);
        for (var i = 0; i < scorllScoreAndCoinFrameCount; i++)
        {
            Score += score / scorllScoreAndCoinFrameCount;
            Coin += coins / scorllScoreAndCoinFrameCount;
            DogFood += food / scorllScoreAndCoinFrameCount;
            yield return Wait.Frame;
        }

        (Score, Coin, DogFood) = (score, coins, food);
        IsBestScore = score > bestBefore;
        ShowScaleItems = true;
        OnCounted();
    }
}

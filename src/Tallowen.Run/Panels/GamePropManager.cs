/*
 * Runs two timed choices that share one timer: using things at the start of a run, and going on
 * after a death. OnUpdate drives the timer; when it ends, the panel that is open decides what
 * follows. With a player in GameData, purchases and revives go to the server and the answer comes
 * back through DoGameOverPropEffect; otherwise they happen here at once. OnStart must have run
 * before either choice, since it fills the list of things and fixes which of the two ways is
 * taken. Once OverPropEnd has run, no offer can be opened again.
 */
namespace Tallowen.Run.Panels;

/// <summary>Uses what the player has taken along for certain moments of a run, and offers him to go on after a death.</summary>
public sealed class GamePropManager : BindableComponent
{
    public const string BindName = nameof(GamePropManager);

    /// <summary>Lends its count to the offer.</summary>
    public GameResumeViewModel? gameResumeViewModel;

    /// <summary>Seconds of real time that the offer stands.</summary>
    public float counterDuration = 5;

    /// <summary>Share of them that a tap takes away.</summary>
    public float decreaseScale = 0.1f;

    /// <summary>What somebody gets who goes on.</summary>
    public ReviveItem reviveItem = new(nameof(EffectType.InvinciblePlayerStateEffect), 3);

    /// <summary>Going on is free, and nobody hurries.</summary>
    public bool tutorialMode;

    /// <summary>Seconds of play before the things taken along are used.</summary>
    public float delayUsePropTime = 1;

    /// <summary>
    /// A copy of the bag's list, taken in OnStart. Rows leave it when they have worked by
    /// themselves, which leaves the bag's own list as it is.
    /// </summary>
    private readonly List<GameShopPowerUpItemModel> propList = [];
    /// <summary>
    /// Scratch list of AddAutoPropEffect: rows are gathered here first, because propList can't be
    /// changed while it is enumerated.
    /// </summary>
    private readonly List<GameShopPowerUpItemModel> pendingList = [];
    /// <summary>
    /// Called once when the choice at the start is over, then dropped.
    /// </summary>
    private Action? counterEndNotify;
    private IQuickPayment? payment;
    private Timer timer;
    private Timer delayUsePropTimer;
    private bool enableDelay;
    /// <summary>
    /// Lets OnUpdate advance the timer. While an offer is open and this is false, the offer waits
    /// for an answer or for the payment dialog.
    /// </summary>
    private bool counterEnabled;
    /// <summary>
    /// Fixed in OnStart. OnDestroy relies on the same value to detach just what was attached.
    /// </summary>
    private bool useExternalData;
    /// <summary>
    /// Set by OverPropEnd and not taken back; it stops OnUpdate and keeps the offer closed.
    /// </summary>
    private bool hasEnded;

    public GamePropManager()
    {
        ReviveCommand = new RelayCommand(OnGameOverPropClick);
        StatisticCommand = new RelayCommand(StatisticIgnoreTimer);
        DecreaseTimerCommand = new RelayCommand(DecreaseTimer);
        ReviveCountMaxCommand = new RelayCommand(OverPropEnd);
        ExitPropPanelCommand = new RelayCommand(ExitGameBeginPropPanel);
        AddMoneyCommand = AddDiamondCommand = new RelayCommand(static () => { });
    }

    public static GamePropManager? Instance => Scene.Find<GamePropManager>();

    /// <summary>The answer to a revive is on its way.</summary>
    public bool IsWaiting { get; private set => SetProperty(ref field, value); }

    public bool BeginPropPanelEnable
    {
        get;
        set
        {
            // The value is stored even without a level; only the effects on level and input are
            // left out then. An unchanged value has no effects at all.
            if (!SetProperty(ref field, value) || LevelStateMachine.GetInstance() is not { } level) return;
            if (value) level.ChangeState(LevelStateMachine.Normal);
            GameInput.SetEnable(!value);
        }
    }

    /// <summary>The offer to go on; the level stands still meanwhile.</summary>
    public bool OverPropPanelEnable
    {
        get;
        set
        {
            // Only opening is refused after the end: OverPropEnd sets hasEnded first and must
            // still be able to close the panel.
            if (hasEnded && value) return;
            if (!SetProperty(ref field, value) || LevelStateMachine.GetInstance() is not { } level) return;
            if (value) OpenOffer(level);
            else CloseOffer(level);
        }
    }

    public ObservableList<GameShopPowerUpItemModel> ManualPropList { get; } = [];

    /// <summary>Share of the time that is over.</summary>
    public float TimeRemainRatio
    {
        get;
        private set
        {
            SetProperty(ref field, value);
            // The counterpart for a bar that empties: 0.25 of the time gone gives 0.75 here, and a
            // share above 1 gives 0.
            DownCount = Maths.Clamp01(1 - value);
        }
    }

    public float DownCount { get; private set => SetProperty(ref field, value); }

    public bool IsEnd => timer.IsEnd;

    /// <summary>
    /// Written by the getter of ReviveCost alone, so this and CanPay are only as fresh as the last
    /// reading of the cost.
    /// </summary>
    public bool IsFreeRevive { get; private set => SetProperty(ref field, value); }

    /// <summary>He has the price of going on.</summary>
    public bool CanPay => IsFreeRevive || Diamond >= Price;

    public bool EnableViewAdRevive { get; set => SetProperty(ref field, value); }

    public bool EnableTutorialView { get; private set => SetProperty(ref field, value); }

    public bool EnableReviveCountPanel { get; set => SetProperty(ref field, value); }

    public bool EnableTaskGoalZone { get; set => SetProperty(ref field, value); } = true;

    public long Money => PlayerCharacter.Instance.Gold;

    public long Diamond => PlayerCharacter.Instance.PlayerMsg?.Diamond ?? 0;

    public ICommand ReviveCommand { get; }

    public ICommand DecreaseTimerCommand { get; }

    public ICommand StatisticCommand { get; }

    public ICommand ReviveCountMaxCommand { get; }

    public ICommand ExitPropPanelCommand { get; }

    public ICommand AddMoneyCommand { get; }

    public ICommand AddDiamondCommand { get; }

    /// <summary>What going on costs; the first episodes are free.</summary>
    public string ReviveCost
    {
        get
        {
            // Reading the cost also sets tutorialMode, IsFreeRevive and EnableViewAdRevive. With a
            // player, node 3 in story mode is free and node 4 shows the price, such as "x5" for a
            // price of 5. Without a player tutorialMode keeps the value it was given.
            if (useExternalData)
                tutorialMode = GameStateManager.Instance.SelectedLevelNode is { NodeId: < 4 }
                    && GameDataManager.GetInstance().statisticData.levelModel == GameLevelModeType.StoryMode;
            // Without a player there is no account to charge, so going on is always free then.
            IsFreeRevive = tutorialMode || !useExternalData;
            if (!IsFreeRevive) return $"x{Price}";
            EnableViewAdRevive = false;
            return GameDataSet.GetHintText("Free_Revive");
        }
    }

    /// <summary>In the premium currency, from the table that the purchase uses.</summary>
    private static int Price => GameDataSet.Instance.GetReviveItemData(1)?.GeneralItemPayment.Price ?? 0;

    /// <summary>Starts what a thing does at the beginning of a run, or at any moment of it.</summary>
    public void UseProp(GameShopPowerUpItemModel row)
    {
        row.IsSelected = false;
        var data = row.NestPowerUpItemData;
        // Only things meant for the beginning of a run get an effect here; for others just the
        // selection and, without a player, the number change.
        if (data.effectOpportunity == EffectOpportunity.GameBegin)
            ItemEffectManager.Instance?.AddEffect(data.AbilityType, EffectDisplayType.Collected, data.value);
        if (!useExternalData) row.SimulateHandlePropNumber(-1);
    }

    /// <summary>What helps by itself at a moment of the run does so, once.</summary>
    public void AddAutoPropEffect(EffectOpportunity moment)
    {
        // Without an effect manager nothing is removed, so the rows are still there for a later
        // call.
        if (ItemEffectManager.Instance is not { } effects) return;
        pendingList.Clear();
        foreach (var row in propList)
            if (row.NestPowerUpItemData is { useMode: UseMode.AutoUse } data && data.effectOpportunity == moment) pendingList.Add(row);
        foreach (var row in pendingList)
        {
            effects.AddEffect(row.NestPowerUpItemData.AbilityType, EffectDisplayType.Bought, false);
            propList.Remove(row);
        }
    }

    /// <summary>Offers the things that can be used at the start of a run; the action follows when that is over.</summary>
    public void EnableManualPropCounter(EffectOpportunity moment, Action? callback)
    {
        // For any other moment nothing is offered and the action is not called.
        if (moment != EffectOpportunity.GameBegin) return;
        foreach (var row in propList)
        {
            if (row.NestPowerUpItemData is not { useMode: UseMode.ManualUse, effectOpportunity: EffectOpportunity.GameBegin }) continue;
            // The commands are made here because they act on this row within the run: one selects
            // it, the other buys one more of it.
            row.UsePowerUpCommand = new RelayCommand(row.SelectPowerUpItem);
            row.IsSelected = false;
            row.InGameBuyCommand = new RelayCommand(() => BuyProp(row));
            ManualPropList.Add(row);
        }

        if (ManualPropList.Count == 0)
        {
            // With nothing to choose there is no count, and the action follows at once.
            callback?.Invoke();
            return;
        }

        // Only the count starts here. When it ends, OnUpdate acts on it only if one of the two
        // panels is enabled.
        counterEnabled = true;
        timer.Reset();
        counterEndNotify += callback;
    }

    protected override void OnCreate()
    {
        // Both lengths are read here; changing the public fields later doesn't alter these timers.
        // Scale is ignored, so the offer also counts while the level is paused.
        timer = new(counterDuration, ignoreScale: true);
        delayUsePropTimer = new(delayUsePropTime, ignoreScale: true);
        BindingManager.Instance.AddSource(this, BindName);
    }

    protected override void OnStart()
    {
        propList.AddRange(BagManager.Instance.PowerUpItemList);
        if (LevelStateMachine.GetInstance() is { } level) level.GameStarted += DoStart;
        useExternalData = GameData.Instance is { HasPlayer: true };
        if (useExternalData)
        {
            ClientService.Instance.ReplyReviveCharacterEvent += DoGameOverPropEffect;
            PlayerCharacter.Instance.PlayerMsg?.PropertyChanged += PassOnMoney;
            // Kept in a field so that OnDestroy detaches from the same object.
            payment = IQuickPayment.Instance;
            payment?.ExitDialog += CountAgain;
        }

        // Read for its side effects: it settles tutorialMode and IsFreeRevive before the first
        // offer.
        _ = ReviveCost;
    }

    protected override void OnDestroy()
    {
        if (useExternalData)
        {
            ClientService.Instance.ReplyReviveCharacterEvent -= DoGameOverPropEffect;
            PlayerCharacter.Instance.PlayerMsg?.PropertyChanged -= PassOnMoney;
            payment?.ExitDialog -= CountAgain;
        }

        BindingManager.Instance.RemoveSource(this);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // While an answer is awaited no time may run out, or the run could end although the revive
        // succeeds.
        if (IsWaiting || hasEnded) return;
        if (enableDelay) UseConsumedProps();

        // The offer waits for whoever isn't there.
        if (!counterEnabled || (tutorialMode && OverPropPanelEnable) || gameResumeViewModel is { IsAway: true }) return;
        timer.Update();
        TimeRemainRatio = timer.NormalizedTime;
        if (!timer.IsEnd) return;
        // An open choice at the start goes before the offer after a death.
        if (BeginPropPanelEnable) ExitGameBeginPropPanel();
        else if (OverPropPanelEnable) ExitGameOverPropPanel();
    }

    /// <summary>Play begins.</summary>
    private void DoStart()
    {
        var run = GameData.Instance;
        var isSpecial = LevelManager.Instance is { levelType: not LevelManager.LevelType.TaskLevel };
        // In levels other than task levels, and in the tutorial, there is no timed choice: the
        // list keeps just the rows already selected, and the count is switched off. Only the
        // former then use the consumed things after the delay.
        if (isSpecial || run is { tutorialMode: true })
        {
            ManualPropList.Clear();
            foreach (var row in propList)
                if (row.IsSelected) ManualPropList.Add(row);
            counterEnabled = false;
            enableDelay = isSpecial;
            delayUsePropTimer.Reset();
        }

        BeginPropPanelEnable = false;
        if (run is not null) run.EnableGameHint = true;
    }

    private void UseConsumedProps()
    {
        delayUsePropTimer.Update();
        if (!delayUsePropTimer.IsEnd) return;
        // Cleared before the things are used, so they work once per start.
        enableDelay = false;
        foreach (var row in BagManager.Instance.ConsumePropList) UseProp(row);
    }

    private void BuyProp(GameShopPowerUpItemModel row)
    {
        if (useExternalData) ClientService.Instance.ServerService.BuyShopItem(row.ShopItemID);
        else row.SimulateHandlePropNumber(1);
    }

    private void ExitGameBeginPropPanel()
    {
        // Reached by the command or by the end of the time; both take what is selected at that
        // moment. The selection is tested before UseProp clears it, and the action comes last,
        // when the panel is closed and input is enabled again.
        StopCount();
        BagManager.Instance.ConsumePropList.Clear();
        foreach (var row in ManualPropList)
        {
            if (!row.IsSelected) continue;
            BagManager.Instance.UsePowerUpItem(row, 1);
            UseProp(row);
        }

        ManualPropList.Clear();
        BeginPropPanelEnable = false;
        NotifyCounterEnd();
    }

    private void OpenOffer(LevelStateMachine level)
    {
        RunTally.Instance.Deaths++;
        timer.Reset();
        TimeRemainRatio = 0;
        // Announced before tutorialMode is used below, since a listener that reads the cost sets
        // that field anew.
        NotifyPropertyChanged(nameof(ReviveCost));
        if (!tutorialMode) gameResumeViewModel?.EnableDownCountWithouGO(Rounded(counterDuration));
        EnableTutorialView = tutorialMode;
        counterEnabled = true;
        PanelSwitch.Show(nameof(OverPropPanel), true);
        ClickGuard.Instance.Startle();
        level.ChangeState(LevelStateMachine.Pause);
    }

    private void CloseOffer(LevelStateMachine level)
    {
        EnableTutorialView = false;
        PanelSwitch.Show(nameof(OverPropPanel), false);
        level.ChangeState(LevelStateMachine.Normal);
        if (PlayerController.Instance?.skillManager is { } skills) skills.StartUpdateSkill = true;
    }

    private void DecreaseTimer()
    {
        if (tutorialMode || IsWaiting || !counterEnabled) return;
        // With the defaults a tap takes 5 * 0.1 = 0.5 seconds. The number shown is then set from
        // the timer, because the view model counts its own beats and would otherwise lag behind.
        // If the time is used up, OnUpdate notices it in its next pass.
        timer.Update(counterDuration * decreaseScale);
        if (gameResumeViewModel is not null) gameResumeViewModel.DownCountWithoutGO = Rounded(timer.RemainTime);
    }

    /// <summary>
    /// Guards the player's decisions, so that a second click can't send another request or end a
    /// run that is waiting for its answer.
    /// </summary>
    private bool CanDecide() => OverPropPanelEnable && !IsWaiting && !hasEnded;

    /// <summary>He wants to go on.</summary>
    private void OnGameOverPropClick()
    {
        if (!CanDecide()) return;
        // The count stops before the request, and CountAgain later takes a stopped count as the
        // sign that the offer was held up.
        StopCount();
        ManualPropList.Clear();
        if (!useExternalData)
        {
            OverPropPanelEnable = false;
            UseGameOverProp();
            return;
        }

        // Set before the request, because DoGameOverPropEffect drops an answer that comes while
        // nothing is awaited.
        IsWaiting = true;
        if (EnableViewAdRevive) ClientService.Instance.ServerService.ViewAdFreeReviveCharacter();
        else ClientService.Instance.ServerService.ReviveCharacter();
    }

    private void DoGameOverPropEffect(ReviveResult result)
    {
        if (!IsWaiting) return;
        // Must be cleared before the result is handled: on a failure StatisticIgnoreTimer asks
        // CanDecide, which refuses while waiting.
        IsWaiting = false;
        if (result == ReviveResult.Success)
        {
            EnableViewAdRevive = false;
            OverPropPanelEnable = false;
            UseGameOverProp();
        }
        else if (result == ReviveResult.Fail)
        {
            StatisticIgnoreTimer();
        }
        else
        {
            // Neither success nor failure leaves the offer open with its count halted, and asks
            // for what is missing: a price of 10 with 4 in hand opens the payment for 6.
            gameResumeViewModel?.pauseTimer = true;
            payment?.Open(CurrencyType.Diamond, (int)(Price - Diamond));
        }
    }

    /// <summary>The offer has waited while he changed money.</summary>
    private void CountAgain()
    {
        // The dialog may also close when no offer is held up; then there is nothing to restart.
        // Otherwise the full time is given again, and the view model's count is released from its
        // pause.
        if (!OverPropPanelEnable || IsWaiting || hasEnded || counterEnabled) return;
        timer.Reset();
        TimeRemainRatio = 0;
        gameResumeViewModel?.EnableDownCountWithouGO(Rounded(counterDuration));
        counterEnabled = true;
    }

    private void UseGameOverProp()
    {
        gameResumeViewModel?.DisableDownCountWithoutGo();
        // Both callers have closed the panel before, so the level has been set back to Normal when
        // the hero revives.
        PlayerController.Instance?.ReviveWithProp(reviveItem);
        TaskViewModel.Instance?.AddData(1, KPIType.UseReviveEffect);
    }

    /// <summary>He takes his bow.</summary>
    private void StatisticIgnoreTimer()
    {
        if (CanDecide()) OverPropEnd();
    }

    private void ExitGameOverPropPanel()
    {
        StopCount();
        ManualPropList.Clear();
        // An action still pending from the start of the run is called before the run is closed.
        NotifyCounterEnd();
        OverPropEnd();
    }

    /// <summary>The run is over, whatever is clicked now.</summary>
    private void OverPropEnd()
    {
        if (hasEnded) return;
        // Set first, so that nothing called from here can end the run a second time.
        hasEnded = true;
        StopCount();
        OverPropPanelEnable = false;
        gameResumeViewModel?.DisableDownCountWithoutGo();
        GameData.Instance?.UpdateStatisticData();
        if (TaskViewModel.Instance is not { } tasks) return;
        tasks.UpdateStatisticData();
        // In story mode the run is marked as lost before the statistic level is loaded.
        if (GameDataManager.Instance is { statisticData.levelModel: GameLevelModeType.StoryMode } record) record.statisticData.isSuccess = false;
        tasks.LoadStatisticLevel();
    }

    private void StopCount()
    {
        timer.Reset();
        counterEnabled = false;
    }

    private void NotifyCounterEnd()
    {
        // Taken out before the call: an action that registers a new one doesn't lose it, and none
        // is called twice.
        var notify = counterEndNotify;
        counterEndNotify = null;
        notify?.Invoke();
    }

    private void PassOnMoney(object sender, string? name)
    {
        // Money and Diamond store nothing themselves, so a change in the player's data has to be
        // announced under their names.
        if (name == "Gold") NotifyPropertyChanged(nameof(Money));
        else if (name == "Diamond") NotifyPropertyChanged(nameof(Diamond));
    }

    /// <summary>
    /// Halves go to the even number: 4.5 and 3.5 both give 4. Less than zero gives 0.
    /// </summary>
    private static int Rounded(float seconds) => Math.Max(0, (int)MathF.Round(seconds));
}

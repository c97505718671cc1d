namespace Tallowen.Menus.Endless;

/// <summary>Packs for the serial: what is taken along, who takes over, and the start.</summary>
public sealed class EndlessModelViewModel : ScreenModel
{
    /// <summary>Seconds from the granted start to the curtain.</summary>
    public float delayTime = 1.3f;

    public string endlessLevelName = nameof(ForestScene);

    private readonly BagManager bag = BagManager.Instance;
    private GameShopPowerUpItemModel? pending;
    private Routine? leaving;

    public EndlessModelViewModel()
    {
        ExitEndlessCommand = new RelayCommand(LeaveScreen);
        StartEndlessCommand = new RelayCommand(EnterEndlessLevel);
        LadderGroupCommand = new RelayCommand(EnterRankPanel);
        FlyCommand = new RelayCommand(StartEndlessLevelSuccess);
        RelayCommand = new RelayCommand(static () => IRelayBox.Instance?.OpenCharacterRelay());
    }

    public ICommand ExitEndlessCommand { get; }

    public ICommand StartEndlessCommand { get; }

    public ICommand LadderGroupCommand { get; }

    public ICommand FlyCommand { get; }

    public ICommand RelayCommand { get; }

    public bool CanStartEndless { get; private set => SetProperty(ref field, value); } = true;

    public int ClickStartButton { get; private set => SetProperty(ref field, value); }

    public int EndlessUseHeart => 30;

    public AnimatorTrigger FlyEvent { get; } = new();

    /// <summary>What works from the start of a run on.</summary>
    public ObservableList<GameShopPowerUpItemModel> ConsumePropList { get; } = [];

    /// <summary>A box found on the way can be kept.</summary>
    public bool HasBoxPlace => GameStateManager.Instance.FreeBoxPlaces > 0;

    protected override void OnBegin()
    {
        foreach (var item in bag.PowerUpItemList) item.IsSelected = item.EnableCancelBuy = false;
        Follow(nameof(ClientService.ReplyStartEndlessLevelEvent), OnStarted);
        foreach (var item in bag.PowerUpItemList)
        {
            if (item.NestPowerUpItemData.effectOpportunity != EffectOpportunity.GameBegin) continue;
            item.UsePowerUpCommand = item.InGameBuyCommand = new RelayCommand(() => BuyConsumePropItem(item));
            ConsumePropList.Add(item);
        }
    }

    protected override void OnEnter()
    {
        pending = null;
        Follow(nameof(ClientService.ReplyBuyShopItemEvent), OnBought);
        Follow(nameof(ClientService.ReplyCancelBuyShopItemEvent), OnTakenBack);
        foreach (var item in bag.PowerUpItemList) item.EnableCancelBuy = false;
        NotifyPropertyChanged(nameof(HasBoxPlace));
    }

    protected override void OnExit()
    {
        foreach (var item in ConsumePropList) item.IsSelected = item.EnableCancelBuy = false;
        pending = null;
    }

    protected override void OnEnd()
    {
        foreach (var item in ConsumePropList) item.UsePowerUpCommand = item.InGameBuyCommand = null;
    }

    private static void EnterRankPanel()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        ScreenManagerEx.Instance?.PushState(ScreenStates.RankPanel);
    }

    private void BuyConsumePropItem(GameShopPowerUpItemModel item)
    {
        // The second half of a double click may come when the first has been answered.
        if (pending is not null || item.IsSelected) return;
        pending = item;
        ClientService.Instance.ServerService.BuyShopItem(item.ShopItemID);
    }

    private void OnBought(InventoryResult result, int shopItemID, string error)
    {
        if (pending is not { } item) return;
        pending = null;
        if (result != InventoryResult.Success || item.ShopItemID != shopItemID) return;

        // The purchase takes it along; choosing it again would leave it behind.
        if (!item.IsSelected) item.SelectedCommand.Execute();
        item.EnableCancelBuy = true;
    }

    private void OnTakenBack(InventoryResult result, int shopItemID)
    {
        if (result != InventoryResult.Success || GameDataSet.Instance.GetShopItemData(shopItemID) is not { } row) return;
        if (bag.PowerUpItemDic.TryGetValue(row.ItemRef.ItemID, out var item)) item.EnableCancelBuy = false;
    }

    private void EnterEndlessLevel()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (!CanStartEndless) return;
        ClickStartButton++;
        ClickStartButton = 0;
        if (ClientService.Instance.ServerService is not { } server) return;
        CanStartEndless = false;
        server.StartEndlessLevel();
    }

    private void OnStarted(LevelResult result)
    {
        if (result == LevelResult.Success)
        {
            FlyEvent.SetTrigger();
            FlyCommand.Execute();
            return;
        }

        CanStartEndless = true;
        ScreenStates.PopLevelResultMessagebox(result, EndlessUseHeart);
    }

    private void StartEndlessLevelSuccess()
    {
        if (leaving is not null) return;
        GameDataManager.GetInstance().statisticData.levelModel = GameLevelModeType.EndlessMode;
        PlayerCharacter.Instance.LastLadderGroup = PlayerCharacter.Instance.PlayerLadderGroup;
        bag.ConsumePropList.Clear();
        foreach (var item in ConsumePropList)
        {
            if (!item.IsSelected) continue;
            bag.UsePowerUpItem(item, 1);
            bag.ConsumePropList.Add(item);
        }

        GameMainMenuModelManager.GetInstance()?.SetModelAnimatorTrigger(GameMainMenuModelManager.CharacterModel, StageAnimator.Upgrade);
        InstanceManager.Instance?.Listen(false);
        leaving = StartRoutine(LoadScene());
    }

    private IEnumerator<Wait> LoadScene()
    {
        yield return Wait.Seconds(delayTime);
        leaving = null;
        CanStartEndless = true;
        InstanceManager.Instance?.Listen(true);
        SceneLoaderManager.LoadScene(endlessLevelName);
    }
}

namespace Tallowen.Menus.Hub;

/// <summary>The home of the menus: the door to every other screen, the way out of the game, and the mask over a purchase that is on its way.</summary>
public sealed class MainMenuViewModel : ScreenModel, IWaitingMask
{
    /// <summary>Seconds after which a purchase without an answer gives the menus back.</summary>
    public float maskTimeOut = 20;

    private readonly HashSet<GachaboxType> freeLooks = [];
    private ScheduledAction? maskTask;
    private Routine? fingerWait;

    public MainMenuViewModel()
    {
        RoleCommand = Door(ScreenStates.RolePanel, () => ClickRoleButton = 1, () => ClickRoleButton = 0);
        PetCommand = Door(ScreenStates.PetPanel, () => ClickPetButton = 1, () => ClickPetButton = 0);
        ArmorCommand = Door(ScreenStates.WeaponPanel, () => ClickWeaponButton = 1, () => ClickWeaponButton = 0);
        StoryNodeCommand = Door(ScreenStates.GameStoryPanel, () => ClickChallengeButton = 1, () => ClickChallengeButton = 0);
        TimerDropsCommand = Door(ScreenStates.TimerDropsPanel, () => ClickTimeBoxButton = 1, () => ClickTimeBoxButton = 0);
        EndlessCommand = Door(ScreenStates.EndlessPanel, () => ClickEndlessButton = 1, () => ClickEndlessButton = 0);
        ImprintCommand = Door(ScreenStates.ImprintPanel);
        MissionCommand = Door(ScreenStates.MissionPanel);
        AchivementCommand = Door(ScreenStates.AchievementPanel);
        ShopCommand = Door(ScreenStates.ShopPanel);
        VIPCommand = Door(ScreenStates.VIPPanel);
        AvatarCommand = Door(ScreenStates.AvatarPanel);
        BagCommand = Door(ScreenStates.BagPanel);
        ProfileCommand = Door(ScreenStates.PlayerDetailPanel);
        FriendCommand = Door(ScreenStates.FriendPanel);
        SignCommand = Box(ScreenStates.SignMessageBox);
        MailBoxCommand = Box(ScreenStates.MailBoxMessageBox);
        SettingCommand = Box(ScreenStates.SettingMessageBox);
        FeedbackCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Open(ScreenStates.FeedbackMessageBox, new()));
        PetLockCommand = Locked("PetLockText");
        EndlessLockCommand = Locked("EndlessModelLock");
        StarPackageCommand = Offer(PackageCategoryFlag.FEXCharacterBundle);
        PetPackageCommand = Offer(PackageCategoryFlag.SPetBundle);
    }

    public ICommand RoleCommand { get; }

    public ICommand PetCommand { get; }

    public ICommand PetLockCommand { get; }

    public ICommand ImprintCommand { get; }

    public ICommand MissionCommand { get; }

    public ICommand AchivementCommand { get; }

    public ICommand SignCommand { get; }

    public ICommand MailBoxCommand { get; }

    public ICommand FriendCommand { get; }

    public ICommand SettingCommand { get; }

    public ICommand ArmorCommand { get; }

    public ICommand StoryNodeCommand { get; }

    public ICommand TimerDropsCommand { get; }

    public ICommand EndlessCommand { get; }

    public ICommand EndlessLockCommand { get; }

    public ICommand ShopCommand { get; }

    public ICommand VIPCommand { get; }

    public ICommand AvatarCommand { get; }

    public ICommand BagCommand { get; }

    public ICommand ProfileCommand { get; }

    public ICommand StarPackageCommand { get; }

    public ICommand PetPackageCommand { get; }

    public ICommand FeedbackCommand { get; }

    // Each goes to 1 and back with a click, so that whoever watches sees it.
    public int ClickChallengeButton { get; private set => SetProperty(ref field, value); }

    public int ClickRoleButton { get; private set => SetProperty(ref field, value); }

    public int ClickWeaponButton { get; private set => SetProperty(ref field, value); }

    public int ClickTimeBoxButton { get; private set => SetProperty(ref field, value); }

    public int ClickPetButton { get; private set => SetProperty(ref field, value); }

    public int ClickEndlessButton { get; private set => SetProperty(ref field, value); }

    /// <summary>The finger on the offer for heroes.</summary>
    public bool EnableIndicateFinger { get; set => SetProperty(ref field, value); }

    /// <summary>What the hero says today.</summary>
    public string Phrase => BagManager.Instance.CurrentCharacterItem?.Phrase ?? "";

    /// <summary>Episodes that were won.</summary>
    public int UnlockLevels => GameStateManager.Instance.ToldEpisodes;

    public int IdlePets => BagManager.Instance.IdlePets;

    /// <summary>A weapon that the hero could hold was won, and nobody has looked at it.</summary>
    public bool HasNewWeapon => BagManager.Instance.CurrentCharacterItem is { } hero && BagManager.Instance.WeaponItemList.Any(weapon =>
        weapon is { IsOwnItem: true, IsNew: true } && weapon != BagManager.Instance.CurrentWeaponItem && weapon.Suits(hero));

    /// <summary>Boxes that were brought home from runs and wait in their places.</summary>
    public int TimeBoxCondition
    {
        get
        {
            var count = 0;
            foreach (var slot in GameStateManager.Instance.StateMsg.GachaboxSlotStates.Values)
                if (slot is { GachaboxType: TimeGachaboxType.CollectGachabox, IsOccupy: true }) count++;
            return count;
        }
    }

    public void StartMask()
    {
        if (maskTask is not null || TimeService.Instance is not { } time) return;
        MessageBoxManager.Instance?.Open(ScreenStates.MaskMessageBox, new());
        maskTask = TimeService.CreateScheduledAction(StopMaskTask, TimeSpan.FromSeconds(maskTimeOut));
        time.StartTask(maskTask);
    }

    public void StopMaskTask()
    {
        MessageBoxManager.Instance?.Close(ScreenStates.MaskMessageBox, isCallback: true);
        if (maskTask is { } task) TimeService.Instance?.StopTask(task);
        maskTask = null;
    }

    /// <summary>Points at the offer for heroes after a while, unless somebody is being led.</summary>
    public void EnableCharacterPackageIndicate(float duration)
    {
        fingerWait?.Stop();
        fingerWait = StartRoutine(Point(duration));
    }

    protected override void OnBegin()
    {
        BindUtility.AddSource(PlayerCharacter.Instance, PlayerCharacter.BindingName);
        BindUtility.AddSource(BagManager.Instance, BagManager.GameBagManagerString);
        GameStateManager.Instance.IsPopVIPBundle = true;
        Follow(nameof(ClientService.ReplySelectCharacterEvent), OnSelected);
        Follow(nameof(ClientService.ReplyGetFreeGachaboxCountdownEvent), OnFreeLook);
        Application.PauseChanged += OnPauseChanged;
        if (Scene.Find<ServiceProviderManager>() is not { } platform) return;
        Follow(platform, nameof(platform.GameExit), OnGameExit);
        Follow(platform, nameof(platform.ShowGameExit), GameExitBox.AskToLeave);
    }

    protected override void OnEnd()
    {
        Application.PauseChanged -= OnPauseChanged;
        if (maskTask is { } task) TimeService.Instance?.StopTask(task);
        BindUtility.RemoveSource(PlayerCharacter.Instance);
        BindUtility.RemoveSource(BagManager.Instance);
    }

    protected override void OnEnter()
    {
        EnableIndicateFinger = false;
        NotifyPropertyChanged(nameof(HasNewWeapon));
        foreach (var box in (ReadOnlySpan<GachaboxType>)[GachaboxType.NormalPet, GachaboxType.AdvancePet])
            ClientService.Instance.ServerService.GetFreeGachaboxCountdown(box);
    }

    protected override void OnExit() => EnableIndicateFinger = false;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!Input.WasReleased(Key.Escape) || InputControl.IsTyping) return;
        if (IMenuGuide.Instance is { IsTutorialViewEnabled: true } guide) guide.OnBackKey();
        else GoBack();
    }

    private static void OnGameExit(bool quit)
    {
        if (quit) Application.Quit();
    }

    private static void GoBack()
    {
        if (ScreenManagerEx.Instance is not { } screens || InstanceManager.Instance is { IsDeaf: true }) return;
        if (MessageBoxManager.Instance is { TopBox: { Length: > 0 } box } boxes)
        {
            // Whoever waits for an answer has to wait.
            if (box is not (ScreenStates.MaskMessageBox or ScreenStates.NetworkMessageBox)) boxes.ClosePending(box, isCallback: true);
            return;
        }

        if (Scene.Find<GameBagViewModel>() is { EnableSellContent: true } bag) bag.ExitBagItemSellCommand.Execute();
        else if (screens.GetPeekStateName() != screens.startState) screens.PopState();
        else GameExitBox.AskToLeave();
    }

    private static void Confirm() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);

    private static RelayCommand Door(string state, Action? press = null, Action? release = null) => new(() =>
    {
        Confirm();
        press?.Invoke();
        release?.Invoke();
        ScreenManagerEx.Instance?.PushState(state);
    });

    private static RelayCommand Box(string name) => new(() =>
    {
        Confirm();
        MessageBoxManager.Instance?.Open(name, new());
    });

    private static RelayCommand Locked(string text) => new(() =>
    {
        if (IMenuGuide.Instance is not { UnlockingSystem: true }) IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText(text));
    });

    private static RelayCommand Offer(PackageCategoryFlag category) => new(() =>
    {
        Confirm();
        IOffers.Instance?.PopItemWithNoramlState(category);
    });

    private static void OnPauseChanged(bool isPaused)
    {
        if (!isPaused) ClientService.Instance.ServerService?.ViewAd(AdCategory.BackGame);
    }

    private IEnumerator<Wait> Point(float duration)
    {
        yield return Wait.Seconds(duration);
        EnableIndicateFinger = IMenuGuide.Instance?.CheckTutorialEnabled() != true;
    }

    private void OnSelected(SelectionResult result, SelectPetPosition slot)
    {
        if (result == SelectionResult.Success && slot != SelectPetPosition.SecondPosition) NotifyPropertyChanged(nameof(Phrase));
    }

    /// <summary>A pet that may be looked for without paying has a dot.</summary>
    private void OnFreeLook(GachaboxResult result, FreeGachaboxCountdownMessage? reply)
    {
        if (reply is null || !(reply.HasCountdown ? freeLooks.Remove(reply.FreeType) : freeLooks.Add(reply.FreeType))) return;
        RedPointManager.Instance?.RefreshObserverNodes(ObserverType.PetIcon, reply.HasCountdown ? -1 : 1);
    }
}

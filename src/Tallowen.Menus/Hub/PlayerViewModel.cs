namespace Tallowen.Menus.Hub;

/// <summary>The bar with hearts, gold and diamonds: counts down to the next heart and leads to the shop.</summary>
public sealed class PlayerViewModel : ScreenModel
{
    private Timer poll = new(1);

    public PlayerViewModel()
    {
        AddGoldCommand = Shop(static pages => pages.ChooseGold());
        AddDiamondCommand = Shop(static pages => pages.ChooseDiamonds());
        AddHeartCommand = Shop(static pages => pages.ChooseHearts());
    }

    public bool IsCountDown { get; private set => SetProperty(ref field, value); }

    public ICommand AddGoldCommand { get; }

    public ICommand AddDiamondCommand { get; }

    public ICommand AddHeartCommand { get; }

    protected override void OnBegin()
    {
        Follow(nameof(ClientService.ReplyHeartRefillCountdownEvent), OnCountdown);
        Ask();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!PlayerCharacter.Instance.StartRecoverStamina) return;
        poll.Update();
        if (!poll.IsEnd) return;
        poll.Reset();
        Ask();
    }

    private static void Ask() => ClientService.Instance.ServerService?.GetHeartRefillCountdown();

    private static RelayCommand Shop(Action<IShopPages> choose) => new(() =>
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        if (IShopPages.Instance is { } pages) choose(pages);
        ScreenManagerEx.Instance?.PushState(ScreenStates.ShopPanel);
    });

    private void OnCountdown(bool isRunning, TimeSpan left)
    {
        IsCountDown = isRunning;
        PlayerCharacter.Instance.NextHeartTime = isRunning ? Clock.Now + left : null;
        if (isRunning) PlayerCharacter.Instance.RecoveryTimeStr = Format.Countdown(left);
    }

    /// <summary>Every menu has the bar.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(PlayerViewModel)) { Components = [new PlayerViewModel()] }];
    }
}

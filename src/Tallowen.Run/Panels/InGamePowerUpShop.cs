namespace Tallowen.Run.Panels;

/// <summary>The strip of helps beside the run: a tap uses one, or offers more.</summary>
public sealed class InGamePowerUpShop : BindableComponent
{
    public const string SourceName = nameof(InGamePowerUpShop);

    /// <summary>Has its place before the run, not in it.</summary>
    private const string OpeningItem = "PowerUp_0";

    /// <summary>Brings some of each help, and is sold once.</summary>
    private const PackageCategoryFlag Package = PackageCategoryFlag.NewPlayerBundle;

    public bool disableHand;

    /// <summary>Seconds of play in which the helps are large and have their names beside them.</summary>
    public float namesDuration = 6;

    /// <summary>Shows the helps; while it is hidden they can't be used.</summary>
    public required SceneObject strip;

    private GamePackageItemModel? package;
    private bool isOffering;
    private float played;

    public ObservableList<InGamePowerUpModel> ItemList { get; } = [];

    public bool ShowsNames { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>He can buy more of what is used up.</summary>
    public bool HasOffer => package is { IsOwnPackage: false };

    public void HideHands()
    {
        foreach (var item in ItemList) item.EnableHand = false;
    }

    /// <summary>Stops the level and shows a package; the level goes on when that is gone.</summary>
    public void Offer()
    {
        // Its end would set the street going behind a pause, or behind the question whether a fallen runner goes on.
        if (isOffering || PlayerController.Instance is { IsDead: true } || LevelStateMachine.GetInstance() is { IsPaused: true }) return;
        IOffers.Instance?.PopItemWithNoramlState(Package, Enter, _ => BuyPowerupItemFinish());
    }

    protected override void OnStart()
    {
        var shield = 0;
        package = BagManager.Instance.packageItemDic.GetValueOrDefault(Package);
        package?.PropertyChanged += PassOnOffer;
        if (GameData.Instance is { HasPlayer: true } && LevelManager.Instance is not { levelType: LevelManager.LevelType.BossLevel })
        {
            foreach (var row in BagManager.Instance.PowerUpItemList)
            {
                if (row.ItemID == OpeningItem || row.NestPowerUpItemData.effectOpportunity != EffectOpportunity.GameBegin) continue;
                if (row.NestPowerUpItemData.AbilityType == nameof(EffectType.ShieldEffect)) shield = ItemList.Count;
                ItemList.Add(new(this, row));
            }
        }

        ClientService.Instance.ReplyUsePowerUpItemEvent += EndWaiting;
        BindingManager.Instance.AddSource(this, SourceName);
        var pointed = Rng.Looks.Between(0, 1) < 0.5f ? shield : 0;
        if (ItemList.Count > 0 && !disableHand) ItemList[pointed].EnableHand = true;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        UseByKeys();
        if (!ShowsNames || PlayerController.Instance is not { Distance: > 0 }) return;

        // A lesson points with a hand of its own.
        if (TutorialManager.Instance is { Wanted: not GameInput.VirtualButton.None }) HideHands();
        played += time.Delta;
        ShowsNames = played < namesDuration;
    }

    protected override void OnDestroy()
    {
        package?.PropertyChanged -= PassOnOffer;
        foreach (var item in ItemList) item.Release();
        ClientService.Instance.ReplyUsePowerUpItemEvent -= EndWaiting;
        BindingManager.Instance.RemoveSource(this);
    }

    private static void Hold(bool hold)
    {
        LevelStateMachine.GetInstance()?.ChangeState(hold ? LevelStateMachine.Pause : LevelStateMachine.Normal);
        GameResumeViewModel.Instance?.lockPause = hold;
    }

    /// <summary>1 is the uppermost on the strip.</summary>
    private void UseByKeys()
    {
        if (!strip.ActiveInScene || GameInput.Instance is not { EnableInput: true }) return;
        for (var i = 0; i < ItemList.Count && i < 9; i++)
            if (Input.WasPressed(Key.Digit1 + i)) ItemList[i].SelectCommand.Execute();
    }

    private void Enter()
    {
        isOffering = true;
        Hold(true);
    }

    /// <summary>What was bought has been shown and taken by now.</summary>
    private void BuyPowerupItemFinish()
    {
        if (!isOffering) return;
        isOffering = false;
        Hold(false);
    }

    private void PassOnOffer(object sender, string? name)
    {
        if (name != nameof(GamePackageItemModel.IsOwnPackage)) return;
        foreach (var item in ItemList) item.UpdateOffer();
    }

    private void EndWaiting(InventoryResult result)
    {
        foreach (var item in ItemList) item.EndWaiting();
    }
}

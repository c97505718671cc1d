namespace Tallowen.Menus.Shell;

/// <summary>Where menus find the models of other screens, and the gate through which all clicks come.</summary>
[Order(FrameOrder.Screens)]
public sealed class InstanceManager : Component
{
    /// <summary>Switched off, all menus are deaf.</summary>
    public SceneObject? eventSystem;

    public static InstanceManager? Instance => Scene.Find<InstanceManager>();

    /// <summary>Nobody listens: a run is about to begin.</summary>
    public bool IsDeaf => eventSystem is { ActiveInScene: false };

    internal bool LockUnlockSlotAction { get; set; }

    public ShopViewModel? Shop => Scene.Find<ShopViewModel>();

    public MainMenuViewModel? MainMenu => Scene.Find<MainMenuViewModel>();

    public RoleViewModel? Role => Scene.Find<RoleViewModel>();

    public WeaponViewModel? Weapon => Scene.Find<WeaponViewModel>();

    public LevelNodeViewModel? LevelNode => Scene.Find<LevelNodeViewModel>();

    public StarTreasureViewModel? StarTreasure => Scene.Find<StarTreasureViewModel>();

    public CollectFragmentViewModel? CollectFragment => Scene.Find<CollectFragmentViewModel>();

    public CollectRewardViewModel? CollectReward => Scene.Find<CollectRewardViewModel>();

    public RuleViewModel? Rule => Scene.Find<RuleViewModel>();

    public GeneralRewardPopViewModel? GeneralReward => Scene.Find<GeneralRewardPopViewModel>();

    public ItemInfoViewModel? ItemInfo => Scene.Find<ItemInfoViewModel>();

    public ToastViewModel? Toast => Scene.Find<ToastViewModel>();

    public LadderViewModel? Ladder => Scene.Find<LadderViewModel>();

    public CharacterRelayViewModel? Relay => Scene.Find<CharacterRelayViewModel>();

    public SortPetViewModel? SortPet => Scene.Find<SortPetViewModel>();

    /// <summary>Lets clicks and keys through, or not.</summary>
    public void Listen(bool listens) => eventSystem?.Active = listens;

    protected override void OnCreate() => eventSystem ??= Scene.Named(EventSystem.Name);

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public int Order => -20;

        public IEnumerable<SceneObject> Build() => [new(nameof(InstanceManager)) { Components = [new InstanceManager()] }];
    }
}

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

    public MainMenuViewModel? MainMenu => Scene.Find<MainMenuViewModel>();

    public LevelNodeViewModel? LevelNode => Scene.Find<LevelNodeViewModel>();

    public ToastViewModel? Toast => Scene.Find<ToastViewModel>();

    /// <summary>Any other model of the menus.</summary>
    public static T? Find<T>()
        where T : ScreenModel => Scene.Find<T>();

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

namespace Tallowen.Menus.Hub;

/// <summary>Three ways out of the main menu for widgets that know no more of it.</summary>
public sealed class MainMenu : Component
{
    public ICommand StartRaceCommand { get; } = new RelayCommand(static () => { });

    public ICommand OpenShopCommand { get; } = new RelayCommand(static () => ScreenManagerEx.Instance?.PushState(ScreenStates.ShopPanel));

    public ICommand OpenConfigCommand { get; } = new RelayCommand(static () => ScreenManagerEx.Instance?.PushState(ScreenStates.SettingMessageBox));

    protected override void OnStart() => BindingManager.Instance.AddSource(this, nameof(MainMenu));

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(MainMenu)) { Components = [new MainMenu()] }];
    }
}

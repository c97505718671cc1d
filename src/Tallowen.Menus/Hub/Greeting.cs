namespace Tallowen.Menus.Hub;

/// <summary>What opens by itself when the game has begun. It is there before the player can reach for the street behind it.</summary>
public sealed class Greeting : Component
{
    protected override void OnUpdate(in FrameTime time)
    {
        if (MessageBoxManager.Instance is { IsShowing: true }) return;
        Enabled = false;
        if (ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.MainMenuPanel) Scene.Find<VIPViewModel>()?.BeginGamePop();
    }

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(Greeting)) { Components = [new Greeting()] }];
    }
}

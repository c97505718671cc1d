namespace Tallowen.Menus.Hub;

/// <summary>What opens by itself when the game has begun, as soon as the player has seen the street and nothing else lies over it.</summary>
public sealed class Greeting : Component
{
    /// <summary>Seconds that the street is his.</summary>
    public float delay = 1;

    protected override void OnUpdate(in FrameTime time)
    {
        if (ScreenManagerEx.Instance?.GetPeekStateName() != ScreenStates.MainMenuPanel || MessageBoxManager.Instance is { IsShowing: true }) return;
        if (IMenuGuide.Instance is { IsTutorialViewEnabled: true }) return;
        delay -= time.Delta;
        if (delay > 0) return;
        Scene.Find<VIPViewModel>()?.BeginGamePop();
        Enabled = false;
    }

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(Greeting)) { Components = [new Greeting()] }];
    }
}

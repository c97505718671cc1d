namespace Tallowen.Menus.Hub;

/// <summary>
/// What opens by itself when the game has begun: a guest finds the day's gift laid out. It is there before the player can reach for the street behind it.
/// </summary>
public sealed class Greeting : Component
{
    /// <summary>Who has never bought diamonds would take the page for an advertisement.</summary>
    private static bool HasGift => GameStateManager.Instance.VipItemModelList.Any(static level => level is { VipLevel: > 0, IsDailyWaiting: true });

    protected override void OnUpdate(in FrameTime time)
    {
        if (MessageBoxManager.Instance is { IsShowing: true }) return;
        Enabled = false;
        if (HasGift && ScreenManagerEx.Instance?.GetPeekStateName() == ScreenStates.MainMenuPanel) Scene.Find<VIPViewModel>()?.BeginGamePop();
    }

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(Greeting)) { Components = [new Greeting()] }];
    }
}

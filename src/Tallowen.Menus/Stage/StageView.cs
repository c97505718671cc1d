namespace Tallowen.Menus.Stage;

/// <summary>Put on a panel, it sets the stage behind it for as long as the panel is seen. The panel itself has no backdrop then.</summary>
public sealed class StageView : Component
{
    public required StageShot shot;

    protected override void OnCreate()
    {
        if (shot.Air.Sky is { } backdrop) NewScreens.Instance.Expect(backdrop);
    }

    protected override void OnActivate() => MenuStage.Instance?.Enter(this);

    protected override void OnDeactivate() => MenuStage.Instance?.Leave(this);
}

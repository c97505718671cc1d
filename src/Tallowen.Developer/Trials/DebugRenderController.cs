namespace Tallowen.Developer.Trials;

/// <summary>Switches the bend of the road off while it is switched off itself.</summary>
public sealed class DebugRenderController : Component
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<DebugRenderController>("Bend", static () => Scene.Find<RenderController>()?.Owner);

    private RenderController? controller;

    protected override void OnCreate() => controller = Owner.Get<RenderController>();

    protected override void OnActivate() => controller?.SetEnable(true);

    protected override void OnDeactivate() => controller?.SetEnable(false);
}

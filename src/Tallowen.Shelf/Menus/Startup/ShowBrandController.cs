namespace Tallowen.Menus.Startup;

/// <summary>Shows a thing only while the figure beside it presents it.</summary>
public sealed class ShowBrandController : Component
{
    private const string GetModelTag = "GetModel";

    public int layer;
    public required SceneObject brand;

    /// <summary>What the thing is made of from the start on.</summary>
    public Material? materialItem;

    private Animator? animator;

    protected override void OnStart()
    {
        brand.Active = false;
        animator = Owner.Get<Animator>();
        if (materialItem is not null && brand.Get<MeshRenderer>() is { } renderer) renderer.materials = [materialItem];
    }

    protected override void OnLateUpdate(in FrameTime time) => brand.Active = animator?.TagOf(layer) == GetModelTag;
}

namespace Tallowen.Run.Presentation.Shadows;

/// <summary>A flat thing for a shadow, which shrinks as its owner rises.</summary>
public sealed class OpaqueShadow : BlobShadow
{
    public required SceneObject shadow;

    /// <summary>Its size where the shadow ends; on the ground it has its own.</summary>
    public Vector3 minScale;

    /// <summary>Placed once instead of every frame.</summary>
    public bool staticShadow;

    private Vector3 maxScale;

    protected override SceneObject Spot => shadow;

    protected override void Look(float height) => shadow.Scale = Vector3.Lerp(maxScale, minScale, height);

    protected override void OnCreate() => maxScale = shadow.Scale;

    protected override void OnStart()
    {
        if (staticShadow) Place();
    }

    protected override void OnActivate()
    {
        if (staticShadow) Place();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!staticShadow) Place();
    }
}

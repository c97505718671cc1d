namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Lets the painting of a water surface flow.</summary>
public sealed class WaterAnimation : Component
{
    public int materialIndex;

    /// <summary>Widths and heights of the painting a second.</summary>
    public Vector2 velocity;

    private Vector2 offset;
    private Material? material;

    protected override void OnCreate() => material = Owner.Get<Renderer>()?.OwnMaterial(materialIndex);

    protected override void OnUpdate(in FrameTime time)
    {
        offset += velocity * time.Delta;
        if (material is not null) material.Offset = offset;
    }
}

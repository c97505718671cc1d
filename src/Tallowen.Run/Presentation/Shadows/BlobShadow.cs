namespace Tallowen.Run.Presentation.Shadows;

/// <summary>A dark spot on the ground below a thing, found by a short ray.</summary>
[Order(FrameOrder.Followers)]
public abstract class BlobShadow : Component
{
    /// <summary>Metres down to the ground beyond which there is no shadow.</summary>
    public float maxDistance = 10;

    /// <summary>Lifts the shadow off the ground.</summary>
    public Vector3 offset = new(0, 0.02f, 0);
    public int layerMask = Layers.Mask(Layers.Ground, Layers.Environment);

    private Hit hitInfo;

    /// <summary>The object that is the shadow.</summary>
    protected abstract SceneObject Spot { get; }

    protected void Place()
    {
        var from = Owner.WorldPosition;
        var isOverGround = Physics.RayCast(from, -Vector3.UnitY, maxDistance, layerMask, out hitInfo);
        if (isOverGround)
        {
            Spot.WorldPosition = from - (Vector3.UnitY * hitInfo.Distance) + offset;
            Look(Maths.Clamp01(hitInfo.Distance / maxDistance));
        }

        Spot.Active = isOverGround;
    }

    /// <summary>From 0 on the ground to 1 where the shadow ends.</summary>
    protected abstract void Look(float height);
}

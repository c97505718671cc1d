namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Lets the far road sink and swing aside; only the picture bends, the track stays straight.</summary>
public sealed class BendController : Component
{
    public const float BendSizeScale = 0.001f;

    private const float Same = 1e-10f;

    /// <summary>To the side and up, in thousandths of the distance squared.</summary>
    public Vector2 bendSize;

    /// <summary>Metres ahead of the pivot that stay straight.</summary>
    public Vector2 bendBias;

    /// <summary>Where the bend begins; the middle of the world if there is none.</summary>
    public SceneObject? pivotPoint;

    private Vector2 lastBendSize;
    private Vector2 lastBendBias;
    private Vector3 lastPivotPosition;

    public Vector3 PivotPosition => pivotPoint?.WorldPosition ?? Vector3.Zero;

    public void EnableBend()
    {
        Shading.Set(Shading.PivotPosition, new Vector4(PivotPosition, 0));
        Shading.Set(Shading.BendSize, new Vector4(bendSize * BendSizeScale, 0, 0));
        Shading.Set(Shading.BendBias, new Vector4(bendBias, 0, 0));
    }

    public void DisableBend()
    {
        Shading.Set(Shading.PivotPosition, Vector4.Zero);
        Shading.Set(Shading.BendSize, Vector4.Zero);
        Shading.Set(Shading.BendBias, Vector4.Zero);
    }

    /// <summary>Passes on what has changed since the last frame.</summary>
    public void UpdateShader()
    {
        var pivot = PivotPosition;
        bendBias = Vector2.Max(bendBias, Vector2.Zero);
        if (Vector3.DistanceSquared(pivot, lastPivotPosition) >= Same) Shading.Set(Shading.PivotPosition, new Vector4(pivot, 0));
        if (Vector2.DistanceSquared(bendSize, lastBendSize) >= Same) Shading.Set(Shading.BendSize, new Vector4(bendSize * BendSizeScale, 0, 0));
        if (Vector2.DistanceSquared(bendBias, lastBendBias) >= Same) Shading.Set(Shading.BendBias, new Vector4(bendBias, 0, 0));
        (lastBendSize, lastBendBias, lastPivotPosition) = (bendSize, bendBias, pivot);
    }

    /// <summary>Where a point of the world is seen.</summary>
    public Vector3 TransformPoint(Vector3 point)
    {
        var ahead = point.Z - PivotPosition.Z;
        float x = MathF.Max(ahead - bendBias.X, 0), y = MathF.Max(ahead - bendBias.Y, 0);
        return point + new Vector3(x * x * bendSize.X * BendSizeScale, y * y * bendSize.Y * BendSizeScale, 0);
    }
}

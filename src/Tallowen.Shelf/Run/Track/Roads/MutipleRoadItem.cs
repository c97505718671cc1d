namespace Tallowen.Run.Track.Roads;

/// <summary>One of several roads, taken by running into it.</summary>
public sealed class MutipleRoadItem : Component
{
    public required MultipleRoadController owner;

    /// <summary>The room that belongs to this road.</summary>
    public required Collider clusterDevideScope;
    public required Chunk chunk;

    /// <summary>What stands on it.</summary>
    public List<GameElementPoint> points = [];

    public static bool PointInOABB(Vector3 point, Collider box)
    {
        var local = Vector3.Abs(box.Owner.ToLocal(point) - box.center);
        var half = box.shape.Size / 2;
        return local.X < half.X && local.Y < half.Y && local.Z < half.Z;
    }

    /// <summary>The runner went another way.</summary>
    public void ReleaseAllInstances()
    {
        foreach (var point in points)
        {
            if (point.elementInstance.Value is { } made)
            {
                made.Kill();
                GameElementController.Instance?.RemoveTriggerItem(point);
            }

            point.elementInstance = default;
            point.Owner.Active = false;
        }
    }

    /// <summary>Finds the points of the piece that stand on this road.</summary>
    public void ClusterDevide()
    {
        points.Clear();
        points.AddRange(chunk.elementsPoints.Where(point => PointInOABB(point.Owner.WorldPosition, clusterDevideScope)));
    }

    // The piece is used again, and this road may be the chosen one.
    protected override void OnActivate()
    {
        foreach (var point in points) point.Owner.Active = true;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Player) owner.OnRoadItemSelected(this);
    }
}

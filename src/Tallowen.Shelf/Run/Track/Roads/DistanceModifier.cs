namespace Tallowen.Run.Track.Roads;

/// <summary>Puts the count of the runner's way right where roads of different lengths meet.</summary>
public sealed class DistanceModifier : Component
{
    public required Chunk owner;

    /// <summary>Metres from the start of the piece to here.</summary>
    public float distance;

    /// <summary>Also the way that the player sees.</summary>
    public bool updateMinimapDistance;

    /// <summary>Measures its own place along the lanes.</summary>
    public void GetDistance() => SplinePathHelper.GetNeanestSpline(Owner.WorldPosition, owner.StartSpline, owner.NextSplines, out _, out distance);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Player || PlayerController.Instance is not { } runner) return;
        runner.calculatedDistance = distance;
        if (updateMinimapDistance) runner.Distance = distance;
    }
}

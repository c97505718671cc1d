namespace Tallowen.Run.Track.Terrain;

/// <summary>Marks on the road where the runner has to jump to land on a moving thing.</summary>
[Order(FrameOrder.Followers)]
public sealed class JumpPointController : Component
{
    /// <summary>Where he should land.</summary>
    public required SceneObject landedPoint;
    public required SceneObject groundPoint;

    /// <summary>Put on the road; a <see cref="RoadMark"/> on it shows until he has passed it.</summary>
    public SceneObject? hintPoint;

    /// <summary>The thing was knocked away.</summary>
    public bool disableHint;

    private LaneLocomotion? locomotion;
    private RoadMark? mark;
    private float timeOffset;

    /// <summary>Seconds from the take-off until a jump, on its way down, has come to a height.</summary>
    public static float LandingTime(PlayerController.JumpConfig jump, float height)
    {
        const float step = 1 / 50f;
        for (var share = 1f; share > jump.upPercentage; share -= step)
            if (jump.curve.At(share) * jump.height >= height) return share * jump.jumpTime;
        return jump.upPercentage * jump.jumpTime;
    }

    protected override void OnStart()
    {
        locomotion = Owner.GetBelow<LaneLocomotion>();
        mark = hintPoint?.Get<RoadMark>();
        if (PlayerController.Instance is { } runner) timeOffset = LandingTime(runner.jumpConfig, landedPoint.WorldPosition.Y - groundPoint.WorldPosition.Y);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (hintPoint is null || PlayerController.Instance is not { } runner) return;
        var place = disableHint ? null : TakeOff(runner);
        if (place is { } at) hintPoint.WorldPosition = at + new Vector3(0, 0.1f, 0);
        if (mark is not null) mark.IsOn = place?.Z > runner.Owner.WorldPosition.Z;
    }

    /// <summary>Null where the track doesn't reach back so far.</summary>
    private Vector3? TakeOff(PlayerController runner)
    {
        if (locomotion is not { CurrentSpline: { } way }) return null;
        var at = way.DistanceAt(locomotion.CurrentTF) - (timeOffset * runner.MoveSpeedBake) + landedPoint.Position.Z;
        if (at < 0)
        {
            if (SplinePathHelper.GetPreviousSpline(way) is not { } before) return null;
            way = before;
            at += way.Length;
        }

        return way.WorldAt(way.TfAt(at));
    }
}

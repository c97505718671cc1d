namespace Tallowen.Run.Track.Terrain;

/// <summary>Marks on the road where the runner has to jump to land on a moving thing.</summary>
[Order(FrameOrder.Followers)]
public sealed class JumpPointController : Component
{
    /// <summary>Where he should land.</summary>
    public required SceneObject landedPoint;
    public required SceneObject groundPoint;
    public SceneObject? hintPoint;

    /// <summary>The thing was knocked away.</summary>
    public bool disableHint;

    private LaneLocomotion? locomotion;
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
        if (PlayerController.Instance is { } runner) timeOffset = LandingTime(runner.jumpConfig, landedPoint.WorldPosition.Y - groundPoint.WorldPosition.Y);
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (disableHint || hintPoint is null || locomotion is not { CurrentSpline: { } way } || PlayerController.Instance is not { } runner) return;
        var at = way.DistanceAt(locomotion.CurrentTF) - (timeOffset * runner.MoveSpeedBake) + landedPoint.Position.Z;
        if (at < 0)
        {
            if (SplinePathHelper.GetPreviousSpline(way) is not { } before) return;
            way = before;
            at += way.Length;
        }

        hintPoint.WorldPosition = way.WorldAt(way.TfAt(at)) + new Vector3(0, 0.1f, 0);
    }
}

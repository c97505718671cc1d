namespace Tallowen.Run.Player.Locomotion;

/// <summary>From its control point on, other lanes (or none) lie beside the way.</summary>
public sealed class LaneSegment : Component
{
    public SegmentType type = SegmentType.OverrideBoth;
    public Spline? leftSpline;
    public Spline? rightSpline;

    private SegmentType? savedType;
    private Lane? parentLane;

    /// <summary>The sides that are not the lane's own.</summary>
    public enum SegmentType
    {
        None,
        OverrideLeft,
        OverrideRight,
        OverrideBoth,
    }

    public Spline? LeftSpline => type is SegmentType.OverrideLeft or SegmentType.OverrideBoth ? leftSpline : parentLane?.leftSpline;

    public Spline? RightSpline => type is SegmentType.OverrideRight or SegmentType.OverrideBoth ? rightSpline : parentLane?.rightSpline;

    public bool LeftLaneSwitchable => LeftSpline is not null;

    public bool RightLaneSwitchable => RightSpline is not null;

    protected override void OnCreate() => parentLane = Owner.Get<ControlPoint>()?.Spline?.Owner.Get<Lane>();

    // What was lifted during a run holds again when its piece of track is used anew.
    protected override void OnActivate() => type = savedType ??= type;
}

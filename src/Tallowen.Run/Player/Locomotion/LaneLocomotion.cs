/*
 * Advances a cursor along the current lane by speed times time on each UpdateLocomotion and,
 * during a change of lane, a second one along the target lane, blending the two points into
 * worldPosition. Init only notes spline and position; the first update after it finds the place on
 * the spline. Each cursor has a Way that leads it over joints and helps to keep currentLaneSegment
 * up to date. That segment, the lane and triggerOverrideControl decide which sides are open, which
 * is asked before SwitchLane. When the timer ends, the target becomes the current lane and
 * SwitchEnd is raised.
 */
namespace Tallowen.Run.Player.Locomotion;

/// <summary>Moves anything along the lanes: over joints of the track, and softly from lane to lane. Its owner takes the pose from here.</summary>
public sealed partial class LaneLocomotion : Component
{
    /// <summary>Metres a second; negative is backwards.</summary>
    public float speed;

    /// <summary>Seconds of a change of lane.</summary>
    public float switchDuration = 1;

    /// <summary>Looks forward also while it moves backwards.</summary>
    public bool ignoreDirection;

    /// <summary>Seconds in which pitch, yaw and roll follow the way.</summary>
    public Vector3 rotationSmooth = new(0, 0.1f, 0);
    public bool enableDebug;

    /// <summary>Sides that a <see cref="LaneSwitchTrigger"/> has locked.</summary>
    public LaneSegment.SegmentType triggerOverrideControl;

    /// <summary>Set, it advances by this many seconds instead of the frame's.</summary>
    public float? overrideDeltaTime;

    private static readonly Log Log = new(typeof(LaneLocomotion));

    private SplineCursor current = new(null!, 0);
    /// <summary>
    /// Has a spline only while IsSwitching is true: BeginSwitch sets both and StopSwitch clears
    /// both, so code under that flag reads target.On without a null test.
    /// </summary>
    private SplineCursor target = new(null!, 0);
    private Way currentWay = null!;
    private Way targetWay = null!;
    private Vector3 worldPosition;
    /// <summary>
    /// The point on the current lane alone; during a change worldPosition lies between this and the
    /// target lane. From Attach until the next update it holds the requested position instead.
    /// </summary>
    private Vector3 currentPosition;
    private Vector3 orientationVelocity;
    private Quaternion localRotation = Quaternion.Identity;
    private Timer switchTimer;
    private LaneSegment? currentLaneSegment;

    /// <summary>A change of lane is complete.</summary>
    public event Action? SwitchEnd;

    /// <summary>
    /// Raised for points between the ends of the current lane, after currentLaneSegment has changed
    /// to theirs; spline ends and points of the target lane raise nothing.
    /// </summary>
    public event Action<ControlPoint>? OnControlPointReached;

    public enum SwitchDirection
    {
        None,
        Left,
        Right,
    }

    /// <summary>It stands where it was put until its first update finds the place on the lane.</summary>
    public bool WaitInit { get; private set; } = true;

    public SwitchDirection CurrentSwitchDirection { get; private set; }

    public bool IsSwitching { get; private set; }

    public Lane? CurrentLane { get; private set; }

    public float CurrentTF => current.Tf;

    public Spline? CurrentSpline
    {
        get => current.On;
        set
        {
            current.On = value!;
            CurrentLane = value?.Owner.Get<Lane>();
        }
    }

    public Spline? TargetSpline => target.On;

    public Quaternion LocalRotation => localRotation;

    public float AbsSpeed => MathF.Abs(speed);

    /// <summary>
    /// Turns both cursors when the sign changes, which writing the speed field alone does not. A
    /// change below 0.001 is dropped: 5 to 5.0005 leaves 5.
    /// </summary>
    public float Speed
    {
        get => speed;
        set
        {
            if (MathUtility.Approximately(speed, value, 0.001f)) return;
            speed = value;
            TurnToSpeed();
        }
    }

    public Vector3 WorldPosition
    {
        get => worldPosition;
        set
        {
            if (current.On is { } spline) SetPosition(spline, value);
            else Log.Info("Current spline is null");
        }
    }

    /// <summary>
    /// A trigger lock wins over all else, then the segment's word is final: one of type
    /// OverrideLeft with no leftSpline closes the left side even where the lane has a neighbour
    /// there.
    /// </summary>
    public bool LeftLaneSwitchable => triggerOverrideControl is not (LaneSegment.SegmentType.OverrideLeft or LaneSegment.SegmentType.OverrideBoth)
        && (currentLaneSegment is { } segment ? segment.LeftLaneSwitchable : CurrentLane?.leftSpline is not null);

    public bool RightLaneSwitchable => triggerOverrideControl is not (LaneSegment.SegmentType.OverrideRight or LaneSegment.SegmentType.OverrideBoth)
        && (currentLaneSegment is { } segment ? segment.RightLaneSwitchable : CurrentLane?.rightSpline is not null);

    /// <summary>Attaches it to a lane and ends a change of lane.</summary>
    public void Init(Spline spline, Vector3 position)
    {
        if (Attach(spline, position)) localRotation = Quaternion.Identity;
    }

    public void InitWithoutRotationReset(Spline spline, Vector3 position) => Attach(spline, position);

    /// <summary>Jumps to a place and keeps all else.</summary>
    public void SetPosition(Spline spline, Vector3 position)
    {
        if (SearchSpline(position, spline, current.Direction) is not { } found)
        {
            Log.Error($"Spline is invalid: {position} lies beyond {spline.Owner}");
            return;
        }

        CurrentSpline = found;
        current.Tf = SplinePathHelper.GetTFByPosition(position, found);
        worldPosition = position;
    }

    public void UpdateCurrentLaneSegment(LaneSegment? segment) => currentLaneSegment = segment;

    /// <summary>One step; its owner calls this once a frame and then takes position and rotation.</summary>
    public void UpdateLocomotion()
    {
        // Attach left only a position, so current.Tf still belongs to the former place; the new
        // one has to be found before Advance moves on from it.
        if (WaitInit && current.On is { } spline)
        {
            WaitInit = false;
            SetPosition(spline, currentPosition);
        }

        if (current.On is not null)
        {
            Advance(ref current, currentWay);
            currentPosition = current.On.WorldAt(current.Tf);
            ApplyRotation(current.On.WorldDirectionAt(current.Tf));
        }

        worldPosition = currentPosition;
        if (IsSwitching) UpdateSwitch();
    }

    /// <summary>Asks for a change of lane; whether one is allowed the caller asks before.</summary>
    public void SwitchLane(SwitchDirection direction)
    {
        if (IsSwitching) return;
        CurrentSwitchDirection = direction;
        var next = direction switch
        {
            SwitchDirection.Left => currentLaneSegment?.LeftSpline ?? CurrentLane?.leftSpline,
            SwitchDirection.Right => currentLaneSegment?.RightSpline ?? CurrentLane?.rightSpline,
            _ => null,
        };
        if (next is not null) BeginSwitch(next);
    }

    /// <summary>Turns at once to where the way leads.</summary>
    public Quaternion GetCurrentRotationWithoutSmooth()
    {
        if (current.On is null) return localRotation;
        // Written as well as the rotation: between an attach and the first update, this replaces
        // the position which that update would start from.
        currentPosition = current.On.WorldAt(current.Tf);
        return localRotation = Upright(Facing(current.On.WorldDirectionAt(current.Tf)));
    }

    /// <summary>
    /// Faces along the spline even when speed is negative, since Facing is not applied, and
    /// replaces the rotation that later smoothing starts from.
    /// </summary>
    public Quaternion GetCurrentRotationByTF(float tf, Spline spline) => localRotation = Upright(spline.WorldDirectionAt(tf));

    /// <summary>The point of its way that is closest, between both lanes while it changes.</summary>
    public Vector3 GetNearestPoint(Vector3 position)
    {
        if (current.On is null || SearchSpline(position, current.On, current.Direction) is not { } spline)
        {
            Log.Warning($"Spline is invalid");
            return position;
        }

        var nearest = spline.NearestWorld(position);
        if (!IsSwitching) return nearest;
        if (SearchSpline(position, target.On, current.Direction) is { } other)
            return Vector3.Lerp(nearest, other.NearestWorld(position), switchTimer.NormalizedTime);
        Log.Warning($"Spline is invalid");
        return nearest;
    }

    /// <summary>The same for points beyond the end of the way.</summary>
    public Vector3 GetNearestPointEx(Vector3 position)
    {
        if (current.On is null) return position;
        var nearest = SearchSplineEx(position, current.On, current.Direction).NearestWorld(position);
        return IsSwitching
            ? Vector3.Lerp(nearest, SearchSplineEx(position, target.On, current.Direction).NearestWorld(position), switchTimer.NormalizedTime)
            : nearest;
    }

    protected override void OnCreate()
    {
        currentWay = new Way(this, isTarget: false);
        targetWay = new Way(this, isTarget: true);
        TurnToSpeed();
    }

    /// <summary>The spline that holds a position: this one, or the one joined to its end; null if it lies beyond that too.</summary>
    internal static Spline? SearchSpline(Vector3 position, Spline from, int direction) =>
        !IsAtEnd(position, from, direction) ? from : Joined(from, direction) is { } next && !IsAtEnd(position, next, direction) ? next : null;

    /// <summary>
    /// Never null: beyond the end it takes the joined spline without testing that one's end, or
    /// stays on this one when nothing is joined.
    /// </summary>
    private static Spline SearchSplineEx(Vector3 position, Spline from, int direction) =>
        IsAtEnd(position, from, direction) && Joined(from, direction) is { } next ? next : from;

    /// <summary>
    /// Forwards the end is tf 1, backwards tf 0. A position at tf 1 while moving forwards counts as
    /// past the spline, so SearchSpline tries the joined one: tf 0.2 there is accepted, 1 again
    /// gives null.
    /// </summary>
    private static bool IsAtEnd(Vector3 position, Spline spline, int direction) =>
        Maths.Approximately(SplinePathHelper.GetTFByPosition(position, spline), direction == 1 ? 1 : 0);

    private static Spline? Joined(Spline spline, int direction) =>
        direction == 1 ? SplinePathHelper.GetNextSpline(spline) : SplinePathHelper.GetPreviousSpline(spline);

    /// <summary>
    /// Searches before it writes, so a failure leaves a running change of lane intact. On success
    /// that change ends without SwitchEnd, and finding the tf is left to the next update.
    /// </summary>
    private bool Attach(Spline spline, Vector3 position)
    {
        if (SearchSpline(position, spline, current.Direction) is not { } found)
        {
            Log.Error($"Spline is invalid: {Owner} at {position} lies beyond {spline.Owner}");
            return false;
        }

        WaitInit = true;
        currentPosition = position;
        CurrentSpline = found;
        orientationVelocity = default;
        StopSwitch();
        return true;
    }

    /// <summary>
    /// Zero counts as forwards. Both cursors must agree, because searches on the target lane use
    /// current.Direction too.
    /// </summary>
    private void TurnToSpeed() => current.Direction = target.Direction = speed < 0 ? -1 : 1;

    /// <summary>
    /// The distance has no sign, as the cursor's Direction holds it: speed -10 over 0.02 s moves
    /// 0.2 m with Direction -1.
    /// </summary>
    private void Advance(ref SplineCursor cursor, Way way) => cursor.Move((overrideDeltaTime ?? Clock.Delta) * AbsSpeed, way);

    private void BeginSwitch(Spline spline)
    {
        if (spline == current.On)
        {
            Log.Error($"Invalid target spline: {Owner} is on {spline.Owner} already");
            return;
        }

        if (enableDebug) Log.Debug($"Begin Switch from {current.On?.Owner.Name} to {spline.Owner.Name}");
        // The neighbour may end before this place, and then the spline joined to it becomes the
        // target; if that fails too, no change begins.
        if (SearchSpline(worldPosition, spline, current.Direction) is not { } found)
        {
            Log.Error($"BeginSwitch failed: {Owner} at {worldPosition} lies beyond {spline.Owner}");
            return;
        }

        (target.On, target.Tf) = (found, SplinePathHelper.GetTFByPosition(worldPosition, found));
        IsSwitching = true;
        switchTimer = new Timer(switchDuration);
    }

    private void UpdateSwitch()
    {
        Advance(ref target, targetWay);
        switchTimer.Update();
        // Both cursors have advanced by the same distance in this step; at NormalizedTime 0.25 the
        // result lies a quarter of the way from the current lane to the target.
        worldPosition = Vector3.Lerp(currentPosition, target.On.WorldAt(target.Tf), switchTimer.NormalizedTime);
        if (switchTimer.IsEnd) EndSwitch();
    }

    private void EndSwitch()
    {
        if (enableDebug) Log.Debug($"End Switch current spline {current.On?.Owner.Name}, new spline {target.On.Owner.Name}");
        // Everything read from target has to come before StopSwitch, which clears its spline.
        // SwitchEnd is raised last, so that a listener finds the new lane in place and can start
        // another change at once.
        currentLaneSegment = target.On.PointBefore(target.Tf)?.Get<LaneSegment>();
        current.Tf = target.Tf;
        CurrentSpline = target.On;
        StopSwitch();
        SwitchEnd?.Invoke();
    }

    private void StopSwitch()
    {
        target.On = null!;
        IsSwitching = false;
        CurrentSwitchDirection = SwitchDirection.None;
    }

    private Vector3 Facing(Vector3 direction) => !ignoreDirection && current.Direction < 0 ? -direction : direction;

    private static Quaternion Upright(Vector3 direction)
    {
        var angles = Maths.Angles(Maths.LookRotation(direction));
        return Maths.Rotation(angles.X, angles.Y, 0);
    }

    private void ApplyRotation(Vector3 direction)
    {
        // A zero direction gives no facing, and a frame under a millisecond leaves too little time
        // to damp over; the last rotation stays.
        if (direction == Vector3.Zero || Clock.Delta < 0.001f) return;
        var goal = Maths.Angles(Maths.LookRotation(Facing(direction)));
        var now = Maths.Angles(localRotation);
        localRotation = Maths.Rotation(
            Follow(now.X, goal.X, ref orientationVelocity.X, rotationSmooth.X),
            Follow(now.Y, goal.Y, ref orientationVelocity.Y, rotationSmooth.Y),
            Follow(now.Z, 0, ref orientationVelocity.Z, rotationSmooth.Z));

        // Aims the nearer way round: from 350 to 10 degrees DeltaAngle gives 20, so the goal is
        // 370 and the turn does not run back through 340 degrees.
        static float Follow(float from, float to, ref float velocity, float time) =>
            Maths.SmoothDamp(from, from + Maths.DeltaAngle(from, to), ref velocity, time, Clock.Delta);
    }
}

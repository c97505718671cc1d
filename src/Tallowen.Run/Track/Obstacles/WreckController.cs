/*
 * Throws the owner's children apart and, with enableMoveToPlayer, draws them together again on the
 * runner or on targetTrack. OnCreate makes a Fragment of each child that has a renderer. Init
 * starts each burst: it resets both clocks and throws the pieces from their first places.
 * OnLateUpdate moves them until the duration is over, then kills the wreck or leaves that to
 * Chase, which runs the action from Init at its end.
 */
namespace Tallowen.Run.Track.Obstacles;

/// <summary>Pieces that burst apart; those of coins then chase the runner.</summary>
public sealed class WreckController : Component, IDynamicGroupElement
{
    /// <summary>The chase ends this long before its time: the pieces are with him by then.</summary>
    private const float EarlyEnd = 0.3f;

    /// <summary>Degrees by which pieces fly off the vertical.</summary>
    public float angle;
    public float angleRandom = 20;
    public float linearSpeed = 2;
    public float linearSpeedRandom = 0.5f;
    public bool useBillboardRotation;
    public float rotationSpeed = 90;
    public float rotationSpeedRandom = 25;

    /// <summary>Size of the pieces over the share of the time.</summary>
    public Curve? scaleCurve;
    public Color startColor = Color.White;
    public Color endColor = Color.White;
    public Vector3 acceleration;
    public float duration = 2;
    public bool enableMoveToPlayer;
    public float moveToPlayerDuration = 0.5f;

    /// <summary>Where it rides beside its target while it bursts.</summary>
    public Vector3 offsetToTarget = new(0, 2, 0);
    public SceneObject? targetTrack;
    public bool ignoreTimeScale;

    /// <summary>Chases the target instead of the runner.</summary>
    public bool moveToTrackTarget;

    private static readonly Log Log = new(typeof(WreckController));
    private readonly List<Fragment> fragmentList = [];
    private Action? wreckOver;
    private float timer;
    /// <summary>
    /// Null during the burst; a value means that the chase is on and counts its seconds.
    /// </summary>
    private float? moveTimer;

    /// <summary>Lets a thing fly apart where it stood.</summary>
    public static void Create(Template? template, SceneObject broken)
    {
        if (template is null || GameElementController.Instance?.GetFreeObject(template) is not { } wreck) return;
        (wreck.WorldPosition, wreck.WorldRotation) = (broken.WorldPosition, broken.WorldRotation);
        wreck.Get<WreckController>()?.Init(null);
    }

    /// <summary>Bursts; the action follows once when the chase has ended.</summary>
    public void Init(Action? over)
    {
        (wreckOver, timer, moveTimer) = (over, 0, null);
        foreach (var piece in fragmentList) piece.Throw(this);
    }

    /// <summary>
    /// Drops the action without running it, so a wreck that is killed early reports nothing.
    /// </summary>
    public void Kill()
    {
        wreckOver = null;
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else Owner.Active = false;
    }

    protected override void OnCreate()
    {
        foreach (var child in Owner.Children)
        {
            // A child without a renderer is left out and stays where it is.
            if (child.GetBelow<Renderer>() is { } renderer) fragmentList.Add(new Fragment(child, renderer));
            else Log.Warning($"No renderer: {child}");
        }
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        var delta = ignoreTimeScale ? time.RealDelta : time.Delta;
        // Taken before the timer moves on, so the first frame has share 0. It isn't clamped and
        // runs past 1 during the chase. A duration of 0 counts as over instead of dividing by it.
        var share = duration > 0 ? timer / duration : 1;
        foreach (var piece in fragmentList) piece.Move(this, delta, share);
        timer += delta;
        if (timer > duration)
        {
            if (!enableMoveToPlayer)
            {
                Kill();
                return;
            }

            // Reached in each frame of the chase too, so it may only set the clock when it is
            // still null.
            moveTimer ??= 0;
        }

        if (moveTimer is not null) Chase(delta);
        else if (enableMoveToPlayer && targetTrack is { IsDestroyed: false }) Owner.WorldPosition = targetTrack.WorldPosition + offsetToTarget;
    }

    private void Chase(float delta)
    {
        moveTimer += delta;
        // A living target first if asked for, then the runner 0.9 above his origin, else the
        // wreck's own place.
        var target = moveToTrackTarget && targetTrack is { IsDestroyed: false } ? targetTrack.WorldPosition
            : PlayerController.Instance is { } runner ? runner.Owner.WorldPosition + new Vector3(0, 0.9f, 0) : Owner.WorldPosition;
        var share = Maths.Clamp01(moveTimer!.Value / moveToPlayerDuration);
        // Starts from the present place, not the first one, so the pieces close in faster than the
        // share says: shares of 0.2 and then 0.4 leave 0.8 times 0.6, or 0.48, of the way to a
        // resting target.
        foreach (var piece in fragmentList) piece.Node.WorldPosition = Vector3.Lerp(piece.Node.WorldPosition, target, share);
        // With the default 0.5 the chase is over in the first frame past 0.2 seconds.
        if (moveTimer <= moveToPlayerDuration - EarlyEnd) return;
        // Kept aside because Kill clears the field; run last, so the action finds the wreck
        // already given back.
        var over = wreckOver;
        Kill();
        over?.Invoke();
    }

    /// <summary>One piece, and where it belongs.</summary>
    private sealed class Fragment(SceneObject node, Renderer renderer)
    {
        /// <summary>
        /// Read once when the piece is made, before any throw, so each burst can begin from the
        /// same pose.
        /// </summary>
        private readonly Vector3 srcPosition = node.Position;
        private readonly Vector3 srcScale = node.Scale;
        private readonly Quaternion srcRotation = node.Rotation;
        private Vector3 velocity;
        private Vector3 axis;
        private float spin;

        public SceneObject Node => node;

        public void Throw(WreckController wreck)
        {
            // Each axis draws for itself: with angle 0 and angleRandom 20 it leans between -20 and
            // 20 degrees.
            var lean = Maths.Rotation(wreck.angle + Spread(), wreck.angle + Spread(), wreck.angle + Spread());
            // With the defaults the speed lies between 1.5 and 2.5.
            velocity = Vector3.Transform(Vector3.UnitY, lean) * (wreck.linearSpeed + Rng.Looks.Between(-wreck.linearSpeedRandom, wreck.linearSpeedRandom));
            axis = wreck.useBillboardRotation ? Vector3.UnitZ : Rng.Looks.Direction();
            spin = wreck.rotationSpeed + Rng.Looks.Between(-wreck.rotationSpeedRandom, wreck.rotationSpeedRandom);
            (node.Position, node.Scale, node.Rotation) = (srcPosition, srcScale, srcRotation);

            float Spread() => Rng.Looks.Between(-wreck.angleRandom, wreck.angleRandom);
        }

        public void Move(WreckController wreck, float delta, float share)
        {
            velocity += wreck.acceleration * delta;
            node.WorldPosition += velocity * delta;
            // Normalized each time, or rounding errors would add up over many frames and distort
            // the turn.
            node.Rotation = Quaternion.Normalize(node.Rotation * Quaternion.CreateFromAxisAngle(axis, spin * delta * Maths.ToRadians));
            renderer.tint = Color.Lerp(wreck.startColor, wreck.endColor, Maths.Clamp01(share));
            // Scales the stored size, not the present one, so a curve value of 0.5 means half size
            // and doesn't shrink the piece further in each frame.
            if (wreck.scaleCurve is { } size) node.Scale = srcScale * size.At(share);
        }
    }
}

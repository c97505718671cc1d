namespace Tallowen.Run.Track.Obstacles;

/// <summary>Swings into the road when somebody comes near, and trembles there for a while.</summary>
public sealed class RotateObstacle : Obstacle
{
    /// <summary>Degrees at the end of the swing.</summary>
    public Vector3 rotateTargetEuler;
    public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
    public float animationLength = 0.6f;
    public float shakeDuration = 0.4f;
    public Vector3 shakeDirection = Vector3.UnitZ;

    /// <summary>Degrees of the trembling over the share of its time.</summary>
    public Curve shakeCurve = Curve.Linear(0, 4, 1, 0);

    /// <summary>The part that turns; the whole thing if there is none.</summary>
    public SceneObject? rotateTarget;
    public required SensorController sensor;

    private Quaternion atRest;

    private Life life;

    private enum Phase
    {
        Rest,
        Swing,
        Shake,
    }

    private SceneObject Turned => rotateTarget ?? Owner;

    protected override void OnCreate() => atRest = Turned.Rotation;

    protected override void OnReuse()
    {
        base.OnReuse();
        life = default;
    }

    protected override void OnStart() => sensor.TriggerEnter += _ => (life.timer, life.phase) = (new Timer(animationLength), Phase.Swing);

    protected override void OnUpdate(in FrameTime time)
    {
        if (life.phase == Phase.Swing)
        {
            life.timer.Update();
            Turned.Rotation = Quaternion.Slerp(atRest, Maths.Rotation(rotateTargetEuler), curve.At(life.timer.NormalizedTime));
            if (!life.timer.IsEnd) return;
            (life.timer, life.phase, life.shakeOriginal) = (new Timer(shakeDuration), Phase.Shake, Turned.Angles);
        }

        if (life.phase != Phase.Shake) return;
        life.timer.Update();
        var reach = shakeCurve.At(life.timer.NormalizedTime);
        Turned.Angles = life.shakeOriginal + (shakeDirection * Rng.Looks.Between(-reach, reach));
        if (life.timer.IsEnd) life.phase = Phase.Rest;
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public Vector3 shakeOriginal;
        public Timer timer;
        public Phase phase;
    }
}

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

    private Quaternion? originalRotation;
    private Vector3 shakeOriginal;
    private Timer timer;
    private Phase phase;

    private enum Phase
    {
        Rest,
        Swing,
        Shake,
    }

    private SceneObject Turned => rotateTarget ?? Owner;

    private Quaternion AtRest => originalRotation ??= Turned.Rotation;

    public override void ActiveInstance()
    {
        base.ActiveInstance();
        (Turned.Rotation, phase) = (AtRest, Phase.Rest);
    }

    protected override void OnStart() => sensor.TriggerEnter += _ => (timer, phase) = (new Timer(animationLength), Phase.Swing);

    protected override void OnUpdate(in FrameTime time)
    {
        if (phase == Phase.Swing)
        {
            timer.Update();
            Turned.Rotation = Quaternion.Slerp(AtRest, Maths.Rotation(rotateTargetEuler), curve.At(timer.NormalizedTime));
            if (!timer.IsEnd) return;
            (timer, phase, shakeOriginal) = (new Timer(shakeDuration), Phase.Shake, Turned.Angles);
        }

        if (phase != Phase.Shake) return;
        timer.Update();
        var reach = shakeCurve.At(timer.NormalizedTime);
        Turned.Angles = shakeOriginal + (shakeDirection * Rng.Looks.Between(-reach, reach));
        if (timer.IsEnd) phase = Phase.Rest;
    }
}

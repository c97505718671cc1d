using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Elements;

/// <summary>Throws the runner along a way of its own.</summary>
public sealed class SplineBumper : Component, IRecyclableInstance
{
    /// <summary>The movement of what he steps on.</summary>
    public const string Dip = nameof(Dip);

    public required SplineMoveData splineMoveData;

    /// <summary>Who is in the air already only bounces off.</summary>
    public bool disableSpline;

    /// <summary>Throws also somebody who still flies from the last one.</summary>
    public bool forceBump;

    /// <summary>Seconds until it can throw again.</summary>
    public float delayEnableTrigger = 1;
    public ParticleEffect? fx;

    /// <summary>Gives below his feet.</summary>
    public Animator? cloth;

    private readonly List<ControlPoint> points = [];

    private Life life;

    public SceneObject SceneObject => Owner;

    public void ActiveInstance() => Owner.Active = true;

    public void DeActiveInstance() => Owner.Active = false;

    /// <summary>The form of its way, to be kept on a point of the track.</summary>
    public SplineBakeData[] BakeSplineData() =>
        [.. points.Select(static point => new SplineBakeData(point.Owner.Position, point.Owner.Rotation, point.Get<HeightMetaData>()?.FloatValue ?? 0))];

    /// <summary>Gives its way another form; one with another number of points is left out.</summary>
    public void ApplyBakedSplineData(SplineBakeData[] data)
    {
        if (data.Length != points.Count) return;
        for (var i = 0; i < data.Length; i++)
        {
            (points[i].Owner.Position, points[i].Owner.Rotation) = (data[i].LocalPosition, data[i].LocalRotation);
            if (points[i].Get<HeightMetaData>() is { } speed) speed.FloatValue = data[i].MetaData;
        }
    }

    protected override void OnCreate()
    {
        Owner.GetAllBelow(points);

        // Measured now, the way takes no time and memory in the run.
        _ = splineMoveData.splineData.Length;
    }

    protected override void OnReuse() => life = default;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!life.triggered) return;
        life.enableTriggerTimer.Update();
        if (life.enableTriggerTimer.IsEnd) life.triggered = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (life.triggered || other.Owner.Tag != Tags.Player || PlayerController.Instance is not { } runner) return;
        life.triggered = true;
        life.enableTriggerTimer = new Timer(delayEnableTrigger);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Bumper, this);
        ParticleSystemPlayHelper.PlayFx(fx, true);
        cloth?.Play(Dip);
        var (rotation, rolls) = (splineMoveData.playerRotation, splineMoveData.enalbleRoll);
        if (disableSpline && runner.Hsm.In(PlayerControllerStateName.SplineMoveState, PlayerControllerStateName.SplineJumpState))
        {
            runner.CollideBumper(rotation, rolls);
            return;
        }

        if (splineMoveData.disableSwitchLane) runner.CollideBumper(rotation, rolls);
        var isThrown = splineMoveData.disableSwitchLane
            ? runner.DoSplineMoveDisableSwitchLane(splineMoveData, force: false)
            : runner.DoSplineMove(splineMoveData, forceBump);
        if (isThrown) TaskViewModel.Instance?.AddData(1, KPIType.BumperTimes);
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool triggered;
        public Timer enableTriggerTimer;
    }
}

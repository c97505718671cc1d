namespace Tallowen.Run.Track.Hazards;

/// <summary>Lets a thing hop once into the next lane when its sensor is entered.</summary>
public sealed class LaneHop(Curve jumpCurve, float heightScale, LaneLocomotion.SwitchDirection switchLane, SensorController sensor)
{
    private SceneObject owner = null!;
    private LaneLocomotion? locomotion;
    private Animator? animator;
    private Timer timer;
    private float baseHeight;
    private float previousHeight;

    public void Start(SceneObject thing, LaneLocomotion? mover)
    {
        (owner, locomotion, animator) = (thing, mover, thing.GetBelow<Animator>());
        sensor.TriggerEnter += Begin;
    }

    /// <summary>It can hop again.</summary>
    public void Renew() => sensor.SetEnable(true);

    public void Update()
    {
        if (locomotion is null) return;
        if (locomotion.WaitInit) locomotion.UpdateLocomotion();
        if (!locomotion.IsSwitching) return;
        timer.Update();
        var before = owner.WorldPosition;
        locomotion.UpdateLocomotion();
        var lane = locomotion.WorldPosition;
        var height = Maths.Lerp(baseHeight, lane.Y, timer.NormalizedTime) + (jumpCurve.At(timer.NormalizedTime) * heightScale);
        owner.WorldPosition = new(lane.X, before.Y + height - previousHeight, lane.Z);
        previousHeight = height;
    }

    private void Begin(Collider other)
    {
        if (locomotion is not { IsSwitching: false, CurrentLane: { } lane } || switchLane == LaneLocomotion.SwitchDirection.None) return;
        sensor.SetEnable(false);
        var isLeft = switchLane == LaneLocomotion.SwitchDirection.Left;
        if ((isLeft ? lane.leftSpline : lane.rightSpline) is not null)
        {
            locomotion.SwitchLane(switchLane);
            animator?.Play(isLeft ? "Move_L" : "Move_R");
        }

        timer = new Timer(locomotion.switchDuration);
        baseHeight = previousHeight = owner.WorldPosition.Y;
    }
}

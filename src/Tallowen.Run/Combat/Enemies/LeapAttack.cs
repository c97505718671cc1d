namespace Tallowen.Run.Combat.Enemies;

/// <summary>Takes who attacks by leaping to where the runner will be; he chooses the lane when he takes off.</summary>
public sealed class LeapAttack : Component
{
    public required LandingMark spot;

    /// <summary>Seconds from the start of the attack to the landing.</summary>
    public float duration = 0.6f;

    /// <summary>In which he crouches.</summary>
    public float crouch = 0.15f;
    public float height = 1.5f;

    /// <summary>Metres before the runner, when he lands.</summary>
    public float ahead = 2.6f;

    private AttackEnemy fighter = null!;
    private SceneObject figure = null!;
    private float time;
    private Vector3 from;
    private Vector3 to;

    protected override void OnCreate()
    {
        fighter = Owner.Get<AttackEnemy>()!;
        figure = Owner.Find("Figure")!;
    }

    protected override void OnActivate()
    {
        time = 0;
        spot.Hide();
    }

    protected override void OnUpdate(in FrameTime frame)
    {
        if (!fighter.IsWindingUp)
        {
            if (time > 0) Land();
            return;
        }

        if (time == 0) from = Owner.WorldPosition;
        time += frame.Delta;
        var isInTheAir = time > crouch;
        if (!isInTheAir) to = Aim();
        spot.Show(to, isInTheAir, time / duration);
        var share = Maths.Clamp01((time - crouch) / (duration - crouch));
        Owner.WorldPosition = Vector3.Lerp(from, to, share);
        figure.Position = new(0, 4 * height * share * (1 - share), 0);
    }

    private Vector3 Aim()
    {
        if (PlayerController.Instance is not { } runner) return from;
        var lane = MathF.Round(runner.Owner.WorldPosition.X / Landscape.Lane) * Landscape.Lane;
        return new(lane, from.Y, runner.Owner.WorldPosition.Z + (runner.MoveSpeed * (duration - time)) + ahead);
    }

    private void Land()
    {
        time = 0;
        spot.Hide();
        figure.Position = Vector3.Zero;
        if (fighter.IsDead) return;
        Owner.WorldPosition = to;
        TakeLane();
        ParticlePool.Instance?.CreateFx(GameEffects.LandDust, to, Quaternion.Identity);
    }

    /// <summary>Weapons look for him on the lane where he stands now.</summary>
    private void TakeLane()
    {
        if (PlayerController.Instance?.GetCenterSpline() is not { } middle) return;
        var beside = middle.Owner.Get<Lane>();
        var lane = MathF.Round(to.X / Landscape.Lane) switch { < 0 => beside?.leftSpline, > 0 => beside?.rightSpline, _ => middle };
        if (lane is not null) fighter.Locomotion.SetPosition(lane, to);
    }
}

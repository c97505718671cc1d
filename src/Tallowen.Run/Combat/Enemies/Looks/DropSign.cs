namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Shows, while somebody above winds up, about where his drop will land.</summary>
public sealed class DropSign : Component
{
    public required LandingMark spot;

    /// <summary>Seconds until he lets go, and until it lands.</summary>
    public float windUp = 0.6f;
    public float fall = 0.5f;

    private IWindUp enemy = null!;
    private float time;

    protected override void OnCreate() => enemy = Owner.Get<IWindUp>()!;

    protected override void OnActivate() => spot.Hide();

    protected override void OnLateUpdate(in FrameTime frame)
    {
        if (!enemy.IsWindingUp || PlayerController.Instance is not { } runner)
        {
            if (time > 0) spot.Hide();
            time = 0;
            return;
        }

        time += frame.Delta;
        var ahead = runner.MoveSpeed * (windUp + fall - time);
        spot.Show(new(Owner.WorldPosition.X, 0, runner.Owner.WorldPosition.Z + ahead), isSettled: false, 0);
    }
}

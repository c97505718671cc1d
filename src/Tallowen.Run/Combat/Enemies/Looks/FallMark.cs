namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Marks the place where the thing beside it will land.</summary>
public sealed class FallMark : Component
{
    public required LandingMark mark;

    private TargetLockBullet bullet = null!;
    private Vector3 last;
    private float time;

    protected override void OnCreate() => bullet = Owner.Get<TargetLockBullet>()!;

    protected override void OnActivate() => (time, last) = (0, default);

    protected override void OnLateUpdate(in FrameTime frame)
    {
        var at = Owner.WorldPosition;
        if (time > 0 && bullet.Duration > time && frame.Delta > 0)
        {
            var ahead = (at.Z - last.Z) / frame.Delta * (bullet.Duration - time);
            mark.Show(new(at.X, 0, at.Z + ahead), isSettled: true, time / bullet.Duration);
        }

        last = at;
        time += frame.Delta;
    }
}

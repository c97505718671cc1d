namespace Tallowen.Run.Combat.Weapon;

/// <summary>Closes around the one whom the automatic weapon shoots at.</summary>
[Order(FrameOrder.Followers)]
public sealed class AimMark : Component
{
    /// <summary>Metres, before it has closed and after.</summary>
    public Vector2 width = new(3, 2.2f);
    public float closeTime = 0.1f;

    /// <summary>From the middle of the target.</summary>
    public Vector3 offset = new(0, 0.35f, -0.8f);

    /// <summary>Metres before the runner within which it would lie over him, or round somebody who has left the picture.</summary>
    public float nearest = 2.8f;
    public required AttackController weapon;
    public required SpriteRenderer shown;

    private Ref<ISlicableTarget> marked;
    private float open;

    protected override void OnLateUpdate(in FrameTime time)
    {
        var target = weapon.CurrentTarget;
        shown.Enabled = target is not null && target.CurrentPosition.Z - weapon.Owner.WorldPosition.Z > nearest;
        if (target is null)
        {
            marked = default;
            return;
        }

        if (marked.Value != target)
        {
            marked = new(target);
            open = 1;
        }

        open = MathF.Max(0, open - (time.Delta / closeTime));
        shown.size = new(Maths.Lerp(width.Y, width.X, open));
        shown.tint = Color.White with { A = 1 - (open / 2) };
        Owner.WorldPosition = target.CurrentPosition + offset;
    }
}

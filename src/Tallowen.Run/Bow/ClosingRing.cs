namespace Tallowen.Run.Bow;

/// <summary>Closes around somebody who leaps or dives: when it is closed he has hit.</summary>
[Order(FrameOrder.Followers)]
public sealed class ClosingRing : Component
{
    public required BowEnemy enemy;
    public required SpriteRenderer ring;

    /// <summary>Metres, first and last.</summary>
    public Vector2 width = new(3.4f, 1.5f);

    protected override void OnLateUpdate(in FrameTime time)
    {
        ring.Enabled = enemy.Threat > 0;
        ring.size = new(Maths.Lerp(width.X, width.Y, enemy.Threat));
    }
}

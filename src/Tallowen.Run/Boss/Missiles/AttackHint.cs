namespace Tallowen.Run.Boss.Missiles;

/// <summary>A mark on the road: broken while it still moves, closed once it is locked, and filling until the blow.</summary>
public sealed class AttackHint : Component, IBossThreat
{
    public required LandingMark ring;

    /// <summary>Shows the whole lane once it is locked.</summary>
    public RoadMark? lane;

    /// <summary>Seconds from the lock to the blow.</summary>
    public float fillTime = 0.8f;

    private Life life;

    public Vector3 Place => Owner.WorldPosition;

    public float HalfWidth => 0.9f;

    public bool IsSettled => life.isLocked;

    public void Lock(float seconds)
    {
        if (life.isLocked) return;
        life = new() { isLocked = true };
        fillTime = seconds;
    }

    /// <summary>It is aimed anew.</summary>
    public void Release() => life = default;

    protected override void OnReuse() => life = default;

    protected override void OnUpdate(in FrameTime time)
    {
        life.time += time.Delta;
        ring.Show(Owner.WorldPosition, life.isLocked, life.isLocked ? life.time / fillTime : 0);
        lane?.IsOn = life.isLocked;
    }

    private struct Life
    {
        public float time;
        public bool isLocked;
    }
}

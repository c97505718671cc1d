namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Shows that a hit has bounced off.</summary>
public sealed class Clang : Component
{
    public SceneObject[] signs = [];

    private const float Seconds = 0.35f;

    private float left;

    protected override void OnCreate() => Owner.Get<AttackEnemy>()!.Refused += _ =>
    {
        left = Seconds;
        foreach (var sign in signs) sign.Active = true;
    };

    protected override void OnUpdate(in FrameTime time)
    {
        if (left <= 0) return;
        left -= time.Delta;
        foreach (var sign in signs)
        {
            sign.Scale = new(1.2f - (0.5f * MathF.Max(0, left) / Seconds));
            if (left <= 0) sign.Active = false;
        }
    }
}

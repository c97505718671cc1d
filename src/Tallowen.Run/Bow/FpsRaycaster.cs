namespace Tallowen.Run.Bow;

/// <summary>The volume that taps look for, and whom it stands for.</summary>
public sealed class FpsRaycaster : Component
{
    public required SceneObject owner;

    public IDamageable? DamageTarget { get; private set; }

    protected override void OnCreate() => DamageTarget = owner.Get<IDamageable>();
}

/*
 * Drops a coin slightly behind a living fighter whenever he has moved another span forward along Z
 * while boosting.
 */
namespace Tallowen.Run.Combat.Enemies;

/// <summary>Loses coins on the road while he flees.</summary>
public sealed class CoinTrail : Component
{
    /// <summary>Metres from one to the next.</summary>
    public float span = 1.35f;
    public Template coin = CollectableTemplates.CoinIron;

    private const float Height = 0.75f;

    private AttackEnemy fighter = null!;
    private float next;

    protected override void OnCreate() => fighter = Owner.Get<AttackEnemy>()!;

    /// <summary>
    /// The first coin waits for a full span after activation.
    /// </summary>
    protected override void OnActivate() => next = Owner.WorldPosition.Z + span;

    protected override void OnUpdate(in FrameTime time)
    {
        var at = Owner.WorldPosition;
        if (fighter.IsDead || !fighter.IsMoving || at.Z < next) return;
        // Measured from where he is now: with a mark at 11.35 and him at 11.5, the next is 12.85.
        // A long frame thus gives one coin, not several.
        next = at.Z + span;
        CollectableItemSpawner.Instance?.SpawnCoin(coin, at + new Vector3(0, Height, -0.8f), randomAngle: true);
    }
}

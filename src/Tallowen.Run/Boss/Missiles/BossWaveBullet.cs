/*
 * Sends rows of spikes down the road by using a few pieces in a ring. Init raises the first row;
 * whenever the step timer ends, OnUpdate moves the current place on by itemDistance and Rise puts
 * the next piece there. The attack box follows the rows until Kill switches it off through OnEnd.
 */
namespace Tallowen.Run.Boss.Missiles;

/// <summary>Spikes that rise row by row towards the runner; the same few pieces take turns.</summary>
public sealed class BossWaveBullet : BossMissile, IDynamicGroupElement
{
    public BulletModelItem[] bulletItems = [];

    /// <summary>Metres between two rows.</summary>
    public float itemDistance = 0.5f;
    public float moveSpeed = 10;

    /// <summary>Seconds into a step at which its effect plays.</summary>
    public float fxPoint;

    /// <summary>Goes along.</summary>
    public required AttackBox attackBox;
    public float maxLifeTime;

    private Timer step;
    private Vector3 current;
    private float lifeLeft;
    private int next;
    private bool hasPlayed;

    public override Vector3 Place => current;

    /// <summary>
    /// Rise has already advanced the index, so the piece now up lies one behind it: with 3 pieces
    /// and next = 0, (0 + 3 - 1) % 3 = 2.
    /// </summary>
    private BulletModelItem Shown => bulletItems[(next + bulletItems.Length - 1) % bulletItems.Length];

    public void Init(Vector3 position, IBulletContainer? owner, Template? template)
    {
        Launch(owner, template);
        // OnEnd hides no pieces, so those of an earlier flight are cleared here.
        foreach (var item in bulletItems) item.Model.Active = false;
        (current, next, lifeLeft, step) = (position, 0, maxLifeTime, new(itemDistance / moveSpeed));
        attackBox.Owner.WorldPosition = position;
        attackBox.SetEnable(true);
        Rise();
    }

    public override IEnumerable<string> Problems()
    {
        // Rise indexes the array and takes a remainder by its length, so it needs at least one
        // piece.
        if (bulletItems.Length == 0) yield return "A wave without a piece";
        if (maxLifeTime <= 0) yield return "A wave that ends at once";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsLive) return;
        lifeLeft -= time.Delta;
        if (lifeLeft < 0)
        {
            Kill();
            return;
        }

        step.Update();
        if (!hasPlayed && step.Exceed(fxPoint))
        {
            hasPlayed = true;
            if (Shown.Fx is { } fx)
            {
                fx.Owner.WorldPosition = current;
                ParticleSystemPlayHelper.PlayFx(fx, true);
            }
        }

        // The box stays on the old row for the first half of a step, then jumps to the new one.
        if (step.NormalizedExceed(0.5f)) attackBox.Owner.WorldPosition = current;
        // At most one row rises per update; at the defaults a step lasts 0.5 / 10 = 0.05 s.
        if (!step.IsEnd) return;
        step.Reset();
        current.Z -= itemDistance;
        Rise();
    }

    protected override void OnEnd() => attackBox.SetEnable(false);

    private void Rise()
    {
        var item = bulletItems[next];
        next = (next + 1) % bulletItems.Length;
        hasPlayed = false;
        item.Model.WorldPosition = current;
        item.Model.Active = true;
        item.Animator.Play("MoveOut");
    }

    public sealed record BulletModelItem(Animator Animator, SceneObject Model, ParticleEffect? Fx);
}

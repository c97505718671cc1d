namespace Tallowen.Run.Boss.Missiles;

/// <summary>Falls from the sky onto its mark, and stands there in the way.</summary>
public sealed class FallingSpear : BossMissile, IDynamicGroupElement
{
    /// <summary>Added to the vertical speed each second.</summary>
    public float fallSpeed;
    public float initDownSpeed;

    /// <summary>Along the road.</summary>
    public float forwardSpeed;

    /// <summary>What it reacts to; without the ground it never lands.</summary>
    public string[] targetTags = [Tags.Player, Tags.Ground];
    public ParticleEffect? hitFx;
    public Vector3 fxOffset;
    public required SceneObject fxProjectPoint;
    public SpearShake? spearShake;

    /// <summary>Metres behind the runner at which nobody sees it any more.</summary>
    private const float Passed = 20;

    private Vector3 velocity;
    private bool hasLanded;

    public void Init(Vector3 start, IBulletContainer? owner, Template? template)
    {
        Launch(owner, template);
        (velocity, hasLanded) = (new(0, initDownSpeed, forwardSpeed), false);
        Owner.WorldPosition = start;
    }

    public override IEnumerable<string> Problems()
    {
        if (!targetTags.Contains(Tags.Ground)) yield return "It falls through the road";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsLive) return;
        if (hasLanded)
        {
            if (PlayerController.Instance is { } runner && runner.Owner.WorldPosition.Z - Owner.WorldPosition.Z > Passed) Kill();
            return;
        }

        Owner.WorldPosition += velocity * time.Delta;
        velocity.Y += fallSpeed * time.Delta;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!IsLive || !Tag.CheckTag(other, targetTags)) return;
        if (other.Owner.Tag != Tags.Ground)
        {
            damage.Strike(other);
            return;
        }

        if (hasLanded) return;
        hasLanded = true;
        spearShake?.StartShake(ShowImpact(hitFx, fxProjectPoint, fxOffset));
    }

    protected override void OnEnd() => ParticleSystemPlayHelper.PlayFx(hitFx, false);
}

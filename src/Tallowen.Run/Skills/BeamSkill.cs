/*
 * Runs a hero's beam attack from frame to frame. Taking the skill arms the damage, enters
 * FadeState and picks a BeamSet; from then on OnUpdate turns the beams in Sweep, and Shine casts
 * along them, stretches them to what they meet and hurts what is around that point. The end sets
 * the state to None, which stops both. The doubles run on a clock of their own: OnDamage starts
 * their flight and MovePets carries it on, whatever the state of the beam.
 */
namespace Tallowen.Run.Skills;

/// <summary>Sweeps beams over the road: what stands where they end is hit in every frame.</summary>
public sealed class BeamSkill : BaseCharacterSkill
{
    /// <summary>Beams that end in one flash.</summary>
    private const int LineRenderCount = 3;

    private const float BeamRadius = 1;

    public DamageArgs attackArgs = new();

    /// <summary>Metres around the end of the beam.</summary>
    public float attackRadius = 2;

    /// <summary>Seconds of one sweep.</summary>
    public float fadeInTime = 0.6f;

    public float maxAttackDistance = 20;
    public int layerMask = Layers.Mask(Layers.Default, Layers.Enemy);
    public required SceneObject shootPoint;
    public required BeamSet normalSet;

    /// <summary>For runners whose beams draw coins as well.</summary>
    public required BeamSet changedSet;

    /// <summary>The two ends of a sweep.</summary>
    public Quaternion[] rotationSlerp = [Quaternion.Identity, Quaternion.Identity];

    /// <summary>How doubles get away.</summary>
    public float petEscapeDuration = 1;
    public float petEscapeSpeed = 6;

    private readonly List<Collider> found = new(32);
    private readonly List<SceneObject> petModels = [];
    private BeamSet current = null!;
    private float fadeTimer;
    private float currentDistance;
    private bool inverse;
    private bool enablePetMove;
    private float petMoveTimer;
    private BeamSkillState state;

    public enum BeamSkillState
    {
        None,
        FadeState,
        NormalState,
    }

    public BeamSkillState State
    {
        get => state;
        // Setting the state restarts the sweep clock, even with the same value. The direction in
        // inverse is kept, so a new use can begin at the second end.
        set => (state, fadeTimer) = (value, 0);
    }

    public override string SkillName => nameof(BeamSkill);

    /// <summary>The beam is broken: the doubles get away in its place. False without any.</summary>
    public bool OnDamage()
    {
        // One inactive double is enough to refuse. The flight starts only when all of them are
        // there.
        foreach (var pet in petModels)
            if (!pet.Active) return false;
        if (petModels.Count == 0) return false;
        (enablePetMove, petMoveTimer) = (true, 0);
        ShowTrails(true);
        return true;
    }

    public void CancelShield()
    {
        foreach (var pet in petModels) pet.Active = false;
    }

    /// <summary>What it beats shortens its wait.</summary>
    public void ApplyAbility()
    {
        if (GameData.Instance is { } run) ApplyCoolDownTime(run.DataSource.GetFloatParameter(ModifyDataType.SkillKillCoolDown));
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        current = normalSet;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // Stands outside the state check, so a flight that has begun is finished even if the skill
        // ends meanwhile.
        MovePets(time.Delta);
        if (state == BeamSkillState.FadeState) Sweep(time.Delta);
        var isOn = state != BeamSkillState.None;
        // The state is applied to the roots here, so after the end of the skill they go dark with
        // the next update.
        foreach (var root in current.roots) root.Active = isOn;
        if (isOn) Shine();
    }

    protected override void OnTakeCharacterSkill()
    {
        // Shine hands these same arguments to its targets, so they must be armed before the state
        // lets the beams work.
        Arm(attackArgs);
        State = BeamSkillState.FadeState;
        SwitchRenders();
        foreach (var pet in petModels) (pet.Position, pet.Active) = (Vector3.Zero, true);
    }

    protected override void OnCharacterSkillEnd()
    {
        State = BeamSkillState.None;
        foreach (var fx in current.hitFx) fx.Owner.Active = false;
        if (current.eyeFx is { } eyes) eyes.Owner.Active = false;
    }

    private void SwitchRenders()
    {
        var magnetTime = 0f;
        // Without game data the comparison gives false: the normal set is used and magnetTime
        // stays 0.
        var isChanged = GameData.Instance?.DataSource.CheckHasAbility(ModifyDataType.SkillMagnetDuration, out magnetTime) == true;
        // Must come before current changes, because OnUpdate switches only the roots of the
        // current set and would leave the old ones lit.
        foreach (var root in current.roots) root.Active = false;
        current = isChanged ? changedSet : normalSet;
        foreach (var fx in current.hitFx) ParticleSystemPlayHelper.PlayFx(fx, true);
        ParticleSystemPlayHelper.PlayFx(current.eyeFx, true);
        foreach (var beam in normalSet.renders) beam.Owner.Active = !isChanged;
        foreach (var beam in changedSet.renders) beam.Owner.Active = isChanged;
        if (isChanged) ItemEffectManager.Instance?.AddEffect(nameof(EffectType.MagnetEffect), EffectDisplayType.Collected, false)?.ModifyDuration(magnetTime);
    }

    private void Sweep(float seconds)
    {
        fadeTimer += seconds;
        currentDistance = maxAttackDistance;
        // With 0.6 seconds for a sweep, 0.15 seconds give a share of 0.25; on the way back the
        // turn uses 1 - 0.25 = 0.75.
        var share = Maths.Clamp01(fadeTimer / fadeInTime);
        var turn = Quaternion.Slerp(rotationSlerp[0], rotationSlerp[1], inverse ? 1 - share : share);
        for (var i = 0; i < current.roots.Length; i++)
        {
            current.roots[i].Rotation = turn;
            if (i < current.hitFx.Length) current.hitFx[i].Owner.Rotation = turn;
        }

        // The share is held at 1 by now, so flipping the direction goes on from the end just
        // reached and the beams swing to and fro without a jump.
        if (fadeTimer <= fadeInTime) return;
        fadeTimer = 0;
        inverse = !inverse;
    }

    private void Shine()
    {
        // The first root alone decides: one cast along it sets the length of all the beams and the
        // place of the damage.
        var way = current.roots[0].Forward;
        var hasHit = Physics.SphereCast(shootPoint.WorldPosition, BeamRadius, way, currentDistance, layerMask, out var hit);
        Stretch(hasHit ? hit.Distance : currentDistance);
        if (!hasHit) return;
        found.Clear();
        // The cast stops only at layerMask, but the area around its end takes in all layers, so
        // things that cannot stop the beam can still be hit.
        Physics.Overlap(hit.Point, attackRadius, Layers.Everything, found);
        foreach (var other in found)
        {
            // The runner stands in his own light when something is close.
            if (other.Entity == attackArgs.sender) continue;
            var target = other.Entity.Get<IDamageable>();
            target?.Damage(attackArgs);
            // Read after the damage, so that a kill by this very hit counts.
            if (target is IEnemy { IsDead: true }) ApplyAbility();
            OnDamagedTarget(target);
        }
    }

    private void Stretch(float distance)
    {
        var end = new Vector3(0, 0, distance);
        for (var i = 0; i < current.renders.Length; i++)
        {
            var beam = current.renders[i];
            // Local to the beam, whose second point is its end; the flash below needs the same
            // point in world space.
            beam.points[1] = end;
            // Beams 0, 3 and 6 place flashes 0, 1 and 2; the others share the flash of their
            // group. The second test skips groups that have no flash.
            if (i % LineRenderCount == 0 && i / LineRenderCount < current.hitFx.Length)
                current.hitFx[i / LineRenderCount].Owner.WorldPosition = beam.Owner.ToWorld(end);
        }
    }

    private void MovePets(float seconds)
    {
        if (!enablePetMove) return;
        petMoveTimer += seconds;
        var share = Maths.Clamp01(petMoveTimer / petEscapeDuration);
        foreach (var pet in petModels)
        {
            // A double without an emitter goes to the right, like one that is not marked as left.
            var aside = pet.Get<BeamSkillEmitter>() is { isLeft: true } ? -Vector3.UnitX : Vector3.UnitX;
            // The way bends from straight up to sideways. At half time and speed 6 it makes 3 a
            // second upwards and 3 to the side.
            pet.Position += Vector3.Lerp(Vector3.UnitY, aside, share) * petEscapeSpeed * seconds;
        }

        if (petMoveTimer <= petEscapeDuration) return;
        (enablePetMove, petMoveTimer) = (false, 0);
        ShowTrails(false);
        CancelShield();
    }

    private void ShowTrails(bool show)
    {
        foreach (var pet in petModels)
            if (pet.Get<BeamSkillEmitter>()?.trailRender is { } trail) trail.Active = show;
    }

    /// <summary>One look of the beams.</summary>
    public sealed class BeamSet
    {
        /// <summary>Turned by the sweep.</summary>
        public required SceneObject[] roots;

        /// <summary>Each third one carries a flash at its end.</summary>
        public required LineRenderer[] renders;

        /// <summary>
        /// Entry i turns with root i and sits at the end of beam 3 * i. There may be fewer flashes
        /// than roots.
        /// </summary>
        public required ParticleEffect[] hitFx;
        public ParticleEffect? eyeFx;
    }
}

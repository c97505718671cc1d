/*
 * Runs one shot or bomb from launch to end; canRevert chooses which. InitSpline starts it and, for
 * a bomb, lets Aim work out the landing. OnUpdate then calls Approach for a shot, Fall for a bomb,
 * or FlyHome once Damage or the last tap has led to Revert. A hit by the active attack box,
 * passing the aim point or outliving lifeTime leads to End, which destroys it. A tapped shot also
 * borrows the shared tap sign and hides the boss's life bar, and OnDestroy sets both right again.
 */
namespace Tallowen.Run.Boss.Missiles;

/// <summary>A shot that the runner can send back to its owner, by a blow or by taps, or a bomb that lands ahead of him.</summary>
public sealed class Projectile : Component, ISlicableTarget, IDamageable, ICameraTarget, IPointerClick
{
    /// <summary>Seconds without double taps after the last tap.</summary>
    private const float TapPause = 2;

    public required LaneLocomotion locomotion;

    /// <summary>Of a shot, and of a bomb; both vary by the spread.</summary>
    public float velocity;
    public float normalVelocity;
    public float velocityRandom = 3;
    public float reverseVelocity;
    public float lifeTime;

    /// <summary>Hits the runner until it is sent back, then the other hits its owner.</summary>
    public required AttackBox attackPlayerBox;
    public required AttackBox attackEnemyBox;

    /// <summary>At its end.</summary>
    public Template? fx;
    public ParticleEffect? hitGroundFx;
    public SceneObject? revertMark;
    public SceneObject? bombLandMark;

    /// <summary>A shot that can be sent back; else a bomb.</summary>
    public bool canRevert;

    /// <summary>Metres between the place where a bomb lands and the runner then.</summary>
    public float safeDistance = 15;
    public Vector3 rotationRangeMin = new(0, -45, 0);
    public Vector3 rotationRangeMax = new(45, 45, 0);

    /// <summary>Seconds in which it bends towards its owner.</summary>
    public float lerpDirectionDuration = 1;
    public Vector3 targetLockOffset = new(0, 2, 0);
    public Quaternion normalLandingRotation = Quaternion.Identity;
    public Quaternion targetRotation = Quaternion.Identity;
    public bool enableDebug;
    public SceneObject? ownerTransform;
    public RevertPattern revertPattern;
    public int clickCount;
    public ProjectileHint? hint;

    private static readonly Log Log = new(typeof(Projectile));

    private ProjectileState state;
    private float heightOffset;
    private float age;
    private float moveTime;
    private float turnTime;
    private bool hasLanded;
    private Vector3 startPosition;
    private Vector3 landingPosition;
    private Vector3 startDirection;
    private Vector3? hintHome;
    private Quaternion startRotation = Maths.Rotation(0, 180, 0);
    private Quaternion landedRotation = Quaternion.Identity;

    public enum ProjectileState
    {
        None = 0,
        NormalState = 1,
        RevertedState = 2,
    }

    /// <summary>How a shot is sent back.</summary>
    public enum RevertPattern
    {
        Attack = 0,
        Click = 1,
    }

    public ProjectileState State
    {
        get => state;
        set
        {
            // Setting the same state again leaves the speed alone, so the random part is drawn
            // once per change.
            if (state == value) return;
            state = value;
            // Negative speed runs towards the runner: velocity 20 with velocityRandom 3 gives
            // something between -23 and -17.
            locomotion.Speed = value switch
            {
                ProjectileState.NormalState => Rng.Run.Between(-velocityRandom, velocityRandom) - velocity,
                ProjectileState.RevertedState => reverseVelocity,
                _ => 0,
            };
        }
    }

    public bool IsValidTarget => canRevert && state != ProjectileState.RevertedState && revertPattern != RevertPattern.Click;

    /// <summary>Who aims at it slows it down.</summary>
    public Vector3 CurrentPosition
    {
        get
        {
            if (Owner is not { IsDestroyed: false }) return Vector3.Zero;
            // Reading this property changes the flight: nothing here restores the speed until
            // State changes. TargetPosition gives the place without that effect.
            locomotion.Speed = -5;
            return Owner.WorldPosition;
        }
    }

    public LaneLocomotion Locomotion => locomotion;

    public Vector3 TargetPosition => Owner.WorldPosition;

    public Vector3 TargetForward => Owner.Forward;

    public string TargetState => "";

    /// <summary>
    /// Without an owner the aim lies at an offset from the shot itself, so it never arrives and
    /// flies on until lifeTime is over.
    /// </summary>
    private Vector3 AimPoint => (ownerTransform?.WorldPosition ?? Owner.WorldPosition) + targetLockOffset;

    private bool IsTapped => canRevert && revertPattern == RevertPattern.Click;

    private static SceneObject? TapHint => GameGUIInstance.Instance?.singleTapHint;

    /// <param name="spline">The lane that it comes along.</param>
    /// <param name="position">Where it starts.</param>
    /// <param name="offset">Metres above the lane.</param>
    /// <param name="distance">Metres to the runner; a bomb is timed by them.</param>
    public void InitSpline(Spline spline, Vector3 position, float offset, float distance)
    {
        heightOffset = offset;
        var start = spline.NearestWorld(position);
        locomotion.Speed = -1;
        locomotion.ignoreDirection = true;
        locomotion.Init(spline, position);
        Owner.WorldRotation = locomotion.GetCurrentRotationByTF(SplinePathHelper.GetTFByPosition(position, spline), spline);
        State = ProjectileState.NormalState;
        startPosition = start + new Vector3(0, offset, 0);
        // The landing is worked out once, so canRevert, safeDistance and normalVelocity must be
        // set before this call.
        if (!canRevert) Aim(spline, start, distance);
        if (revertPattern == RevertPattern.Click) BossBattleController.Instance?.EnableBossHP = false;
    }

    /// <summary>
    /// Both boxes start with the same points; Revert then gives the enemy box the damage of the
    /// blow that sent the shot back.
    /// </summary>
    public void InitAttackBox(float attackPoint) => attackPlayerBox.damage.damagePoint = attackEnemyBox.damage.damagePoint = attackPoint;

    /// <summary>Taps belong to the shot now, not to the runner's own bomb.</summary>
    public void RegisterPointerClickEvent() => ShowTapHint(true);

    public void UpdateSliceDeadTask()
    {
    }

    [Message]
    public bool Damage(DamageArgs args)
    {
        // A bomb, a tapped shot or one already flying home does not take the blow, and the caller
        // gets false.
        if (!canRevert || state != ProjectileState.NormalState || revertPattern != RevertPattern.Attack) return false;
        Revert(args);
        return true;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!IsTapped || state != ProjectileState.NormalState) return;
        hint?.SetNextScale();
        // With clickCount 3, two taps only shrink the ring and the third sends the shot back; 0 or
        // 1 needs a single tap.
        if (--clickCount > 0) return;
        ShowTapHint(false);
        hint?.SetEnableHint(false);
        BossBattleController.Instance?.EnableBossHP = true;
        if (PlayerController.Instance is not { } runner) return;
        runner.InputExtention.DisableDoubleTap(TapPause);
        // A tap carries no damage of its own, so the runner's first attack box lends its values;
        // without such a box the shot keeps coming.
        if (runner.attributeConfig.attackBoxs is [var first, ..]) Revert(first.damage);
    }

    public override IEnumerable<string> Problems()
    {
        if (lifeTime <= 0) yield return "It ends before it has left the hand";
    }

    protected override void OnStart()
    {
        attackPlayerBox.DamageEvent += OnRunnerHit;
        attackEnemyBox.DamageEvent += OnOwnerHit;
        attackPlayerBox.SetEnable(state != ProjectileState.RevertedState);
        attackEnemyBox.SetEnable(state == ProjectileState.RevertedState);
        revertMark?.Active = canRevert;
        bombLandMark?.Active = !canRevert;
        // Detached so that the mark does not move or turn with the falling bomb. It is then no
        // longer destroyed along with it, which is why End destroys it separately.
        if (!canRevert) bombLandMark?.SetParent(null, keepWorldPose: true);
        // Approach drags the shared sign after the shot, so its own place is kept for OnDestroy to
        // restore.
        hintHome = TapHint?.WorldPosition;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        age += time.Delta;
        // One age counts for approach and return together, and for a bomb for its fall and the
        // time it lies there; lifeTime has to cover both.
        if (age > lifeTime) End();
        else if (state == ProjectileState.RevertedState) FlyHome(time.Delta);
        else if (canRevert) Approach();
        else if (state == ProjectileState.NormalState) Fall();
    }

    protected override void OnDestroy()
    {
        if (!IsTapped) return;
        if (hintHome is { } home) TapHint?.WorldPosition = home;
        ShowTapHint(false);
        // Reached also when the shot ends before its last tap. The bar comes back only while the
        // battle is on.
        BossBattleController.Instance?.EnableBossHP = BossBattleController.Instance is { BossBattleStart: true };
    }

    private static void ShowTapHint(bool on)
    {
        TapHint?.Active = on;
        InputGuiderHint.Instance?.EnableTapBombHint = on;
        // A call with true has to be followed by one with false, or the runner's own bomb stays
        // disabled.
        PlayerController.Instance?.counterController?.disableBomb = on;
    }

    /// <summary>Where a bomb has to land, so that the runner comes there a little later.</summary>
    private void Aim(Spline spline, Vector3 start, float distance)
    {
        var speed = normalVelocity + Rng.Run.Between(-velocityRandom, velocityRandom);
        var closing = speed + (PlayerController.Instance?.locomotion.Speed ?? 0);
        if (closing == 0) Log.Info("Can't Find match Distance");
        // Seconds until the gap has shrunk to safeDistance. With distance 60, safeDistance 15,
        // bomb speed 10 and runner speed 5 it is (60 - 15) / 15 = 3: the bomb covers 30 m, the
        // runner 15, and 15 m remain between them.
        moveTime = closing == 0 ? 0 : (distance - safeDistance) / closing;
        var way = SplinePathHelper.GetDistanceByPosition(start, spline) - (moveTime * speed);
        // The landing may lie before the beginning of this spline: -4 with a previous spline of 30
        // m becomes 26 on that one. If none precedes it, the place is held at 0 below.
        while (way < 0 && SplinePathHelper.GetPreviousSpline(spline) is { } previous)
        {
            spline = previous;
            way += spline.Length;
        }

        var tf = spline.TfAt(MathF.Max(0, way));
        landedRotation = Maths.LookRotation(spline.WorldDirectionAt(tf)) * startRotation;
        startRotation *= Owner.WorldRotation;
        landingPosition = spline.WorldAt(tf) - new Vector3(0, 0.1f, 0);
    }

    private void Approach()
    {
        locomotion.UpdateLocomotion();
        Owner.WorldPosition = locomotion.WorldPosition + new Vector3(0, heightOffset, 0);
        Owner.WorldRotation = locomotion.LocalRotation * startRotation;
        if (IsTapped && TapHint is { Active: true } sign && Camera.Main is { } eye) sign.WorldPosition = eye.ToCanvas(Owner.WorldPosition) with { Z = 0 };
    }

    private void Fall()
    {
        if (bombLandMark is not null)
            (bombLandMark.WorldPosition, bombLandMark.WorldRotation) = (landingPosition + new Vector3(0, 0.15f, 0), normalLandingRotation);
        // A moveTime of 0 means that Aim found no meeting point; the bomb then hangs where it is,
        // and the division below is not reached.
        if (moveTime == 0 || hasLanded) return;
        if (age <= moveTime)
        {
            Owner.WorldPosition = Maths.Lerp(startPosition, landingPosition, age / moveTime);
            // Exactly at the landing place there is no direction left to normalise.
            if (landingPosition != Owner.WorldPosition) Owner.Forward = Vector3.Normalize(landingPosition - Owner.WorldPosition);
            return;
        }

        // Runs once. The bomb stays in NormalState with its box on, so it can still hit the runner
        // until lifeTime is over.
        hasLanded = true;
        ParticleSystemPlayHelper.PlayFx(hitGroundFx, true);
        Owner.WorldRotation = landedRotation * targetRotation;
        Owner.GetBelow<Animator>()?.Enabled = false;
        bombLandMark?.Active = false;
    }

    private void FlyHome(float delta)
    {
        var way = AimPoint - Owner.WorldPosition;
        // Once it has passed the aim point the dot product turns negative, so a shot that missed
        // its owner's collider ends here and does not circle him.
        if (way == Vector3.Zero || Vector3.Dot(way, Owner.Forward) < 0)
        {
            End();
            return;
        }

        turnTime += delta;
        // The blend is not normalised, so the shot is slower in mid-turn: halfway between
        // directions 60 degrees apart its length is about 0.87.
        var heading = Maths.Lerp(startDirection, Vector3.Normalize(way), turnTime / lerpDirectionDuration);
        Owner.WorldPosition += heading * (reverseVelocity * delta);
        Owner.Forward = heading;
    }

    private void Revert(DamageArgs hit)
    {
        attackEnemyBox.damage.CopyFrom(hit);
        if (enableDebug) Log.Debug($"Projectile reversed");
        // The state changes before the boxes do, so OnRunnerHit already ignores a contact that is
        // reported during the switch.
        State = ProjectileState.RevertedState;
        attackPlayerBox.SetEnable(false);
        attackEnemyBox.SetEnable(true);
        revertMark?.Active = false;
        // Throws it off the straight line, and FlyHome bends it back. At the default limits, 45
        // degrees on both axes, the dot product with the way home is 0.71 * 0.71 = 0.5, or 60
        // degrees off; beyond 90 FlyHome would end it at once.
        var skew = Maths.Rotation(Rng.Run.Between(rotationRangeMin.X, rotationRangeMax.X), Rng.Run.Between(rotationRangeMin.Y, rotationRangeMax.Y), 0);
        Owner.WorldRotation = Maths.LookRotation(AimPoint - Owner.WorldPosition) * skew;
        (startDirection, turnTime) = (Owner.Forward, 0);
    }

    private void OnRunnerHit(SceneObject runner)
    {
        // End sets the state to None, so a contact reported after it, or after Revert, does
        // nothing here.
        if (state != ProjectileState.NormalState) return;
        if (enableDebug) Log.Debug($"DamagedPlayer {state}");
        End();
    }

    private void OnOwnerHit(SceneObject boss)
    {
        if (state != ProjectileState.RevertedState) return;
        if (enableDebug) Log.Debug($"DamagedEnemy {state}");
        End();
    }

    private void End()
    {
        if (fx is not null) ParticlePool.Instance?.CreateFxDynamic(fx, Owner.WorldPosition, Quaternion.Identity);
        State = ProjectileState.None;
        bombLandMark?.Destroy();
        Owner.Destroy();
    }
}

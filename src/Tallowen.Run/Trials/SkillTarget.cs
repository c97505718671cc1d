/*
 * Plays an enemy that neither attacks nor moves by itself: it counts down its hearts, logs each
 * hit it accepts and can be stood up again elsewhere.
 */
namespace Tallowen.Run.Trials;

/// <summary>Takes hits and tells the log how hard they were.</summary>
public sealed class SkillTarget : Component, IEnemy, IDamageable, ISlicableTarget
{
    private const float Hearts = 60;

    private static readonly Log Log = new(typeof(SkillTarget));

    public float HP { get; set; } = Hearts;

    public float Score { get; set; } = 50;

    public float FeverEnergy { get; set; }

    public float Exp { get; set; }

    public AttackBox? CurrentAttackBox => null;

    public bool IsDead => HP <= 0;

    public bool IsPreparingAttack => false;

    /// <summary>
    /// Lies 0.8 above the ground, the same height as the centre of the collider that SkillTargets
    /// gives it.
    /// </summary>
    public Vector3 CurrentPosition => Owner.WorldPosition + new Vector3(0, 0.8f, 0);

    public bool IsValidTarget => !IsDead;

    public LaneLocomotion? Locomotion => null;

    public void Init(InitConfig? config) => HP = Hearts;

    public void UpdateSlideTask()
    {
    }

    public void UpdateSliceDeadTask()
    {
    }

    /// <summary>
    /// Hearts and place are set while the object is inactive, so it becomes active again already
    /// whole and in position.
    /// </summary>
    public void StandUp(Vector3 place)
    {
        Owner.Active = false;
        Init(null);
        Owner.WorldPosition = place;
        Owner.Active = true;
    }

    [Message]
    public bool Damage(DamageArgs args)
    {
        if (IsDead) return false;
        // HP may fall below zero: 1 left and a hit of 5 give -4, which IsDead also covers.
        HP -= args.damagePoint;
        Log.Info($"{args.attackType} takes {args.damagePoint:0.#}, {HP:0.#} left");
        return true;
    }
}

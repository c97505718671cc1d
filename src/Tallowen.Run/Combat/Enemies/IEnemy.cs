namespace Tallowen.Run.Combat.Enemies;

/// <summary>Somebody, or something, that the runner fights.</summary>
public interface IEnemy
{
    float HP { get; set; }

    /// <summary>Paid for his end.</summary>
    float Score { get; set; }

    float FeverEnergy { get; set; }

    /// <summary>Experience for his end.</summary>
    float Exp { get; set; }

    bool IsDead { get; }

    /// <summary>His end is to be seen: somebody has beaten him, or his time on the road is over. Not if he only leaves the picture.</summary>
    bool IsBeaten => IsDead;

    /// <summary>What he hits with; null if he never does.</summary>
    AttackBox? CurrentAttackBox { get; }

    /// <summary>Winds up for a blow: who hits him now hits perfectly.</summary>
    bool IsPreparingAttack { get; }

    /// <summary>Whether a slide may count him among its aims; not those who ram.</summary>
    bool IsRollTarget => true;

    /// <summary>Makes him ready for a new life. The bow episode has no set-up to give.</summary>
    void Init(InitConfig? config);

    /// <summary>Notes that a slide has hit him.</summary>
    void UpdateSlideTask();
}

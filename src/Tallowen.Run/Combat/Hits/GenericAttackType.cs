namespace Tallowen.Run.Combat.Hits;

/// <summary>Where a hit comes from.</summary>
public enum GenericAttackType
{
    None = 0,
    PlayerSlide = 1,
    PlayerAirAttack = 2,
    PlayerSkill = 3,

    /// <summary>The body of the giant runner.</summary>
    PlayerSpecialSkill = 4,
    PlayerImpact = 5,

    /// <summary>The run-up after a counter.</summary>
    PlayerQTE = 6,
    PlayerBoost = 7,
    EnemyCollideAttack = 8,
    GPEBombAttack = 9,
    GPENormalAttack = 10,
    EnemyJumpAttack = 11,
    BossBullet = 12,
    HuntingCar = 13,
    LeftSliceAttack = 14,
    RightSliceAttack = 15,
    AccelerationAttack = 16,
    EnemyCounter = 17,
    EnemyBombAttack = 18,
}

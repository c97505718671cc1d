namespace Tallowen.Run.Boss;

/// <summary>The ways in which bosses attack. 水龙头 reads the first three by their numbers: 0 summons, 1 spits, 2 is his jet.</summary>
public enum BossAttackPattern
{
    ThrowSpear = 0,
    FallingSpear = 1,
    Summon = 2,
    BladeAttack = 3,
    SpikeAttack = 4,
    HackAttack = 5,
}

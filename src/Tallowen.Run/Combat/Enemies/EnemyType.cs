namespace Tallowen.Run.Combat.Enemies;

/// <summary>Everybody who can wait for the runner on the track.</summary>
public enum EnemyType
{
    NormalAttack = 0,
    JumpAttack = 1,
    ShootAttack = 2,
    FlyingEnemy = 3,
    EscapeEnemy = 4,
    DashEnemy = 5,
    WaterBoss = 6,
    BigDashEnemy = 7,
    BlueDashEnemy = 8,

    /// <summary>Another name of <see cref="ShootAttack"/>.</summary>
    ShootEnemy = 9,
    FireBoss = 10,
    FpsEnemy = 11,
    FpsFlyingEnemy = 12,
    NinjaShootEnemy = 13,
    RivalRunner = 14,
    CounterEnemy = 15,
    TankEnemy = 16,
    SimpleEnemy = 17,

    /// <summary>The tap of the last story; endless runs know only the other two bosses.</summary>
    TapBoss = 18,

    /// <summary>A <see cref="NormalAttack"/> behind a shield.</summary>
    ShieldAttack = 19,

    /// <summary>Several who hang over a lane as one.</summary>
    EnemyGroup = 20,
}

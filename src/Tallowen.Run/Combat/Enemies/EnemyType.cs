namespace Tallowen.Run.Combat.Enemies;

/// <summary>Everybody who can wait for the runner on the track.</summary>
public enum EnemyType
{
    NormalAttack,
    JumpAttack,
    ShootAttack,
    FlyingEnemy,
    EscapeEnemy,
    DashEnemy,
    WaterBoss,
    BigDashEnemy,
    BlueDashEnemy,
    ShootEnemy,
    FireBoss,
    FpsEnemy,
    FpsFlyingEnemy,
    NinjaShootEnemy,
}

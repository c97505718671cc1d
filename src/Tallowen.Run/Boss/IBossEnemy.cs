namespace Tallowen.Run.Boss;

/// <summary>A boss who takes his plan of attack from the place where he appears.</summary>
public interface IBossEnemy
{
    void SetupBossEnemy(BossEnemyConfig config);
}

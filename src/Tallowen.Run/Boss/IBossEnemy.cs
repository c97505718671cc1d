namespace Tallowen.Run.Boss;

/// <summary>A boss who takes his plan of attack from the place where he appears.</summary>
public interface IBossEnemy
{
    /// <summary>Without a plan he keeps what he has.</summary>
    void SetupBossEnemy(BossEnemyConfig? config);
}

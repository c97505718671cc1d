namespace Tallowen.Run.Boss.Stage;

/// <summary>Straight to a fight with 甲不离.</summary>
public sealed class SamuraiStage() : BossStage(EnemyType.FireBoss, "BossSamurai");

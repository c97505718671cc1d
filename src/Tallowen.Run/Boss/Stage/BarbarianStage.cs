namespace Tallowen.Run.Boss.Stage;

/// <summary>Straight to a fight with 霍霍.</summary>
public sealed class BarbarianStage() : BossStage(EnemyType.WaterBoss, "BossBarbarian");

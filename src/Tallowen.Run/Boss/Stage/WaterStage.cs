namespace Tallowen.Run.Boss.Stage;

/// <summary>Straight to a fight with 水龙头.</summary>
public sealed class WaterStage() : BossStage(EnemyType.TapBoss, "BossWater");

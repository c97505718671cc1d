namespace Tallowen.Run.Boss;

/// <summary>Marks the place of a boss and says how he fights.</summary>
public sealed class BossEnemyConfig : Component;

namespace Tallowen.Run.Boss;

/// <summary>Belongs to a boss battle: what works on extras doesn't work on it.</summary>
public interface IBossBattleElement;

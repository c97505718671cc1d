namespace Tallowen.Run.Boss;

/// <summary>Leads the battle with a boss.</summary>
public interface IBossBattle
{
    static IBossBattle? Instance => Scene.Find<IBossBattle>();

    /// <summary>A boss has come; meanwhile no metres count.</summary>
    bool IsFighting => false;

    /// <summary>From the boss's entrance to his end nothing may carry the runner past him.</summary>
    bool IsHoldingRunner => false;

    /// <summary>The boss is there, but his battle has not begun: he can't be aimed at.</summary>
    bool IsTargetInvalid => false;

    /// <summary>Meanwhile the runner stands, and nobody steers him.</summary>
    bool IsMakingEntrance => IsHoldingRunner && IsTargetInvalid;

    /// <summary>Shows the road while a rival is drawn to his place for a counter.</summary>
    SceneObject? ClearCamera => null;

    /// <summary>The boss is beaten, or about to be shown so: nothing hurts the runner any more.</summary>
    bool InVictoryWaitState();

    /// <summary>He begins anew with his attacks.</summary>
    void ResetBossAI();

    void ClearBullet();
}

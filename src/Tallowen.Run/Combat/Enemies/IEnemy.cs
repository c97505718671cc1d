namespace Tallowen.Run.Combat.Enemies;

/// <summary>Somebody, or something, that the runner fights.</summary>
public interface IEnemy
{
    bool IsDead { get; }

    /// <summary>Winds up for a blow: who hits him now hits perfectly.</summary>
    bool IsPreparingAttack { get; }

    /// <summary>Whether a slide may count him among its aims; not those who ram.</summary>
    bool IsRollTarget => true;

    /// <summary>Notes that a slide has hit him.</summary>
    void UpdateSlideTask();
}

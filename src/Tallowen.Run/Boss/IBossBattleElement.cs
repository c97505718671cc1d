namespace Tallowen.Run.Boss;

/// <summary>Belongs to a boss battle, and is led by its director: what works on extras doesn't work on it.</summary>
public interface IBossBattleElement
{
    /// <summary>Seconds that the camera stays at each of the <see cref="CameraPoints"/>.</summary>
    float CameraHoldTime { get; }

    /// <summary>Seconds in which he shows off before the battle.</summary>
    float TauntDuration { get; }

    IEnemy EnemyInstance { get; }

    SceneObject CameraFollowPoint { get; }

    SceneObject[] CameraPoints { get; }

    SceneObject EnemyTransform { get; }

    /// <summary>Life that is left, from 0 to 1.</summary>
    float HpFillAmount { get; }

    /// <summary>Hears the names of his properties that have changed.</summary>
    Action<string?>? NotifyPropertyChanged { get; set; }

    /// <summary>Opens the battle.</summary>
    void Attack();

    void ChangeToMoveState();

    void StartTaunt(bool enableTaunt);

    void MoveIn();

    /// <summary>The runner stands again: back to the usual course of attacks.</summary>
    void ResetBossAI();
}

namespace Tallowen.Run.Combat.Counter;

/// <summary>A rival who can be drawn to a place on the screen for a counter.</summary>
public interface ICounterZoneSupport
{
    void SetTarget2CounterZone(Vector3 position);

    /// <summary>Moves him on while the world stands still.</summary>
    void UpdateAnimator(float deltaTime);

    /// <summary>The runner's answer has hit him.</summary>
    void OnAnswered()
    {
    }
}

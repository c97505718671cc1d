namespace Tallowen.Run.Combat.Counter;

/// <summary>Takes from his place how many answers he asks for.</summary>
public interface ICounterSetup
{
    void SetupCounter(CounterEnemyConfig config);
}

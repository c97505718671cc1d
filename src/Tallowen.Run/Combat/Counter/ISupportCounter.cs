namespace Tallowen.Run.Combat.Counter;

/// <summary>Somebody whom the runner answers move by move.</summary>
public interface ISupportCounter
{
    /// <summary>Takes the hit that ends it.</summary>
    IDamageable DamageInstance { get; }

    /// <summary>Answers that he asks for.</summary>
    int CounterMaxCount => 1;

    /// <summary>Seconds for each; they share one budget.</summary>
    float CounterTimeSpan => 1;

    /// <summary>He has had his counter, and asks for no second one.</summary>
    bool IsCountered
    {
        get => false;
        set { }
    }

    CounterInputType InputType => CounterInputType.MultipleTouch;

    /// <summary>He stands in the lane, as the sparring actor does; bosses and rivals don't.</summary>
    bool IsCounterEnemy => false;

    void OnCounterStart()
    {
    }

    /// <param name="success">His, not the runner's: answers were missing.</param>
    void OnCounterEnd(bool success)
    {
    }
}

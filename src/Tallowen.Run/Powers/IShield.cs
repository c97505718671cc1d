namespace Tallowen.Run.Powers;

/// <summary>Takes one hit for the runner.</summary>
public interface IShield
{
    /// <summary>Seconds of protection after it has broken.</summary>
    float InvicinbleTime { get; }

    void HandleDamage();
}

namespace Tallowen.Run.Powers;

/// <summary>An effect that grows the runner and lets him shrink again.</summary>
public interface IStateFade
{
    /// <summary>Fully grown: his steps shake the road.</summary>
    bool IsHolding { get; }
}

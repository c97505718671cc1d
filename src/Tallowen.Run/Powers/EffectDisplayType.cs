namespace Tallowen.Run.Powers;

/// <summary>How the start of a timed effect is shown.</summary>
public enum EffectDisplayType
{
    None,
    Collected,
    Bought,
}

namespace Tallowen.Run.Powers;

/// <summary>How the start of a timed effect is shown.</summary>
public enum EffectDisplayType
{
    None,

    /// <summary>What the player owns of the kind lengthens it.</summary>
    Collected,
    Bought,
}

namespace Tallowen.Game.Run;

/// <summary>How the start of a timed effect is shown.</summary>
public enum EffectDisplayType
{
    None,
    Collected,
    Bought,
}

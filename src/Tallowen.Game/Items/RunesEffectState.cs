namespace Tallowen.Game.Items;

/// <summary>How far the player is from the effect of a rune.</summary>
public enum RunesEffectState
{
    CurrentOwn,
    NextEffect,
    Locked,
}

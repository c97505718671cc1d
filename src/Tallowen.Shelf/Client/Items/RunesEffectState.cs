namespace Tallowen.Client.Items;

/// <summary>Whether a rune's effect is at work, comes next or is still locked.</summary>
public enum RunesEffectState
{
    CurrentOwn,
    NextEffect,
    Locked,
}

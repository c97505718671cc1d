namespace Tallowen.Engine.Widgets.Motions;

/// <summary>Shows and hides by turns, like the mark in a text field.</summary>
public sealed class Blink : Motion
{
    /// <summary>From one showing to the next.</summary>
    public float seconds = 1;

    internal override bool Apply(ref Matrix3x2 step, ref Color tint)
    {
        if (Clock.RealTime % seconds > seconds / 2) tint = tint with { A = 0 };
        return true;
    }
}

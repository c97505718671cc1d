namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>Marks the button where the way of the keys begins: Enter and Space press it while no other one is chosen.</summary>
public sealed class KeyStart : Component
{
    /// <summary>Seconds for which it has to be seen: a key that was meant for what was there before presses nothing.</summary>
    public float delay = 0.5f;

    private double since;

    internal bool IsReady => Clock.RealTime - since >= delay;

    protected override void OnActivate() => since = Clock.RealTime;
}

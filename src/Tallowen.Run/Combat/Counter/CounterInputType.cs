namespace Tallowen.Run.Combat.Counter;

/// <summary>How the runner answers.</summary>
public enum CounterInputType
{
    /// <summary>A row of swipes.</summary>
    Slide,

    /// <summary>Taps in slow motion.</summary>
    Click,

    /// <summary>Taps while the world stands still and the opponent is drawn to his place on the screen.</summary>
    ClickAndCounterZone,

    /// <summary>Buttons all over the screen.</summary>
    MultipleTouch,
}

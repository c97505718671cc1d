namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>One pointer's doings, valid during the call; code may make its own to pass a drag on.</summary>
public sealed class PointerEvent
{
    /// <summary>The finger's number; the mouse is 0.</summary>
    public int Id { get; init; }

    /// <summary>In canvas units from the lower left.</summary>
    public Vector2 Position { get; set; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>Where it went down.</summary>
    public Vector2 PressPosition { get; set; }

    /// <summary>2 for a double click.</summary>
    public int ClickCount { get; set; }

    /// <summary>The widget or model that was hit, below or equal to the one that is told.</summary>
    public SceneObject? Target { get; set; }
}

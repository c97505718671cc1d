namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>From where a picture grows with its fill amount.</summary>
public enum ImageFill
{
    None,
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Clockwise from the top, like a clock.</summary>
    Round,
}

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>To which side of its rectangle a text keeps; up and down it is always in the middle unless it says Top.</summary>
public enum TextAlign
{
    Center,
    Left,
    Right,
    TopLeft,
    TopCenter,
}

namespace Tallowen.Engine.Desktop;

/// <summary>How sharp the world is drawn, and how fine its shadows are.</summary>
public enum Quality
{
    Lowest,
    Low,
    Normal,
    High,
}

namespace Tallowen.Art.Scenery;

/// <summary>Gives a place other colours; each has its own idea of what that is.</summary>
public enum Season
{
    Summer,
    Spring,
    Autumn,
    Winter,
}

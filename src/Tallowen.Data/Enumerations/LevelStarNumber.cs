namespace Tallowen.Data.Enumerations;

/// <summary>Stars won in a story level.</summary>
public enum LevelStarNumber
{
    None,
    One,
    Two,
    Three,
}

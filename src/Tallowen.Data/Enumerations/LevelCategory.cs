namespace Tallowen.Data.Enumerations;

/// <summary>Kinds of story levels.</summary>
public enum LevelCategory
{
    Normal,
    Elite,
    Boss,
}

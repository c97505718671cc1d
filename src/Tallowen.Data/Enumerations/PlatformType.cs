namespace Tallowen.Data.Enumerations;

/// <summary>Where the game was published.</summary>
public enum PlatformType
{
    None,
    Test,
    Vek,
    Ios,
}

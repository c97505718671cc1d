namespace Tallowen.Data.Enumerations;

/// <summary>Groups of statistics; only those of Game are counted by a run.</summary>
public enum KPICategory
{
    Game,
    Level,
    Character,
    Pet,
    Weapon,
    Equipment,
    Fragment,
    Gachabox,
    Shop,
    Player,
}

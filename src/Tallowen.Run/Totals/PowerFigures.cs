namespace Tallowen.Run.Totals;

/// <summary>The powers that equipped things can bring; each belongs to a stat, which also says how much charges it.</summary>
public sealed record PowerFigures
{
    public PowerUpItemCreator.WeaponConfigData[] Weapon { get; init; } = [];

    public PowerUpItemCreator.WeaponConfigData[] Character { get; init; } = [];

    public PowerUpItemCreator.ConfigData[] Pet { get; init; } = [];

    /// <summary>Stats that a run has when nothing the player owns brings any of the weapon's powers.</summary>
    public Dictionary<ModifyDataType, float> Usual { get; init; } = [];
}

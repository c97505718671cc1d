namespace Tallowen.Run.Totals;

/// <summary>The powers that equipped things can bring; each belongs to a stat, which also says how much charges it.</summary>
public sealed record PowerFigures
{
    public PowerUpItemCreator.WeaponConfigData[] Weapon { get; init; } = [];

    public PowerUpItemCreator.WeaponConfigData[] Character { get; init; } = [];

    public PowerUpItemCreator.ConfigData[] Pet { get; init; } = [];

    /// <summary>What each weapon brings of its own: the stats by its ID.</summary>
    public Dictionary<string, Dictionary<ModifyDataType, float>> ByWeapon { get; init; } = [];

    /// <summary>Stats that every run has; a weapon's power only when nothing that the player owns brings one.</summary>
    public Dictionary<ModifyDataType, float> Usual { get; init; } = [];

    /// <param name="sheet">Of the run that begins.</param>
    /// <param name="weapon">In his hand; null without a player.</param>
    public void AddUsual(GameDataSourceModel sheet, string? weapon)
    {
        foreach (var (stat, value) in ByWeapon.GetValueOrDefault(weapon ?? "") ?? [])
            if (sheet.GetFloatParameter(stat) == 0) sheet.SetFloatParameter(value, stat);
        var hasPower = Array.Exists(Weapon, power => sheet.GetFloatParameter(power.dataType) > 0);
        foreach (var (stat, value) in Usual)
            if (sheet.GetFloatParameter(stat) == 0 && !(hasPower && Array.Exists(Weapon, power => power.dataType == stat)))
                sheet.SetFloatParameter(value, stat);
    }
}

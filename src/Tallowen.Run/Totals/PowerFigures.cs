namespace Tallowen.Run.Totals;

/// <summary>The powers that equipped things can bring; each belongs to a stat, which also says how much charges it.</summary>
public sealed record PowerFigures
{
    public PowerUpItemCreator.WeaponConfigData[] Weapon { get; init; } = [];

    public PowerUpItemCreator.WeaponConfigData[] Character { get; init; } = [];

    public PowerUpItemCreator.ConfigData[] Pet { get; init; } = [];

    /// <summary>Stats that every run has; a weapon's power only when nothing that the player owns brings one.</summary>
    public Dictionary<ModifyDataType, float> Usual { get; init; } = [];

    public void AddUsual(GameDataSourceModel sheet)
    {
        var hasPower = Array.Exists(Weapon, power => sheet.GetFloatParameter(power.dataType) > 0);
        foreach (var (stat, value) in Usual)
            if (sheet.GetFloatParameter(stat) == 0 && !(hasPower && Array.Exists(Weapon, power => power.dataType == stat))) sheet.SetFloatParameter(value, stat);
    }
}

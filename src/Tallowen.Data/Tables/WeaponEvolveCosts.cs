namespace Tallowen.Data.Tables;

/// <summary>All materials that one stage of a weapon costs.</summary>
public sealed class WeaponEvolveCosts
{
    public List<WeaponFragment> Costs { get; set; } = [];
}

/*
 * Root of Common/GachaboxData, from which GameDataSet joins lists and the config of the same type
 * into one Gachabox each.
 */
namespace Tallowen.Data.Tables;

/// <summary>The pet draws.</summary>
public sealed class GachaboxContainer
{
    public List<GachaboxConfig> Configs { get; init; } = [];

    public List<GachaboxEntry> AdvancePet { get; init; } = [];

    public List<GachaboxEntry> NormalPet { get; init; } = [];

    public List<GachaboxEntry> SpecialNormalPet { get; init; } = [];

    public List<GachaboxEntry> SpecialAdvancePet { get; init; } = [];

    /// <summary>
    /// Serves as both the normal and the special list.
    /// </summary>
    public List<GachaboxEntry> TutorialPet { get; init; } = [];
}

namespace Tallowen.Data.Tables;

/// <summary>Descriptions of attacks, by their id.</summary>
public sealed class AttackDataContainer
{
    public Dictionary<string, AttackData> AttackDataItems { get; init; } = [];
}

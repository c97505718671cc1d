namespace Tallowen.Data.Tables;

/// <summary>How each statistic counts.</summary>
public sealed class KPIContainer
{
    public List<KPIConfig> Configs { get; init; } = [];
}

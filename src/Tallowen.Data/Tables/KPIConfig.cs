namespace Tallowen.Data.Tables;

/// <summary>How one statistic is counted and compared.</summary>
public sealed class KPIConfig
{
    public KPIType Type { get; init; }

    public KPIValueOperation Operation { get; init; }

    public KPICompleteFunction Function { get; init; }

    public KPICategory Category { get; init; }

    /// <summary>A second statistic that counts all that this one counts in a run.</summary>
    [RefersTo<KPIConfig>]
    public KPIType RelatedType { get; init; }

    /// <summary>Stands before missions that count it.</summary>
    public string IconName { get; init; } = "";

    public string Description { get; init; } = "";
}

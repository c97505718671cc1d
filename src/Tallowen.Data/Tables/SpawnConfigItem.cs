namespace Tallowen.Data.Tables;

/// <summary>A wave of a bow episode.</summary>
public sealed class SpawnConfigItem
{
    /// <summary>Seconds of shooting from which it may come.</summary>
    public float TimeStamp { get; init; }

    public int NormalCount { get; init; }

    public int FlyingCount { get; init; }
}

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>Somebody whom a run has ready. Kept in a public static field he is found by himself.</summary>
/// <param name="Type">What drawings of the track call him.</param>
/// <param name="Template">How he is made.</param>
/// <param name="Copies">The most that are in play at a time.</param>
public sealed record EnemyKind(EnemyType Type, Template Template, int Copies = 6)
{
    private static readonly Lazy<EnemyKind[]> Found = new(static () =>
    [
        .. Catalogue.ByName<EnemyKind, EnemyType>(static kind => kind.Type).Values.OrderBy(static kind => kind.Type),
    ]);

    /// <summary>Metres before the runner at which he comes; null is as usual.</summary>
    public float? SpawnDistance { get; init; }

    /// <summary>Jumps onto the road from there, seen from his place; to the nearer side.</summary>
    public Vector3? JumpsInFrom { get; init; }

    /// <summary>How high he hangs.</summary>
    public float Height { get; init; }

    /// <summary>He fills this lane and the next one to the right.</summary>
    public bool IsWide { get; init; }

    public static IReadOnlyList<EnemyKind> All => Found.Value;

    public static EnemyKind? Of(EnemyType type) => Array.Find(Found.Value, kind => kind.Type == type);
}

/*
 * Remembers a target together with the Life number its scene object had at that moment. Value
 * compares the two on each read, so a recycled object, whose Life has risen, reads as null though
 * it still exists. A target that is neither component nor scene object has no life to check.
 */
namespace Tallowen.Engine;

/// <summary>A hold on something you don't own: empty once that life of it has ended, by destruction or recycling.</summary>
public readonly struct Ref<T> : IEquatable<Ref<T>>
    where T : class
{
    private readonly T? target;
    private readonly int life;

    public Ref(T? target)
    {
        this.target = target;
        life = OwnerOf(target)?.Life ?? 0;
    }

    public T? Value => target switch
    {
        null => null,
        Component { IsDestroyed: true } => null,
        _ when OwnerOf(target) is { } owner && (owner.IsDestroyed || owner.Life != life) => null,
        _ => target,
    };

    public static implicit operator Ref<T>(T? target) => new(target);

    public static bool operator ==(Ref<T> a, Ref<T> b) => a.Equals(b);

    public static bool operator !=(Ref<T> a, Ref<T> b) => !a.Equals(b);

    /// <summary>
    /// Compares what is still alive: two emptied holds are equal, whatever they held.
    /// </summary>
    public bool Equals(Ref<T> other) => ReferenceEquals(Value, other.Value);

    public override bool Equals(object? obj) => obj is Ref<T> other && Equals(other);

    /// <summary>
    /// Turns to 0 when the life ends, so a hashed key must not outlive its target.
    /// </summary>
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;

    private static SceneObject? OwnerOf(T? target) => target switch
    {
        Component component => component.Owner,
        SceneObject owner => owner,
        _ => null,
    };
}

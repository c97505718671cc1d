namespace Tallowen.Core.Binding;

/// <summary>Carries a value of any type to the developer operations of the local server.</summary>
public sealed class ObjectWrapper
{
    public object? obj;

    public override string ToString() => $"[object={obj}, type={obj?.GetType().Name ?? "Null"}]";
}

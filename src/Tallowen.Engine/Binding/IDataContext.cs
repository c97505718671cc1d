namespace Tallowen.Engine.Binding;

/// <summary>Holds a source and the bindings that follow it.</summary>
public interface IDataContext
{
    /// <summary>A new source binds all, null unbinds them.</summary>
    object? Source { get; set; }

    bool IsBound { get; }

    IReadOnlyList<IBinding> BindingList { get; }

    void AddBinding(IBinding? binding);

    void AddBinding(IEnumerable<IBinding>? bindings);

    void RemoveBinding(IBinding? binding);

    void RemoveBinding(IEnumerable<IBinding>? bindings);
}

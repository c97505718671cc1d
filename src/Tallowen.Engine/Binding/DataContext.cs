/*
 * Holds a list of bindings and hands them its source. Setting Source unbinds them from the old
 * object, then binds them to the new one; a binding added or removed while a source is set is
 * bound or unbound at once. Bindings may change the list or the source while being served, so both
 * loops share the index at and stop when the source is no longer the one they serve.
 */
namespace Tallowen.Engine.Binding;

/// <summary>Marks where a screen, a box or a row begins: the widgets below show what its source holds.</summary>
public sealed class DataContext : Component, IDataContext
{
    private readonly List<IBinding> bindingList = [];
    private object? source;

    // The binding served right now; others may come and go meanwhile.
    private int at;

    public object? Source
    {
        get => source;
        set
        {
            Unbind();
            if (value is not null) Bind(value);
        }
    }

    public bool IsBound => source is not null;

    public IReadOnlyList<IBinding> BindingList => bindingList;

    public void AddBinding(IBinding? binding)
    {
        if (binding is null) return;
        if (bindingList.Contains(binding))
        {
            BindingLog.Warning($"Binding {binding} is already added.", this);
            return;
        }

        bindingList.Add(binding);
        if (source is not null) binding.Bind(source);
    }

    public void AddBinding(IEnumerable<IBinding>? bindings)
    {
        foreach (var binding in bindings ?? []) AddBinding(binding);
    }

    public void RemoveBinding(IBinding? binding)
    {
        if (binding is null) return;
        var index = bindingList.LastIndexOf(binding);
        if (index < 0)
        {
            BindingLog.Warning($"Unknown binding {binding}.", this);
            return;
        }

        bindingList.RemoveAt(index);
        // Later items move down: with at 2, removing index 1 puts the next binding at 2, and at
        // becomes 1 so that the loop's step reaches it.
        if (index <= at) at--;
        if (source is not null) binding.Unbind();
    }

    public void RemoveBinding(IEnumerable<IBinding>? bindings)
    {
        foreach (var binding in bindings ?? []) RemoveBinding(binding);
    }

    public override string ToString() => $"DataContext ({GetHashCode():X8})";

    private void Bind(object value)
    {
        source = value;
        for (at = 0; at < bindingList.Count && source == value; at++)
        {
            var binding = bindingList[at];
            // One added during this loop was already bound by AddBinding.
            if (!binding.IsBound) binding.Bind(value);
        }
    }

    private void Unbind()
    {
        if (source is null) return;
        source = null;
        for (at = 0; at < bindingList.Count && source is null; at++) bindingList[at].Unbind();
    }
}

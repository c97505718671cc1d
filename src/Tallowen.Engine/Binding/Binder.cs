using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Base of the components that tie a widget to the properties it shows: bound when first active, until destroyed.</summary>
public abstract class Binder : Component
{
    private readonly List<(IDataContext Context, IBinding Binding)> bindings = [];
    private bool isBinding;

    /// <summary>Where the search for the nearest data context begins.</summary>
    protected virtual SceneObject? ContextStart => Owner;

    /// <summary>Binds all widgets below an object that is still hidden, so that they can be made ready.</summary>
    public static void BindBelow(SceneObject hidden)
    {
        // Binding a list adds its rows.
        var (found, bound) = (new List<Binder>(), -1);
        while (bound != found.Count)
        {
            bound = found.Count;
            found.Clear();
            hidden.GetAllBelow(found);
            foreach (var binder in found) binder.BindOnce();
        }
    }

    protected override void OnActivate() => BindOnce();

    protected override void OnDestroy()
    {
        foreach (var (context, binding) in bindings) context.RemoveBinding(binding);
        bindings.Clear();
    }

    /// <summary>Finds the widget and calls <see cref="Bind(SourcePath?, object, string)"/> for each property.</summary>
    protected abstract void OnBind();

    /// <summary>Binds before the object is active, for what decides whether it is.</summary>
    protected void BindOnce()
    {
        if (isBinding) return;
        isBinding = true;
        OnBind();
    }

    /// <summary>The component beside this one that it drives; without it an error is logged.</summary>
    protected T? Require<T>(string error)
        where T : class
    {
        var found = Owner.Get<T>();
        if (found is null) BindingLog.Error(error, this);
        return found;
    }

    /// <summary>Lets a property of the target follow a path; without a path nothing happens.</summary>
    protected Binding? Bind(SourcePath? path, object target, string property) => Bind(path, target, property, default);

    protected Binding? Bind(SourcePath? path, object target, string property, Binding.ControlFlags flags)
    {
        if (path is null) return null;
        var binding = new Binding(path, target, property) { Flags = flags };
        Add(binding, path.SourceName);
        return binding;
    }

    /// <summary>Hands a property of this binder to the source for as long as both are there.</summary>
    protected void BindToSource(SourcePath? path, string property)
    {
        if (path is null) return;
        var binding = new Binding(path.Path, this, property, Binding.BindingMode.OneWayToSource) { Flags = Binding.ControlFlags.ResetSourceValue };
        Add(binding, path.SourceName);
    }

    /// <summary>Hands a binding to the named source, or to the nearest data context.</summary>
    protected void Add(IBinding binding, string? sourceName)
    {
        var context = sourceName is null ? ContextStart?.GetAbove<IDataContext>() : BindingManager.Instance.ContextOf(sourceName);
        if (context is null)
        {
            BindingLog.Error("Failed to find DataContext", this);
            return;
        }

        bindings.Add((context, binding));
        context.AddBinding(binding);
        if (sourceName is not null && !context.IsBound) BindingManager.Instance.Await(sourceName, this);
    }

    /// <summary>Writes what the player changed back to the source, never to an object that was shown before.</summary>
    protected static void WriteBack(Binding? binding)
    {
        if (binding is { IsCurrent: true }) binding.UpdateSource();
    }

    /// <summary>Runs a command of the view model, if there is one and it can run now.</summary>
    protected static void Run(ICommand? command)
    {
        if (command?.CanExecute() == true) command.Execute();
    }
}

using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Walks a path of several steps again whenever an object on the way is replaced.</summary>
internal sealed class PathWatch
{
    private readonly PropertyPath path;
    private readonly Action<object?> reached;
    private readonly Action<object, string?> listener;

    // The objects whose property leads on; the last step belongs to the binding.
    private readonly object?[] way;

    public PathWatch(PropertyPath path, Action<object?> reached)
    {
        this.path = path;
        this.reached = reached;
        listener = OnChanged;
        way = new object?[path.Steps.Count - 1];
    }

    public void Start(object source) => Walk(0, source);

    public void Stop() => Leave(0);

    /// <summary>Whether the path still ends there: while several bindings hear of a new object, some still hold the old one.</summary>
    public bool LeadsTo(object owner)
    {
        for (var i = 0; i < way.Length; i++)
        {
            if (way[i] is not { } at) return false;
            var next = BindingUtility.GetPropertyValue(at, path.Steps[i]);
            if (!ReferenceEquals(next, i + 1 < way.Length ? way[i + 1] : owner)) return false;
        }

        return true;
    }

    private void Walk(int from, object? at)
    {
        for (var i = from; i < way.Length; i++)
        {
            if (at is null) break;
            way[i] = at;
            if (at is INotifyPropertyChanged notifying) notifying.PropertyChanged += listener;
            at = BindingUtility.GetPropertyValue(at, path.Steps[i]);
        }

        reached(at);
    }

    private void Leave(int from)
    {
        for (var i = from; i < way.Length; i++)
        {
            if (way[i] is INotifyPropertyChanged notifying) notifying.PropertyChanged -= listener;
            way[i] = null;
        }
    }

    private void OnChanged(object sender, string? propertyName)
    {
        for (var i = 0; i < way.Length; i++)
        {
            if (!ReferenceEquals(way[i], sender) || (propertyName is not null && propertyName != path.Steps[i])) continue;
            Leave(i + 1);
            Walk(i + 1, BindingUtility.GetPropertyValue(sender, path.Steps[i]));
            return;
        }
    }
}

namespace Tallowen.Core.Binding;

/// <summary>The listeners of one bindable object, called in the order they were added.</summary>
public sealed class BindingEvent
{
    private readonly List<Action<object, string?>> actionList = [];

    public void Add(Action<object, string?>? listener)
    {
        if (listener is not null) actionList.Add(listener);
    }

    public void Remove(Action<object, string?>? listener)
    {
        if (listener is not null) actionList.Remove(listener);
    }

    public void Invoke(object sender, string? propertyName)
    {
        // The count is read anew each time: a listener may add or remove others.
        for (var i = 0; i < actionList.Count; i++) actionList[i](sender, propertyName);
    }

    /// <summary>Stores the value and tells the listeners, both only when it differs.</summary>
    public bool Set<T>(object sender, ref T storage, T value, string? propertyName)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value)) return false;
        storage = value;
        Invoke(sender, propertyName);
        return true;
    }
}

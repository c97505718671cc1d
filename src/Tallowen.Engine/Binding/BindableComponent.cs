using System.Runtime.CompilerServices;

using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Base of the view models: components whose properties a screen shows.</summary>
public abstract class BindableComponent : Component, INotifyPropertyChanged
{
    private readonly BindingEvent bindingEvent = new();

    public virtual event Action<object, string?> PropertyChanged
    {
        add => bindingEvent.Add(value);
        remove => bindingEvent.Remove(value);
    }

    protected void NotifyPropertyChanged([CallerMemberName] string? propertyName = null) => bindingEvent.Invoke(this, propertyName);

    protected void NotifyAllPropertiesChanged() => bindingEvent.Invoke(this, null);

    /// <summary>Stores the value and tells the listeners, both only when it differs.</summary>
    protected bool SetProperty<T>(ref T storage, T value, [CallerMemberName] string? propertyName = null) =>
        bindingEvent.Set(this, ref storage, value, propertyName);
}

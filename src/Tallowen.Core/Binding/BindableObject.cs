using System.Runtime.CompilerServices;

namespace Tallowen.Core.Binding;

/// <summary>Base of the models that rows and boxes show.</summary>
public abstract class BindableObject : INotifyPropertyChanged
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

namespace Tallowen.Core.Binding;

/// <summary>Tells bindings by name which of its properties has changed.</summary>
public interface INotifyPropertyChanged
{
    /// <summary>Hears the sender and the property's name; null means that every property may have changed.</summary>
    event Action<object, string?> PropertyChanged;
}

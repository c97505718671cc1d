/*
 * Reads one property by reflection and offers its name, text and command for a row to bind to. If
 * the owner announces changes, the row subscribes in its constructor and reads the text again on
 * each matching event, so it has to be disposed once it is no longer shown.
 */
using System.Reflection;

namespace Tallowen.Developer.Inspector;

/// <summary>One property of a model, as a row that follows it.</summary>
public sealed class PropertyModel : BindableObject, IDisposable
{
    private readonly object owner;
    private readonly PropertyInfo ownerProperty;

    public PropertyModel(object owner, PropertyInfo ownerProperty)
    {
        (this.owner, this.ownerProperty) = (owner, ownerProperty);
        PropertyName = ownerProperty.Name;
        IsCommandItem = typeof(ICommand).IsAssignableFrom(ownerProperty.PropertyType);
        // A command is read once, here. A null command, like a plain value, gets one with an empty
        // action, so a binding always finds something to run.
        Command = (IsCommandItem ? Value as ICommand : null) ?? new RelayCommand(static () => { });
        PropertyValue = IsCommandItem ? "Command" : Written;
        if (owner is INotifyPropertyChanged model) model.PropertyChanged += OnOwnerChanged;
    }

    public string PropertyName { get; private set => SetProperty(ref field, value); }

    public string PropertyValue { get; private set => SetProperty(ref field, value); }

    public bool IsCommandItem { get; private set => SetProperty(ref field, value); }

    /// <summary>Does nothing for a value.</summary>
    public ICommand Command { get; }

    private object? Value => ownerProperty.GetValue(owner);

    private string Written => Value?.ToString() ?? "Null";

    /// <summary>Commands, numbers, switches, texts and enumerations have a row.</summary>
    public static bool CanShow(PropertyInfo property) => property.GetIndexParameters().Length == 0 && property.CanRead
        && (typeof(ICommand).IsAssignableFrom(property.PropertyType) || property.PropertyType is { IsPrimitive: true } or { IsEnum: true }
            || property.PropertyType == typeof(string) || property.PropertyType == typeof(decimal));

    /// <summary>Leaves the model that it has followed.</summary>
    public void Dispose()
    {
        if (owner is INotifyPropertyChanged model) model.PropertyChanged -= OnOwnerChanged;
    }

    private void OnOwnerChanged(object sender, string? name)
    {
        // A null or empty name stands for a change of all properties, so the text is read again
        // then too; a command keeps its fixed text.
        if (sender == owner && !IsCommandItem && (string.IsNullOrEmpty(name) || name == PropertyName)) PropertyValue = Written;
    }
}

namespace Tallowen.Core.Binding;

/// <summary>A collection that tells lists on the screen what was added, removed or moved.</summary>
public interface INotifyCollectionChanged
{
    event Action<object, NotifyCollectionChangedEventArgs> CollectionChanged;
}

namespace Tallowen.Core.Binding;

/// <summary>How a collection has changed.</summary>
public enum NotifyCollectionChangedAction
{
    Add,
    Remove,
    Replace,
    Move,
    Reset,
}

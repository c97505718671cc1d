/*
 * Describes a change as an action with the items it concerns; each constructor refuses the actions
 * its arguments can't describe. Reset carries no items, Add and Move fill NewItems, Remove fills
 * OldItems, and Replace fills both with one item each. Lists are kept as handed over, so a later
 * change to such a list shows here too.
 */
using System.Collections;

namespace Tallowen.Core.Binding;

/// <summary>One change of a collection; it names the items, not their places.</summary>
public sealed class NotifyCollectionChangedEventArgs
{
    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action)
    {
        if (action != NotifyCollectionChangedAction.Reset) throw new ArgumentException("Only support Reset");
        Action = action;
    }

    /// <summary>
    /// An argument typed as IList picks the list constructor instead; cast it to object to tell a
    /// list as one item.
    /// </summary>
    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, object? item)
        : this(action, new List<object?> { item }, canMove: false)
    {
    }

    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, IList items)
        : this(action, items, canMove: true)
    {
    }

    public NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, object? newItem, object? oldItem)
    {
        if (action != NotifyCollectionChangedAction.Replace) throw new ArgumentException("Only support Replace action");
        Action = action;
        NewItems = new List<object?> { newItem };
        OldItems = new List<object?> { oldItem };
    }

    private NotifyCollectionChangedEventArgs(NotifyCollectionChangedAction action, IList items, bool canMove)
    {
        Action = action;
        // Move passes only with canMove, that is, from the list constructor; Replace and Reset end
        // in the exception.
        if (action == NotifyCollectionChangedAction.Remove) OldItems = items;
        else if (action == NotifyCollectionChangedAction.Add || (canMove && action == NotifyCollectionChangedAction.Move)) NewItems = items;
        else throw new ArgumentException($"Unhandled action {action}");
    }

    public NotifyCollectionChangedAction Action { get; }

    /// <summary>What was added, the new item of a replacement, or all items after a move.</summary>
    public IList? NewItems { get; }

    /// <summary>What was removed or replaced.</summary>
    public IList? OldItems { get; }
}

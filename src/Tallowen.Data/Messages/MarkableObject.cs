namespace Tallowen.Data.Messages;

/// <summary>Marks each value that really changes; a new object counts as changed entirely.</summary>
public abstract class MarkableObject : IMarkable
{
    private int dirtyFlags = -1;

    int IMarkable.DirtyFlags
    {
        get => dirtyFlags;
        set => dirtyFlags = value;
    }

    /// <summary>Stores and marks the value if it differs from the stored one.</summary>
    protected bool SetProperty<T>(ref T storage, T value, int fieldIndex)
    {
        if (!Mark(storage, value, fieldIndex)) return false;
        storage = value;
        return true;
    }

    /// <summary>Marks a value that is kept elsewhere; true asks the caller to store it there.</summary>
    protected bool Mark<T>(T current, T value, int fieldIndex)
    {
        if (EqualityComparer<T>.Default.Equals(current, value)) return false;
        dirtyFlags |= 1 << fieldIndex;
        return true;
    }
}

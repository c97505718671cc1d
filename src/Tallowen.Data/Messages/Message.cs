using System.Runtime.CompilerServices;
using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>
/// A record that travels as its changes: the marks, then each marked value.
/// Its settable public properties of simple types are those values; the n-th of them owns bit n.
/// </summary>
public abstract class Message<TSelf> : MarkableObject, IMessage, INotifyPropertyChanged
    where TSelf : Message<TSelf>
{
    public event Action<object, string?>? PropertyChanged;

    public virtual void Serialize(BitBuffer buffer)
    {
        IMarkable marks = this;
        MessageLayout<TSelf>.Write((TSelf)this, marks.DirtyFlags, buffer);
        marks.DirtyFlags = 0;
    }

    public virtual void Deserialize(BitBuffer buffer) => MessageLayout<TSelf>.Read((TSelf)this, buffer);

    /// <summary>Marks the value only when it changes but tells the listeners about every assignment.</summary>
    protected void Set<T>(ref T storage, T value, int fieldIndex, [CallerMemberName] string propertyName = "")
    {
        SetProperty(ref storage, value, fieldIndex);
        NotifyPropertyChanged(propertyName);
    }

    protected void NotifyPropertyChanged(string propertyName) => PropertyChanged?.Invoke(this, propertyName);
}

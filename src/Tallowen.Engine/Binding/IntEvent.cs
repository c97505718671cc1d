namespace Tallowen.Engine.Binding;

/// <summary>A cue with a number.</summary>
public sealed class IntEvent
{
    public event Action<int>? Raised;

    public void Invoke(int value) => Raised?.Invoke(value);
}

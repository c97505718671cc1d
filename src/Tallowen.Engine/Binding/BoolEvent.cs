namespace Tallowen.Engine.Binding;

/// <summary>A cue with a yes or no that a view model gives to its screen.</summary>
public sealed class BoolEvent
{
    public event Action<bool>? Raised;

    public void Invoke(bool value) => Raised?.Invoke(value);
}

using Tallowen.Engine.Art;

namespace Tallowen.Engine.Animation;

/// <summary>Something a figure can be doing; without a clip it leaves the body to the layers below.</summary>
public sealed class AnimatorState(string name, Clip? clip = null)
{
    public string Name => name;

    public Clip? Clip => clip;

    /// <summary>What the rules ask for, such as "Attack".</summary>
    public string Tag { get; init; } = "";

    public float Speed { get; init; } = 1;

    /// <summary>The name of a value that the speed is multiplied by, once that is set.</summary>
    public string SpeedValue { get; init; } = "";
}

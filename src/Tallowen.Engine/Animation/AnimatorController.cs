namespace Tallowen.Engine.Animation;

/// <summary>What figures of one kind can do, in layers; the later a layer, the more it decides about the body.</summary>
public sealed class AnimatorController(params AnimatorLayer[] layers)
{
    private readonly HashSet<string> triggers = [.. layers.SelectMany(layer => layer.Transitions).Select(transition => transition.Trigger)];

    public IReadOnlyList<AnimatorLayer> Layers => layers;

    internal bool HasTrigger(string name) => triggers.Contains(name);
}

namespace Tallowen.Engine.Animation;

/// <summary>What figures of one kind can do, in layers; the later a layer, the more it decides about the body.</summary>
public sealed class AnimatorController(params AnimatorLayer[] layers)
{
    public IReadOnlyList<AnimatorLayer> Layers => layers;

    internal bool HasTrigger(string name)
    {
        foreach (var layer in layers)
            foreach (var transition in layer.Transitions)
                if (transition.Trigger == name) return true;
        return false;
    }
}

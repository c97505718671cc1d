namespace Tallowen.Engine.Binding;

/// <summary>The objects that a selector switches, each one once, with the state it wants for them.</summary>
internal sealed class SelectorTargets
{
    private readonly Dictionary<SceneObject, int> targetDictionary = [];
    private readonly SceneObject[] targets;
    private readonly BitArraySlim state;

    public SelectorTargets(IEnumerable<SceneObject> all)
    {
        targets = [.. all.Distinct()];
        for (var i = 0; i < targets.Length; i++) targetDictionary.Add(targets[i], i);
        state = new BitArraySlim(targets.Length);
    }

    public void Clear() => state.SetAll(false);

    public void Choose(SceneObject[] chosen)
    {
        foreach (var target in chosen) state[targetDictionary[target]] = true;
    }

    public void Apply()
    {
        for (var i = 0; i < targets.Length; i++) targets[i].Active = state[i];
    }
}

namespace Tallowen.Engine.Animation;

/// <summary>One part of what a figure does at the same time as others; it begins with its first state.</summary>
public sealed class AnimatorLayer(string name, params AnimatorState[] states)
{
    private readonly List<AnimatorTransition> transitions = [];

    public string Name => name;

    public IReadOnlyList<AnimatorState> States => states;

    internal List<AnimatorTransition> Transitions => transitions;

    /// <summary>Changes the state as soon as a condition holds; without <paramref name="from"/> from anywhere.</summary>
    public AnimatorLayer When(string? from, string to, Func<AnimatorValues, bool> condition, float fade = 0) =>
        Add(new(StateNamed(from), StateNamed(to), fade, Condition: condition));

    /// <summary>Changes the state when a trigger is set, and takes the trigger; without <paramref name="from"/> from anywhere.</summary>
    public AnimatorLayer On(string trigger, string to, string? from = null, float fade = 0) =>
        Add(new(StateNamed(from), StateNamed(to), fade, trigger));

    /// <summary>Changes the state when its clip has been played to the end.</summary>
    public AnimatorLayer AtEnd(string from, string to, float fade = 0) =>
        Add(new(StateNamed(from), StateNamed(to), fade));

    /// <summary>The number of a state, or -1.</summary>
    internal int IndexOf(string state)
    {
        for (var i = 0; i < states.Length; i++)
            if (states[i].Name == state) return i;
        return -1;
    }

    private int StateNamed(string? state)
    {
        if (state is null) return -1;
        var index = IndexOf(state);
        return index >= 0 ? index : throw new ArgumentException($"Layer {name} has no state {state}");
    }

    private AnimatorLayer Add(AnimatorTransition transition)
    {
        transitions.Add(transition);
        return this;
    }
}

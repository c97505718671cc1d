namespace Tallowen.Engine.Binding;

/// <summary>Shows the objects of the first configured text that equals a property.</summary>
public sealed class StringSelector : Binder
{
    public required SourcePath path;
    public Config[] configs = [];

    private SelectorTargets state = null!;

    public string? StringValue
    {
        set
        {
            state.Clear();
            if (Array.Find(configs, config => config.Value == value) is { } chosen) state.Choose(chosen.Targets);
            state.Apply();
        }
    }

    protected override void OnBind()
    {
        state = new SelectorTargets(configs.SelectMany(static config => config.Targets));
        Bind(path, this, nameof(StringValue));
    }

    /// <summary>A text and the objects shown for it.</summary>
    public sealed record Config(string? Value, params SceneObject[] Targets);
}

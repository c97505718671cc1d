namespace Tallowen.Engine.Binding;

/// <summary>Shows one group of objects while a property is true, another while it is false.</summary>
public sealed class BoolSelector : Binder
{
    public required SourcePath path;
    public bool inverse;
    public SceneObject[] targets = [];
    public SceneObject[] inverseTargets = [];

    private SelectorTargets state = null!;

    public bool IsEnabled
    {
        set
        {
            state.Clear();
            state.Choose(value != inverse ? targets : inverseTargets);
            state.Apply();
        }
    }

    protected override void OnBind()
    {
        state = new SelectorTargets([.. targets, .. inverseTargets]);
        Bind(path, this, nameof(IsEnabled));
    }
}

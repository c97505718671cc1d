namespace Tallowen.Engine.Binding;

/// <summary>Gives the data context beside it the object that a path leads to, seen from above the widget.</summary>
public sealed class ItemBinder : Binder
{
    public required SourcePath path;

    protected override SceneObject? ContextStart => Owner.Parent;

    // Widgets below may be waiting hidden until the item shows them.
    protected override void OnCreate() => BindOnce();

    protected override void OnBind()
    {
        if (Require<DataContext>("Require DataContext Component") is { } context)
            Bind(path, context, nameof(DataContext.Source), Binding.ControlFlags.ResetTargetValue);
    }
}

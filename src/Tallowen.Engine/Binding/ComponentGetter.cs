namespace Tallowen.Engine.Binding;

/// <summary>Hands a component of the screen to the view model for as long as both are there.</summary>
public sealed class ComponentGetter : Binder
{
    public required SourcePath path;
    public required Component target;

    public Component Target => target;

    protected override void OnBind() => BindToSource(path, nameof(Target));
}

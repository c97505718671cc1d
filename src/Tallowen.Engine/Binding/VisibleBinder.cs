namespace Tallowen.Engine.Binding;

/// <summary>Shows and hides its own widget; it listens while the widget is hidden too.</summary>
public sealed class VisibleBinder : Binder
{
    public required SourcePath path;

    public bool IsVisible
    {
        get => Owner.Active;
        set => Owner.Active = value;
    }

    protected override void OnCreate() => BindOnce();

    protected override void OnBind() => Bind(path, this, nameof(IsVisible));
}

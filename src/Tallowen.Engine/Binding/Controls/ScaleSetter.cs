namespace Tallowen.Engine.Binding.Controls;

/// <summary>Makes a widget larger or smaller while a property is true.</summary>
public sealed class ScaleSetter : Binder
{
    public required SourcePath path;
    public Vector3 scaleValue = Vector3.One;

    private Rect? target;

    public bool DoScale
    {
        set => target!.LocalScale = value ? scaleValue : Vector3.One;
    }

    protected override void OnBind()
    {
        target = Require<Rect>("Require RectTransform Component");
        if (target is not null) Bind(path, this, nameof(DoScale));
    }
}

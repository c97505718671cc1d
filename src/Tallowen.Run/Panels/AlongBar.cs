namespace Tallowen.Run.Panels;

/// <summary>Keeps a mark at the place of a bar that its value has reached.</summary>
public sealed class AlongBar : Binder
{
    public required SourcePath path;
    public float length;

    public float Share
    {
        get;
        set
        {
            field = value;
            Owner.Rect!.AnchoredPosition = new(length * value, Owner.Rect.AnchoredPosition.Y);
        }
    }

    protected override void OnBind() => Bind(path, this, nameof(Share));
}

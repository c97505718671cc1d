namespace Tallowen.Engine.Drawing;

/// <summary>A band that a moving thing draws behind itself.</summary>
public sealed class Trail : Renderer
{
    /// <summary>Seconds until a piece of it is gone.</summary>
    public float life = 0.4f;
    public float startWidth = 0.2f;
    public float endWidth;
    public Color startColor = Color.White;
    public Color endColor = Color.Clear;

    /// <summary>Grows with each clearing, so that the renderer forgets the band.</summary>
    public int Version { get; private set; }

    public override Bounds Bounds => Drawing.Bounds.Around(Owner.WorldPosition, 10);

    /// <summary>Forgets where it has been: call it after a jump.</summary>
    public void Clear() => Version++;

    protected override void OnActivate() => Clear();
}

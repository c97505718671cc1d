namespace Tallowen.Engine.Widgets;

/// <summary>Makes a window as high as one of its parts needs: a text, a list.</summary>
public sealed class GrowWith : Component
{
    /// <summary>Path to the part, below this widget. It says its own height.</summary>
    public required string part;

    /// <summary>What the window has besides.</summary>
    public float extra;
    public float least;

    private Rect? inner;

    protected override void OnActivate() => Fit();

    protected override void OnLateUpdate(in FrameTime time) => Fit();

    private void Fit()
    {
        inner ??= Owner.Find(part)?.Rect;
        if (inner is null || Owner.Rect is not { } rect) return;
        var height = MathF.Max(least, inner.Size.Y + extra);
        if (MathF.Abs(rect.Size.Y - height) > 0.5f) rect.Resize(rect.Size with { Y = height });
    }
}

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Makes a widget as high as the lines of its text, or as wide as its one line, before its parent places it.</summary>
[Order(-1)]
public sealed class TextFit : Component
{
    public bool fitsWidth;

    private TextGraphic? label;

    protected override void OnActivate() => Fit();

    protected override void OnLateUpdate(in FrameTime time) => Fit();

    private void Fit()
    {
        label ??= Owner.Get<TextGraphic>();
        if (label is null) return;
        var (size, text) = (label.Rect.Size, label.PreferredSize);
        var wanted = fitsWidth ? size with { X = text.X } : size with { Y = text.Y };
        if (Vector2.Distance(size, wanted) > 0.5f) label.Rect.Resize(wanted);
    }
}

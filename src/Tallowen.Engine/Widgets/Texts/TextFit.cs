namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Makes a widget as high as the lines of its text, before its parent places it.</summary>
[Order(-1)]
public sealed class TextFit : Component
{
    private TextGraphic? label;

    protected override void OnActivate() => Fit();

    protected override void OnLateUpdate(in FrameTime time) => Fit();

    private void Fit()
    {
        label ??= Owner.Get<TextGraphic>();
        if (label is null) return;
        var (size, wanted) = (label.Rect.Size, label.PreferredSize.Y);
        if (MathF.Abs(size.Y - wanted) > 0.5f) label.Rect.Resize(size with { Y = wanted });
    }
}

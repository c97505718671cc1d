/*
 * Ties up to four properties of the widget's Rect straight to paths, so values go to the rectangle
 * without passing through this class. The paths are optional, and without a Rect nothing is bound.
 */
namespace Tallowen.Engine.Binding.Controls;

/// <summary>Lets place and size of a widget follow a view model.</summary>
public sealed class RectTransformBinder : Binder
{
    public SourcePath? offsetMinPath;
    public SourcePath? offsetMaxPath;
    public SourcePath? anchoredPositionPath;
    public SourcePath? sizeDeltaPath;

    protected override void OnBind()
    {
        if (Require<Rect>("Require RectTransform Component") is not { } rect) return;
        Bind(offsetMinPath, rect, nameof(Rect.OffsetMin));
        Bind(offsetMaxPath, rect, nameof(Rect.OffsetMax));
        Bind(anchoredPositionPath, rect, nameof(Rect.AnchoredPosition));
        Bind(sizeDeltaPath, rect, nameof(Rect.SizeDelta));
    }
}

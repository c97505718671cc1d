namespace Tallowen.Run.Hud;

/// <summary>Moves a marker along the map and fills the way behind it.</summary>
public sealed class MiniMapMoveItem : Binder
{
    public required SourcePath sourcePath;
    public ImageGraphic? fillImage;
    public required Rect moveItem;
    public required Rect startPoint;
    public required Rect endPoint;

    private float ratio = -1;

    public float Ratio
    {
        get => ratio;
        set
        {
            if (ratio == value) return;
            ratio = value;
            var place = Vector2.Lerp(startPoint.AnchoredPosition, endPoint.AnchoredPosition, value);
            moveItem.AnchoredPosition = place with { Y = MathF.Round(place.Y) };
            if (fillImage is not null) fillImage.FillAmount = value;
        }
    }

    protected override void OnCreate() => BindOnce();

    protected override void OnBind() => Bind(sourcePath, this, nameof(Ratio));
}

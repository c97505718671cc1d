namespace Tallowen.Engine.Binding;

/// <summary>The two offsets of a rectangle, for a view model that places a widget.</summary>
public sealed class RectTransformItem : BindableObject
{
    private Vector2 offsetMax;
    private Vector2 offsetMin;

    public Vector2 OffsetMax
    {
        get => offsetMax;
        set => SetProperty(ref offsetMax, value);
    }

    public Vector2 OffsetMin
    {
        get => offsetMin;
        set => SetProperty(ref offsetMin, value);
    }
}

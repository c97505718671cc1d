namespace Tallowen.Menus.Story;

/// <summary>Lets a map end softly on the table where the window is wider or higher than its picture.</summary>
public sealed class SoftEdge : Component
{
    /// <summary>What lies around the map.</summary>
    public static readonly Color Table = Color.Hex("#3A1F80");

    private const float Width = 260;

    /// <summary>Reaches beyond the picture, whose rim would shine through a pixel that both share.</summary>
    private const float Over = -3;

    public bool isVertical;

    public static Widget Left() => Edge("Left", "Ui_FadeLeft", Place.Left(Width, Over));

    public static Widget Right() => Edge("Right", "Ui_FadeRight", Place.Right(Width, Over));

    public static Widget Below() => Edge("Below", "Ui_FadeDown", Place.Bottom(Width, Over), isVertical: true);

    public static Widget Above() => Edge("Above", "Ui_FadeUp", Place.Top(Width, Over), isVertical: true);

    protected override void OnActivate() => Fit();

    protected override void OnUpdate(in FrameTime time) => Fit();

    private static Picture Edge(string name, string sprite, Place place, bool isVertical = false) => new(name)
    {
        Sprite = sprite, Color = Table, KeepsAspect = false, Place = place, Components = [new Group(), new SoftEdge { isVertical = isVertical }],
    };

    private void Fit() =>
        Owner.Get<Group>()!.Alpha = (isVertical ? Display.CanvasSize.Y > StoryRoad.Height + 1 : Display.CanvasSize.X > StoryRoad.Width + 1) ? 1 : 0;
}

namespace Tallowen.Menus.Story;

/// <summary>Lets a map end softly on the table where the window is wider or higher than its picture.</summary>
public sealed class SoftEdge : Component
{
    /// <summary>What lies around the map.</summary>
    public static readonly Color Table = Color.Hex("#3A1F80");

    private const float Width = 260;

    public bool isBelow;

    public static Widget Left() => Edge("Left", "Ui_FadeLeft", Place.Left(Width));

    public static Widget Right() => Edge("Right", "Ui_FadeRight", Place.Right(Width));

    public static Widget Below() => Edge("Below", "Ui_FadeDown", Place.Bottom(Width), isBelow: true);

    protected override void OnActivate() => Fit();

    protected override void OnUpdate(in FrameTime time) => Fit();

    private static Picture Edge(string name, string sprite, Place place, bool isBelow = false) => new(name)
    {
        Sprite = sprite, Color = Table, KeepsAspect = false, Place = place, Components = [new Group(), new SoftEdge { isBelow = isBelow }],
    };

    private void Fit() => Owner.Get<Group>()!.Alpha = (isBelow ? Display.CanvasSize.Y > StoryRoad.Height + 1 : Display.CanvasSize.X > StoryRoad.Width + 1) ? 1 : 0;
}

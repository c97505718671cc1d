namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Scrolls content that is larger than its room. A column or grid among its children makes the content as long as needed.</summary>
public sealed class ScrollView(string name = "ScrollView") : Widget(name)
{
    public bool Horizontal { get; init; }

    /// <summary>Height of the content, or width when it is horizontal; 0 follows the first child.</summary>
    public float Length { get; init; }

    public bool HasBar { get; init; }

    protected override void Make(SceneObject owner) => MakeScroll(owner, Horizontal, Length, HasBar, followsChild: Length == 0);

    protected override SceneObject ContentOf(SceneObject owner) => owner.Get<ScrollControl>()!.Content.Owner;

    internal static void MakeScroll(SceneObject owner, bool horizontal, float length, bool hasBar, bool followsChild)
    {
        owner.Add(new ImageGraphic { Color = Color.Clear });
        owner.Add(new Mask());
        var place = horizontal ? Place.Left(length) : Place.Top(length);
        var content = owner.Hang(new Panel("Content") { Place = place }.Build());
        if (followsChild) content.Add(new Arranger { hugs = true, kind = horizontal ? ArrangerKind.Row : ArrangerKind.Column });
        var scroll = owner.Add(new ScrollControl { Content = content.Rect!, Viewport = owner.Rect!, horizontal = horizontal, vertical = !horizontal });
        if (!hasBar) return;
        var bar = owner.Hang(new Scrollbar { Horizontal = horizontal, Place = horizontal ? Place.Bottom(20) : Place.Right(20) }.Build()).Get<ScrollbarControl>();
        if (horizontal) scroll.horizontalBar = bar;
        else scroll.verticalBar = bar;
    }
}

using Tallowen.Engine.Widgets.Scrolling;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Scrolls content that is larger than its room. A column or grid among its children makes the content as long as needed.</summary>
public sealed class ScrollView(string name = "ScrollView") : Widget(name)
{
    public bool Horizontal { get; init; }

    /// <summary>Height of the content, or width when it is horizontal; 0 follows the first child.</summary>
    public float Length { get; init; }

    public bool HasBar { get; init; }

    /// <summary>The bar is seen only while the content moves.</summary>
    public bool HidesBar { get; init; }

    protected override void Make(SceneObject owner) => MakeScroll(owner, Horizontal, Length, HasBar, followsChild: Length == 0, HidesBar);

    protected override SceneObject ContentOf(SceneObject owner) => owner.Get<ScrollControl>()!.Content.Owner;

    internal static void MakeScroll(SceneObject owner, bool horizontal, float length, bool hasBar, bool followsChild, bool hidesBar = false)
    {
        owner.Add(new ImageGraphic { Color = Color.Clear });
        owner.Add(new Mask());
        var place = horizontal ? Place.Left(length) : Place.Top(length);
        var content = owner.Hang(new Panel("Content") { Place = place }.Build());
        if (followsChild) content.Add(new Arranger { hugs = true, kind = horizontal ? ArrangerKind.Row : ArrangerKind.Column });
        var scroll = hidesBar ? new UIScrollRect() : new ScrollControl();
        (scroll.Content, scroll.Viewport, scroll.horizontal, scroll.vertical) = (content.Rect!, owner.Rect!, horizontal, !horizontal);
        owner.Add(scroll);
        if (!hasBar) return;
        var bar = owner.Hang(new Scrollbar { Horizontal = horizontal, Place = horizontal ? Place.Bottom(20) : Place.Right(20) }.Build())
            .Get<ScrollbarControl>();
        if (horizontal) scroll.horizontalBar = bar;
        else scroll.verticalBar = bar;
    }
}

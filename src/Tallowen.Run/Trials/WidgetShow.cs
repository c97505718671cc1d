/*
 * Shows widgets side by side so that their reaction to changing values can be seen. Two sliders
 * write Share and Count into WidgetShowModel, and the binders built in Shares and Numbers read
 * them back through the static Model source. Lengthened is independent of the sliders and draws
 * fixed fill amounts. Where a binder needs the rect of another object, that object is built first
 * and then handed over.
 */
using Tallowen.Engine.Art;
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Widgets.Pages;

namespace Tallowen.Run.Trials;

/// <summary>Bars and points that follow two sliders, and the sliced bar at five lengths in its four directions.</summary>
public sealed class WidgetShow : SceneDefinition
{
    /// <summary>
    /// Ties several parts together: the upper end of the count slider, the dots in a line, the cap
    /// of the model's Next, and the pages, of which there is one more because they start at 0.
    /// </summary>
    internal const int Most = 5;

    /// <summary>
    /// The name has to match the one under which the model adds itself to the BindingManager.
    /// </summary>
    private static readonly Source<WidgetShowModel> Model = new(nameof(WidgetShowModel));
    /// <summary>
    /// The border of 30 equals the outer corner radius, so the round ends lie wholly inside it and
    /// 120 of the 180 remain as the middle.
    /// </summary>
    private static readonly Painting Capped = new(
        "Show_Capped", 180, 60, static brush => brush.Box(0, 0, 180, 60, 30, "#5A2FA8").Box(6, 6, 168, 48, 24, "#FFE27A", "#FF7A5C")) { Border = new(30) };
    /// <summary>
    /// Both ends and the narrow cases: on a cell 200 wide, 0.1 is 20, less than one border of 30.
    /// </summary>
    private static readonly float[] Lengths = [0, 0.1f, 0.5f, 0.9f, 1];

    public override string Name => nameof(WidgetShow);

    public override IEnumerable<SceneObject> Build()
    {
        yield return new("Model") { Components = [new WidgetShowModel()] };
        yield return new("Canvas")
        {
            Components = [new Canvas(), new PointerInput()],
            Children = [new Picture { Color = Color.Hex("#E8D8F8"), Children = [.. Lengthened(), .. Sliders()] }.Build(), .. Shares(), .. Numbers()],
        };
    }

    /// <summary>
    /// One row for each direction, one column for each length, 20 bars in all. The cast counts up
    /// from ImageFill.Left and so relies on four consecutive enum values. Row 1, column 2 lies at
    /// 480, 170.
    /// </summary>
    private static IEnumerable<Widget> Lengthened() =>
        from way in Enumerable.Range(0, 4)
        from step in Enumerable.Range(0, Lengths.Length)
        let fill = (ImageFill)((int)ImageFill.Left + way)
        select new Panel($"{fill} {Lengths[step]}")
        {
            Skin = Skin.Faint, Radius = 0, Place = Place.UpperLeft(40 + (step * 220), 40 + (way * 130), 200, 100),
            Children = [new Panel("Bar") { Components = [Sliced(fill, Lengths[step])] }],
        };

    private static SliceFillImage Sliced(ImageFill fill, float amount = 1) =>
        new() { Sprite = new Sprite(Capped.Name, new(Capped)) { Border = Capped.Border }, fill = fill, FillAmount = amount };

    private static IEnumerable<Widget> Sliders()
    {
        yield return new Slider("Share") { Value = Model.At(m => m.Share), Place = Place.UpperLeft(1200, 50, 660, 60) };
        yield return new Slider("Count") { Value = Model.At(m => m.Count), MaxValue = Most, WholeNumbers = true, Place = Place.UpperLeft(1200, 130, 660, 60) };
    }

    /// <summary>A cut picture, a narrowed mask and a hand that turns.</summary>
    private static IEnumerable<SceneObject> Shares()
    {
        // Kept in a variable because the same image is both a component of the panel and the
        // target of its binder.
        var sliced = Sliced(ImageFill.Left);
        yield return new Panel("Sliced")
        {
            Place = Place.UpperLeft(1200, 230, 660, 60),
            Components = [sliced, new CustomizedBinder { target = sliced, configs = [new(Model.At(m => m.Share), nameof(ImageGraphic.FillAmount))] }],
        }.Build();
        // The picture inside keeps its full width of 660, so a narrower mask cuts it off and does
        // not squeeze it.
        yield return new Panel("Masked")
        {
            Masks = true, Place = Place.UpperLeft(1200, 310, 660, 60), Components = [new MaskFillBinder { fillAmountSourcePath = Model.At(m => m.Share) }],
            Children = [new Panel("Picture") { Skin = Skin.Gold, Place = Place.UpperLeft(0, 0, 660, 60) }],
        }.Build();
        // The turning point is the middle of one end, so the hand swings round like that of a
        // clock.
        var hand = new Panel("Hand") { Skin = Skin.Pink, Radius = 9, Place = Place.Center(24, 90).Around(0.5f, 0) }.Build();
        var dial = new Panel("Dial") { Skin = Skin.Cream, Radius = 100, Place = Place.UpperLeft(1200, 400, 200, 200) }.Build();
        dial.Hang(hand);
        // The range covers one full turn, from 0 to -360.
        dial.Add(new FxCircleRotateBinder { sourcePath = Model.At(m => m.Share), pivot = hand.Rect!, angleRange = new(0, -360) });
        yield return dial;
    }

    /// <summary>Points, one thing of several, things that come one after another, and pages.</summary>
    private static IEnumerable<SceneObject> Numbers()
    {
        var points = Line("Points", 400, out var gray, Skin.Grey);
        // Each green point takes the index of its gray one and so gets the same place on the same
        // line.
        SceneObject[] lit = [.. gray.Select(static point => point.Parent!.Hang(Dot(point.Index, Skin.Green)))];
        var tip = points.Hang(Dot(0, Skin.Gold));
        points.Add(new UIPointProgress
        {
            grayBgPoints = [.. gray.Select(static point => point.Rect!)],
            lighPoints = [.. lit.Select(static point => point.Rect!)], nextTipPoint = tip.Rect!,
        });
        points.Add(new UIPointProgressBinder
        {
            maxValueSourcePath = Model.At(m => m.Most), currentValueSourcePath = Model.At(m => m.Number),
            nextValueSourcePath = Model.At(m => m.Next),
        });
        yield return points;

        var one = Line("One", 500, out var targets, Skin.Violet);
        // Number has six values, 0 to 5, for five targets, so one value has no dot;
        // ignoreOutOfRange is set for that.
        one.Add(new IntSingleValueBinder { sourcePath = Model.At(m => m.Number), targets = targets, ignoreOutOfRange = true });
        yield return one;

        var order = Line("Order", 600, out var items, Skin.Blue);
        order.Add(new UIOrderActivateItem { itemList = [.. items.Select(static item => new UIOrderActivateItem.ActivateItem(item, 0.2f))] });
        order.Add(new UIOrderActivateItemBinder { maxItemCountSourcePath = Model.At(m => m.Number) });
        yield return order;

        // Six pages of 420 make a row 2520 wide, numbered 0 to 5 like the values of Number.
        var content = new Row("Content") { Place = Place.UpperLeft(0, 0, 420 * (Most + 1), 300), Children = [.. Enumerable.Range(0, Most + 1).Select(Page)] }
            .Build();
        // The window is exactly one page in size and masks the rest of the row. It is clear but
        // takes the pointer.
        var pages = new Picture("Pages") { Color = Color.Clear, TakesPointer = true, Place = Place.UpperLeft(1440, 720, 420, 300), Components = [new Mask()] }
            .Build();
        pages.Hang(content);
        pages.Add(new PageViewer { viewPort = pages.Rect!, contentTransform = content.Rect! });
        pages.Add(new PageViewerBinder { sourcePath = Model.At(m => m.Number), defaultSourcePath = Model.At(m => m.Number) });
        yield return pages;
    }

    private static Panel Page(int number) => new($"Page{number}")
    {
        Skin = Skin.Paper, Place = Place.UpperLeft(0, 0, 420, 300), Children = [new Label { Text = $"{number}", Size = 150, Ink = Ink.Gold }],
    };

    /// <summary>
    /// The dots are collected into an array at once, so each is built and hung a single time
    /// however often the caller goes through them.
    /// </summary>
    private static SceneObject Line(string name, float y, out SceneObject[] dots, Skin skin)
    {
        var line = new Panel(name) { Place = Place.UpperLeft(1440, y, 420, 84) }.Build();
        dots = [.. Enumerable.Range(0, Most).Select(i => line.Hang(Dot(i, skin)))];
        return line;
    }

    /// <summary>
    /// Dots are 72 wide with 12 between them; the fifth ends at 408, inside the line's 420. Radius
    /// 36 is half the width, which makes them round.
    /// </summary>
    private static SceneObject Dot(int index, Skin skin) =>
        new Panel($"Dot{index}") { Skin = skin, Radius = 36, Place = Place.UpperLeft(index * 84, 6, 72, 72) }.Build();
}

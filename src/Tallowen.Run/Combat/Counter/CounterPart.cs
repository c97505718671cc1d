/*
 * Builds the screen objects for an exchange and wires them to their controllers. Build hangs three
 * panels on the screen: the slip with arrows and time bar, the seconds for taps, and the places
 * for buttons. CounterHintController then drives the slip through the children found in it by
 * name, whereas the seconds follow CounterController through bindings. The two templates are the
 * pieces for single arrows and tap buttons.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Counter;

/// <summary>The screen over an exchange of moves: arrows on a slip, the time left, and places for buttons.</summary>
public sealed class CounterPart : IRunPart
{
    /// <summary>
    /// Width and height of an arrow's plate; the pitch of the row must stay above it, or plates
    /// overlap.
    /// </summary>
    private const float Arrows = 129;

    private static readonly Source<CounterController> Counter = new(CounterController.BindName);

    /// <summary>Points up until it is turned.</summary>
    public static readonly Painting ArrowSign = new("Counter_Arrow", 128, 128, static b => b
        .Fill("M64 16 L112 66 L84 66 L84 114 L44 114 L44 66 L16 66 Z", "#00000030").Fill("M64 10 L112 60 L84 60 L84 108 L44 108 L44 60 L16 60 Z", "#FFFFFF"));

    public static readonly Template Arrow = new("Counter/Arrow", static () =>
    {
        var made = new Panel("Arrow")
        {
            Skin = Skin.Grey, Radius = 27, Place = Place.Center(Arrows, Arrows),
            Children = [new Picture("Sign") { Sprite = ArrowSign.Name, Place = Place.Fill(20, 24, 20, 16) }],
        }.Build();
        // Only the sign is given as the part to turn, so the plate stays upright while its picture
        // points the way.
        made.Add(new CounterHintItem { button = made.Get<PlateGraphic>()!, rotationItem = made.Find("Sign")! });
        return made;
    });

    public static readonly Template TapButton = new("Counter/Tap", static () => new Button("Tap")
    {
        Skin = Skin.Gold, Radius = 81, Caption = "点!", CaptionSize = 72,
        Place = Place.Center(162, 162), Components = [new Breathe { amount = 0.08f, rate = 2 }],
    }.Build());

    /// <summary>
    /// The panels come first, since both controllers take references into them. The lookups go by
    /// name, so a child renamed in Slip must be renamed here too. Nothing is returned, as
    /// everything hangs on the Hud.
    /// </summary>
    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var slip = Slip().Build();
        var screen = run.Hud.Find("Screen")!;
        screen.Hang(slip);
        screen.Hang(Seconds().Build());
        var taps = screen.Hang(Taps().Build());
        run.Hud.Add(new CounterHintController
        {
            renderRoot = slip, hintParent = slip.Find("Arrows")!, perfectHint = slip.Find("Perfect")!,
            failHint = slip.Find("Fail")!, downCountFill = slip.GetBelow<BarControl>(),
        });
        run.Hud.Add(new RandomButtonController { randomRange = taps.Rect!, positionList = [.. taps.Children] });
        return [];
    }

    /// <summary>
    /// Starts hidden until EnableCounterHint shows it. "Arrows" is a single point near the centre,
    /// from which the row spreads to both sides; "Perfect" and "Fail" lie over the same spot, and
    /// the controller shows one at a time.
    /// </summary>
    private static Panel Slip() => new("Counter")
    {
        Visible = false,
        Skin = Skin.Cream,
        Radius = 36,
        Place = Place.At(0.5f, 1, 0, -42, 840, 240),
        Components = [new SlideIn { from = new(0, 200) }],
        Children =
        [
            new Panel("Arrows") { Place = Place.Center(1, 1, y: 24) },
            new Bar("Time") { Value = 1f, Skin = Skin.Pink, Place = Place.Bottom(27, 24) with { Size = new(-120, 27) } },
            new Label("Help") { Text = "照他比的方向划，或按方向键！", Size = 48, Place = Place.At(0.5f, 0, 0, -72, 800, 66) },
            new Label("Perfect")
            {
                Text = "妙!", Size = 165, Ink = Ink.Gold, Visible = false,
                Place = Place.Center(700, 240, y: 10), Components = [new SlideIn { from = new(0, 60) }],
            },
            new Label("Fail")
            {
                Text = "落空", Size = 150, Color = Color.Hex("#D8D4E4"), Visible = false,
                Place = Place.Center(700, 240, y: 10), Components = [new SlideIn { from = new(0, 60) }],
            },
        ],
    };

    /// <summary>For taps, which have no slip.</summary>
    private static Panel Seconds() => new("TapTime")
    {
        Visible = Counter.At(m => m.EnableDownCount),
        Skin = Skin.Dark,
        Radius = 48,
        Place = Place.At(0.5f, 1, 0, -150, 420, 150),
        Children =
        [
            new Label("Seconds") { Text = Counter.At(m => m.DownCountString), Size = 78, Ink = Ink.Gold, Place = Place.Top(96, 4) },
            new Label("Help") { Text = "使劲点，或猛敲空格！", Size = 42, Place = Place.Bottom(54, 6) },
        ],
    };

    /// <summary>
    /// Ten points in two rows of five, at 0.1, 0.3, 0.5, 0.7 and 0.9 of the width. The rows are
    /// shifted by 60 in opposite directions, so that they are staggered: place 2 is at 0.5 plus 60,
    /// place 7 at 0.5 minus 60. Each is 1 by 1 and without a skin, as it only marks a position.
    /// </summary>
    private static Panel Taps() => new("Taps")
    {
        Place = Place.Fill(300, 240, 300, 300),
        Children = [.. Enumerable.Range(0, 10)
            .Select(static i => new Panel($"Place{i}") { Place = Place.At((0.5f + (i % 5)) / 5, i < 5 ? 0.25f : 0.75f, i < 5 ? 60 : -60, 0, 1, 1) })],
    };
}

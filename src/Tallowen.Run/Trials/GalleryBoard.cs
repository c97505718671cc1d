/*
 * Builds a board of eleven cells that try out the engine's ready-made components, many of them
 * bound to one shared GalleryBoardModel. A cell method builds its widgets through Cell, then often
 * looks objects up by name and adds the components that need references to them, so names given to
 * widgets and names passed to Find must agree. Cells also meet through the model: the On switch of
 * Selectors drives Colours and Moves too, and its Count slider decides the word, picture and tint
 * in Colours. Build returns the board without the button from Turner and leaves IsShown to the
 * caller.
 */
using Tallowen.Engine.Binding.Controls;
using Tallowen.Engine.Widgets.Boards;
using Tallowen.Engine.Widgets.Looks;
using Tallowen.Engine.Widgets.Moves;
using Tallowen.Engine.Widgets.Pages;
using Tallowen.Engine.Widgets.Scrolling;

namespace Tallowen.Run.Trials;

/// <summary>The gallery's second board: behaviours and binders that widgets can be given, a cell for those that belong together.</summary>
internal static class GalleryBoard
{
    /// <summary>
    /// Finds the model under the name that GalleryBoardModel registers in OnCreate; nameof on both
    /// sides keeps the two equal through a rename.
    /// </summary>
    private static readonly Source<GalleryBoardModel> Model = new(nameof(GalleryBoardModel));
    /// <summary>
    /// Carries no source name. Its one use is inside the Context panel of Handed, where a
    /// DataContextRegister names the model instead.
    /// </summary>
    private static readonly Source<GalleryBoardModel> Nearest = new();
    private static readonly Source<GalleryChoice> Choice = new();

    public static SourcePath IsShown => Model.At(m => m.IsShown);

    public static SourcePath Chosen => Model.At(m => m.Number);

    /// <summary>
    /// TurnCommand flips IsShown. The button is handed out separately and is no child of the board,
    /// so it need not vanish when the board does.
    /// </summary>
    public static SceneObject Turner() =>
        new Button("Turner") { Skin = Skin.Violet, Caption = "更多", Click = Model.At(m => m.TurnCommand), Place = Place.At(0, 1, 40, -30, 170, 84) }.Build();

    public static SceneObject Build()
    {
        var board = new Panel("Board").Build();
        // This is only the order of building and hanging; a cell's place comes from the index that
        // its own method passes to Cell.
        SceneObject[] cells = [Selectors(), Colours(), Handed(), Moves(), Pages(), Swipe(), Arrows(), Selected(), Rolling(), Growing(), Stickers()];
        foreach (var cell in cells) board.Hang(cell);
        return board;
    }

    /// <summary>One thing or another by a switch, a number or a word.</summary>
    private static SceneObject Selectors()
    {
        // LampOn and LampOff share one spot, as do Gear, Clock and Dice, so the selectors below
        // have to tell them apart. MaxValue 2 fits the model's arrays of three, where 2 is the
        // last valid index.
        var cell = Cell(
            0, "Selectors", new Toggle("On") { IsOn = Model.At(m => m.IsOn), Place = Place.UpperLeft(20, 20, 180, 60) },
            new Slider("Count") { Value = Model.At(m => m.Count), MaxValue = 2f, WholeNumbers = true, Place = Place.UpperLeft(220, 24, 190, 52) },
            Icon("LampOn", "Ui_LampOn", 20), Icon("LampOff", "Ui_LampOff", 20), Icon("Star0", "Ui_Star", 115, 60),
            Icon("Star1", "Ui_Star", 175, 60), Icon("Star2", "Ui_Star", 235, 60),
            Icon("Gear", "Ui_Gear", 325), Icon("Clock", "Ui_Clock", 325), Icon("Dice", "Ui_Dice", 325));
        cell.Add(new BoolSelector { path = Model.At(m => m.IsOn), targets = [cell.Find("LampOn")!], inverseTargets = [cell.Find("LampOff")!] });
        // Pairs the numbers 0, 1 and 2 with Star0, Star1 and Star2 under LessEqual, so several
        // stars can pass at once where equality would pick one.
        cell.Add(new IntSelector
        {
            path = Chosen, testFunction = IntSelector.TestFunction.LessEqual,
            configs = [.. Enumerable.Range(0, 3).Select(number => new IntSelector.Config(number, cell.Find($"Star{number}")!))],
        });
        // These words must match the model's Names letter for letter, since Word is one of them:
        // Count 1 gives 时钟, whose config holds the clock.
        cell.Add(new StringSelector
        {
            path = Model.At(m => m.Word), configs = [new("齿轮", cell.Find("Gear")!), new("时钟", cell.Find("Clock")!), new("骰子", cell.Find("Dice")!)],
        });
        return cell;
    }

    /// <summary>Colours, sizes and pictures that follow the first cell, and a button that it switches off.</summary>
    private static SceneObject Colours()
    {
        var text = new Label("Look") { Text = "样子", Ink = Ink.Plain, Place = Place.UpperLeft(300, 20, 120, 80) }.Build();
        var cell = Cell(
            1, "Colours", Icon("Tint", "Ui_Gear", 20, 80, 20, new ColorBinder { path = Model.At(m => m.Tint) }),
            Icon(
                "Word", "Ui_Gear", 115, 80, 20, new ColorSetter { path = Model.At(m => m.Word), configs = [new("时钟", Color.Hex("#8A55EE"))] },
                new ScaleSetter { path = Model.At(m => m.IsOn), scaleValue = new(1.2f) }),
            new Panel("Raw")
            {
                Place = Place.UpperLeft(210, 20, 80, 80),
                Components =
                [
                    new TextureGraphic(),
                    new RawImageBinder { spriteSourcePath = Model.At(m => m.Picture), colorSourcePath = Model.At(m => m.Tint) },
                ],
            },
            new Button("Off")
            {
                Skin = Skin.Green, Place = Place.UpperLeft(20, 130, 390, 84), Components = [new InteractableBinder { path = Model.At(m => m.IsOn) }],
            });
        cell.Hang(text);
        // Of the three words only 骰子, the one at Count 2, has a config here; 平常 is the default
        // style. The label was built beforehand so that its TextGraphic can be the target.
        cell.Add(new CustomizedSetter
        {
            path = Model.At(m => m.Word), target = text.Get<TextGraphic>()!, defaultStyle = [new(nameof(TextGraphic.Text), "平常")],
            configs = [new("骰子", new CustomizedSetter.StyleSetter(nameof(TextGraphic.Text), "碰运气"))],
        });
        var button = cell.Find("Off")!;
        // The caption is a label of its own, because the TextInteractable sits on it and must be
        // given the finished button's ButtonControl.
        var caption = button.Hang(new Label("Caption") { Text = "开关管着我" }.Build());
        caption.Add(new TextInteractable { targetButton = button.Get<ButtonControl>()!, DisableColor = Color.Hex("#8A78B4") });
        return cell;
    }

    /// <summary>What the model gets from the screen: a view that it moves, its position and the rectangle of a star.</summary>
    private static SceneObject Handed()
    {
        var cell = Cell(
            2, "Handed", List("Names", 20, 150), List("Follower", 185, 100),
            new Button("ToStart") { Caption = "回开头", CaptionSize = 30, Click = Model.At(m => m.ToStartCommand), Place = Place.UpperLeft(300, 20, 125, 70) },
            new Label("Percent") { Text = Model.At(m => m.Percent, "{0}%"), Ink = Ink.Plain, Place = Place.UpperLeft(300, 95, 125, 50) },
            Icon("Star", "Ui_Star", 300, 60, 150, new RectTransformPositionBinder { sourcePath = Model.At(m => m.Star) }, new UIClear()),
            new Panel("Context")
            {
                Place = Place.UpperLeft(365, 150, 60, 60),
                Components = [new DataContext(), new DataContextRegister { requiredSource = nameof(GalleryBoardModel) }],
                Children = [new Label("Width") { Text = Nearest.At(m => m.StarWidth), Size = 30, Ink = Ink.Plain }],
            });
        var names = cell.Find("Names")!;
        // The first of these ties Position to the list, and the model derives Percent from it. The
        // second puts the control into View, which ToStartCommand can't do without. The third
        // pairs the list with Follower, which has the same Length and height.
        names.Add(new ScrollRectBinder { path = Model.At(m => m.Position) });
        names.Add(new ComponentGetter { path = Model.At(m => m.View), target = names.Get<ScrollControl>()! });
        names.Add(new ScrollRectHelper { rootScroll = names.Get<ScrollControl>()!, followScroll = cell.Find("Follower")!.Get<ScrollControl>()! });
        return cell;
    }

    /// <summary>Begins anew with each turn of the switch: one grows, one goes to the slot, one hops into it.</summary>
    private static SceneObject Moves()
    {
        // The cell starts empty and the moving things go into one Flights panel, so a single
        // Visible binding on IsOn switches them together.
        var cell = Cell(3, "Moves");
        var flights = cell.Hang(new Panel("Flights")
        {
            Visible = Model.At(m => m.IsOn),
            Children =
            [
                Icon("Slot", "Ui_Slot", 330, 90),
                Icon("Home", "Ui_PipOff", 20, 60, 150),
                Icon("Grows", "Ui_Star", 30, 80, 20, new UIZoomInOutItem { maxScale = new(1.4f) }),
                Icon("Goes", "Ui_Gear", 150, 70, 20), Icon("Hops", "Ui_Dice", 20, 60, 150),
            ],
        }.Build());
        var (slot, home, hops) = (flights.Find("Slot")!, flights.Find("Home")!, flights.Find("Hops")!);
        flights.Find("Goes")!.Add(new UIMoveToTargetPosition { target = slot.Rect!, duration = 1.2f, isDisappear = false, isNeedReset = true });
        // Goes is given the slot's own Rect, but Hops a fixed point, so moving the slot or the
        // cell means changing these figures by hand.
        hops.Add(new UISpringMoveToTargetPosition { targetPosition = new(1780, 740, 0), duration = 1.2f, spring = new(0, 60, 0), springTime = 0.4f });
        // Home and Hops begin at the same spot, 20 across and 150 down, both 60 wide. Home stays
        // there, so its Rect can tell where Hops is to be put back.
        home.Add(new UISpringMoveResetTargetPosition { resetPosition = home.Rect!, resetObj = hops.Rect! });
        return cell;
    }

    /// <summary>A pull up or down changes the page.</summary>
    private static SceneObject Pages()
    {
        var cell = Cell(4, "Pages", Icon("Point0", "Ui_Pip", 370, 40, 40), Icon("Point1", "Ui_Pip", 370, 40, 95), Icon("Point2", "Ui_Pip", 370, 40, 150));
        // Built before the view because PageView is given its Rect at creation, and hung under the
        // view once that exists.
        var pages = new Panel("Content") { Children = [Page(0, Skin.Gold), Page(1, Skin.Green), Page(2, Skin.Blue)] }.Build();
        var view = cell.Hang(new Picture("View")
        {
            Color = Color.Clear, Place = Place.UpperLeft(20, 20, 330, 194),
            Components = [new Mask(), new PageView
            {
                contentTransform = pages.Rect!, highLightPoint = [.. Enumerable.Range(0, 3).Select(i => cell.Find($"Point{i}")!)],
            }],
        }.Build());
        view.Hang(pages);
        return cell;

        static Panel Page(int number, Skin skin) => new($"Page{number}") { Skin = skin, Children = [new Label { Text = $"上下拉 {number + 1}", Size = 44 }] };
    }

    /// <summary>A wheel that a finger turns, and a ring that fills with it.</summary>
    private static SceneObject Swipe()
    {
        // Turn drives both the ring's fill and the wheel's angle. It starts at 0.25 in the model,
        // a quarter of the fill and 90 of the 360 degrees in angleRange, and each swipe command
        // shifts it by 0.01.
        var ring = new Picture("Ring")
        {
            Sprite = "Ui_Ring", Color = Color.Hex("#FF4F86"), Fill = ImageFill.Round, FillAmount = 0, Place = Place.Center(220, 220),
            Components = [new FillAmountBinder { path = Model.At(m => m.Turn) }],
        };
        var cell = Cell(5, "Swipe", ring, Icon("Wheel", "Ui_Gear", 130, 180));
        var wheel = cell.Find("Wheel")!;
        // Icon places from the upper left, but the wheel must share the ring's centre; at 180
        // within 220 it leaves 20 free all around.
        wheel.Rect!.Place = Place.Center(180, 180);
        cell.Add(new FxCircleRotateBinder { sourcePath = Model.At(m => m.Turn), pivot = wheel.Rect, angleRange = new(0, 360) });
        cell.Hang(new Picture("Pad")
        {
            Color = Color.Clear,
            Components = [new SwipePanel(), new SwipeBinder { sourcePathLeft = Model.At(m => m.LeftCommand), sourcePathRight = Model.At(m => m.RightCommand) }],
        }.Build());
        return cell;
    }

    /// <summary>Two buttons lead along a row, which begins at its start whenever the board is opened.</summary>
    private static SceneObject Arrows()
    {
        // Less and More get no click path: the ArrowAssitScrollRect below is handed their
        // controls, so these steps involve no command of the model.
        var cell = Cell(6, "Arrows", RowOfChoices("Row"), Step("Less", "‹", 20), Step("More", "›", 225));
        var row = cell.Find("Row")!;
        row.Add(new ArrowAssitScrollRect
        {
            moveStep = 0.5f, stepTime = 0.3f, positiveButton = cell.Find("More")!.Get<ButtonControl>(),
            negativeButton = cell.Find("Less")!.Get<ButtonControl>(),
        });
        row.Add(new ScrollRectAutoReset { scrollRect = row.Get<ScrollControl>()!, isHorizontal = true });
        return cell;
    }

    /// <summary>Two buttons choose the next entry, and the row follows.</summary>
    private static SceneObject Selected()
    {
        // Here the buttons do have commands, which move IsChosen in the model, and are handed to
        // the helper as well. Both rows show Model.Choices, so the gold mark moves in the Arrows
        // cell too.
        var cell = Cell(
            7, "Selected", RowOfChoices("Row"), Step("Previous", "‹", 20, Model.At(m => m.PreviousCommand)),
            Step("Next", "›", 225, Model.At(m => m.NextCommand)));
        var row = cell.Find("Row")!.Get<ScrollControl>()!;
        row.Content.Owner.Find("Entries")!.Add(new ScrollFollowSelectHelper
        {
            scrollRect = row, propertyName = nameof(GalleryChoice.IsChosen),
            leftDirectionBtn = cell.Find("Previous")!.Get<ButtonControl>(), rightDirectionBtn = cell.Find("Next")!.Get<ButtonControl>(),
        });
        return cell;
    }

    /// <summary>Rolls by itself, as the names at the end of a film.</summary>
    private static SceneObject Rolling()
    {
        var cell = Cell(8, "Rolling", List("Credits", 20, 390));
        cell.Add(new UIAutoScrollRect
        {
            scrollRect = cell.Find("Credits")!.Get<ScrollControl>()!, duration = 6, startNormalPosition = 1, endNormalPosition = 0,
        });
        return cell;
    }

    /// <summary>Each new line is scrolled to; the row beside it goes back to its start instead.</summary>
    private static SceneObject Growing()
    {
        var cell = Cell(
            9, "Growing", new Button("Grow")
            {
                Skin = Skin.Gold, Caption = "再来一行", CaptionSize = 30,
                Click = Model.At(m => m.GrowCommand), Place = Place.UpperLeft(220, 20, 195, 80),
            },
            new ScrollView("Down") { Length = 100, Place = Place.UpperLeft(20, 20, 180, 194) },
            new ScrollView("Along") { Horizontal = true, Length = 100, Place = Place.UpperLeft(220, 130, 195, 84) });
        // Both lists show Model.Lines, so one press of Grow lengthens them together. Fill runs
        // before the assists are added, so they receive controls whose Content is already set.
        var (down, along) = (
            Fill("Down", new Column("Lines") { Items = Model.At(m => m.Lines), Cell = Line, Hugs = true, Place = Place.Top(100) }),
            Fill("Along", new Row("Lines") { Items = Model.At(m => m.Lines), Cell = Line, Hugs = true, Place = Place.Left(100) }));
        cell.Add(new CrushLevelScrollRectAssit { scroll = down });
        cell.Add(new ScrollRectNormalPositionAssit { scroll = along });
        return cell;

        static Widget Line() => new Panel("Line")
        {
            Skin = Skin.Pale, Radius = 10, Place = Place.UpperLeft(0, 0, 170, 60),
            Children = [new Label { Text = Choice.At(c => c.Name), Size = 30, Ink = Ink.Plain }],
        };

        // Makes the list itself the view's Content. As the list hugs its lines, the scrolled
        // length can grow with them instead of staying at the 100 given above.
        ScrollControl Fill(string name, Widget lines)
        {
            var scroll = cell.Find(name)!.Get<ScrollControl>()!;
            scroll.Content = scroll.Owner.Hang(lines.Build()).Rect!;
            return scroll;
        }
    }

    /// <summary>Pictures that are dragged up onto the board, moved there, and thrown away over the bin.</summary>
    private static SceneObject Stickers()
    {
        var cell = Cell(
            10, "Stickers",
            new Panel("Stay") { Skin = Skin.Pale, Radius = 20, Place = Place.UpperLeft(20, 20, 300, 110) },
            new Panel("Bin") { Skin = Skin.Pink, Radius = 20, Place = Place.UpperLeft(335, 20, 80, 110), Children = [new Label { Text = "扔" }] },
            Icon("Gear", "Ui_Gear", 30, 70, 144), Icon("Clock", "Ui_Clock", 130, 70, 144), Icon("Dice", "Ui_Dice", 230, 70, 144));
        // One combiner serves the three pictures, so it must exist before the loop hands it to
        // their handlers. The cell itself is the area for dragging.
        var board = new DragItemCombiner
        {
            dragItemCanvas = cell.Rect!, stayItemCanvas = cell.Find("Stay")!.Rect, trash = cell.Find("Bin")!.Rect, dragScaleVector = new(1.2f),
        };
        cell.Add(board);
        foreach (var name in new[] { "Gear", "Clock", "Dice" })
        {
            var entry = cell.Find(name)!;
            entry.Get<Graphic>()!.takesPointer = true;
            entry.Add(new DragItemHandler { useCombiner = true, combiner = board });
        }

        return cell;
    }

    /// <summary>
    /// Lays cells out four to a row: index 6 is column 2, row 1, so x is 40 + 930 = 970 and y is
    /// 190 + 270 = 460. Steps of 465 and 270 leave gaps of 25 and 26 between cells.
    /// </summary>
    private static SceneObject Cell(int index, string name, params Widget[] children) =>
        new Panel(name) { Skin = Skin.Paper, Place = Place.UpperLeft(40 + (index % 4 * 465), 190 + (index / 4 * 270), 440, 244), Children = children }.Build();

    private static Picture Icon(string name, string sprite, float x, float size = 80, float y = 110, params Component[] parts) =>
        new(name) { Sprite = sprite, Place = Place.UpperLeft(x, y, size, size), Components = parts };

    /// <summary>
    /// At 190 wide, steps at 20 and 225 leave 15 between them, and 130 down clears the row of
    /// choices, which ends at 110.
    /// </summary>
    private static Button Step(string name, string caption, float x, SourcePath? click = null) =>
        new(name) { Skin = Skin.Violet, Caption = caption, Click = click, Place = Place.UpperLeft(x, 130, 190, 84) };

    /// <summary>
    /// Ten labels of 50 and nine gaps of 10 come to 590, which fits the Length of 600 and exceeds
    /// the visible 194, so there is something to scroll.
    /// </summary>
    private static ScrollView List(string name, float x, float width) => new(name)
    {
        Place = Place.UpperLeft(x, 20, width, 194), Length = 600,
        Children = [new Column
        {
            Spacing = 10,
            Children = [.. Enumerable.Range(1, 10).Select(static number => new Label { Text = $"{number}", Ink = Ink.Plain, Place = Place.Center(90, 50) })],
        }],
    };

    /// <summary>
    /// Nine choices of 90 and eight gaps of 10 come to 890, within the Length of 900. Length is
    /// fixed, so more choices need a larger one.
    /// </summary>
    private static ScrollView RowOfChoices(string name) => new(name)
    {
        Horizontal = true, Length = 900, Place = Place.UpperLeft(20, 20, 400, 90),
        Children =
        [
            new Row("Entries")
            {
                // Each entry is built with its gold panel in place, and IsChosen only switches
                // that panel's visibility, so choosing needs no new cell.
                Items = Model.At(m => m.Choices), CellSize = new(90, 80), Spacing = 10,
                Cell = static () => new Panel("Entry")
                {
                    Skin = Skin.Pale, Radius = 16,
                    Children =
                    [
                        new Panel("Chosen") { Skin = Skin.Gold, Radius = 16, Visible = Choice.At(c => c.IsChosen) },
                        new Label("Name") { Text = Choice.At(c => c.Name), Ink = Ink.Plain },
                    ],
                },
            },
        ],
    };
}

/*
 * Builds the widgets at both sides of the run's screen and a set of pictures to be loaded ahead.
 * The widgets hold no state: texts, skins and visibility are bound to fields of four view models
 * through the static sources, so a change in a model shows without a call into this class. Strip
 * lays the same item list out twice, in large and in small cells, and one flag of the shop decides
 * which column is seen. Both kinds of cell share Slot, which picks its look from the size it is
 * given. Strip and Rival return panels still to be built, while EarlyPictures returns a scene
 * object whose children are built already.
 */
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Panels;

/// <summary>What stands beside the road: the helps on the left, the next rival on the right.</summary>
public static class SideCards
{
    /// <summary>
    /// Sideways shift of the rival's card when it is away. The card is 330 wide and stands 42 from
    /// the right edge, and the face sticks out 24 more on its left: 330 + 42 + 24 = 396, so 420
    /// takes all of it off the screen. Raise it if the card grows wider.
    /// </summary>
    private const float Out = 420;

    private static readonly Source<InGamePowerUpShop> Shop = new(InGamePowerUpShop.SourceName);
    /// <summary>
    /// Has no name, unlike the other three, and is read by the cells alone: they show one help of
    /// the list, not a model of the whole screen.
    /// </summary>
    private static readonly Source<InGamePowerUpModel> Help = new();
    private static readonly Source<OverPropPanelModel> Offer = new(nameof(OverPropPanelModel));
    private static readonly Source<InGameFriendsViewModel> Friends = new(InGameFriendsViewModel.BindName);

    /// <summary>Large and with names at first, then small.</summary>
    public static Panel Strip() => new("Strip")
    {
        Children =
        [
            new Column("Named")
            {
                // Both columns read the same list and test the same flag the opposite way round,
                // so one replaces the other. The height of 660 holds exactly five large cells, 5 ×
                // 120 + 4 × 15; of the small ones six fit, 6 × 90 + 5 × 18 = 630.
                Items = Shop.At(m => m.ItemList), Cell = NamedCell, CellSize = new(120, 120), Spacing = 15, Align = 1,
                Place = Place.At(0, 0, 36, 42, 120, 660), Visible = Shop.At(m => m.ShowsNames),
            },
            new Column("Small")
            {
                Items = Shop.At(m => m.ItemList), Cell = SmallCell, CellSize = new(90, 90), Spacing = 18, Align = 1,
                Place = Place.At(0, 0, 36, 42, 90, 660), Visible = Shop.At(m => m.ShowsNames).Is(false),
            },
        ],
    };

    /// <param name="combo">Stands higher while there is no card.</param>
    public static Panel Rival(SceneObject? combo) => new("Rival")
    {
        Skin = Skin.Cream, Radius = 21, Place = Place.At(1, 1, -42, -240, 330, 102), Visible = Friends.At(m => m.EnableView),
        Components =
        [
            new Glide { cue = Friends.At(m => m.MoveOutAnimation), to = new(Out, 0) },
            new Glide { cue = Friends.At(m => m.MoveInAnimation), from = new(Out, 0) },
            .. combo is null ? Array.Empty<Component>() : [new MakeRoom { neighbour = combo, by = new(0, -46) }],
        ],
        Children =
        [
            new Picture("Face") { Sprite = Friends.At(m => m.Icon), Place = Place.At(0, 0.5f, -24, 6, 126, 126) },
            new Label("Name")
            {
                Text = Friends.At(m => m.Name).As(static name => name.Length > 8 ? $"{name[..8]}…" : name), PlainText = true, Size = 33,
                Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 1, 108, -8, 210, 44),
            },
            new Label("Score")
            {
                Text = Friends.At(m => m.Score, "还差 <color=red>{0:#,0}</color> 分"), Size = 33, Ink = Ink.Plain, Align = TextAlign.Left,
                Place = Place.At(0, 1, 108, -48, 210, 44),
            },
        ],
    };

    /// <summary>Lets the large pictures of the panels be ready before the panels are.</summary>
    public static SceneObject EarlyPictures() => new("EarlyPanels")
    {
        Components = [new Canvas { depth = 9, preparesHidden = true }],
        Children =
        [
            Early("Run_Tea", 318), Early("Run_Gong", 690), Early("Run_Board", 1320), Early("Run_CardBack", 234),
            new Picture("Hero") { Sprite = Offer.At(m => m.HeroPicture), Color = Color.White with { A = 0.01f }, Place = Place.At(0, 0, 0, 0, 2, 2) }.Build(),
        ],
    };

    /// <summary>
    /// The picture is hidden but still names its sprite, which relies on the canvas above having
    /// preparesHidden set. The hero's picture goes another way: it is visible, but two units wide
    /// and almost transparent.
    /// </summary>
    private static SceneObject Early(string sprite, float size) => new Picture("Early")
    {
        Sprite = sprite, Visible = false, Place = Place.Center(size, size),
    }.Build();

    /// <summary>
    /// The key's number and the pointing hand exist in this large cell and not in the small one, so
    /// a hint by hand can be seen only while names are shown.
    /// </summary>
    private static Widget NamedCell() => new Panel("Help")
    {
        Place = Place.Center(120, 120),
        Children =
        [
            new Panel("NamePlate")
            {
                // Starts at the middle of the 120 wide cell, so its first 60 units lie where the
                // slot is. The inset of 78 puts the text at 60 + 78 = 138, which is 18 past the
                // slot's right edge.
                Skin = Skin.Dark, Radius = 0, Place = Place.At(0, 0.5f, 60, 0, 304, 90),
                Children = [new Label("Name") { Text = Help.At(m => m.Name), Size = 39, Align = TextAlign.Left, Place = Place.Fill(78) }],
            },
            Slot(120),
            new Panel("Key")
            {
                Skin = Skin.Gold, Radius = 15, Place = Place.At(0, 1, -15, 12, 51, 54), Visible = Help.At(m => m.EnableCount),
                Children = [new Label("Number") { Text = Help.At(m => m.Number, "{0}"), Size = 36, Place = Place.Fill(0, 3, 0, 3) }],
            },
            new Picture("Hand")
            {
                Sprite = "Ui_Hand", Tilt = 70, Place = Place.Center(120, 126, 300, 6), Visible = Help.At(m => m.EnableHand),
                Components = [new Breathe { amount = 0.08f, rate = 1.2f }],
            },
        ],
    };

    private static Widget SmallCell() => new Panel("Help") { Place = Place.Center(90, 90), Children = [Slot(90)] };

    /// <summary>
    /// The size also chooses the style, with 100 as the border: 120 gives a blue skin and "x3", 90
    /// a dark skin and "3". Not owning the help comes before size and makes either grey.
    /// EnableCount also hides the count and fades the icon, while the green plus follows CanBuy by
    /// itself and may stand on a grey slot.
    /// </summary>
    private static Button Slot(float size) => new("Slot")
    {
        Skin = Help.At(m => m.EnableCount).As(owned => !owned ? Skin.Grey : size > 100 ? Skin.Blue : Skin.Dark),
        Radius = size * 0.24f, Click = Help.At(m => m.SelectCommand),
        Children =
        [
            new Picture("Icon")
            {
                // Insets grow with the slot, and the bottom one is the smallest: at 120 they are
                // 9.6, 12, 9.6 and 4.8. The alpha of 80 hex, about half, marks a help that isn't
                // owned.
                Sprite = Help.At(m => m.IconName), Place = Place.Fill(size * 0.08f, size * 0.1f, size * 0.08f, size * 0.04f),
                Color = Help.At(m => m.EnableCount).As(static owned => owned ? Color.White : Color.Hex("#FFFFFF80")),
                Components = [new PopBinder { path = Help.At(m => m.FlyEvent) }],
            },
            new Label("Count")
            {
                Text = Help.At(m => m.OwnCount, size > 100 ? "x{0}" : "{0}"), Size = 33, Align = TextAlign.Right,
                Place = Place.At(1, 0, 8, -14, 80, 44), Visible = Help.At(m => m.EnableCount),
            },
            new Panel("More")
            {
                Skin = Skin.Green, Radius = 12, Place = Place.At(1, 0, 12, -8, 42, 42), Visible = Help.At(m => m.CanBuy),
                Children = [new Picture("Plus") { Sprite = "Ui_Plus", Place = Place.Fill(6, 9, 6, 4) }],
            },
        ],
    };
}

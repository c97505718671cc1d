/*
 * Lays out the message box that LuckDrawViewModel opens when a look has been answered. It holds no
 * state of its own: everything is bound to that model, and OpenState decides whether the closed
 * box or the find is seen. The closed box is one large button that runs OpenCommand; the find is
 * built by OneFound or SeveralFound, chosen by IsMultiple. The row of buttons waits for
 * EnableConfirmButton, so it comes in after the find.
 */
namespace Tallowen.Menus.PetDraw;

/// <summary>A closed box with two eyes; then one pet in the light, or ten cells.</summary>
public sealed class PetGachaboxBox : StackScreen
{
    /// <summary>
    /// Named after the view model's class, so renaming the class changes the name looked up here as
    /// well.
    /// </summary>
    private static readonly Source<LuckDrawViewModel> Draw = new(nameof(LuckDrawViewModel));
    /// <summary>
    /// Has no name: it reads the item of the grid cell that Found is built for, which is a
    /// LookItemModel from MultipleItemList.
    /// </summary>
    private static readonly Source<LookItemModel> Look = new();
    /// <summary>
    /// Has no name either: it reads the Item that the panel "Who" sets from the model's Pet, so it
    /// gives nothing outside that panel.
    /// </summary>
    private static readonly Source<PetItemModel> Pet = new();
    /// <summary>
    /// LuckDrawViewModel registers its OnceItem under this name in OnBegin; it is the same object
    /// for every single look and is refilled each time.
    /// </summary>
    private static readonly Source<RewardItemModel> One = new("OnceRewardItem");

    /// <summary>
    /// Must be the state that LuckDrawViewModel opens and closes, or its calls would not reach this
    /// screen.
    /// </summary>
    public override string Name => ScreenStates.PetGachaboxMessageBox;

    /// <summary>
    /// The dark picture comes first, so it lies behind the rest and takes the pointer that nothing
    /// above it takes. The closed box is seen at OpenState 0 and the find at 1, so the model
    /// switches the whole screen with one number. Both find panels are built at once and shown by
    /// opposite tests of IsMultiple; the two closed boxes do the same with IsAdvance. The buttons
    /// have a panel of their own inside the find, since they are to appear later than it. "Take
    /// home" answers to Enter, "look again" doesn't.
    /// </summary>
    public override Widget Build() => new Panel("Look")
    {
        Children =
        [
            new Picture("Night") { Color = Color.Hex("#1C0F38F0"), TakesPointer = true },
            new Button("OpenPetBox")
            {
                Click = Draw.At(m => m.OpenCommand),
                Components = [new KeyStart()],
                Visible = Draw.At(m => m.OpenState).Is(0),
                Children =
                [
                    ClosedBox("Gold", StageShots.GoldPetBox, Draw.At(m => m.IsAdvance).Is(false)),
                    ClosedBox("Diamond", StageShots.DiamondPetBox, Draw.At(m => m.IsAdvance)),
                    new Label("Who") { Text = "?", Size = 190, Ink = Ink.Gold, Place = Place.Center(220, 230, x: -210, y: 365), Components = [new Breathe()] },
                    new Label("What") { Text = "?", Size = 150, Ink = Ink.Hot, Place = Place.Center(220, 230, x: 210, y: 385), Components = [new Breathe()] },
                    new Panel("Advice")
                    {
                        Skin = Skin.Dark, Radius = 42, Place = Place.Center(860, 96, y: -458),
                        Children = [new Label("Text") { Text = "里面有人在看你。点一下，看回去。", Size = 48, Place = Place.Fill(12, 6, 12) }],
                    },
                ],
            },
            new Panel("Found")
            {
                Visible = Draw.At(m => m.OpenState).Is(1),
                Children =
                [
                    new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFE9B070"), Place = Place.Center(1700, 1700, y: 60) },
                    new Panel("One") { Visible = Draw.At(m => m.IsMultiple).Is(false), Children = OneFound() },
                    new Panel("Several") { Visible = Draw.At(m => m.IsMultiple), Children = SeveralFound() },
                    new Panel("Buttons")
                    {
                        Visible = Draw.At(m => m.EnableConfirmButton),
                        Children =
                        [
                            Parts.BuyButton(
                                "LookAgain", "再看", Draw.At(m => m.AgainCurrencyIcon), Draw.At(m => m.AgainPrice, "{0:#,0}"),
                                Draw.At(m => m.AgainCommand), Place.UpperLeft(470, 892, 430, 116), Skin.Violet),
                            Parts.Action(
                                "TakeHome", Draw.At(m => m.IsMultiple).As(static several => several ? "都带回家" : "带回家"),
                                Skin.Gold, Draw.At(m => m.ConfirmCommand), Place.UpperLeft(940, 880, 460, 136), takesEnter: true),
                        ],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Both boxes draw from the one shared showcase picture, and so does the living pet in
    /// OneFound; what differs is the shot handed to ShowcaseView. Two of them visible at once would
    /// therefore be after the same picture, which is why isThis must be true for one box at a time.
    /// </summary>
    private static Picture ClosedBox(string name, StageShot shot, Bound<bool> isThis) =>
        new(name) { Texture = PopCharacterController.Picture, Visible = isThis, Components = [new ShowcaseView { shot = shot }] };

    /// <summary>
    /// The choice between pet and thing hangs on HasModel and not on Pet. A pet whose model
    /// couldn't be put on the showcase is therefore shown like a thing, with its icon, name and
    /// count from OnceItem, and the pet's own panel stays hidden. Pictures and panels come in pairs
    /// with opposite tests, so one of each pair is seen; a change to one test needs the same change
    /// in its partner. The panel "Also" is there in both cases, with the fixed gift and, after an
    /// exchange, what came instead of the pet.
    /// </summary>
    private static Widget[] OneFound() =>
    [
        new Picture("Alive") { Texture = PopCharacterController.Picture, Visible = Draw.At(m => m.HasModel), Components = [new ShowcaseView()] },
        new Picture("Thing")
        {
            Sprite = One.At(m => m.IconName), Visible = Draw.At(m => m.HasModel).Is(false),
            Place = Place.Center(600, 600, y: 100), Components = [new Pop { onAppear = true, amount = 0.35f, seconds = 0.45f }],
        },
        new Label("Title")
        {
            Text = Draw.At(m => m.HasModel).As(static isPet => isPet ? "看对眼了！" : "它留下了这个"), Size = 92,
            Ink = Ink.Hot, Place = Place.Top(120, 40), Components = [new SlideIn { from = new(0, 140) }],
        },
        new Panel("Who")
        {
            Skin = Skin.Dark,
            Radius = 50,
            Visible = Draw.At(m => m.HasModel),
            Item = Draw.At(m => m.Pet),
            Place = Place.UpperLeft(1270, 330, 520, 270),
            Components = [new SlideIn { from = new(200, 0) }],
            Children =
            [
                new Picture("Grade") { Sprite = Pet.At(m => m.GradeImageName), Place = Place.UpperLeft(30, 24, 120, 96) },
                new Label("Name") { Text = Pet.At(m => m.Name), Size = 80, Align = TextAlign.Left, Place = Place.UpperLeft(160, 20, 330, 100) },
                new Label("Text")
                {
                    Text = Pet.At(m => m.NestPetItemData.Description), Size = 38, Align = TextAlign.Left, Place = Place.UpperLeft(34, 130, 460, 50),
                },
                new Picture("SkillIcon") { Sprite = Pet.At(m => m.PetSkillModel.SkillIconName), Place = Place.UpperLeft(30, 178, 80, 80) },
                new Label("Skill")
                {
                    Text = Pet.At(m => m.PetSkillModel.SkillDescName), Size = 42, Ink = Ink.Gold,
                    Align = TextAlign.Left, Place = Place.UpperLeft(120, 192, 370, 54),
                },
            ],
        },
        new Panel("What")
        {
            Skin = Skin.Dark,
            Radius = 50,
            Visible = Draw.At(m => m.HasModel).Is(false),
            Place = Place.UpperLeft(1270, 370, 520, 190),
            Children =
            [
                new Label("Name") { Text = One.At(m => m.Name), Size = 54, Place = Place.Top(70, 16) },
                new Label("Count") { Text = One.At(m => m.Count, "+{0:#,0}"), Size = 84, Ink = Ink.Gold, Place = Place.Bottom(96, 8) },
            ],
        },
        new Panel("Also")
        {
            Skin = Skin.Dark,
            Radius = 50,
            Place = Place.UpperLeft(130, 330, 480, 270),
            Components = [new SlideIn { from = new(-200, 0) }],
            Children =
            [
                new Label("Title")
                {
                    // With an exchange the title says that the pet lives here already and was
                    // turned into footprints; without one it just presents the fixed gift.
                    Text = Draw.At(m => m.IsExchange).As(static isDouble => isDouble ? "已经住下，换成脚印" : "顺手带走"), Size = 42, Place = Place.Top(56, 20),
                },
                new Row("Things")
                {
                    Spacing = 24, Align = 0.5f, Place = Place.UpperLeft(20, 92, 440, 150),
                    Children = [Parts.RewardRow("Fixed", Draw.At(m => m.FixedRewardList), 150, Place.Center(150, 150)), new Panel("Double")
                    {
                        Visible = Draw.At(m => m.IsExchange), Place = Place.Center(150, 150),
                        Children = [Parts.RewardRow("Exchanged", Draw.At(m => m.ExchangeItemList), 150, Place.Center(150, 150))],
                    }],
                },
            ],
        },
    ];

    /// <summary>
    /// The grid is measured for ten cells in two rows of five: 5 × 236 plus 4 gaps of 20 is 1260
    /// wide, and 2 × 240 plus one gap is 500 of the 502 high. A different cell size or gap has to
    /// be reckoned against the place again. In each cell the tags for a newcomer and for an
    /// exchange sit at the same spot, so the layout counts on a look being at most one of the two.
    /// The gifts below are sums over the whole sequence, not per cell.
    /// </summary>
    private static Widget[] SeveralFound() =>
    [
        new Label("Title")
        {
            // Ten is written as a word and any other count as a figure, so a list of three reads
            // 一口气看了3眼.
            Text = Draw.At(m => m.MultipleItemList.Count).As(static looks => looks == 10 ? "一口气看了十眼" : $"一口气看了{looks}眼"),
            Size = 80, Ink = Ink.Hot, Place = Place.Top(110, 34),
        },
        new Grid("Ten")
        {
            Items = Draw.At(m => m.MultipleItemList), Cell = Found, CellSize = new(236, 240),
            Spacing = 20, Place = Place.UpperLeft(330, 170, 1260, 502),
        },
        new Panel("Extras")
        {
            Skin = Skin.Dark,
            Radius = 50,
            Place = Place.UpperLeft(330, 706, 1260, 150),
            Children =
            [
                new Label("Each") { Text = "每眼都送", Size = 42, Align = TextAlign.Left, Place = Place.UpperLeft(40, 44, 220, 60) },
                Parts.RewardRow("Fixed", Draw.At(m => m.FixedRewardList), 126, Place.UpperLeft(250, 12, 126, 126)),
                new Label("Doubles")
                {
                    Text = "已经住下的，换成脚印", Size = 42, Align = TextAlign.Left,
                    Visible = Draw.At(m => m.IsExchange), Place = Place.UpperLeft(410, 44, 420, 60),
                },
                Parts.RewardRow("Exchanged", Draw.At(m => m.ExchangeItemList), 126, Place.UpperLeft(840, 12, 400, 126)),
            ],
        },
    ];

    /// <summary>They drop into their places one after another.</summary>
    private static Panel Found() => new("Found")
    {
        Components = [new HangIn { delay = 0.12f }],
        Children =
        [
            Parts.RewardCell(236),
            Parts.Tag("新来的", Skin.Pink, Place.UpperLeft(110, -16, 150, 58), -6, Look.At(m => m.IsNewcomer)),
            Parts.Tag("换脚印", Skin.Blue, Place.UpperLeft(110, -16, 150, 58), -6, Look.At(m => m.IsExchanged)),
        ],
    };
}

namespace Tallowen.Menus.Relay;

/// <summary>Who falls, who runs on: one sentence in pictures, and name tags to choose from.</summary>
public sealed class RelayBox : ScreenDefinition<CharacterRelayViewModel>
{
    private static readonly Source<CharacterItemModel> Hero = new();

    public override string Name => ScreenStates.RelayMessageBox;

    public override void Try() => IRelayBox.Instance?.OpenCharacterRelay();

    public override Widget Build() => new Panel("Box")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "谁来接棒",
                Model.At(m => m.ExitCommand),
                Place.Center(1240, 904),
                Sentence(),
                new Row("Heroes")
                {
                    Items = Model.At(m => m.PendingItemList), Cell = NameTag, CellSize = new(264, 450), Spacing = 24, Align = 0.5f,
                    Place = Place.UpperLeft(16, 172, 1160, 450),
                },
                Main(
                    "Buy", CharacterRelayViewModel.CommandState.Buy,
                    HeroParts.Gold("Hire", Model.At(m => m.BuyCharacterCost, "请来 {0}"), Model.At(m => m.BuyCommand), 460)),
                Main("Free", CharacterRelayViewModel.CommandState.Equip, HeroParts.Gold("Choose", "请来接棒", Model.At(m => m.CheckCommand), 400)),
                Main(
                    "Taken",
                    CharacterRelayViewModel.CommandState.Equiped,
                    Parts.Action("Nobody", "不用了", Skin.Blue, Model.At(m => m.UncheckCommand), Place.Center(220, 92, -220)),
                    new Panel("Chosen") { Place = Place.Center(340, 104, 90), Children = [HeroParts.Reached("已接棒")] })),
        ],
    };

    private static Panel Sentence() => new("Sentence")
    {
        Skin = Skin.Pale,
        Radius = 40,
        Place = Place.UpperLeft(16, 8, 1160, 150),
        Children =
        [
            new Picture("First") { Sprite = Model.At(m => m.FirstIconName), Place = Place.UpperLeft(150, -2, 148, 148) },
            new Label("Falls") { Text = Model.At(m => m.FirstFalls), Size = 42, Ink = Ink.Plain, Place = Place.UpperLeft(300, 40, 260, 70) },
            new Picture("Arrow") { Sprite = "Ui_ToNext", Place = Place.UpperLeft(566, 28, 92, 92) },
            new Label("RunsOn") { Text = Model.At(m => m.SecondRunsOn), Size = 42, Ink = Ink.Plain, Place = Place.UpperLeft(670, 40, 270, 70) },
            new Picture("Second") { Sprite = Model.At(m => m.SecondIconName), Place = Place.UpperLeft(930, -2, 148, 148) },
        ],
    };

    private static Button NameTag() => new("Hero")
    {
        Click = Hero.At(m => m.RelayCommand),
        Components = [new HangIn()],
        Children =
        [
            new Picture("Tag")
            {
                Sprite = Hero.At(m => m.IsLock).As(static isLocked => isLocked ? "Ui_TagOff" : "Ui_Tag"), KeepsAspect = false,
                Place = Place.UpperLeft(0, 0, 264, 396),
            },
            new Picture("Chosen") { Sprite = "Ui_TagOn", KeepsAspect = false, Visible = Hero.At(m => m.IsSelect), Place = Place.UpperLeft(0, 0, 264, 396) },
            new Picture("Face")
            {
                Sprite = Hero.At(m => m.IconName), Color = Hero.At(m => m.IsLock).As(HeroParts.Dimmed), Place = Place.UpperLeft(32, 74, 200, 200),
            },
            new Picture("Grade") { Sprite = Hero.At(m => m.GradeImageName), Place = Place.UpperLeft(14, 66, 72, 62) },
            new Label("Name") { Text = Hero.At(m => m.Name), Size = 46, Place = Place.UpperLeft(0, 262, 264, 60) },
            new Picture("Heart") { Sprite = "Icon_heart", Place = Place.UpperLeft(48, 318, 58, 58) },
            new Label("HP") { Text = Hero.At(m => m.Hearts), Size = 42, Align = TextAlign.Left, Place = Place.UpperLeft(108, 320, 50, 58) },
            new Picture("Skill") { Sprite = Hero.At(m => m.SkillIconName), Place = Place.UpperLeft(152, 314, 66, 66) },
            new Picture("Tick") { Sprite = "Ui_Tick", Visible = Hero.At(m => m.IsRelay), Place = Place.UpperLeft(190, 60, 60, 60) },
            new Panel("Price")
            {
                Visible = Hero.At(m => m.IsLock), Place = Place.UpperLeft(44, 372, 176, 54), Children =
                [
                    Parts.Price(Hero.At(m => m.BuyCharacterIconName), Hero.At(m => m.BuyCostPrice, "{0:#,0}")),
                ],
            },
        ],
    };

    private static Panel Main(string name, CharacterRelayViewModel.CommandState state, params IReadOnlyList<Widget> children) => new(name)
    {
        Place = Place.At(0.5f, 1, 0, -650, 800, 116), Visible = Model.At(m => m.CurrentCommandState).Is(state), Children = children,
    };
}

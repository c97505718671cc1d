/*
 * Lays out the two boxes a player can draw from, both made by the same template, Corner. Each
 * corner takes its box from LuckDrawViewModel as Item, and the widgets inside read prices, texts
 * and commands from it through Draw.
 */
namespace Tallowen.Menus.PetDraw;

/// <summary>Two cardboard boxes in the adoption corner.</summary>
public sealed class LuckDrawScreen : ScreenDefinition<LuckDrawViewModel>
{
    /// <summary>
    /// Both corners share this source; the Item set in Corner decides which box a path leads to.
    /// </summary>
    private static readonly Source<PetGachaboxModel> Draw = new();

    public override string Name => ScreenStates.LuckDrawPanel;

    /// <summary>
    /// The corners stand 456 to either side of the middle. Their centres are 912 apart and each is
    /// 840 wide, which leaves a gap of 72.
    /// </summary>
    public override Widget Build() => new Panel("Draw")
    {
        Components = [new StageView { shot = StageShots.Adoption }],
        Children =
        [
            Parts.ScreenHead("领养角", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            Corner("Normal", "街边纸箱", "{0}常在里面", Skin.Blue, Model.At(m => m.NormalBox), -456),
            Corner("Advance", "软垫纸箱", "{0}会来串门", Skin.Pink, Model.At(m => m.AdvanceBox), 456),
        ],
    };

    /// <summary>
    /// The name does more than label the panel: it starts the names of the buttons, such as
    /// NormalFree and NormalTen, and "Advance" also turns the ten-look button gold. Free and paid
    /// look share one place and one command, with opposite conditions on IsFree, so one of them
    /// shows at a time; the two lines beneath work the same way. The about text is a format whose
    /// {0} takes RarestPets.
    /// </summary>
    private static Panel Corner(string name, string title, string about, Skin skin, SourcePath box, float x) => new(name)
    {
        Item = box,
        Skin = Skin.Paper,
        Radius = 42,
        Place = Place.At(0.5f, 1, x, -726, 840, 312),
        Children =
        [
            new Panel("Head")
            {
                // The skin passed in colours only this head; the corner itself is paper, and the
                // buttons choose their own.
                Skin = skin, Radius = 36, Place = Place.UpperLeft(0, -18, 840, 80),
                Children = [new Label("Title") { Text = title, Size = 46, Place = Place.Fill(0, 9, 0, 4) }],
            },
            new Label("Who")
            {
                Text = Draw.At(m => m.RarestPets, about), Size = 34, Ink = Ink.Plain,
                Align = TextAlign.Left, Place = Place.UpperLeft(36, 78, 440, 50),
            },
            new Label("Gift")
            {
                Text = Draw.At(m => m.FixedRewardDesc), Size = 34, Ink = Ink.Plain,
                Align = TextAlign.Right, Place = Place.UpperLeft(470, 78, 340, 50),
            },
            new Panel("FreeLook")
            {
                Visible = Draw.At(m => m.IsFree),
                Children = [Parts.Action(name + "Free", "看一眼 免费", Skin.Green, Draw.At(m => m.ClaimCommnad), Place.UpperLeft(30, 140, 380, 106))],
            },
            new Panel("PaidLook")
            {
                Visible = Draw.At(m => m.IsFree).Is(false),
                Children = [Parts.BuyButton(
                    name + "Once", "看一眼", Draw.At(m => m.OnceCurrencyIcon), Draw.At(m => m.OncePrice, "{0:#,0}"),
                    Draw.At(m => m.ClaimCommnad), Place.UpperLeft(30, 140, 380, 106), Skin.Violet)],
            },
            Parts.BuyButton(
                name + "Ten", "看十眼", Draw.At(m => m.MultipleCurrencyIcon), Draw.At(m => m.MultiplePrice, "{0:#,0}"),
                Draw.At(m => m.ClaimMultipleCommand), Place.UpperLeft(430, 140, 380, 106), name == "Advance" ? Skin.Gold : Skin.Violet),
            new Label("Free") { Text = "今天这一眼不要钱", Size = 32, Ink = Ink.Quiet, Visible = Draw.At(m => m.IsFree), Place = Place.UpperLeft(30, 254, 380, 46) },
            new Label("Time")
            {
                Text = Draw.At(m => m.CountDown, "免费还要 {0}"), Size = 32, Ink = Ink.Quiet,
                Visible = Draw.At(m => m.IsFree).Is(false), Place = Place.UpperLeft(30, 254, 380, 46),
            },
        ],
    };
}

namespace Tallowen.Menus.PetDraw;

/// <summary>Two cardboard boxes in the adoption corner.</summary>
public sealed class LuckDrawScreen : ScreenDefinition<LuckDrawViewModel>
{
    private static readonly Source<PetGachaboxModel> Draw = new();

    public override string Name => ScreenStates.LuckDrawPanel;

    public override Widget Build() => new Panel("Draw")
    {
        Components = [new StageView { shot = StageShots.Adoption }],
        Children =
        [
            Parts.ScreenHead("领养角", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            Corner("Normal", "街边纸箱", Skin.Blue, Model.At(m => m.NormalBox), 78),
            Corner("Advance", "软垫纸箱", Skin.Pink, Model.At(m => m.AdvanceBox), 990),
        ],
    };

    private static Panel Corner(string name, string title, Skin skin, SourcePath box, float x) => new(name)
    {
        Item = box,
        Place = Place.UpperLeft(x, 255, 852, 780),
        Children =
        [
            new Panel("Board")
            {
                Skin = Skin.Paper,
                Radius = 39,
                Place = Place.Bottom(312),
                Children =
                [
                    new Panel("Head") { Skin = skin, Radius = 33, Place = Place.Top(78, -12), Children = [new Label("Title") { Text = title, Size = 51, Place = Place.Fill(0, 9, 0, 2) }] },
                    new Label("Free") { Text = "这一眼不要钱", Size = 34, Ink = Ink.Better, Visible = Draw.At(m => m.IsFree), Place = Place.Bottom(52, 12) },
                    new Label("Time") { Text = Draw.At(m => m.CountDown, "免费还要 {0}"), Size = 34, Ink = Ink.Quiet, Visible = Draw.At(m => m.IsFree).Is(false), Place = Place.Bottom(52, 12) },
                    new Panel("FreeLook") { Visible = Draw.At(m => m.IsFree), Children = [Parts.Action(name + "Free", "看一眼 免费", Skin.Green, Draw.At(m => m.ClaimCommnad), Place.UpperLeft(39, 132, 375, 108))] },
                    new Panel("PaidLook")
                    {
                        Visible = Draw.At(m => m.IsFree).Is(false),
                        Children = [Parts.BuyButton(name + "Once", "看一眼", Draw.At(m => m.OnceCurrencyIcon), Draw.At(m => m.OncePrice, "{0:#,0}"), Draw.At(m => m.ClaimCommnad), Place.UpperLeft(39, 132, 375, 108), Skin.Violet)],
                    },
                    Parts.BuyButton(name + "Ten", "看十眼", Draw.At(m => m.MultipleCurrencyIcon), Draw.At(m => m.MultiplePrice, "{0:#,0}"), Draw.At(m => m.ClaimMultipleCommand), Place.UpperLeft(438, 132, 375, 108)),
                ],
            },
        ],
    };
}

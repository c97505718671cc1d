namespace Tallowen.Menus.PetDraw;

/// <summary>Two cardboard boxes in the adoption corner.</summary>
public sealed class LuckDrawScreen : ScreenDefinition<LuckDrawViewModel>
{
    private static readonly Source<PetGachaboxModel> Draw = new();

    public override string Name => ScreenStates.LuckDrawPanel;

    public override Widget Build() => new Picture("Draw")
    {
        Texture = new Texture(Backdrops.Adoption),
        Children =
        [
            Parts.ScreenHead("领养角", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            Corner("Normal", "街边纸箱", Skin.Blue, Model.At(m => m.NormalBox), 78, "Icon_PET_Crab", "Icon_PET_Duck"),
            Corner("Advance", "软垫纸箱", Skin.Pink, Model.At(m => m.AdvanceBox), 990, "Icon_PET_Goose", "Icon_PET_Owl"),
        ],
    };

    private static Panel Corner(string name, string title, Skin skin, SourcePath box, float x, params string[] pets) => new(name)
    {
        Item = box,
        Place = Place.UpperLeft(x, 255, 852, 780),
        Children =
        [
            .. pets.Select((pet, index) => new Picture(pet) { Sprite = pet, Place = Place.UpperLeft(150 + (index * 285), 0, 300, 300), Components = [new Breathe()] }),
            new Panel("Board")
            {
                Skin = Skin.Paper,
                Radius = 39,
                Place = Place.Bottom(375),
                Children =
                [
                    new Panel("Head") { Skin = skin, Radius = 33, Place = Place.Top(78, -12), Children = [new Label("Title") { Text = title, Size = 51, Place = Place.Fill(0, 9, 0, 2) }] },
                    new Label("Free") { Text = "这一眼不要钱", Size = 39, Ink = Ink.Better, Visible = Draw.At(m => m.IsFree), Place = Place.Bottom(60, 18) },
                    new Label("Time") { Text = Draw.At(m => m.CountDown, "免费还要 {0}"), Size = 39, Ink = Ink.Quiet, Visible = Draw.At(m => m.IsFree).Is(false), Place = Place.Bottom(60, 18) },
                    new Panel("FreeLook") { Visible = Draw.At(m => m.IsFree), Children = [Parts.Action(name + "Free", "看一眼 免费", Skin.Green, Draw.At(m => m.ClaimCommnad), Place.UpperLeft(39, 141, 375, 117))] },
                    new Panel("PaidLook")
                    {
                        Visible = Draw.At(m => m.IsFree).Is(false),
                        Children = [Parts.BuyButton(name + "Once", "看一眼", Draw.At(m => m.OnceCurrencyIcon), Draw.At(m => m.OncePrice, "{0:#,0}"), Draw.At(m => m.ClaimCommnad), Place.UpperLeft(39, 141, 375, 117), Skin.Violet)],
                    },
                    Parts.BuyButton(name + "Ten", "看十眼", Draw.At(m => m.MultipleCurrencyIcon), Draw.At(m => m.MultiplePrice, "{0:#,0}"), Draw.At(m => m.ClaimMultipleCommand), Place.UpperLeft(438, 141, 375, 117)),
                ],
            },
        ],
    };
}

namespace Tallowen.Menus.PetDraw;

/// <summary>A closed box with two eyes; then one pet in the light, or ten cells.</summary>
public sealed class PetGachaboxBox : StackScreen
{
    private static readonly Source<LuckDrawViewModel> Draw = new(nameof(LuckDrawViewModel));
    private static readonly Source<RewardItemModel> One = new("OnceRewardItem");

    public override string Name => ScreenStates.PetGachaboxMessageBox;

    public override Widget Build() => new Panel("Look")
    {
        Children =
        [
            new Picture("Night") { Color = Color.Hex("#1C0F38F0"), TakesPointer = true },
            new Button("OpenPetBox")
            {
                Click = Draw.At(m => m.OpenCommand),
                Visible = Draw.At(m => m.OpenState).Is(0),
                Children =
                [
                    new Picture("Box") { Texture = PopCharacterController.Picture, Components = [new ShowcaseView { shot = StageShots.PetBox }] },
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
                    new Panel("One")
                    {
                        Visible = Draw.At(m => m.IsMultiple).Is(false),
                        Children =
                        [
                            new Picture("Alive") { Texture = PopCharacterController.Picture, Visible = Draw.At(m => m.HasModel), Components = [new ShowcaseView()] },
                            new Picture("Pet") { Sprite = One.At(m => m.IconName), Visible = Draw.At(m => m.HasModel).Is(false), Place = Place.Center(600, 600, y: 120), Components = [new Pop { onAppear = true, amount = 0.35f, seconds = 0.45f }] },
                            new Label("Title") { Text = "看对眼了！", Size = 92, Ink = Ink.Hot, Visible = Draw.At(m => m.HasModel), Place = Place.At(0.5f, 1, 0, -36, 1000, 120), Components = [new SlideIn { from = new(0, 140) }] },
                            new Label("Name") { Text = One.At(m => m.FormatNameCount), Size = 75, Ink = Ink.Gold, Place = Place.Center(900, 100, y: -204) },
                        ],
                    },
                    new Grid("Ten") { Items = Draw.At(m => m.MultipleItemList), Cell = static () => Parts.RewardCell(219), CellSize = new(219), Spacing = 24, Visible = Draw.At(m => m.IsMultiple), Place = Place.Center(1191, 462, y: 130) },
                    new Panel("Extras")
                    {
                        Skin = Skin.Dark,
                        Radius = 36,
                        Place = Place.Center(1191, 126, y: -306),
                        Children =
                        [
                            new Label("Each") { Text = "每眼都送", Size = 39, Place = Place.UpperLeft(30, 33, 180, 60) },
                            Parts.RewardRow("Fixed", Draw.At(m => m.FixedRewardList), 102, Place.UpperLeft(222, 12, 110, 102)),
                            new Label("Doubles") { Text = "已经住下的，换成脚印", Size = 39, Visible = Draw.At(m => m.IsExchange), Place = Place.UpperLeft(360, 33, 420, 60) },
                            Parts.RewardRow("Exchanged", Draw.At(m => m.ExchangeItemList), 102, Place.UpperLeft(795, 12, 380, 102)),
                        ],
                    },
                    new Panel("Buttons")
                    {
                        Visible = Draw.At(m => m.EnableConfirmButton),
                        Children =
                        [
                            Parts.BuyButton("LookAgain", "再看", Draw.At(m => m.AgainCurrencyIcon), Draw.At(m => m.AgainPrice, "{0:#,0}"), Draw.At(m => m.AgainCommand), Place.Center(420, 117, x: -270, y: -450), Skin.Violet),
                            Parts.MainButton("TakeHome", "带回家", Place.Center(420, 138, x: 270, y: -450), Draw.At(m => m.ConfirmCommand)),
                        ],
                    },
                ],
            },
        ],
    };
}

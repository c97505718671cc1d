namespace Tallowen.Menus.TimeBoxes;

/// <summary>Nothing but the chest, one thing out of it, and the invitation to go on.</summary>
public sealed class TimeGachaboxBox : StackScreen
{
    private static readonly Source<TimeGachaboxViewModel> Opening = new(nameof(TimeGachaboxViewModel));
    private static readonly Source<RewardItemModel> Thing = new("TimeGachaboxReward");

    public override string Name => ScreenStates.TimeGachaboxMessageBox;

    /// <summary>As if a box with three things had just been claimed.</summary>
    public override void Try() => ClientService.Instance.RaiseReplyClaimTimeGachaboxEvent(GachaboxResult.Success, new()
    {
        Type = TimeGachaboxType.PurchaseGachaboxB,
        EntryList = [new(ItemType.Fragment, "FW_PAV", 8), new(ItemType.Fragment, "PetFood_Big", 4), new(ItemType.Accessory, "HD_Crown", 1)],
    });

    public override Widget Build() => new Panel("Opening")
    {
        Children =
        [
            new Picture("Chest") { Texture = PopCharacterController.Picture, Components = [new ShowcaseView { shot = StageShots.Opening }] },
            new Panel("Thing")
            {
                Visible = Opening.At(m => m.StartOpenGachabox),
                Components = [new SlideIn { from = new(0, -330), seconds = 0.4f }],
                Children =
                [
                    new Picture("Glow") { Sprite = "Ui_Glow", Place = Place.Center(540, 540, y: 295) },
                    new Picture("Icon") { Sprite = Thing.At(m => m.IconName), Place = Place.Center(345, 345, y: 295) },
                    new Panel("Says")
                    {
                        Skin = Skin.Dark,
                        Radius = 42,
                        Place = Place.UpperLeft(1200, 120, 480, 300),
                        Children =
                        [
                            new Label("Name") { Text = Thing.At(m => m.Name), Size = 54, Place = Place.Top(70, 20) },
                            new Label("Count") { Text = Thing.At(m => m.Count, "+{0:#,0}"), Size = 108, Ink = Ink.Gold, Place = Place.Top(120, 84) },
                            new Label("Held")
                            {
                                Text = Opening.At(m => m.Held, "现在有 {0:#,0}"), Size = 36,
                                Visible = Opening.At(m => m.Wanted).Is(0), Place = Place.Bottom(54, 18),
                            },
                            new Panel("Way")
                            {
                                Visible = Opening.At(m => m.Wanted).As(static wanted => wanted > 0),
                                Children = [Parts.NumberBar(
                                    "Progress", Opening.At(m => m.HeldShare), Opening.At(m => m.HeldDesc), Place.At(0.5f, 0, 0, 24, 320, 50))],
                            },
                        ],
                    },
                ],
            },
            Parts.Tag(Opening.At(m => m.ItemAmount, "还有{0}样"), Skin.Pink, Place.Center(225, 78, x: 300, y: -165), 0, Opening.At(m => m.ShowAmount)),
            new Panel("Advice")
            {
                Skin = Skin.Dark, Radius = 40, Place = Place.Center(520, 84, y: -480),
                Children = [new Label("Text") { Text = Opening.At(m => m.NextText), Size = 48, Place = Place.Fill(12, 6, 12) }],
            },
            new Button("Continue") { Click = Opening.At(m => m.ClickOpenCommand), Components = [new KeyStart()] },
        ],
    };
}

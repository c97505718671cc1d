namespace Tallowen.Menus.Rewards;

/// <summary>What was won lies on a tea tray; the counters take it from there.</summary>
public sealed class CollectRewardBox : ScreenDefinition<CollectRewardViewModel>
{
    private const float CellSize = 186, SmallCell = 114;

    private static readonly Source<AccessoryItemModel> Accessory = new();
    private static readonly Source<RewardItemModel> Thing = new();

    public override string Name => ScreenStates.CollectRewardMessageBox;

    public override bool IsNear => true;

    public override IReadOnlyList<string> Scenes => [ScreenStack.MainMenu, ScreenStack.Run];

    public override void Try() => IRewardPopup.Instance?.CollectRewardItems(
        [new() { ItemType = ItemType.Currency, ItemID = "DiamondOne", Amount = 5 }, new()
        {
            ItemType = ItemType.Fragment, ItemID = "PetFood_Small", Amount = 3,
        }],
        exit: null);

    public override Widget Build() => new Panel("Reward")
    {
        Children =
        [
            Parts.Shade(),
            new Picture("Night") { Color = Color.Hex("#1C0F3890") },
            new Picture("Rays") { Sprite = "Ui_Rays", Color = Color.Hex("#FFD98CB0"), Place = Place.Center(1500, 1500, y: 30) },
            new Label("Title")
            {
                Text = Model.At(m => m.Title), Size = 141, Ink = Ink.Hot.Thin, Visible = Model.At(m => m.IsFlying).Is(false),
                Place = Place.Center(1000, 190, y: 304), Components = [new Pop { onAppear = true }],
            },
            new Panel("Vip")
            {
                Visible = Model.At(m => m.IsVipReward),
                Place = Place.Center(210, 210, x: -470, y: 304),
                Children = [new Picture("Badge") { Sprite = Model.At(m => m.VipLevel).As(static level => $"Icon_vip_{level}") }],
            },
            new Picture("Tray") { Sprite = "Ui_TeaTray", KeepsAspect = false, Visible = Model.At(m => m.IsInOneRow), Place = Place.Center(1260, 378) },
            new Picture("DeepTray")
            {
                Sprite = "Ui_TeaTray", KeepsAspect = false, Visible = Model.At(m => m.IsInOneRow).Is(false), Place = Place.Center(1260, 480, y: -9),
            },
            new Panel("Things")
            {
                Visible = Model.At(m => m.CurrentRewardState).Is(CollectRewardViewModel.RewardState.GeneralReward),
                Children =
                [
                    new Row("Few")
                    {
                        Items = Model.At(m => m.RewardItemList),
                        Cell = static () => Named(CellSize, 42),
                        CellSize = new(CellSize, CellSize + 48),
                        Spacing = 24,
                        Align = 0.5f,
                        Visible = Model.At(m => m.IsInOneRow),
                        Place = Place.Center(1080, CellSize + 48),
                    },
                    new Grid("Many")
                    {
                        Items = Model.At(m => m.RewardItemList),
                        Cell = static () => Named(SmallCell, 30),
                        CellSize = new(SmallCell + 24, SmallCell + 33),
                        Spacing = 6,
                        Visible = Model.At(m => m.IsInOneRow).Is(false),
                        Place = Place.Center(1020, (2 * (SmallCell + 33)) + 6),
                    },
                ],
            },
            new Row("Accessories")
            {
                Items = Model.At(m => m.AccessoryItemList),
                Cell = static () => Parts.Thing("Accessory", "BG_icon1_4", Accessory.At(m => m.IconName), "", Place.Center(270, 270)),
                CellSize = new(270),
                Align = 0.5f,
                Visible = Model.At(m => m.CurrentRewardState).Is(CollectRewardViewModel.RewardState.AccessoryReward),
                Place = Place.Center(1080, 270, y: 30),
            },
            new Panel("Take")
            {
                Visible = Model.At(m => m.IsFlying).Is(false),
                Children =
                [
                    new Panel("General")
                    {
                        Visible = Model.At(m => m.CurrentRewardState).Is(CollectRewardViewModel.RewardState.GeneralReward),
                        Children = [Parts.MainButton("Collect", "收下", Place.Center(450, 156, y: -330), Model.At(m => m.CollectCommand))],
                    },
                    new Panel("Single")
                    {
                        Visible = Model.At(m => m.CurrentRewardState).Is(CollectRewardViewModel.RewardState.AccessoryReward),
                        Children = [Parts.MainButton("CollectAccessory", "收下", Place.Center(450, 156, y: -330), Model.At(m => m.CollectAccessoryCommand))],
                    },
                ],
            },
        ],
    };

    /// <summary>A thing with its name below, which shrinks to the width of its place.</summary>
    private static Panel Named(float size, float letters) => new("Named")
    {
        Children =
        [
            new Panel("Thing") { Place = Place.At(0.5f, 1, 0, 0, size, size), Children = [Parts.RewardCell(size, flies: true)] },
            new Label("Name") { Text = Thing.At(m => m.Name), Size = letters, Place = Place.Bottom(letters * 1.1f) },
        ],
    };
}

namespace Tallowen.Menus.Bag;

/// <summary>A type case full of things: the chosen one stands on the podium.</summary>
public sealed class GameBagScreen : ScreenDefinition<GameBagViewModel>
{
    private const int Places = 24;
    private const float Cell = 142;
    private const float Gap = 11;
    private const float TrayHeight = 644;

    private static readonly Source<BagManager> Bag = new(BagManager.GameBagManagerString);
    private static readonly Source<IBagItemCollect> Entry = new();
    private static readonly Source<IItem> Item = new();
    private static readonly Source<BagWeaponModel> Weapon = new();

    public override string Name => ScreenStates.BagPanel;

    public override Widget Build() => new Panel("Bag")
    {
        Components = [new StageView { shot = StageShots.Bag }],
        Children =
        [
            Parts.ScreenHead("百宝箱", Model.At(m => m.ExitBagPanelCommand)),
            Parts.TopBar(),
            new Picture("Standing")
            {
                Sprite = Model.At(m => m.StandingIcon), Visible = Model.At(m => m.StandingIcon).As(static icon => icon.Length > 0),
                Place = Place.UpperLeft(190, 380, 400, 400),
            },
            About(),
            Parts.Paper(
                Parts.WidePaperPlace,
                new Picture("Tray") { Sprite = "Ui_Tray", KeepsAspect = false, Place = Place.UpperLeft(24, 56, 1038, 676) },
                Things("All", Bag.At(m => m.BagItemCollectList), Model.At(m => m.EnableAllTab), Thing),
                Things("Fragments", Bag.At(m => m.FragmentItemList), Model.At(m => m.EnableFragmentTab), Thing),
                Things("Props", Bag.At(m => m.PowerUpAlreadHaveItemList), Model.At(m => m.EnablePropTab), Thing),
                Things("Weapons", Model.At(m => m.Weapons), Model.At(m => m.EnableEquipmentTab), WeaponThing),
                Empty(Model.At(m => m.IsEmptyForAllTabContent)),
                Empty(Model.At(m => m.IsEmptyForFragmentTabContent)),
                Empty(Model.At(m => m.IsEmptyForPropTabContent)),
                Empty(Model.At(m => m.IsEmptyForEquipmentTabContent)),
                new Panel("ForSale")
                {
                    Visible = Model.At(m => m.SelectedItem).As(static entry => entry is { SellPrices: > 0 }),
                    Children =
                    [
                        new Label("Each")
                        {
                            Text = Model.At(m => m.SelectedItem!.SellPrices, "一个卖 <quad name=Icon_jinbi /> {0}"),
                            Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(44, 762, 500, 60),
                        },
                        Parts.Action("Sell", "卖掉", Skin.Gold, Model.At(m => m.SellOneCommand), Place.UpperLeft(690, 744, 360, 104)),
                    ],
                },
                Parts.Tabs(
                    Parts.CommandTab("AllTab", "全部", Model.At(m => m.EnableAllTab), Model.At(m => m.EnableAllTabCommand)),
                    Parts.CommandTab("FragmentTab", "材料", Model.At(m => m.EnableFragmentTab), Model.At(m => m.EnableFragmentTabCommand)),
                    Parts.CommandTab("PropTab", "道具", Model.At(m => m.EnablePropTab), Model.At(m => m.EnablePropTabCommand)),
                    Parts.CommandTab("EquipmentTab", "兵器", Model.At(m => m.EnableEquipmentTab), Model.At(m => m.EnableEquipmentTabCommand)))),
            Sale(),
        ],
    };

    private static WeaponSlot GradeOf(string? itemID)
    {
        if (itemID is null) return WeaponSlot.C;
        var data = GameDataSet.Instance;
        return data.fragmentItemDataDictionary.GetValueOrDefault(itemID)?.Grade
            ?? data.WeaponItemDataDictionary.GetValueOrDefault(itemID)?.Grade ?? WeaponSlot.C;
    }

    /// <summary>What is looked at, and how many there are.</summary>
    private static Panel About() => new("About")
    {
        Skin = Skin.Dark,
        Radius = 40,
        Place = Place.At(0, 0, 60, 40, 668, 164),
        Visible = Model.At(m => m.SelectedItem).As(static entry => entry is not null),
        Children =
        [
            new Picture("Grade")
            {
                Sprite = Model.At(m => m.SelectedItem).As(static entry => PlayerCharacter.GetGradeIconName(GradeOf((entry as IItem)?.ItemID))),
                Place = Place.UpperLeft(16, 30, 118, 92),
            },
            new Label("Name") { Text = Model.At(m => m.SelectedBagItemInfo.Name), Size = 52, Align = TextAlign.Left, Place = Place.UpperLeft(148, 8, 330, 68) },
            new Label("Count")
            {
                Text = Model.At(m => m.SelectedItem!.Count, "有{0}个"), Size = 42, Ink = Ink.Gold,
                Align = TextAlign.Right, Place = Place.UpperLeft(470, 12, 176, 62),
            },
            new Label("Text")
            {
                Text = Model.At(m => m.SelectedBagItemInfo.BagDesc), Size = 31,
                Align = TextAlign.TopLeft, Wraps = true, Place = Place.UpperLeft(148, 78, 500, 82),
            },
        ],
    };

    private static ScrollView Things(string name, SourcePath items, SourcePath visible, Func<Widget> cell) => new(name)
    {
        Visible = visible,
        Place = Place.UpperLeft(62, 72, 962, TrayHeight),
        Children =
        [
            new Panel("Case")
            {
                Place = Place.Top(TrayHeight),
                Components = [new GrowWith { part = "Things", least = TrayHeight }],
                Children =
                [
                    new Grid("Places")
                    {
                        CellSize = new(Cell), Spacing = Gap, Padding = 20, Children = [.. Enumerable.Range(0, Places).Select(static _ => Slot())],
                    },
                    new Grid("Things")
                    {
                        Items = items, Cell = cell, CellSize = new(Cell), Spacing = Gap, Padding = 20, Hugs = true, Place = Place.Top(TrayHeight),
                    },
                ],
            },
        ],
    };

    private static Picture Slot() => new("Slot") { Sprite = "Ui_Slot" };

    private static Button Thing() => AnyThing(Skin.Gold, new Label("Count")
    {
        Text = Entry.At(m => m.Count), Size = 36, Align = TextAlign.Right, Place = Place.UpperLeft(10, 92, 122, 46),
    });

    private static Button WeaponThing() => AnyThing(Skin.Gold, new Panel("Locked")
    {
        Skin = Skin.Dark, Radius = 20, Visible = Weapon.At(m => m.IsOwned).Is(false), Place = Place.Fill(6, 6, 6, 6),
        Children = [new Picture("Lock") { Sprite = "Ui_Lock", Place = Place.Center(70, 70) }],
    });

    private static Button AnyThing(Skin chosen, Widget onTop) => new("Thing")
    {
        Click = Entry.At(m => m.ClickCommand),
        Components = [new ChosenFrame()],
        Children =
        [
            new Panel("Chosen") { Skin = chosen, Radius = 32, Visible = false, Place = Place.Fill(-9, -9, -9, -9) },
            Slot(),
            new Picture("Frame") { Sprite = Item.At(m => m.ItemID).As(static id => RewardItemModel.FrameOf(GradeOf(id))), Place = Place.Fill(7, 7, 7, 7) },
            new Picture("Icon") { Sprite = Item.At(m => m.IconName), Place = Place.UpperLeft(16, 10, 110, 110) },
            onTop,
        ],
    };

    private static Label Empty(SourcePath visible) => new("Empty") { Text = "空的", Size = 54, Visible = visible, Place = Place.UpperLeft(24, 300, 1038, 90) };

    /// <summary>How many to sell, and what they bring.</summary>
    private static Panel Sale() => new("Sale")
    {
        Visible = Model.At(m => m.EnableSellContent),
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                "卖多少",
                Model.At(m => m.ExitBagItemSellCommand),
                Place.Center(900, 690),
                new Picture("Slot") { Sprite = "Ui_Slot", Place = Place.UpperLeft(36, 20, 230, 230) },
                new Picture("Icon") { Sprite = Model.At(m => m.SelectedBagItemInfo.IconName), Place = Place.UpperLeft(62, 40, 178, 178) },
                new Label("Name")
                {
                    Text = Model.At(m => m.SelectedBagItemInfo.Name), Size = 54, Ink = Ink.Plain,
                    Align = TextAlign.Left, Place = Place.UpperLeft(302, 20, 500, 70),
                },
                new Label("Own")
                {
                    Text = Model.At(m => m.SelectedItem!.Count, "有{0}个"), Size = 36, Ink = Ink.Plain,
                    Align = TextAlign.Left, Place = Place.UpperLeft(302, 92, 170, 60),
                },
                new Label("Each")
                {
                    Text = Model.At(m => m.SelectedItem!.SellPrices, "一个 <quad name=Icon_jinbi /> {0}"),
                    Size = 36, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(472, 92, 340, 60),
                },
                new Label("Text")
                {
                    Text = Model.At(m => m.SelectedBagItemInfo.BagDesc), Size = 32, Ink = Ink.Plain,
                    Align = TextAlign.TopLeft, Wraps = true, Place = Place.UpperLeft(302, 156, 530, 100),
                },
                Parts.Stepper(
                    "Amount", Model.At(m => m.SellBagItemCount), Model.At(m => m.LessCommand),
                    Model.At(m => m.AddSellBagItemCountCommnad), Place.UpperLeft(126, 284, 600, 116)),
                Parts.BuyButton(
                    "ConfirmSell", "卖掉", "Icon_jinbi", Model.At(m => m.SellBagItemPrices, "{0:#,0}"),
                    Model.At(m => m.ConfirmSellItemCommand), Place.UpperLeft(206, 442, 440, 112))),
        ],
    };
}

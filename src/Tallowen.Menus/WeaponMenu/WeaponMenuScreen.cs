namespace Tallowen.Menus.WeaponMenu;

/// <summary>The rack: the hero with his weapon on the left, cards on a shelf, and what the chosen one can do below.</summary>
public sealed class WeaponMenuScreen : ScreenDefinition<WeaponViewModel>
{
    private static readonly Source<WeaponItemModel> Weapon = new();
    private static readonly Source<FightingViewModel> Fight = new(nameof(FightingViewModel));
    private static readonly Source<RedPointManager> Badges = new(nameof(RedPointManager));

    public override string Name => ScreenStates.WeaponPanel;

    public override Widget Build() => new Panel("Weapons")
    {
        Components = [new StageView { shot = StageShots.Weapons }],
        Children =
        [
            Parts.ScreenHead("兵器架", Model.At(m => m.BackCommand)),
            Parts.Power(Fight.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Panel("Mine")
            {
                Visible = Model.At(m => m.IsOwned),
                Children =
                [
                    Parts.NamePlate(
                        Model.At(m => m.GradeImageName), Model.At(m => m.WeaponName), Model.At(m => m.LevelInfo, "{0}级"), Model.At(m => m.LevelShare)),
                ],
            },
            new Panel("ForSale")
            {
                Visible = Model.At(m => m.IsOwned).Is(false),
                Children = [Parts.NamePlate(Model.At(m => m.GradeImageName), Model.At(m => m.WeaponName), Model.At(m => m.PrizeText))],
            },
            Parts.Paper(
                Parts.WidePaperPlace,
                new ScrollView("Rack")
                {
                    Horizontal = true,
                    Place = Place.UpperLeft(10, 8, 1066, 384),
                    Children =
                    [
                        new Row("Cards")
                        {
                            Items = Model.At(m => m.WeaponItemList), ItemsView = Model.At(m => m.CollectionView),
                            Cell = Card, CellSize = Parts.CardSize, Spacing = 18, Padding = 18, Hugs = true,
                            Components = [new SlideIn { from = new(0, 360), seconds = 0.3f }],
                        },
                    ],
                },
                new Picture("Shelf") { Sprite = "Ui_Shelf", KeepsAspect = false, Place = Place.UpperLeft(-12, 376, 1110, 42) },
                Parts.GrowthTile(
                    "Strength", "Ui_Attack", Model.At(m => m.AttackCaption), Model.At(m => m.AttackNow, "{0:0.#}"),
                    Model.At(m => m.NextAttackText), Place.UpperLeft(36, 440, 318, 122)),
                Parts.GrowthTile(
                    "Speed", "Ui_Speed", Model.At(m => m.AttackSpeedCaption), Model.At(m => m.AttackSpeedNow, "{0:0%}"),
                    Model.At(m => m.NextAttackSpeedText), Place.UpperLeft(384, 440, 318, 122)),
                Parts.GrowthTile(
                    "Power", "Ui_Power", Model.At(m => m.FightingCaption), Model.At(m => m.FightingNow),
                    Model.At(m => m.NextFightingText), Place.UpperLeft(732, 440, 318, 122)),
                Attack(),
                HeroParts.Evolving(Evolve()),
                new Panel("ToBuy")
                {
                    Visible = Model.At(m => m.CommandState).Is(RoleViewModel.SelectCommandState.Buy),
                    Children = [Parts.BuyButton(
                        "Buy", "买下", Model.At(m => m.BuyWeaponCurrencyIcon),
                        Model.At(m => m.SelectItem!.BuyWeaponCost, "{0:#,0}"), Model.At(m => m.BuyCommand), Parts.MainPlace)],
                },
                new Panel("ToUpgrade")
                {
                    Visible = Model.At(m => m.CommandState).Is(RoleViewModel.SelectCommandState.Upgrade),
                    Children = [Parts.BuyButton(
                        "Upgrade", "升级", Model.At(m => m.UpgradeCostIconName),
                        Model.At(m => m.SelectItem!.UpgradeCostPrice, "{0:#,0}"), Model.At(m => m.UpgradeCommand), Parts.MainPlace)],
                },
                new Panel("AllReached")
                {
                    Place = Parts.MainPlace, Visible = Model.At(m => m.CommandState).Is(RoleViewModel.SelectCommandState.MaxLevel),
                    Children = [HeroParts.Reached("满级")],
                }),
        ],
    };

    private static Panel Attack() => new("Attack")
    {
        Skin = Skin.Pale,
        Radius = 30,
        Place = Place.UpperLeft(36, 580, 1014, 134),
        Children =
        [
            new Picture("Frame") { Sprite = "BG_icon1_3", Place = Place.UpperLeft(14, 10, 114, 114) },
            new Picture("Icon") { Sprite = Model.At(m => m.AttackIconName), Place = Place.UpperLeft(24, 18, 94, 94) },
            new Label("Name")
            {
                Text = Model.At(m => m.AttackName), Size = 46, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 10, 600, 60),
            },
            new Label("Text")
            {
                Text = Model.At(m => m.AttackDesc), Size = 31, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 70, 700, 48),
            },
            Parts.Action("Preview", "试打", Skin.Violet, Model.At(m => m.AttackPreviewCommand), Place.UpperLeft(862, 20, 132, 92)),
        ],
    };

    /// <summary>The stage of the weapon in his hand; it always opens that one.</summary>
    private static Button Evolve() => new("Evolve")
    {
        Skin = Model.At(m => m.IsOwned).As(static owned => owned ? Skin.Blue : Skin.Grey),
        Radius = 36,
        Click = Model.At(m => m.OpenEvolveCommand),
        Interactable = Model.At(m => m.IsOwned),
        Children =
        [
            new Label("Caption") { Text = "升阶", Size = 46, Align = TextAlign.Left, Place = Place.UpperLeft(30, 6, 120, 88) },
            new Panel("Stars") { Place = Place.UpperLeft(142, 26, 168, 48), Children = [Parts.Steps(Model.At(m => m.StarLevelIndex), 3, 48)] },
            new Panel("Ready") { Visible = Model.At(m => m.IsOwned), Children = [Parts.News(Badges.At(m => m.EvolutionIcon))] },
        ],
    };

    private static Button Card() => new("WeaponCard")
    {
        Click = Weapon.At(m => m.SelectCommand),
        Place = Place.Center(Parts.CardSize.X, Parts.CardSize.Y),
        Children =
        [
            Parts.Card(
                "Card", Weapon.At(m => m.ItemGrade).As(static grade => $"Card_{grade}"),
                Weapon.At(m => m.IconName), Weapon.At(m => m.WeaponName), Weapon.At(m => m.IsSelect),
                Weapon.At(m => m.SelectCommand),
                new Panel("Unowned")
                {
                    Visible = Weapon.At(m => m.IsLock),
                    Children = [Parts.Price(Weapon.At(m => m.BuyWeaponCurrencyIcon), Weapon.At(m => m.BuyWeaponCost, "{0:#,0}"))],
                },
                new Panel("Level") { Visible = Weapon.At(m => m.IsOwnItem), Children = [Parts.Owned(Weapon.At(m => m.Level, "{0}级"))] },
                new Panel("Held") { Visible = Weapon.At(m => m.IsEquiped), Children = [Parts.Owned("拿着")] }),
            new Picture("Own")
            {
                Sprite = Weapon.At(m => m.ExclusiveRoleIconName), Visible = Weapon.At(m => m.IsExclusive), Place = Place.UpperLeft(136, 2, 66, 66),
            },
            Parts.News(Weapon.At(m => m.IsNew)),
        ],
    };
}

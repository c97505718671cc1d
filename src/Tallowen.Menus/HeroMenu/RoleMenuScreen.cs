namespace Tallowen.Menus.HeroMenu;

/// <summary>Backstage: tonight's cast on name tags, and what the chosen one can do.</summary>
public sealed class RoleMenuScreen : ScreenDefinition<RoleViewModel>
{
    private static readonly Source<CharacterItemModel> Hero = new();
    private static readonly Source<FightingViewModel> Fighting = new(nameof(FightingViewModel));

    public override string Name => ScreenStates.RolePanel;

    public override Widget Build() => new Panel("Backstage")
    {
        Components = [new StageView { shot = StageShots.Hero }],
        Children =
        [
            Parts.ScreenHead("后台", Model.At(m => m.BackCommand)),
            Parts.Power(Fighting.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Panel("Says")
            {
                Visible = Model.At(m => m.EnableTalkView),
                Children = [Parts.Bubble("Bubble", Model.At(m => m.PhraseLines), Place.UpperLeft(500, 176, 272, 164), 34)],
            },
            new Panel("Hired")
            {
                Visible = Model.At(m => m.IsUnlock), Children =
                [
                    Parts.NamePlate(
                        Model.At(m => m.GradeImageName), Model.At(m => m.RoleName), Model.At(m => m.LevelInfo, "{0}级"), Model.At(m => m.LevelShare)),
                ],
            },
            new Panel("ForHire")
            {
                Visible = Model.At(m => m.IsUnlock).Is(false), Children = [Parts.NamePlate(Model.At(m => m.GradeImageName), Model.At(m => m.RoleName), "")],
            },
            Parts.Paper(
                Parts.WidePaperPlace,
                new Row("Heroes")
                {
                    Items = Model.At(m => m.CharacterItemList), ItemsView = Model.At(m => m.CollectionView), Cell = NameTag, CellSize = new(198, 238),
                    Spacing = 9, Place = Place.UpperLeft(30, -22, 1030, 238),
                },
                Parts.GrowthTile(
                    "HP", "Icon_heart", Model.At(m => m.HPCaption), Model.At(m => m.HP), Model.At(m => m.NextHPText),
                    Place.UpperLeft(36, 272, 318, 122)),
                Parts.GrowthTile(
                    "Fighting", "Ui_Power", Model.At(m => m.FightingCaption), Model.At(m => m.FightingCapacity), Model.At(m => m.NextFightingText),
                    Place.UpperLeft(384, 272, 318, 122)),
                Parts.GrowthTile(
                    "PowerUp", Model.At(m => m.PowerUpIconName), Model.At(m => m.PowerUpCaption),
                    Model.At(m => m.PowerUpText), Model.At(m => m.NextPowerUpText), Place.UpperLeft(732, 272, 318, 122)),
                Skill(),
                Passive(),
                new Panel("Weapon")
                {
                    Visible = Model.At(m => m.IsUnlock),
                    Children = [HeroParts.Evolving(Parts.Action("Evolve", "兵器升阶", Skin.Blue, Model.At(m => m.EvolutionCommand), Place.Center(330, 100)))],
                },
                Parts.Action("PreviewAttack", "试打", Skin.Violet, Model.At(m => m.AttackPreviewCommand), Place.UpperLeft(397, 750, 132, 92)),
                Main("Buy", RoleViewModel.SelectCommandState.Buy, Model.At(m => m.BuyCharacterCost, "请来 {0}"), Model.At(m => m.BuyCommand)),
                Main("Upgrade", RoleViewModel.SelectCommandState.Upgrade, Model.At(m => m.UpgradeCost, "升级 {0}"), Model.At(m => m.UpgradeCommand)),
                new Panel("MaxLevel")
                {
                    Place = Place.UpperLeft(560, 744, 490, 104), Visible = Model.At(m => m.CommandState)
                        .Is(RoleViewModel.SelectCommandState.MaxLevel), Children = [HeroParts.Reached("满级")],
                },
                new Picture("Rail") { Sprite = "Ui_Rail", KeepsAspect = false, Place = Place.UpperLeft(-8, -30, 1102, 34) }),
        ],
    };

    /// <summary>Golden for the chosen one, grey with a price for who isn't hired yet, ticked for who is on stage.</summary>
    private static Button NameTag() => new("Hero")
    {
        Click = Hero.At(m => m.SelectCommand),
        Components = [new HangIn()],
        Children =
        [
            new Picture("Tag") { Sprite = Hero.At(m => m.IsLock).As(static isLocked => isLocked ? "Ui_TagOff" : "Ui_Tag"), KeepsAspect = false },
            Face(Hero.At(m => m.IsLock).As(HeroParts.Dimmed)),
            new Panel("Chosen")
            {
                Visible = Hero.At(m => m.IsSelect),
                Children = [new Picture("Lit") { Sprite = "Ui_TagOn", KeepsAspect = false }, Face(Color.White)],
            },
            new Label("Name") { Text = Hero.At(m => m.Name), Size = 36, Place = Place.UpperLeft(0, 172, 198, 50) },
            new Picture("Tick") { Sprite = "Ui_Tick", Visible = Hero.At(m => m.IsEquiped), Place = Place.UpperLeft(142, 128, 54, 54) },
            new Panel("Locked")
            {
                Visible = Hero.At(m => m.IsLock),
                Children =
                [
                    new Picture("Lock") { Sprite = "Ui_Lock", Place = Place.UpperLeft(138, 104, 56, 56) },
                    new Panel("Foot")
                    {
                        Place = Place.UpperLeft(14, 222, 170, 50),
                        Children = [Parts.Price(Hero.At(m => m.BuyCharacterIconName), Hero.At(m => m.BuyCostPrice, "{0:#,0}"))],
                    },
                ],
            },
            new Panel("IsNew") { Visible = Hero.At(m => m.IsNew), Children = [Parts.Tag("新", Skin.Pink, Place.UpperLeft(-6, 30, 58, 44), 8)] },
        ],
    };

    private static Picture Face(Bound<Color> color) =>
        new("Face") { Sprite = Hero.At(m => m.IconName), Color = color, Place = Place.UpperLeft(32, 44, 134, 134) };

    private static Panel Skill() => new("Skill")
    {
        Skin = Skin.Pale,
        Radius = 30,
        Place = Place.UpperLeft(36, 412, 1014, 182),
        Children =
        [
            new Picture("Frame") { Sprite = "BG_icon1_3", Place = Place.UpperLeft(16, 14, 154, 154) },
            new Picture("Icon") { Sprite = Model.At(m => m.SkillIcon), Place = Place.UpperLeft(27, 24, 132, 132) },
            HeroParts.Heading("Title", Model.At(m => m.SkillName), "绝活", Skin.Violet, Place.UpperLeft(196, 8, 640, 60), 46),
            new Label("Text")
            {
                Text = Model.At(m => m.SkillDesc), Size = 31, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(196, 64, 660, 48),
            },
            new Label("CoolDown")
            {
                Text = Model.At(m => m.CoolDownText), Size = 36, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(196, 116, 330, 54),
            },
            new Label("Attack")
            {
                Text = Model.At(m => m.SkillAttackText), Size = 36, Ink = Ink.Plain, Align = TextAlign.Left,
                Place = Place.UpperLeft(540, 116, 330, 54),
            },
            Parts.Action("Preview", "试演", Skin.Violet, Model.At(m => m.SkillPreviewCommand), Place.UpperLeft(862, 44, 132, 92)),
        ],
    };

    private static Panel Passive() => new("Passive")
    {
        Skin = Skin.Pale,
        Radius = 30,
        Place = Place.UpperLeft(36, 610, 1014, 112),
        Children =
        [
            new Picture("Icon") { Sprite = Model.At(m => m.PassivitySkillIconName), Place = Place.UpperLeft(40, 2, 106, 106) },
            HeroParts.Heading("Title", Model.At(m => m.PassivitySkillName), "天生", Skin.Blue, Place.UpperLeft(196, 4, 780, 56), 40),
            new Label("Text")
            {
                Text = Model.At(m => m.PassivitySkillDesc), Size = 31, Ink = Ink.Plain, Align = TextAlign.Left,
                Place = Place.UpperLeft(196, 56, 790, 48),
            },
        ],
    };

    private static Panel Main(string name, RoleViewModel.SelectCommandState state, Bound<string> caption, SourcePath click) => new(name + "State")
    {
        Place = Place.UpperLeft(560, 744, 490, 104), Visible = Model.At(m => m.CommandState).Is(state), Children = [HeroParts.Gold(name, caption, click, 490)],
    };
}

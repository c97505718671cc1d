using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.WeaponMenu;

/// <summary>The weapon now and after its next stage, and a type case with the materials for it.</summary>
public sealed class WeaponEvolveScreen : ScreenDefinition<WeaponEvolveViewModel>
{
    private static readonly Source<EvolveFragmentItemModel> Piece = new();
    private static readonly Source<FightingViewModel> Fight = new(nameof(FightingViewModel));

    public override string Name => ScreenStates.WeaponEvolvePanel;

    public override Widget Build() => new Panel("Evolve")
    {
        Components = [new StageView { shot = StageShots.Evolve }],
        Children =
        [
            Parts.ScreenHead("兵器升阶", Model.At(m => m.CloseEvolutionCommand)),
            Parts.Power(Fight.At(m => m.TotalFighting)),
            Parts.TopBar(),
            new Picture("ToNext") { Sprite = "Ui_ToNext", Place = Place.UpperLeft(338, 420, 110, 110), Visible = Model.At(m => m.IsMaxStarLevel).Is(false) },
            new Picture("Flash")
            {
                Sprite = "Ui_Glow", Place = Place.UpperLeft(-160, -160, 1200, 1200),
                Components = [new Flash { cue = Model.At(m => m.UpgradeFxEvent), duration = 0.7f }],
            },
            HeroParts.About(Model.At(m => m.GradeImageName), Model.At(m => m.WeaponName), Model.At(m => m.WeaponDesc)),
            Parts.Paper(
                Parts.WidePaperPlace,
                Stage(
                    "Now", Skin.Pale, "BG_icon1_3", Ink.Plain, Model.At(m => m.StarLevelIndex),
                    Model.At(m => m.AttackIconName), Model.At(m => m.CurrentAttackName),
                    Model.At(m => m.AttackDesc), Model.At(m => m.WholeAttack, "{0:0.#}"), Model.At(m => m.CurrentAttackPreview), 36),
                new Panel("Next")
                {
                    Visible = Model.At(m => m.IsMaxStarLevel).Is(false),
                    Children =
                    [
                        new Picture("Arrow") { Sprite = "Ui_ToNext", Place = Place.UpperLeft(498, 190, 90, 90) },
                        Stage(
                            "After", Skin.Now, "BG_icon1_6", Ink.Gold, Model.At(m => m.NextStarLevelIndex),
                            Model.At(m => m.NextAttackIconName), Model.At(m => m.NextAttackName),
                            Model.At(m => m.NextAttackDesc), Model.At(m => m.NextWholeAttack, "{0:0.#}"), Model.At(m => m.NextAttackPreview), 576),
                        new Picture("Tray") { Sprite = "Ui_Tray", KeepsAspect = false, Place = Place.UpperLeft(36, 448, 1014, 264) },
                        new Row("Materials")
                        {
                            Items = Model.At(m => m.FragmentsContainer), Cell = Material,
                            CellSize = new(470, 190), Spacing = 12, Place = Place.UpperLeft(78, 484, 952, 190),
                        },
                        new Panel("Enough")
                        {
                            Visible = Model.At(m => m.MissingPieces).Is(0),
                            Children =
                            [
                                new Picture("Tick") { Sprite = "Ui_Tick", Place = Place.UpperLeft(36, 762, 66, 66) },
                                new Label("Text")
                                {
                                    Text = "材料齐了", Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(108, 764, 400, 64),
                                },
                            ],
                        },
                        new Label("Missing")
                        {
                            Text = Model.At(m => m.MissingPieces, "还差{0}个"), Size = 42, Ink = Ink.Red, Align = TextAlign.Left,
                            Visible = Model.At(m => m.MissingPieces).As(static count => count > 0), Place = Place.UpperLeft(44, 764, 460, 64),
                        },
                        Parts.BuyButton(
                            "EvolveWeapon", "升阶", Model.At(m => m.EvolveBtnCostIconName),
                            Model.At(m => m.EvolveCost, "{0:#,0}"), Model.At(m => m.EvolveCommand),
                            Parts.MainPlace, Model.At(m => m.MissingPieces).As(static count => count > 0 ? Skin.Grey : Skin.Gold)),
                    ],
                },
                new Panel("AllReached") { Place = Parts.MainPlace, Visible = Model.At(m => m.IsMaxStarLevel), Children = [HeroParts.Reached("最高一阶")] }),
        ],
    };

    private static Panel Stage(
        string name, Skin skin, string frame, Ink ink, SourcePath<int> stars, SourcePath icon,
        SourcePath title, SourcePath text, SourcePath attack, SourcePath preview, float x) => new(name)
    {
        Skin = skin,
        Radius = 36,
        Place = Place.UpperLeft(x, 36, 474, 388),
        Components = [new PopBinder { path = Model.At(m => m.UpgradeFxEvent) }],
        Children =
        [
            new Panel("Stars") { Place = Place.UpperLeft(28, 22, 190, 46), Children = [Parts.Steps(stars, 3, 46)] },
            new Label("Caption") { Text = "威力", Size = 36, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(232, 18, 90, 56) },
            new Label("Strength") { Text = attack, Size = 64, Ink = ink, Align = TextAlign.Right, Place = Place.UpperLeft(318, 8, 130, 74) },
            new Picture("Frame") { Sprite = frame, Place = Place.UpperLeft(24, 98, 150, 150) },
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(36, 108, 126, 126) },
            new Label("Title") { Text = title, Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(190, 100, 270, 60) },
            Parts.Action("Preview" + name, "试打", Skin.Violet, preview, Place.UpperLeft(190, 168, 150, 76)),
            new Label("Text") { Text = text, Size = 34, Ink = Ink.Plain, Align = TextAlign.TopLeft, Wraps = true, Place = Place.UpperLeft(28, 268, 424, 110) },
        ],
    };

    /// <summary>Plain red and green can't be read there.</summary>
    private static string OnWood(string? text) =>
        (text ?? "").Replace("=red", "=#FF9A9A", StringComparison.Ordinal).Replace("=green", "=#9CFF7A", StringComparison.Ordinal);

    private static Button Material() => new("Material")
    {
        Click = Piece.At(m => m.SearchCommand),
        Children =
        [
            new Panel("Leaving")
            {
                Place = Place.UpperLeft(14, 10, 162, 162),
                Components = [Parts.Flight(Model.At(m => m.PiecesFlyEvent), Piece.At(m => m.IconName), TargetType.Player, 5)],
            },
            new Picture("Slot") { Sprite = "Ui_Slot", Place = Place.UpperLeft(0, 0, 190, 190) },
            new Picture("Icon") { Sprite = Piece.At(m => m.IconName), Place = Place.UpperLeft(14, 10, 162, 162) },
            new Label("Name") { Text = Piece.At(m => m.Name), Size = 42, Align = TextAlign.Left, Place = Place.UpperLeft(212, 22, 246, 60) },
            new Label("Count")
            {
                Text = Piece.At(m => m.PriceDescription).As(OnWood), Size = 58, Align = TextAlign.Left, Place = Place.UpperLeft(212, 84, 246, 76),
            },
        ],
    };
}

namespace Tallowen.Menus.Results;

/// <summary>What the serial brought: the score passes the old best, the seal falls, the rewards turn over one by one.</summary>
public sealed class EndlessStatisticScreen : ScreenDefinition<EndlessStatisticViewModel>
{
    public const string PanelName = "EndlessStatisticPanel";

    private const float CardSize = 153;

    public override string Name => PanelName;

    public override IReadOnlyList<string> Scenes => [EndlessStatisticScene.SceneName];

    /// <summary>As if a good run had just ended.</summary>
    public override void Try()
    {
        GameDataManager.GetInstance().statisticData = new()
        {
            levelModel = GameLevelModeType.EndlessMode, score = 78_450, scoreScale = 1, coinCount = 486,
            coinScale = 1.1f, treasureBoxCount = 2, dogFoodCount = 6, diamondCount = 1,
        };
        Scene.Find<EndlessStatisticViewModel>()?.OnEnded(LevelResult.Success, new() { FixedRewards = [new(ItemType.Fragment, "PetFood_Small", 2)] });
    }

    public override Widget Build() => new Panel("Results")
    {
        Components = [new StageView { shot = StageShots.Runner }],
        Children =
        [
            Parts.ScreenHead("长篇连载", Model.At(m => m.AgainChallengeCommand)),
            Parts.Purse(),
            new Panel("Paper")
            {
                Skin = Skin.Cream,
                Radius = 51,
                Place = Place.At(1, 1, -51, -177, 1000, 660),
                Components = [new SlideIn { from = new(200, 0) }],
                Children =
                [
                    new Label("Title")
                    {
                        Text = Model.At(m => m.Told), Size = 42, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(48, 36, 340, 60),
                    },
                    new Label("Best")
                    {
                        Text = Model.At(m => m.LastBestScore, "上次最好 {0:#,0}"), Size = 39, Ink = Ink.Quiet,
                        Align = TextAlign.Left, Place = Place.UpperLeft(408, 36, 312, 60),
                    },
                    new Label("Score")
                    {
                        Text = Model.At(m => m.Score, "{0:#,0}"), Size = 156, Ink = Ink.Gold.Thin,
                        Align = TextAlign.Left, Place = Place.UpperLeft(48, 93, 700, 186),
                    },
                    ResultParts.Record(Place.At(1, 1, -48, -42, 216, 204), Model.At(m => m.IsBestScore)),
                    ResultParts.Figure(
                        "Coins", "Icon_jinbi", "赏钱", Model.At(m => m.Coin, "{0:#,0}"),
                        Place.UpperLeft(48, 306, 435, 117), Model.At(m => m.CoinBonus)),
                    ResultParts.Figure("Boxes", "Icon_baoxiang_2", "道具箱", Model.At(m => m.TreasureBoxCount), Place.UpperLeft(516, 306, 435, 117)),
                    new Label("FullShelf")
                    {
                        Text = Model.At(m => m.FullShelf), Size = 33, Ink = Ink.Red, Align = TextAlign.Right, Place = Place.UpperLeft(681, 357, 252, 54),
                    },
                    new Panel("Things") { Visible = Model.At(m => m.ShowScaleItems), Children = [Cards()] },
                    new Label("Nothing")
                    {
                        Text = "这回没有别的赏，下回再说。", Size = 42, Ink = Ink.Quiet, Visible = Model.At(m => m.IsRewardEmpty), Place = Place.Bottom(156, 51),
                    },
                ],
            },
            Parts.Action("Role", "换伙计", Skin.Blue, Model.At(m => m.RoleCommand), Place.At(1, 0, -759, 60, 216, 111)),
            Parts.Action("Home", "回茶馆", Skin.Violet, Model.At(m => m.AgainChallengeCommand), Place.At(1, 0, -516, 60, 216, 111)),
            Parts.MainButton("Again", "再来一回", Place.At(1, 0, -51, 42, 435, 150), Model.At(m => m.ContinueCommand)),
        ],
    };

    /// <summary>They lie face down and turn over one after another.</summary>
    private static Panel Cards() => ResultParts.Cells("Rewards", Model.At(m => m.RewardList), Model.At(m => m.RewardList.Count), CardSize, Place.Bottom(
        156, 51), static size => new Panel("Card")
    {
        Children =
        [
            new Panel("Front") { Alpha = 1, Components = [new Pop { onAppear = true }], Children = [Parts.RewardCell(size)] },
            new Picture("Back")
            {
                Sprite = "Ui_GiftBack", Place = Place.Center(size * 0.66f, size * 1.12f), Components = [new FlipRewardItem { step = 0.15f }],
            },
        ],
    });
}

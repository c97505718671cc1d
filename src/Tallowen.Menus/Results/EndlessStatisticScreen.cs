namespace Tallowen.Menus.Results;

/// <summary>What the serial brought: the score passes the old best, the seal falls, the rewards turn over one by one.</summary>
public sealed class EndlessStatisticScreen : ScreenDefinition<EndlessStatisticViewModel>
{
    public const string PanelName = "EndlessStatisticPanel";

    public override string Name => PanelName;

    public override IReadOnlyList<string> Scenes => [EndlessStatisticScene.SceneName];

    public override Widget Build() => new Picture("Results")
    {
        Texture = new Texture(Parts.BackdropLeft),
        Children =
        [
            new Picture("Hero") { Sprite = Model.At(m => m.HeroSticker), Place = Place.UpperLeft(60, 210, 750, 750), Components = [new SlideIn { from = new(-200, 0), seconds = 0.35f }] },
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
                    new Label("Title") { Text = "这回讲了", Size = 42, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(48, 36, 400, 60) },
                    new Label("Best") { Text = Model.At(m => m.LastBestScore, "上次最好 {0:#,0}"), Size = 39, Ink = Ink.Quiet, Align = TextAlign.Right, Place = Place.At(1, 1, -48, -36, 420, 60) },
                    new Label("Score") { Text = Model.At(m => m.Score, "{0:#,0}"), Size = 156, Ink = Ink.Gold.Thin, Align = TextAlign.Left, Place = Place.UpperLeft(48, 93, 700, 186) },
                    Parts.Stamp("新纪录！", Place.At(1, 1, -48, -120, 270, 112), 12, Model.At(m => m.IsBestScore)),
                    Parts.FigureBox("Coins", "Icon_jinbi", "赏钱", Model.At(m => m.Coin, "{0:#,0}"), Place.UpperLeft(48, 306, 435, 117)),
                    Parts.FigureBox("Boxes", "Icon_baoxiang_2", "道具箱", Model.At(m => m.TreasureBoxCount), Place.UpperLeft(516, 306, 435, 117)),
                    Parts.RewardRow("Rewards", Model.At(m => m.RewardList), 153, Place.Bottom(156, 51), 0.5f),
                    new Label("Nothing") { Text = "这回空着手回来，下回再说。", Size = 42, Ink = Ink.Quiet, Visible = Model.At(m => m.IsRewardEmpty), Place = Place.Bottom(156, 51) },
                ],
            },
            Parts.Action("Role", "换伙计", Skin.Blue, Model.At(m => m.RoleCommand), Place.At(1, 0, -759, 60, 216, 111)),
            Parts.Action("Home", "回茶馆", Skin.Violet, Model.At(m => m.AgainChallengeCommand), Place.At(1, 0, -516, 60, 216, 111)),
            Parts.MainButton("Again", "再来一回", Place.At(1, 0, -51, 42, 435, 150), Model.At(m => m.ContinueCommand)),
        ],
    };
}

namespace Tallowen.Menus.TimeBoxes;

/// <summary>The goose explains the rules of something, and if there are any, its rewards.</summary>
public sealed class RuleBox : ScreenDefinition<RuleViewModel>
{
    public override string Name => ScreenStates.RuleMessageBox;

    public override void Try() =>
        RuleViewModel.Instance?.PopRuleMessageBox(GameDataSet.GetHintText("Ladder_RuleExplain"), GameDataSet.GetHintText("Ladder_RewardExplain"));

    public override Widget Build() => new Panel("Rules")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Size")
            {
                Place = Place.Center(1200, 700, y: -30),
                Components = [new GrowWith { part = "Window/Content/Halves", extra = 158 }],
                Children =
                [
                    Parts.ClosableWindow(
                        "Window",
                        Model.At(m => m.IsDoubleDesc).As(static hasRewards => hasRewards ? "说书榜的规矩" : "箱子的规矩"),
                        Model.At(m => m.ExitCommnad),
                        Place.Fill(),
                        new Column("Halves")
                        {
                            Spacing = 22,
                            Hugs = true,
                            Place = Place.UpperLeft(10, 10, 1132, 280),
                            Children =
                            [
                                new Panel("Rule")
                                {
                                    Skin = Skin.Cream,
                                    Radius = 30,
                                    Place = Place.Center(1132, 280),
                                    Components = [new GrowWith { part = "Text", extra = 68, least = 280 }],
                                    Children =
                                    [
                                        new Picture("Goose") { Sprite = "Icon_PET_Goose", Place = Place.UpperLeft(888, 24, 244, 244) },
                                        Text(Model.At(m => m.RuleDescription), Place.UpperLeft(40, 34, 850, 212)),
                                    ],
                                },
                                new Panel("Reward")
                                {
                                    Skin = Skin.Now,
                                    Radius = 30,
                                    Visible = Model.At(m => m.IsDoubleDesc),
                                    Place = Place.Center(1132, 250),
                                    Components = [new GrowWith { part = "Text", extra = 140, least = 250 }],
                                    Children =
                                    [
                                        new Picture("Cup") { Sprite = "Icon_jiangbei_3", Place = Place.UpperLeft(30, 26, 196, 196) },
                                        new Label("Title")
                                        {
                                            Text = "奖赏", Size = 50, Ink = Ink.Gold, Align = TextAlign.Left,
                                            Place = Place.UpperLeft(256, 34, 400, 64),
                                        },
                                        Text(Model.At(m => m.RewardDescription), Place.UpperLeft(258, 114, 850, 110)),
                                    ],
                                },
                            ],
                        }),
                ],
            },
        ],
    };

    private static Label Text(SourcePath text, Place place) =>
        new("Text") { Text = text, Size = 42, Ink = Ink.Brown, Align = TextAlign.TopLeft, Wraps = true, Hugs = true, Place = place };
}

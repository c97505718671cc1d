namespace Tallowen.Menus.Missions;

/// <summary>Famous scenes: a card for each achievement with its levels, and the chest that comes next.</summary>
public sealed class AchievementScreen : ScreenDefinition<AchivementViewModel>
{
    private static readonly Source<AchievementMissionItemModel> Mission = new();

    public override string Name => ScreenStates.AchievementPanel;

    public override Widget Build() => new Panel("Achievements")
    {
        Components = [new StageView { shot = StageShots.Achievements }],
        Children =
        [
            Parts.ScreenHead("名场面", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            MissionScreen.Points("积分", "Ui_Star", Model.At(m => m.TaskValue), Model.At(m => m.ActivityProgress), Model.At(m => m.Chests)),
            new Panel("Next")
            {
                Skin = Skin.Cream,
                Radius = 27,
                Place = Place.UpperLeft(300, 672, 474, 117),
                Children =
                [
                    new Label("Target")
                    {
                        Text = Model.At(m => m.TaskDesc), Size = 36, Ink = Ink.Brown, Align = TextAlign.Left,
                        Visible = Model.At(m => m.IsClaimedReward).Is(false), Place = Place.Fill(24, 6, 114, 0),
                    },
                    new Label("Taken")
                    {
                        Text = "这份领过了，碗都洗了。", Size = 36, Ink = Ink.Brown,
                        Visible = Model.At(m => m.IsClaimedReward), Place = Place.Fill(18, 6, 18, 0),
                    },
                    Parts.RewardRow("Rewards", Model.At(m => m.RewardList), 96, Place.At(1, 0.5f, -9, 0, 210, 96), 1),
                ],
            },
            Parts.Paper(
                Parts.TallPaperPlace,
                new ScrollView("Cards")
                {
                    Place = Place.Fill(30, 138, 30, 24),
                    Children = [new Grid("Rows")
                    {
                        Items = Model.At(m => m.AchievementList), Cell = Card,
                        CellSize = new(456, 214), Spacing = 18, Hugs = true, Place = Place.Top(742),
                    }],
                },
                MissionScreen.ClaimAll(Model.At(m => m.GetAllRewardCommand), Model.At(m => m.CanClaimAny))),
        ],
    };

    private static Panel Card() => new("Achievement")
    {
        Skin = Skin.Cream,
        Radius = 27,
        Children =
        [
            Head(Skin.Green, Mission.At(m => m.IsDone)),
            Head(Skin.Violet, Mission.At(m => m.IsDone).Is(false)),
            new Label("Name") { Text = Mission.At(m => m.ItemName), Size = 36, Align = TextAlign.Left, Place = Place.UpperLeft(21, 5, 270, 50) },
            new Panel("Levels") { Place = Place.UpperLeft(285, 12, 160, 38), Children = [Parts.Stars(Mission.At(m => m.Level), 39, 4)] },
            new Picture("Icon") { Sprite = Mission.At(m => m.TypeIcon), Place = Place.UpperLeft(9, 78, 108, 108) },
            new Label("Text")
            {
                Text = Mission.At(m => m.ItemDesc), Size = 31, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(123, 66, 324, 46),
            },
            new Panel("Way")
            {
                Visible = Mission.At(m => m.IsDone).Is(false),
                Children =
                [
                    Parts.NumberBar("Progress", Mission.At(m => m.Progress), Mission.At(m => m.CurrentProgressFormatDesc), Place.UpperLeft(123, 135, 201, 42)),
                    new Button("Go") { Click = Mission.At(m => m.GoToTaskMenu) },
                ],
            },
            Parts.RewardRow("Rewards", Mission.At(m => m.AwardList), 96, Place.UpperLeft(342, 109, 96, 96)),
            MissionScreen.Claim(Mission, Place.UpperLeft(123, 118, 195, 81)),
        ],
    };

    private static Panel Head(Skin skin, SourcePath visible) => new("Head") { Skin = skin, Radius = 27, Visible = visible, Place = Place.Top(62) };
}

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
                Visible = Model.At(m => m.IsClaimedReward).Is(false),
                Place = Place.UpperLeft(300, 672, 474, 117),
                Children =
                [
                    new Label("Target") { Text = Model.At(m => m.TaskDesc), Size = 36, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.Fill(24, 6, 114, 0) },
                    Parts.RewardRow("Rewards", Model.At(m => m.RewardList), 96, Place.At(1, 0.5f, -9, 0, 210, 96), 1),
                ],
            },
            Parts.Paper(
                Parts.TallPaperPlace,
                new ListView("Rows") { Items = Model.At(m => m.AchievementList), Cell = Row, CellSize = 129, Spacing = 15, Place = Place.Fill(30, 138, 30, 30) },
                Parts.Action("ClaimAll", "全部收下", Skin.Gold, Model.At(m => m.GetAllRewardCommand), Place.At(1, 0, -30, 18, 345, 105))),
        ],
    };

    private static Panel Row() => new("Achievement")
    {
        Skin = Skin.Cream,
        Radius = 27,
        Children =
        [
            new Panel("Ready") { Skin = Skin.Now, Radius = 27, Visible = Mission.At(m => m.IsDone) },
            new Label("Name") { Text = Mission.At(m => m.ItemName), Size = 39, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(33, 6, 300, 54) },
            new Panel("Levels") { Place = Place.UpperLeft(336, 12, 180, 42), Children = [Parts.Steps(Mission.At(m => m.NestMissionMsg.Level), 4, 33)] },
            new Label("Text") { Text = Mission.At(m => m.ItemDesc), Size = 31, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(33, 51, 480, 42) },
            Parts.NumberBar("Progress", Mission.At(m => m.Progress), Mission.At(m => m.CurrentProgressFormatDesc), Place.UpperLeft(33, 90, 450, 33)),
            Parts.RewardRow("Rewards", Mission.At(m => m.AwardList), 96, Place.At(1, 0.5f, -228, 0, 120, 96), 1),
            .. MissionScreen.Buttons(Mission, Place.At(1, 0.5f, -18, 3, 195, 81)),
        ],
    };
}

/*
 * Lays out the ladder screen: a medal on a stage, the player's group and rank on the left, and a
 * paper with two tabbed pages on the right. Build makes the frame and calls Leaderboard and Climb,
 * so both pages exist at once; EnableLeaderboard and EnableLadderUp, two opposite views of one
 * value in LadderViewModel, decide which is seen. Row and Amount build the cells of the lists and
 * bind to the list's item, while the rest reads the screen's model or the player. When offline,
 * the rank plates hide and the empty page tells the reason.
 */
namespace Tallowen.Menus.Ladder;

/// <summary>A medal on the podium; beside it the best fifty of its step, or how to climb to the next.</summary>
public sealed class LadderScreen : ScreenDefinition<LadderViewModel>
{
    /// <summary>
    /// Shared by both tabs made in Wide, which puts them in one group. The view model keeps the two
    /// bound values opposite as well, so a third tab would need more than this name: EnableLadderUp
    /// can tell only two pages apart.
    /// </summary>
    private const string Tabs = "ladder";

    /// <summary>
    /// The hero is turned off because the stage belongs to the medal, which MedalOnStage brings in
    /// beside the StageView in Build.
    /// </summary>
    private static readonly StageShot Shot = new() { Backdrop = Backdrops.PlainLeft, Eye = new(1.62f, 1.5f, -6.6f), Lower = 0.124f, ShowsHero = false };
    /// <summary>
    /// Bound by name to the player's own object, since the best score shown in Climb is not among
    /// the properties of LadderViewModel.
    /// </summary>
    private static readonly Source<PlayerCharacter> Player = new(PlayerCharacter.BindingName);
    /// <summary>
    /// Has no name, unlike Player: it is used only in Row, where the model is the entry that the
    /// cell stands for. Binding a cell through Model instead would aim at the screen's model.
    /// </summary>
    private static readonly Source<LeaderboardItemModel> Entry = new();
    /// <summary>
    /// The same for Amount, whose cells stand for the items of TaskReward.
    /// </summary>
    private static readonly Source<RewardItemModel> Reward = new();

    public override string Name => ScreenStates.RankPanel;

    /// <summary>
    /// The three plates on the left share one middle line at 423: 148 + 550/2, 249 + 348/2 and 192
    /// + 462/2. Change a width and its left edge must move by half as much. The rank plate needs a
    /// connection, as ranks come from the server, while the next step's plate depends only on there
    /// being one. On the right the paper reaches down to 162 + 723 = 885, and the main button
    /// starts at 903, which leaves a gap of 18.
    /// </summary>
    public override Widget Build() => new Panel("Ladder")
    {
        Components = [new StageView { shot = Shot }, new MedalOnStage()],
        Children =
        [
            Parts.ScreenHead("说书榜", Model.At(m => m.ExitCommand)),
            Parts.TopBar(),
            new Label("Group") { Text = Model.At(m => m.CurrentLadderName), Size = 87, Ink = Ink.Gold, Place = Place.UpperLeft(148, 138, 550, 120) },
            new Panel("Rank")
            {
                Skin = Skin.Dark,
                Radius = 42,
                Visible = Model.At(m => m.IsDisconnect).Is(false),
                Place = Place.UpperLeft(249, 834, 348, 84),
                Children =
                [
                    new Label("Before") { Text = "第", Size = 38, Place = Place.Fill(36, 8, 250, 2) },
                    new Label("Value") { Text = Model.At(m => m.LadderRank), Size = 63, Ink = Ink.Gold, Place = Place.Fill(84, 6, 84) },
                    new Label("After") { Text = "名", Size = 38, Place = Place.Fill(250, 8, 36, 2) },
                ],
            },
            new Panel("Next")
            {
                Skin = Skin.Dark,
                Radius = 43,
                Visible = Model.At(m => m.HasNextLadder),
                Place = Place.UpperLeft(192, 960, 462, 87),
                Children =
                [
                    new Picture("Medal") { Sprite = Model.At(m => m.NextLadderIcon), Place = Place.UpperLeft(-30, -36, 150, 150) },
                    new Label("Name")
                    {
                        Text = Model.At(m => m.NextLadderName, "下一级 {0}"), Size = 40, Align = TextAlign.Left, Place = Place.Fill(126, 8, 12, 2),
                    },
                ],
            },
            Parts.Paper(
                Place.At(1, 1, -45, -162, 1035, 723),
                Leaderboard(),
                Climb(),
                Parts.Tabs(
                    Wide("Top", "本级前五十", Model.At(m => m.EnableLeaderboard)),
                    Wide("Task", "考题和赏钱", Model.At(m => m.EnableLadderUp)))),
            Parts.Action("Rules", "规矩", Skin.Blue, Model.At(m => m.RuleCommand), Place.At(1, 1, -546, -930, 249, 117)),
            Parts.MainButton("ToEndless", "去连载", Place.At(1, 1, -45, -903, 462, 156), Model.At(m => m.GotoCommand)),
        ],
    };

    /// <summary>
    /// Both uses pass a property that has a setter, so a press can be written back.
    /// EnableLeaderboard stores nothing itself: setting it writes the opposite into EnableLadderUp.
    /// </summary>
    private static Toggle Wide(string name, string caption, SourcePath isOn) =>
        new(name) { Caption = caption, Group = Tabs, IsOn = isOn, Place = Place.Center(255, 81) };

    /// <summary>
    /// The list and the Nobody panel fill the same place, and RankIsEmpty lays the panel there when
    /// there are no entries. Inside it one of two lines shows, by IsDisconnect: not connected, or
    /// nobody on this step yet. The player's own strip takes 24 + 96 = 120, so the inset of 147
    /// keeps the list clear of it by 27. Its width of -66 is twice the list's side inset of 33,
    /// which makes the edges meet. PlainText is set on names here and in Row, since they come from
    /// users and not from the game's texts.
    /// </summary>
    private static Panel Leaderboard() => new("Leaderboard")
    {
        Visible = Model.At(m => m.EnableLeaderboard),
        Children =
        [
            new ListView("Entries") { Items = Model.At(m => m.ItemModelList), Cell = Row, CellSize = 96, Spacing = 9, Place = Place.Fill(33, 147, 33, 54) },
            new Panel("Nobody")
            {
                Visible = Model.At(m => m.RankIsEmpty),
                Place = Place.Fill(33, 147, 33, 54),
                Children =
                [
                    new Picture("Goose") { Sprite = "Icon_PET_Goose", Place = Place.Center(300, 300, y: 60) },
                    new Label("Offline")
                    {
                        Text = "榜单贴在网上，这会儿没连着", Size = 42, Ink = Ink.Quiet,
                        Visible = Model.At(m => m.IsDisconnect), Place = Place.Center(900, 60, y: -150),
                    },
                    new Label("Empty")
                    {
                        Text = "这一级还空着，头名等你来坐", Size = 42, Ink = Ink.Quiet,
                        Visible = Model.At(m => m.IsDisconnect).Is(false), Place = Place.Center(900, 60, y: -150),
                    },
                ],
            },
            new Panel("Self")
            {
                Skin = Skin.Violet,
                Radius = 27,
                Visible = Model.At(m => m.IsDisconnect).Is(false),
                Place = Place.Bottom(96, 24) with { Size = new(-66, 96) },
                Children =
                [
                    new Label("Rank") { Text = Model.At(m => m.LadderRank), Size = 48, Place = Place.At(0, 0.5f, 9, 0, 120, 72) },
                    new Picture("Face") { Sprite = Model.At(m => m.UserIcon), Place = Place.At(0, 0.5f, 129, 6, 105, 105) },
                    new Label("Name")
                    {
                        Text = Model.At(m => m.UserName), PlainText = true, Size = 42,
                        Align = TextAlign.Left, Place = Place.At(0, 0.5f, 249, 0, 435, 66),
                    },
                    new Label("Score")
                    {
                        Text = Model.At(m => m.LadderScore), Size = 46, Ink = Ink.Gold,
                        Align = TextAlign.Right, Place = Place.At(1, 0.5f, -24, 0, 270, 72),
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Rank holds either a number or the name of a cup's sprite, and UseRankCrown decides whether
    /// the picture or the label shows it. The picture passes on only a text that starts with a
    /// letter: "12" becomes "", so no sprite is looked up under a number. As rank[0] is read, Rank
    /// must not be empty. The columns for rank, face, name and score stand at the same offsets and
    /// widths as in the player's own strip, so change both together. The Mine panel comes first so
    /// that its highlight lies behind the rest. Scores are grouped, and 0 still shows as "0".
    /// </summary>
    private static Panel Row() => new("Entry")
    {
        Skin = Skin.Pale,
        Radius = 27,
        Children =
        [
            new Panel("Mine") { Skin = Skin.Now, Radius = 27, Visible = Entry.At(m => m.IsSelf) },
            new Picture("Cup")
            {
                Sprite = Entry.At(m => m.Rank).As(static rank => char.IsLetter(rank[0]) ? rank : ""),
                Visible = Entry.At(m => m.UseRankCrown), Place = Place.At(0, 0.5f, 12, 0, 102, 102),
            },
            new Label("Rank")
            {
                Text = Entry.At(m => m.Rank), Size = 48, Ink = Ink.Plain,
                Visible = Entry.At(m => m.UseRankCrown).Is(false), Place = Place.At(0, 0.5f, 9, 0, 120, 72),
            },
            new Picture("Face") { Sprite = Entry.At(m => m.UserIcon), Place = Place.At(0, 0.5f, 129, 0, 105, 105) },
            new Label("Name")
            {
                Text = Entry.At(m => m.UserName), PlainText = true, Size = 42, Ink = Ink.Plain,
                Align = TextAlign.Left, Place = Place.At(0, 0.5f, 249, 0, 435, 66),
            },
            new Label("Score")
            {
                Text = Entry.At(m => m.Score, "{0:#,0}"), Size = 46, Ink = Ink.Plain,
                Align = TextAlign.Right, Place = Place.At(1, 0.5f, -24, 0, 270, 72),
            },
        ],
    };

    /// <summary>
    /// The two cards share the left edge 36 and the width 963, which leaves 1035 - 999 = 36 on the
    /// right of the paper. The first ends at 66 + 309 = 375 and the second starts at 402, so a
    /// taller first card has to push the second down; that one ends at 687 of 723.
    /// </summary>
    private static Panel Climb() => new("Climb")
    {
        Visible = Model.At(m => m.EnableLadderUp),
        Children =
        [
            new Panel("Exam")
            {
                // Task and Top are opposites on HasNextLadder, so the slip is never blank: below
                // the top it shows goal, rule and rewards, at the top the player's medal and a
                // closing line. The row of rewards is 680 wide, enough for two cells of 285 with
                // 18 between them, 588 in all; a third would need 891.
                Place = Place.UpperLeft(36, 66, 963, 309),
                Children =
                [
                    new Picture("Slip") { Sprite = "Ui_Slip", KeepsAspect = false },
                    new Panel("Task")
                    {
                        Visible = Model.At(m => m.HasNextLadder),
                        Children =
                        [
                            Parts.Stamp("考题", Place.UpperLeft(24, 42, 150, 84), tilt: -6),
                            new Label("Goal")
                            {
                                Text = Model.At(m => m.LadderTaskGoal), Size = 60, Ink = Ink.Plain,
                                Align = TextAlign.Left, Place = Place.UpperLeft(192, 27, 580, 90),
                            },
                            new Label("Rule")
                            {
                                Text = Model.At(m => m.LadderTaskDescription), Size = 36, Ink = Ink.Plain,
                                Align = TextAlign.Left, Place = Place.UpperLeft(192, 114, 580, 54),
                            },
                            new Picture("Icon") { Sprite = Model.At(m => m.TaskIconName), Place = Place.UpperLeft(771, 9, 174, 174) },
                            new Label("When") { Text = "升级时发", Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(54, 204, 180, 60) },
                            new Row("Rewards")
                            {
                                Items = Model.At(m => m.TaskReward), Cell = Amount, CellSize = new(285, 114),
                                Spacing = 18, Place = Place.UpperLeft(246, 177, 680, 114),
                            },
                        ],
                    },
                    new Panel("Top")
                    {
                        Visible = Model.At(m => m.HasNextLadder).Is(false),
                        Children =
                        [
                            new Picture("Medal") { Sprite = Model.At(m => m.CurrentLadderIcon), Place = Place.At(0, 0.5f, 60, 0, 240, 240) },
                            new Label("Word") { Text = "到顶了，上面是房梁", Size = 60, Ink = Ink.Brown, Place = Place.Fill(320, 0, 40) },
                        ],
                    },
                ],
            },
            new Panel("Share")
            {
                Skin = Skin.Pale,
                Radius = 30,
                Place = Place.UpperLeft(36, 402, 963, 285),
                Children =
                [
                    new Label("Text")
                    {
                        // This text changes when offline, but the card stays. Below it the strip
                        // reads from left to right: best score, arrow, and what that score pays.
                        // The score comes from the player and the rewards from LadderRewardList,
                        // which the view model looks up by the same BestScore.
                        Text = Model.At(m => m.LadderAwardDescription), Size = 40, Ink = Ink.Plain,
                        Align = TextAlign.Left, Place = Place.UpperLeft(36, 18, 700, 63),
                    },
                    new Picture("Icon") { Sprite = "Icon_guanka_defen", Place = Place.UpperLeft(30, 93, 156, 156) },
                    new Label("Best")
                    {
                        Text = Player.At(m => m.BestScore, "{0:#,0}"), Size = 69, Ink = Ink.Plain,
                        Align = TextAlign.Left, Place = Place.UpperLeft(189, 126, 300, 96),
                    },
                    new Picture("Arrow") { Sprite = "Ui_Next", Place = Place.UpperLeft(489, 135, 78, 78) },
                    Parts.RewardRow("Rewards", Model.At(m => m.LadderRewardList), 165, Place.UpperLeft(576, 96, 360, 165)),
                ],
            },
        ],
    };

    /// <summary>
    /// A wide cell with the number beside the icon, where Parts.RewardRow serves the other card.
    /// The icon is 114 square, the full height that CellSize gives the row, and the count starts at
    /// 117, so a larger icon would run into the number.
    /// </summary>
    private static Panel Amount() => new("Amount")
    {
        Children =
        [
            new Picture("Icon") { Sprite = Reward.At(m => m.IconName), Place = Place.At(0, 0.5f, 0, 0, 114, 114) },
            new Label("Count")
            {
                Text = Reward.At(m => m.CollectCount).As(Format.Grouped), Size = 48,
                Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.Fill(117, 12),
            },
        ],
    };
}

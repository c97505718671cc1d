/*
 * Lays out the day's missions through bindings: Build reads the whole screen's values through
 * Model, while Row, the template for one list cell, reads a single mission through Mission.
 * Points, ClaimAll and Claim are public and get their paths as arguments, so they depend on no
 * particular screen model. Commands and sorting stay in the view models.
 */
namespace Tallowen.Menus.Missions;

/// <summary>Today's bookmarks: a row for each mission, a chest for every few points.</summary>
public sealed class MissionScreen : ScreenDefinition<MissionViewModel>
{
    /// <summary>
    /// Paths in the row template start here and not at Model, because they lead to members of one
    /// mission and not of the screen.
    /// </summary>
    private static readonly Source<DailyMissionsItemModel> Mission = new();

    public override string Name => ScreenStates.MissionPanel;

    /// <summary>
    /// CanClaimAny only picks the colour of the ClaimAll button, whose click stays bound while it
    /// is grey. A successful reply without rewards then ends in the hint that there is nothing to
    /// claim.
    /// </summary>
    public override Widget Build() => new Panel("Missions")
    {
        Components = [new StageView { shot = StageShots.Missions }],
        Children =
        [
            Parts.ScreenHead("今日书签", Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            Points("书签", "Icon_bookmark", Model.At(m => m.TaskScore), Model.At(m => m.ActivityProgress), Model.At(m => m.Chests)),
            Parts.Paper(
                Parts.PaperPlace,
                new ListView("Rows")
                {
                    Items = Model.At(m => m.DailyMissionsItemList), Cell = Row, CellSize = 114, Spacing = 15, Place = Place.Fill(30, 138, 30, 36),
                },
                new Label("Advice") { Text = "每做完一件，书签就厚一点", Size = 39, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.At(0, 0, 48, 42, 520, 60) },
                ClaimAll(Model.At(m => m.GetAllAwardCommand), Model.At(m => m.CanClaimAny))),
        ],
    };

    /// <summary>Points so far, and the chests along their bar.</summary>
    public static Panel Points(string caption, string icon, SourcePath points, SourcePath<float> progress, SourcePath chests) => new("Points")
    {
        Skin = Skin.Dark,
        Radius = 42,
        Place = Place.UpperLeft(48, 807, 810, 228),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.UpperLeft(36, 48, 96, 96) },
            new Label("Caption") { Text = caption, Size = 34, Place = Place.UpperLeft(24, 6, 120, 45) },
            new Label("Value") { Text = points, Size = 66, Ink = Ink.Gold, Place = Place.UpperLeft(9, 132, 150, 81) },
            Parts.ChestBar("Chests", progress, chests, Place.UpperLeft(180, 126, 570, 36)),
        ],
    };

    /// <summary>Grey while there is nothing to take.</summary>
    public static Button ClaimAll(SourcePath click, SourcePath<bool> canClaim) => new("ClaimAll")
    {
        Skin = canClaim.As(static can => can ? Skin.Gold : Skin.Grey), Radius = 38, Caption = "全部收下",
        CaptionSize = 55, Click = click, Place = Place.At(1, 0, -30, 18, 345, 105), Components = [new KeyStart()],
    };

    /// <summary>Claims what is done, or says that it was.</summary>
    public static Panel Claim<T>(Source<T> row, Place place)
        where T : MissionItemModel => new("Claimable")
        {
            // Two conditions are nested here. The outer one hides everything until the mission is
            // done; inside, IsGetAward chooses between button and stamp. So an unfinished mission
            // shows neither, a done one the button, and a claimed one the stamp.
            Visible = row.At(m => m.IsDone),
            Place = place,
            Children =
            [
                new Panel("Open")
                {
                    // The button takes the full size of the place handed in and the stamp a part
                    // of it: for a row of this screen 195 by 81 against 175.5 by 64.8.
                    Visible = row.At(m => m.IsGetAward).Is(false),
                    Children = [Parts.Action("Claim", "收下", Skin.Green, row.At(m => m.GetAwardCommand), Place.Center(place.Size.X, place.Size.Y))],
                },
                Parts.Stamp("领过了", Place.Center(place.Size.X * 0.9f, place.Size.Y * 0.8f), visible: row.At(m => m.IsGetAward)),
            ],
        };

    /// <summary>
    /// Any state besides Completed and Claimed gets the plain ribbon, so a new state needs no entry
    /// here unless it should look different.
    /// </summary>
    private static string RibbonOf(MissionState state) => state switch
    {
        MissionState.Completed => "Ui_BookmarkGold",
        MissionState.Claimed => "Ui_BookmarkGrey",
        _ => "Ui_Bookmark",
    };

    /// <summary>
    /// Claim and GoOn use the same place at the right edge and opposite conditions on IsDone, so
    /// one of them shows at a time. Move or resize both together.
    /// </summary>
    private static Panel Row() => new("Mission")
    {
        Skin = Mission.At(m => m.State).As(static state => Parts.RowSkin(state == MissionState.Completed, state == MissionState.Claimed)),
        Radius = 27,
        Children =
        [
            new Picture("Ribbon") { Sprite = Mission.At(m => m.State).As(RibbonOf), Place = Place.UpperLeft(6, -3, 42, 96) },
            new Picture("Icon") { Sprite = Mission.At(m => m.TypeIcon), Place = Place.At(0, 0.5f, 48, 0, 90, 90) },
            new Label("Text")
            {
                Text = Mission.At(m => m.ItemDesc), Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(150, 6, 360, 54),
            },
            Parts.NumberBar("Progress", Mission.At(m => m.Progress), Mission.At(m => m.CurrentProgressFormatDesc), Place.UpperLeft(150, 60, 310, 39)),
            Parts.RewardRow("Rewards", Mission.At(m => m.AwardList), 96, Place.At(1, 0.5f, -228, 0, 210, 96), 1),
            Claim(Mission, Place.At(1, 0.5f, -18, 3, 195, 81)),
            new Panel("GoOn")
            {
                Visible = Mission.At(m => m.IsDone).Is(false),
                Children = [Parts.Action("Go", "这就去", Skin.Blue, Mission.At(m => m.GoToTaskMenu), Place.At(1, 0.5f, -18, 3, 195, 81))],
            },
        ],
    };
}

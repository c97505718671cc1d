namespace Tallowen.Menus.Story;

/// <summary>Each volume of the story is an open pop-up book with its episodes along the road; the others lie closed on the table.</summary>
public sealed class GameStoryScreen : ScreenDefinition<LevelNodeViewModel>
{
    /// <summary>From one chest of the strip to the next.</summary>
    private const float ChestStep = 129;

    private static IEnumerable<LevelChapterData> Volumes => GameDataSet.Instance.levelChapterDataDictionary.Values;

    public override string Name => ScreenStates.GameStoryPanel;

    public override bool IsNear => true;

    public override Widget Build() => new Panel("Story")
    {
        Children =
        [
            new Picture("Table") { Color = SoftEdge.Table },
            .. Volumes.Select(Map),
            Parts.ScreenHead(Model.At(m => m.ChapterName), Model.At(m => m.BackCommand)),
            Parts.TopBar(),
            .. Volumes.Select(static volume => StoryParts.Volume(LevelNodeViewModel.PageName(volume.ChapterID), volume.ChapterID)),
            Treasure(),
            Parts.MainButton("ContinueChallenge", Model.At(m => m.WayOn), Place.At(1, 0, -48, 21, 462, 156), Model.At(m => m.PopStartGameCommand)),
        ],
    };

    private static Widget Map(LevelChapterData volume, int index)
    {
        var printer = new CanvasPrinter { data = StoryCanvases.Of(volume.levelIDs.Count) };
        return new Panel($"Map{index + 1}")
        {
            Visible = new Source<PageNodeInfo>(LevelNodeViewModel.PageName(volume.ChapterID)).At(m => m.IsSelect),

            // In a window of another shape the episodes stay on their road.
            Place = Place.Center(StoryRoad.Width, StoryRoad.Height),
            Components = [new Unfold()],
            Children =
            [
                new Picture("Book") { Texture = new Texture(StoryBooks.All[index]) },
                SoftEdge.Left(), SoftEdge.Right(), SoftEdge.Below(), SoftEdge.Above(),
                new ScrollView("Road")
                {
                    Length = StoryRoad.Height,
                    Components = [printer, new CanvasPrinterController { canvasPrinter = printer, chapterIndex = index }],
                },
            ],
        };
    }

    /// <summary>All stars of the volume, and the chest that they open step by step.</summary>
    private static Button Treasure() => new("Treasure")
    {
        Click = Model.At(m => m.OpenDropsCommand),
        Place = Place.At(1, 0, -546, 18, 495, 150),
        Children =
        [
            new Panel("Glass") { Skin = Skin.Dark, Radius = 42 },
            new Bar("Progress") { Value = Model.At(m => m.TreasureShare), Skin = Skin.Gold, Place = Place.UpperLeft(45, 78, ChestStep * 3, 24) },
            new Panel("All")
            {
                Place = Place.UpperLeft(6, 24, 72, 72),
                Children = [new Picture("Star") { Sprite = "Ui_Star" }, Parts.News(Model.At(m => m.ShowRedPoint))],
            },
            new Row("Chests")
            {
                Items = Model.At(m => m.Treasures), Cell = StoryParts.Chest, CellSize = new(ChestStep, 150),
                Place = Place.UpperLeft(45 + (ChestStep / 2), 0, ChestStep * 3, 150),
            },
        ],
    };
}

/*
 * Builds the widget trees of the story map: an episode's node, a treasure along the stars, and a
 * volume on the table. Each method returns a new tree whose looks are built together, and paths
 * into the model then decide by Visible which of them is seen, so a change of state needs no
 * rebuilding. Only Volume also chooses by an argument, its number, while it builds. Some widget
 * names are more than labels: GuestBot looks for "Open", "Closed" and "Volume" with its number, so
 * renaming one of these also means changing the bot.
 */
namespace Tallowen.Menus.Story;

/// <summary>What the story map is made of.</summary>
internal static class StoryParts
{
    /// <summary>
    /// Has no name, unlike News: the episode is the Source of the DataContext that LevelNode puts
    /// on its panel, where GuestBot reads it too.
    /// </summary>
    private static readonly Source<LevelNodeInfo> Level = new();
    /// <summary>
    /// Has no name either, but Chest adds no DataContext of its own, so the treasure has to come
    /// from where the chest is placed.
    /// </summary>
    private static readonly Source<StarTreasureItemModel> Treasure = new();
    private static readonly Source<RedPointManager> News = new(nameof(RedPointManager));

    /// <summary>Blue when played, violet for elites, grey while locked, pink with the hero's pin where the story goes on.</summary>
    public static Widget LevelNode() => new Panel("LevelNode")
    {
        Components = [new DataContext()],
        Children =
        [
            new Picture("Glow")
            {
                // The negative margins let the glow reach 54 beyond the node on each side, and
                // without KeepsAspect it stretches to the node's shape. It comes first among the
                // children so that the buttons cover its middle.
                Sprite = "Ui_Glow", Visible = Level.At(m => m.PlayLatestLevelFx),
                Place = Place.Fill(-54, -54, -54, -54), KeepsAspect = false, Components = [new Breathe()],
            },
            new Button("Open")
            {
                Skin = Skin.Blue,
                Radius = 44,
                Click = Level.At(m => m.ClickLevelNode),
                Visible = Level.At(m => m.IsLock).As(static isLocked => !isLocked),
                Components =
                [
                    GuideTargets.Episode(GuideStageType.ChallengeLevel1, GuideStepType.LevelNode),
                    GuideTargets.Episode(GuideStageType.ChallengeLevel2, GuideStepType.ChallengeLevel2),
                ],
                Children =
                [
                    new Panel("Elite") { Skin = Skin.Violet, Radius = 44, Visible = Level.At(m => m.IsEliteLevel) },
                    new Panel("Newest") { Skin = Skin.Pink, Radius = 44, Visible = Level.At(m => m.PlayLatestLevelFx) },
                    new Label("Number") { Text = Level.At(m => m.NodeName), Size = 52, Place = Place.Fill(0, 14, 0, 0) },
                ],
            },
            new Button("Locked")
            {
                Skin = Skin.Grey,
                Radius = 44,
                Click = Level.At(m => m.ClickLockLevelNode),
                Visible = Level.At(m => m.IsLock),
                Children =
                [
                    new Label("Number") { Text = Level.At(m => m.NodeName), Size = 52, Place = Place.Fill(0, 14, 0, 0) },
                    new Picture("Lock") { Sprite = "Ui_Lock", Place = Place.At(1, 0, 12, -14, 48, 48) },
                ],
            },
            new Panel("JustOpened")
            {
                Visible = Level.At(m => m.PlayUnlockFx),
                Children =
                [
                    new Picture("Rays")
                    {
                        // A default target is (0, 0), so the rays turn by 70 degrees on the spot
                        // while the lock beside them flies off. They take 1.1 seconds against the
                        // lock's 0.8 and so outlast it.
                        Sprite = "Ui_Shine", Place = Place.Center(330, 330),
                        Components = [new FlyAway { to = default, degrees = 70, seconds = 1.1f }],
                    },
                    new Picture("Lock")
                    {
                        Sprite = "Ui_Lock", Place = Place.At(1, 0, 12, -14, 60, 60),
                        Components = [new FlyAway { to = new(60, -330), degrees = -110, seconds = 0.8f }],
                    },
                ],
            },
            new Panel("Reached")
            {
                Visible = Level.At(m => m.NodeStarNumber).As(static stars => stars > 0),
                Place = Place.At(0.5f, 0, 0, -20, 126, 42),
                Children = [Parts.Stars(Level.At(m => m.NodeStarNumber), 42)],
            },
            new Panel("Pin")
            {
                Visible = Level.At(m => m.PlayLatestLevelFx),
                Place = Place.At(0.5f, 1, 0, 144, 126, 152),
                Components = [new SlideIn { from = new(-150, 70), seconds = 0.5f }],
                Children =
                [
                    new Picture("Needle") { Sprite = "Ui_Pin" },
                    new Picture("Hero")
                    {
                        Sprite = new SourcePath(nameof(LevelNodeViewModel.RoleIconName), nameof(LevelNodeViewModel)),
                        Place = Place.At(0.5f, 1, 0, -15, 93, 93),
                    },
                ],
            },
        ],
    };

    /// <summary>A treasure at its place along the stars: empty with a tick once it was claimed, with a dot while it waits.</summary>
    public static Panel Chest() => new("Chest")
    {
        Children =
        [
            new Picture("Full") { Sprite = "Icon_chest_Wood", Visible = Treasure.At(m => m.IsGetedAward).Is(false), Place = Place.Center(96, 96, y: 21) },
            new Panel("Claimed")
            {
                Visible = Treasure.At(m => m.IsGetedAward),
                Children =
                [
                    new Picture("Empty") { Sprite = "Icon_chest_Open", Alpha = 0.55f, Place = Place.Center(90, 90, y: 21) },
                    new Picture("Tick") { Sprite = "Ui_Tick", Place = Place.Center(48, 48, y: 18) },
                ],
            },
            new Panel("Corner") { Place = Place.Center(96, 96, y: 21), Children = [Parts.News(Treasure.At(m => m.Waits))] },
            new Label("Target") { Text = Treasure.At(m => m.TargetStarNumber), Size = 36, Place = Place.Bottom(45, 3) },
        ],
    };

    /// <summary>A volume on the table: the open one stands higher.</summary>
    public static Widget Volume(string source, int number)
    {
        var page = new Source<PageNodeInfo>(source);
        // Volumes stand 273 apart and are 261 wide, which leaves a gap of 12: number 1 begins at
        // 42, number 2 at 315, number 3 at 588.
        var place = Place.At(0, 0, 42 + ((number - 1) * 273), 18, 261, 150);
        // Picked once while building, since each volume has a red point of its own; whatever is
        // neither 1 nor 2 gets the third.
        SourcePath<bool> news = number switch
        {
            1 => News.At(m => m.StoryLevelTabA),
            2 => News.At(m => m.StoryLevelTabB),
            _ => News.At(m => m.StoryLevelTabC),
        };
        // Both books exist at once and IsSelect shows exactly one of them. A book is 126 high in a
        // place of 150, so the closed one at 24 rests on the lower edge and the chosen one at 0
        // stands 24 higher.
        Widget[] books =
        [
            Book("Closed", Skin.Blue, page.At(m => m.SelectCommand), page.At(m => m.IsSelect).As(static isOpen => !isOpen), 24),
            Book("Chosen", Skin.Violet, page.At(m => m.SelectCommand), page.At(m => m.IsSelect), 0),
        ];
        // The first volume returns here, before any lock is made: it has neither a tutorial stage
        // nor stars to wait for.
        if (number == 1) return new Panel("Volume1") { Place = place, Children = books };

        // Who was never led along still needs the stars.
        var shut = new Panel("NeedsStars")
        {
            Visible = page.At(m => m.IsLevelChapterUnlock).As(static isOpen => !isOpen),
            Children = [Shut(), new Picture("Lock") { Sprite = "Ui_Lock", Place = Place.At(1, 1, 6, -10, 60, 60) }],
        };
        // Two locks lie one behind the other: the FeatureButton shows Locked or Open by the
        // tutorial stage, and within Open the panel of missing stars comes after the books to
        // cover them. Both use the same lock place and the same grey cover, so the volume looks
        // alike whichever holds it shut.
        return new FeatureButton($"Volume{number}", number == 2 ? ConditionTutorialStage.UnlockChaper2 : ConditionTutorialStage.UnlockChaper3)
        {
            Place = place, LockPlace = Place.At(1, 1, 6, -10, 60, 60), Open = new Panel("Book") { Children = [.. books, shut] }, Locked = Shut(),
        };

        // A function rather than a variable because the cover is needed in two places of the tree,
        // and each call makes a button of its own. It sits at 24 like a closed book, and a tap
        // runs ClickLockedCommand instead of selecting the volume.
        Button Shut() => new("Shut")
        {
            Skin = Skin.Grey,
            Radius = 40,
            Click = page.At(m => m.ClickLockedCommand),
            Place = Place.Top(126, 24),
            Children =
            [
                new Picture("Icon") { Sprite = $"Icon_chapter_{number}", Place = Place.UpperLeft(-9, 3, 114, 114) },
                Title(number),
                new Label("Needs") { Text = page.At(m => m.UnlockInfo), Size = 33, Align = TextAlign.Left, Place = Place.UpperLeft(99, 63, 160, 45) },
            ],
        };

        // Takes page, number and news from the method around it, so the two books differ only in
        // what is passed in. Both carry the red point, which therefore stays when the volume is
        // selected.
        Button Book(string name, Skin skin, SourcePath click, SourcePath visible, float y) => new(name)
        {
            Skin = skin,
            Radius = 40,
            Click = click,
            Visible = visible,
            Place = Place.Top(126, y),
            Children =
            [
                new Picture("Icon") { Sprite = $"Icon_chapter_{number}", Place = Place.UpperLeft(-9, 3, 114, 114) },
                Title(number),
                new Picture("Star") { Sprite = "Ui_Star", Place = Place.UpperLeft(96, 63, 45, 45) },
                new Label("Stars")
                {
                    Text = page.At(m => m.ChapterStarCountFormat), Size = 35, Align = TextAlign.Left, Place = Place.UpperLeft(146, 63, 114, 45),
                },
                Parts.News(news),
            ],
        };
    }

    /// <summary>
    /// Takes the numeral by its index, so 2 gives 第二卷. Only 1 to 3 are valid: any other number is
    /// outside the string and throws, which limits Volume to these three as well.
    /// </summary>
    private static Label Title(int number) =>
        new("Title") { Text = $"第{"一二三"[number - 1]}卷", Size = 39, Align = TextAlign.Left, Place = Place.UpperLeft(99, 12, 160, 51) };
}

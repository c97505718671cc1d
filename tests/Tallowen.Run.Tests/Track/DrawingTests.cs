namespace Tallowen.Run.Tests.Track;

public sealed class DrawingTests
{
    private const string Free = "..............................";

    [Theory]
    [InlineData("......W.......W.......W.......", "......W.......W...............", "..............................", null)]
    [InlineData("......W.......................", "......W.......................", "......W.......................", "no way through at 11")]
    [InlineData("......W.......................", "......L.H.....................", "......W.......................", "no way through at 16.5")]
    [InlineData("......W.......................", "......L....H..................", "......W.......................", null)]
    [InlineData(Free, "L.............................", Free, "joint")]
    [InlineData(Free, "....b...........L.............", Free, "thrown")]
    [InlineData(Free, "....b......L..................", Free, null)]
    [InlineData(Free, "...L...L...L...L...L...L...L..", Free, "stand up again on the middle")]
    [InlineData(Free, "....?.........................", Free, "legend doesn't know '?'")]
    [InlineData(Free, "......B.....O.................", Free, "boost pad drives him into it")]
    [InlineData(Free, "......B..........O............", Free, null)]
    [InlineData(Free, ".....A..................L.....", Free, "Nobody can catch who flees from 11 m")]
    [InlineData("........................L.....", "............A.................", Free, "Nobody can catch who flees from 25 m")]
    [InlineData("........................L.....", ".....A........................", Free, null)]
    [InlineData("..........=...................", Free, Free, null)]
    [InlineData(Free, ".............................", Free, "middle lane is drawn shorter than 60 m")]
    [InlineData(Free, "", Free, null)]
    public void A_drawing_is_checked_for_what_a_runner_needs(string left, string middle, string right, string? fault)
    {
        var drawing = new ChunkDrawing { Id = "test", Group = "GroupElude", Left = left, Middle = middle, Right = right };
        var found = TrackDrawingCheck.Problems(drawing, ChunkLibrary.Instance.Legend).Select(static problem => problem.Text).ToList();
        if (fault is null) Assert.Empty(found);
        else Assert.Contains(found, text => text.Contains(fault));
    }

    [Theory]
    [InlineData("GroupDodge", "serial/Forest.json", true)]
    [InlineData("Story01", "episodes/Story01.json", false)]
    public void A_piece_belongs_to_an_episode_or_to_a_group_that_runs_draw_from(string group, string file, bool isFault)
    {
        var drawing = new ChunkDrawing { Id = "test", Group = group, File = file };
        Assert.Equal(isFault, TrackDrawingCheck.Problems(drawing, ChunkLibrary.Instance.Legend).Any());
    }

    [Fact]
    public void A_wall_can_take_the_only_way_round()
    {
        var drawing = new ChunkDrawing
        {
            Id = "test", Group = "GroupElude", Left = Free, Middle = "...............W..............", Right = "...............W..............",
        };
        Assert.Empty(TrackDrawingCheck.Problems(drawing, ChunkLibrary.Instance.Legend));
        var walled = drawing with { LeftWall = "###############", Left = "...............W..............", Right = Free };
        Assert.Empty(TrackDrawingCheck.Problems(walled, ChunkLibrary.Instance.Legend));
        walled = walled with { RightWall = "###############" };
        Assert.Empty(TrackDrawingCheck.Problems(walled, ChunkLibrary.Instance.Legend));
        walled = walled with { Right = "...............W.............." };
        Assert.Contains(TrackDrawingCheck.Problems(walled, ChunkLibrary.Instance.Legend), static problem => problem.Text.Contains("no way through"));
    }

    [Theory]
    [InlineData(KPIType.CollectCoin, 9)]
    [InlineData(KPIType.KillEnemy, 1)]
    [InlineData(KPIType.BrokenCrate, 2)]
    [InlineData(KPIType.JumpOverObstacle, 3)]
    [InlineData(KPIType.PerfectCollection, 3)]
    [InlineData(KPIType.CollectRunes, 1)]
    public void The_last_star_asks_for_no_more_than_one_run_can_meet(KPIType task, int offered)
    {
        var piece = new ChunkDrawing
        {
            Id = "test", Group = "Story01", Left = "....ccc.x..ccc......E.....",
            Middle = "......WWW.....x........&..", Right = "ccc......x..L...x...E.....",
        };
        var way = new BestWay([(piece.Things(ChunkLibrary.Instance.Legend), piece.Length)], task);
        Assert.Equal(offered, way.Worth);
        Assert.Null(StoryRoadCheck.TooLittle(new() { TaskType = task, TargetValueC = offered }, way));
        Assert.Contains("last star", StoryRoadCheck.TooLittle(new() { TaskType = task, TargetValueC = offered + 1 }, way));
    }

    [Theory]
    [InlineData("...............cccccc.........", 6)]
    [InlineData("............L..cccccc.........", 0)]
    public void Before_a_wagon_he_needs_room_to_jump_onto_it(string row, int coins)
    {
        const string closed = "................W.............";
        var piece = new ChunkDrawing
        {
            Id = "test", Group = "GroupElude", Left = closed, Middle = row, Right = closed, Extras = [new() { At = 33, Element = nameof(MovingThings.Wagon) }],
        };
        Assert.Equal(coins == 0, TrackRules.FirstDeadEnd(piece, ChunkLibrary.Instance.Legend) is not null);
        Assert.Equal(coins, new BestWay([(piece.Things(ChunkLibrary.Instance.Legend), piece.Length)], KPIType.CollectCoin).Worth);
    }

    [Theory]
    [InlineData("....ccc.W......E......L.......", 3, true)]
    [InlineData("....ccc.W......E......L.......", 5, false)]
    [InlineData(".W....c.......E....H..L.......", 1, false)]
    public void What_looks_alike_stands_far_apart(string row, int piecesLater, bool isRepeated)
    {
        var first = new ChunkDrawing { Id = "first", Group = "Story01", Middle = "...c....W......E.....cL..ccc.." };
        var free = new ChunkDrawing { Id = "free", Group = "Story01" };
        List<ChunkDrawing> road = [first, .. Enumerable.Repeat(free, piecesLater - 1), first with { Id = "again", Middle = row }];
        Assert.Equal(isRepeated, RoadVarietyCheck.Repeats(road, ChunkLibrary.Instance.Legend).Any());
    }

    [Fact]
    public void What_no_road_holds_is_told()
    {
        var library = new ChunkLibrary();
        Assert.Empty(RoadFindsCheck.Missing(library));
        library.Drawings.RemoveAll(static drawing => (drawing.Left + drawing.Middle + drawing.Right).Contains('w'));
        Assert.Equal(["'w' stands on no road", "ItemDriving lies on no road"], RoadFindsCheck.Missing(library)
            .Select(static problem => problem.Text)
            .Where(static text => text.Contains("'w'") || text.Contains("Driving")));
    }
}

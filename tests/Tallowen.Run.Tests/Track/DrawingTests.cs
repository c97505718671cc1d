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
    public void A_drawing_is_checked_for_what_a_runner_needs(string left, string middle, string right, string? fault)
    {
        var drawing = new ChunkDrawing { Id = "test", Group = "GroupElude", Left = left, Middle = middle, Right = right };
        var found = TrackDrawingCheck.Problems(drawing, ChunkLibrary.Instance.Legend).Select(static problem => problem.Text).ToList();
        if (fault is null) Assert.Empty(found);
        else Assert.Contains(found, text => text.Contains(fault));
    }
}

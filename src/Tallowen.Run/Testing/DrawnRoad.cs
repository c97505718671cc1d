namespace Tallowen.Run.Testing;

/// <summary>A run over a road that a test has drawn; behind the drawing it goes on free.</summary>
internal sealed class DrawnRoad(ChunkDrawing drawing, int pieces) : EmptyStreet(pieces)
{
    private static readonly char[] Gaps = [' ', '\t'];

    public override string Name => nameof(DrawnRoad);

    protected override ChunkDrawing Draw(int index) => index == 0 ? drawing : base.Draw(index);

    /// <summary>From rows that begin with the name of their lane.</summary>
    public static ChunkDrawing Read(string drawing)
    {
        var rows = drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(static line => line.Split(Gaps, 2, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            .ToDictionary(static words => words[0], static words => words[1]);
        var read = new ChunkDrawing
        {
            Id = "drawn", Group = nameof(DrawnRoad), Left = Row("left"), LeftWall = Row("leftWall"),
            Middle = Row("middle"), RightWall = Row("rightWall"), Right = Row("right"),
        };
        return read with { Length = MathF.Max(read.Length, rows.Values.Select(static row => row.Length * ChunkDrawing.Cell).DefaultIfEmpty().Max()) };

        string Row(string lane) => rows.GetValueOrDefault(lane, "");
    }
}

using Tallowen.Data.Tables.Checks;
using LevelConfig = Tallowen.Run.Track.Chunks.LevelConfig;

namespace Tallowen.Run.Track.Drawings;

/// <summary>Every drawn piece of track can be run through, joins any other, and has places to stand up again.</summary>
public sealed class TrackDrawingCheck : IContentCheck
{
    /// <summary>Metres at both ends of a piece where nothing may stand: whoever comes from another piece has to see and to land first.</summary>
    public const float FreeStart = 4;
    public const float FreeEnd = 2;

    /// <summary>Pieces that a group needs, so that none comes back while it still lies on the track.</summary>
    private const int FewestPieces = 5;

    /// <summary>Metres through the air, and again on the ground.</summary>
    private const float ShortestRope = 8;

    /// <summary>Metres up on each metre of road.</summary>
    private const float Steepest = 0.12f;

    private static readonly string[] Lanes = ["left", "middle", "right"];

    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        var library = ChunkLibrary.Instance;
        foreach (var drawing in library.Drawings)
            foreach (var (line, text) in Problems(drawing, library.Legend))
                yield return new ContentProblem(text) { File = Path.Combine(ChunkLibrary.Folder, drawing.File), Line = line };
        foreach (var twice in library.Drawings.GroupBy(static drawing => drawing.Id).Where(static group => group.Count() > 1))
            yield return $"Two pieces of track are called {twice.Key}";
        foreach (var text in GroupProblems(library)) yield return text;
    }

    /// <summary>The faults of one drawing, with the line that each is in.</summary>
    public static IEnumerable<(int Line, string Text)> Problems(ChunkDrawing drawing, Legend legend)
    {
        for (var lane = -1; lane <= 1; lane++)
        {
            var (row, line) = (drawing.RowOf(lane), LineOf(drawing, lane));
            if (row.Length * ChunkDrawing.Cell > drawing.Length) yield return (line, $"The {Lanes[lane + 1]} lane is drawn longer than {drawing.Length} m");
            else if (row.Length > 0 && (row.Length + 1) * ChunkDrawing.Cell <= drawing.Length)
                yield return (line, $"The {Lanes[lane + 1]} lane is drawn shorter than {drawing.Length} m");
            foreach (var unknown in row.Where(character => !legend.Knows(character)).Distinct()) yield return (line, $"The legend doesn't know '{unknown}'");
        }

        var last = LineOf(drawing, 1) + 1;
        foreach (var extra in drawing.Extras.Where(extra => legend.Named(extra) is null)) yield return (last, $"There is no element {extra.Element}");
        foreach (var extra in drawing.Extras.Where(static extra => extra.Element == nameof(RoadParts.BossGate) && extra.Enemy is null))
            yield return (last, $"Nobody waits behind the gate at {extra.At} m");
        foreach (var effect in drawing.Effects.Where(static effect => TrackEffects.Named(effect.Name) is null))
            yield return (last, $"There is no effect {effect.Name}");
        foreach (var way in drawing.Ways.Where(way => way.To <= way.From + ShortestRope || way.To > drawing.Length - ShortestRope))
            yield return (last, $"The rope at {way.From} m needs {ShortestRope} m, and as many behind it");
        if (MathF.Abs(drawing.Rise) > drawing.Length * Steepest) yield return (drawing.Line, $"Nobody runs up {drawing.Rise} m");
        if (drawing.Style is { } style && !Enum.TryParse<ChunkStyle>(style, out _)) yield return (drawing.Line, $"There is no place {style}");
        if (!ChunkLibrary.IsKnownGroup(drawing)) yield return (drawing.Line, $"There is no group {drawing.Group}");

        var things = drawing.Things(legend);
        foreach (var thing in things.Where(thing => thing.Element is { Passage: not Passage.Free }
            && (thing.At < FreeStart || thing.At > drawing.Length - FreeEnd)))
            yield return (LineOf(drawing, thing.Lane), $"{thing.Element!.Name} at {thing.At} m stands on the joint to another piece");
        for (var lane = -1; lane <= 1; lane++)
            if (!TrackRules.SafePlaces(things, lane, drawing.Length).Any())
                yield return (LineOf(drawing, lane), $"Nobody can stand up again on the {Lanes[lane + 1]} lane");
        if (TrackRules.FirstDeadEnd(drawing, legend) is { } end) yield return (drawing.Line, $"There is no way through at {end} m");
        foreach (var thing in TrackRules.BadLandings(things, drawing.Length))
            yield return (LineOf(drawing, thing.Lane), $"Whoever is thrown from {thing.At} m lands on something");
        foreach (var thing in TrackRules.HolesBehindPads(things))
            yield return (LineOf(drawing, thing.Lane), $"Nobody can jump the hole at {thing.At} m: a boost pad drives him into it");
        foreach (var thing in TrackRules.LostRunaways(things, drawing.Length))
            yield return (LineOf(drawing, thing.Lane), $"Nobody can catch who flees from {thing.At} m: his way isn't free, or leads off the piece");
    }

    /// <summary>Of the row in the file; those of the walls stand between the lanes.</summary>
    private static int LineOf(ChunkDrawing drawing, int lane) =>
        drawing.Line + lane + 2 + (lane > -1 && drawing.LeftWall.Length > 0 ? 1 : 0) + (lane > 0 && drawing.RightWall.Length > 0 ? 1 : 0);

    private static IEnumerable<string> GroupProblems(ChunkLibrary library)
    {
        var styles = Enum.GetNames<ChunkStyle>();
        var config = library.MakeConfig(styles);
        foreach (var style in styles)
        {
            var groups = config.SceneStyleList.Find(found => found.sceneStyle == style)?.LevelGroupList ?? [];
            if (!groups.Exists(static group => group.groupType == LevelConfig.GroupType.Random)) yield return $"{style} has no road";
            if (!groups.Exists(static group => group.groupType == LevelConfig.GroupType.Treaure)) yield return $"{style} has no piece with a treasure";
            if (!groups.Exists(static group => group.groupType == LevelConfig.GroupType.Boss)) yield return $"No piece brings a boss to {style}";
            if (!groups.Exists(static group => group.groupType == LevelConfig.GroupType.BossChunk)) yield return $"{style} has no road to fight on";
            if (!groups.Exists(static group => group.groupType == LevelConfig.GroupType.Change)) yield return $"No piece leads from {style} to another place";
            foreach (var group in groups.Where(static group =>
                group is { groupType: LevelConfig.GroupType.Random or LevelConfig.GroupType.BossChunk, LevelTemplateList.Count: < FewestPieces }))
                yield return $"{style}: {group.groupName} has {group.LevelTemplateList.Count} pieces and needs {FewestPieces}";
        }
    }
}

using Newtonsoft.Json;

namespace Tallowen.Run.Track.Drawings;

/// <summary>A piece of track as it is drawn in a file: one row a lane, one character for two metres.</summary>
public sealed record ChunkDrawing
{
    /// <summary>Metres of road that one character covers.</summary>
    public const float Cell = 2;

    public required string Id { get; init; }

    /// <summary>What the piece is about, or the story level whose road it is part of.</summary>
    public required string Group { get; init; }

    /// <summary>The place it belongs to; a piece without one fits everywhere.</summary>
    public string? Style { get; init; }

    public float Length { get; init; } = 60;

    public string Left { get; init; } = "";

    public string Middle { get; init; } = "";

    public string Right { get; init; } = "";

    /// <summary>Things that stand between the characters, or that have none.</summary>
    public List<Extra> Extras { get; init; } = [];

    /// <summary>Where it was read from.</summary>
    [JsonIgnore]
    public string File { get; init; } = "";

    public string RowOf(int lane) => lane < 0 ? Left : lane > 0 ? Right : Middle;

    /// <summary>Everything on it, in the order of the way.</summary>
    public List<DrawnThing> Things(Legend legend)
    {
        var found = new List<DrawnThing>();
        for (var lane = -1; lane <= 1; lane++)
        {
            var row = RowOf(lane);
            for (var i = 0; i < row.Length; i++)
                if (legend.Of(row[i]) is { } what) found.Add(new((i + 0.5f) * Cell, lane, what));
        }

        found.AddRange(from extra in Extras let what = legend.Named(extra.Element) where what is not null select new DrawnThing(extra.At, extra.LaneNumber, what));
        return [.. found.OrderBy(static thing => thing.At)];
    }

    /// <summary>One thing at an exact place.</summary>
    public sealed record Extra
    {
        public float At { get; init; }

        public string Lane { get; init; } = "middle";

        public string Element { get; init; } = "";

        internal int LaneNumber => Lane switch { "left" => -1, "right" => 1, _ => 0 };
    }
}

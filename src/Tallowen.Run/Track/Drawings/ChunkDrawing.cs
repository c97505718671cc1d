using Newtonsoft.Json;

namespace Tallowen.Run.Track.Drawings;

/// <summary>A piece of track as it is drawn in a file: one row a lane, one character for two metres.</summary>
public sealed record ChunkDrawing
{
    /// <summary>Metres of road that one character covers.</summary>
    public const float Cell = 2;

    /// <summary>In the rows between the lanes: nobody gets across.</summary>
    public const char Wall = '#';

    public required string Id { get; init; }

    /// <summary>What the piece is about, or the story level whose road it is part of.</summary>
    public required string Group { get; init; }

    /// <summary>The place it belongs to; a piece without one fits everywhere.</summary>
    public string? Style { get; init; }

    public float Length { get; init; } = 60;

    /// <summary>Metres that the road climbs from its start to its end.</summary>
    public float Rise { get; init; }

    public string Left { get; init; } = "";

    /// <summary>The row between left and middle.</summary>
    public string LeftWall { get; init; } = "";

    public string Middle { get; init; } = "";

    /// <summary>The row between middle and right.</summary>
    public string RightWall { get; init; } = "";

    public string Right { get; init; } = "";

    /// <summary>Things that stand between the characters, that have none, or that need settings of their own.</summary>
    public List<Extra> Extras { get; init; } = [];

    /// <summary>Ropes that carry the runner over the road to another lane.</summary>
    public List<SideWay> Ways { get; init; } = [];

    /// <summary>What smokes, glows or drips along the road.</summary>
    public List<Effect> Effects { get; init; } = [];

    /// <summary>All that can be collected on the piece is one pattern: whoever takes it whole cheers.</summary>
    public bool OnePattern { get; init; }

    /// <summary>Where it was read from.</summary>
    [JsonIgnore]
    public string File { get; init; } = "";

    /// <summary>Such a piece lies on the road of one episode only.</summary>
    [JsonIgnore]
    public bool IsInEpisode => File.StartsWith(ChunkLibrary.Episodes, StringComparison.Ordinal);

    /// <summary>Where it begins there.</summary>
    [JsonIgnore]
    public int Line { get; init; } = 1;

    public string RowOf(int lane) => lane < 0 ? Left : lane > 0 ? Right : Middle;

    /// <summary>Whether nobody gets from one lane to the one beside it.</summary>
    public bool IsWalled(int lane, int other, float at)
    {
        var row = lane + other < 0 ? LeftWall : RightWall;
        var cell = (int)(at / Cell);
        return cell >= 0 && cell < row.Length && row[cell] == Wall;
    }

    /// <summary>Everything on it, in the order of the way.</summary>
    public List<DrawnThing> Things(Legend legend)
    {
        var found = new List<DrawnThing>();
        for (var lane = -1; lane <= 1; lane++)
        {
            var row = RowOf(lane);
            for (var i = 0; i < row.Length; i++)
            {
                if (legend.Of(row[i]) is not { } what) continue;
                var (first, isStretch) = (i, TrackElements.Named(what.Element) is { FillsStretch: true });
                while (isStretch && i + 1 < row.Length && row[i + 1] == row[first]) i++;
                found.Add(new((first + i + 1) * Cell / 2, lane, what) { Length = isStretch ? (i - first + 1) * Cell : 0 });
            }
        }

        found.AddRange(from extra in Extras let what = legend.Named(extra) where what is not null select Placed(extra, what));
        return [.. found.OrderBy(static thing => thing.At)];
    }

    private static DrawnThing Placed(Extra extra, LegendEntry what)
    {
        var end = extra.To ?? extra.At;
        return new((extra.At + end) / 2, LaneNumber(extra.Lane), what) { Length = end - extra.At, Settings = extra };
    }

    private static int LaneNumber(string lane) => lane switch { "left" => -1, "right" => 1, _ => 0 };

    /// <summary>One thing at an exact place.</summary>
    public sealed record Extra
    {
        internal static readonly Extra None = new();

        public float At { get; init; }

        /// <summary>Where it ends, if it fills a stretch.</summary>
        public float? To { get; init; }

        public string Lane { get; init; } = "middle";

        /// <summary>A thing, something to collect or somebody, by name.</summary>
        public string Element { get; init; } = "";

        /// <summary>Who waits at a gate.</summary>
        public EnemyType? Enemy { get; init; }

        /// <summary>What is taught there.</summary>
        public TutorialTrigger Lesson { get; init; }

        /// <summary>Metres above where it would stand.</summary>
        public float Height { get; init; }

        /// <summary>Seconds that a power-up from here lasts.</summary>
        public float Duration { get; init; }

        /// <summary>Metres before the runner at which it goes off.</summary>
        public float? TriggerDistance { get; init; }

        /// <summary>Metres before the runner at which somebody appears.</summary>
        public float? SpawnDistance { get; init; }

        /// <summary>Swipes that a sparring actor asks for; without it as many as usual.</summary>
        public int Swipes { get; init; }

        /// <summary>It goes off when he touches its volume, not by distance.</summary>
        public bool OnTouch { get; init; }

        /// <summary>Nobody can step into it from the lanes beside it, until it is broken.</summary>
        public bool Blocks { get; init; }

        /// <summary>Things with the same word here fly off together.</summary>
        public string? Together { get; init; }
    }

    /// <summary>A rope from one lane to another. The lanes have a joint where it ends.</summary>
    public sealed record SideWay
    {
        public float From { get; init; }

        public string Lane { get; init; } = "middle";

        public float To { get; init; }

        public string Into { get; init; } = "middle";

        /// <summary>Metres above the road at its highest.</summary>
        public float Height { get; init; } = 4;

        internal int LaneNumber => ChunkDrawing.LaneNumber(Lane);

        internal int IntoNumber => ChunkDrawing.LaneNumber(Into);
    }

    /// <summary>An effect that plays while the runner is near.</summary>
    public sealed record Effect
    {
        public float At { get; init; }

        /// <summary>Metres from the middle of the road.</summary>
        public float Aside { get; init; }

        public float Height { get; init; }

        /// <summary>A name of <see cref="TrackEffects"/>.</summary>
        public string Name { get; init; } = "";
    }
}

using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using LevelConfig = Tallowen.Run.Track.Chunks.LevelConfig;

namespace Tallowen.Run.Track.Drawings;

/// <summary>All drawn pieces of track, read once a game.</summary>
public sealed class ChunkLibrary
{
    public const string Folder = "track";

    /// <summary>Below the folder of the pieces: one file an episode, and one a place of the serial.</summary>
    internal const string Episodes = "episodes";
    private const string Serial = "serial";

    private const string StartGroup = "Start";
    internal const string LegendFile = "legend.json";

    private static readonly string[] Styles = Enum.GetNames<ChunkStyle>();

    public ChunkLibrary()
        : this(Path.Combine(DataManager.Instance.ContentFolder, Folder))
    {
    }

    /// <summary>Reads another folder of the same form.</summary>
    public ChunkLibrary(string folder)
    {
        Legend = Legend.Read(Path.Combine(folder, LegendFile));
        if (!Directory.Exists(folder)) return;
        Faces = new JsonContent(Path.Combine(folder, RoadFace.File)).Read<Dictionary<string, RoadFace>>() ?? [];
        foreach (var file in Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal))
            if (Path.GetFileName(file) is not (LegendFile or RoadFace.File) && new JsonContent(file).Read<ChunkDrawing>() is { } drawing)
                Drawings.Add(drawing with { File = Path.GetFileName(file) });
        foreach (var file in FilesIn(Serial))
            foreach (var drawing in PiecesOf(Serial, file)) Drawings.Add(drawing);
        foreach (var file in FilesIn(Episodes)) ReadEpisode(file);

        IEnumerable<string> FilesIn(string name) =>
            Directory.Exists(Path.Combine(folder, name)) ? Directory.GetFiles(Path.Combine(folder, name), "*.json").Order(StringComparer.Ordinal) : [];
    }

    public static ChunkLibrary Instance => RunningGame.Get<ChunkLibrary>();

    public Legend Legend { get; }

    public List<ChunkDrawing> Drawings { get; } = [];

    /// <summary>How the road of each episode looks, by its scene.</summary>
    public Dictionary<string, RoadFace> Faces { get; } = [];

    /// <summary>Metres of the piece where runs begin.</summary>
    public float StartLength => Start.Length;

    private ChunkDrawing Start => Drawings.Find(static drawing => drawing.Group == StartGroup) ?? new() { Id = "start", Group = StartGroup };

    /// <summary>Whether runs draw from the group of a piece; those of an episode belong to its scene.</summary>
    public static bool IsKnownGroup(ChunkDrawing drawing) =>
        drawing.IsInEpisode || drawing.Group == StartGroup || Enum.TryParse<ChunkGroup>(drawing.Group, out _);

    /// <summary>How a place looks each time that the serial comes to it.</summary>
    public RoadFace[] LapsOf(string style) =>
        [.. from face in Faces where face.Value.Lap > 0 && StyleOf(face.Key) == style orderby face.Value.Lap select face.Value];

    /// <summary>The place of an episode.</summary>
    public string StyleOf(string scene) => Drawings.Find(drawing => drawing.Group == scene)?.Style ?? Styles[0];

    /// <summary>Everything for an endless run through these places.</summary>
    public LevelConfig MakeConfig(string[] styles)
    {
        var config = new LevelConfig();
        foreach (var drawing in Drawings)
        {
            if (!Enum.TryParse<ChunkGroup>(drawing.Group, out var group)) continue;
            foreach (var style in styles)
                if (drawing.Style is null || drawing.Style == style)
                    config.LoadFileName(Piece(drawing, style), new EndlessChunkMetaData
                    {
                        isEndlessChunk = true, chunkGroup = group, chunkStyle = Enum.Parse<ChunkStyle>(style),
                    });
        }

        return config;
    }

    /// <summary>The road of a story level, in order.</summary>
    public List<Template> StoryRoad(string scene) => [.. from drawing in Drawings
        where drawing.Group == scene
        select Piece(drawing, drawing.Style ?? Styles[0])];

    /// <summary>Nothing but the arena of a place, for a story that ends with a boss.</summary>
    public LevelConfig MakeArena(string style)
    {
        var config = new LevelConfig();
        foreach (var piece in ArenaRoad(style))
            config.LoadFileName(piece, new EndlessChunkMetaData { chunkGroup = ChunkGroup.GroupMixture, chunkStyle = Enum.Parse<ChunkStyle>(style) });
        return config;
    }

    public IEnumerable<Template> ArenaRoad(string style) => from drawing in Drawings
        where drawing.Group == LevelConfig.BossChunkGroupName
        select Piece(drawing, style);

    /// <summary>With whom a story ends that has no goal.</summary>
    public List<EnemyType> BossesOf(string scene) =>
        [.. from drawing in Drawings
            where drawing.Group == scene
            from extra in drawing.Extras
            where extra.Element == nameof(RoadParts.BossGate)
            select extra.Enemy ?? default];

    /// <summary>Metres from the start of a story's own road to its goal, or to its boss; 0 without one.</summary>
    public float WayToGoal(string scene)
    {
        var way = 0f;
        foreach (var drawing in Drawings.Where(drawing => drawing.Group == scene))
        {
            foreach (var thing in drawing.Things(Legend))
                if (thing.Element == TrackElements.Goal || thing.Element == RoadParts.BossGate) return way + thing.At;
            way += drawing.Length;
        }

        return 0;
    }

    /// <summary>The free road where a run begins; it belongs to the scene.</summary>
    public SceneObject StartPiece(string style)
    {
        var made = ChunkBuilder.Build(Start, style, Legend);
        made.Get<Chunk>()!.autoPushSpawnPoint = true;
        return made;
    }

    public Template Piece(ChunkDrawing drawing, string style) =>
        new($"{LevelConfig.TemplatePath}{style}/{drawing.Group}/{drawing.Id}", () => ChunkBuilder.Build(drawing, style, Legend));

    /// <summary>All pieces of its road, in order. Several may have the same name.</summary>
    private void ReadEpisode(string file)
    {
        var (scene, number) = (Path.GetFileNameWithoutExtension(file), 0);
        foreach (var drawing in PiecesOf(Episodes, file)) Drawings.Add(drawing with { Id = $"{scene}-{++number:00}-{drawing.Id}", Group = scene });
    }

    /// <summary>A file with many pieces of one place.</summary>
    private static IEnumerable<ChunkDrawing> PiecesOf(string folder, string file)
    {
        var content = new JsonContent(file);
        if (content.All is not { } all) yield break;
        content.Expect(all, "style", "pieces");
        foreach (var piece in (JArray?)all["pieces"] ?? [])
        {
            if (content.Read<ChunkDrawing>(piece) is { } drawing)
                yield return drawing with
                {
                    Style = (string?)all["style"], File = Path.Combine(folder, Path.GetFileName(file)), Line = ((IJsonLineInfo)piece).LineNumber,
                };
        }
    }
}

using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Tallowen.Core.Json;
using LevelConfig = Tallowen.Run.Track.Chunks.LevelConfig;

namespace Tallowen.Run.Track.Drawings;

/// <summary>All drawn pieces of track, read once a game.</summary>
public sealed class ChunkLibrary
{
    public const string Folder = "track";

    private const string StartGroup = "Start";
    private const string LegendFile = "legend.json";

    private static readonly Log Log = new(typeof(ChunkLibrary));
    private static readonly string[] Styles = Enum.GetNames<ChunkStyle>();

    public ChunkLibrary()
        : this(Path.Combine(Application.ContentFolder, Folder))
    {
    }

    /// <summary>Reads another folder of the same form.</summary>
    public ChunkLibrary(string folder)
    {
        Legend = new Legend(Read<Dictionary<string, LegendEntry>>(Path.Combine(folder, LegendFile)) ?? []);
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal))
            if (Path.GetFileName(file) != LegendFile && Read<ChunkDrawing>(file) is { } drawing) Drawings.Add(drawing with { File = Path.GetFileName(file) });
    }

    public static ChunkLibrary Instance => RunningGame.Get<ChunkLibrary>();

    public Legend Legend { get; }

    public List<ChunkDrawing> Drawings { get; } = [];

    /// <summary>Metres of the piece where runs begin.</summary>
    public float StartLength => Start.Length;

    private ChunkDrawing Start => Drawings.Find(static drawing => drawing.Group == StartGroup) ?? new() { Id = "start", Group = StartGroup };

    /// <summary>Everything for an endless run through these places.</summary>
    public LevelConfig MakeConfig(string[] styles)
    {
        var config = new LevelConfig();
        foreach (var drawing in Drawings)
        {
            if (!Enum.TryParse<ChunkGroup>(drawing.Group, out var group)) continue;
            foreach (var style in styles)
                if (drawing.Style is null || drawing.Style == style)
                    config.LoadFileName(Piece(drawing, style), new EndlessChunkMetaData { isEndlessChunk = true, chunkGroup = group, chunkStyle = Enum.Parse<ChunkStyle>(style) });
        }

        return config;
    }

    /// <summary>The road of a story level, in order.</summary>
    public List<Template> StoryRoad(string scene) => [.. from drawing in Drawings where drawing.Group == scene select Piece(drawing, drawing.Style ?? Styles[0])];

    /// <summary>Metres from the start of a story's own road to its goal; 0 without one.</summary>
    public float WayToGoal(string scene)
    {
        var way = 0f;
        foreach (var drawing in Drawings.Where(drawing => drawing.Group == scene))
        {
            foreach (var thing in drawing.Things(Legend))
                if (thing.Element == TrackElements.Goal) return way + thing.At;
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

    private static T? Read<T>(string file)
        where T : class
    {
        try
        {
            return JsonExtension.FromJson<T>(File.ReadAllText(file), new StringEnumConverter());
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file}: {fault.Message}");
            return null;
        }
    }
}

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>What one kind of enemy bears and deals, as the content says: each but the bosses in a file that is called like his type.</summary>
public record EnemyFigures
{
    private const string Folder = "enemies";

    private static readonly EnemyFigures None = new();

    public string Name { get; init; } = "";

    /// <summary>For a hero of the strength that the level asks for.</summary>
    public float StoryHp { get; init; } = 20;

    /// <summary>The run without end multiplies it as it goes on.</summary>
    public float EndlessHp { get; init; } = 0.4f;

    /// <summary>Hearts.</summary>
    public float Damage { get; init; } = 1;

    /// <summary>Metres a second; negative is towards the runner.</summary>
    public float MoveSpeed { get; init; }

    /// <summary>What his shield bears, as a share of himself.</summary>
    public float Shield { get; init; }

    /// <summary>Jump out of him when he is beaten.</summary>
    public int Coins { get; init; }

    public static EnemyFigures Of(EnemyType type) => RunningGame.Get<Known>().Types.GetValueOrDefault(type, None);

    /// <summary>False for somebody whose file is missing or can't be read.</summary>
    public static bool Has(EnemyType type) => RunningGame.Get<Known>().Types.ContainsKey(type);

    /// <summary>Who stands for which character on drawn tracks.</summary>
    public static IReadOnlyDictionary<char, EnemyType> Signs => RunningGame.Get<Known>().Signs;

    /// <summary>The file of a kind, seen from the content.</summary>
    public static string FileOf(EnemyType type) => Path.Combine(Folder, $"{type}.json");

    private sealed record Drawn : EnemyFigures
    {
        public char? Sign { get; init; }
    }

    private sealed class Known
    {
        public Known()
        {
            foreach (var boss in BossFigures.All) Types.TryAdd(boss.Type, boss);
            var folder = Path.Combine(DataManager.Instance.ContentFolder, Folder);
            if (!Directory.Exists(folder)) return;
            foreach (var file in Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal)) Read(file);
        }

        public Dictionary<EnemyType, EnemyFigures> Types { get; } = [];

        public Dictionary<char, EnemyType> Signs { get; } = [];

        private void Read(string file)
        {
            var content = new JsonContent(file);
            var name = Path.GetFileNameWithoutExtension(file);
            if (!Enum.TryParse<EnemyType>(name, out var type)) content.Tell(null, $"No enemy type is called {name}");
            else if (content.Read<Drawn>() is not { } figures) return;
            else if (!Types.TryAdd(type, figures)) content.Tell(null, $"{type} is a boss and has his figures in {RunTuning.File}");
            else if (figures.Sign is { } sign && !Signs.TryAdd(sign, type)) content.Tell("sign", $"'{sign}' stands for {Signs[sign]} and for {type}");
        }
    }
}

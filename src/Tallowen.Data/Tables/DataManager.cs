namespace Tallowen.Data.Tables;

/// <summary>Loads the game's tables, each once; all readers of a table share its rows.</summary>
public sealed class DataManager
{
    /// <summary>The folder of all tables, as it is named in the log.</summary>
    public const string BaseDirectory = "Data";

    private static readonly Log Log = new(typeof(DataManager));

    private readonly Dictionary<string, object?> dataDictionary = [];

    public DataManager() => Reader.LeftOut += (place, fault) => Log.Error($"{place}: row left out: {fault}");

    /// <summary>Hears of each fault in a file that isn't a table: the file, its line, and what is wrong. Unheard ones are logged.</summary>
    public event Action<string, int, string>? Misread;

    public static DataManager Instance => RunningGame.Get<DataManager>();

    /// <summary>Holds the folder of tables; beside the program unless the host says otherwise.</summary>
    public string ContentFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    public FileFormat FileFormat { get; set; }

    public TableReader Reader { get; } = new();

    public T? Load<T>(string path)
        where T : class => (T?)Load(path, typeof(T));

    /// <summary>The table of this path, such as "Common/LevelData"; null when it is missing or was loaded as another type.</summary>
    public object? Load(string path, Type type)
    {
        if (!dataDictionary.TryGetValue(path, out var data)) return dataDictionary[path] = Read(path, type);
        if (data is null || data.GetType() == type) return data;

        Log.Error($"Type not match, loaded={data.GetType()}, expected={type}");
        return null;
    }

    /// <summary>Takes a table from elsewhere, such as a downloaded one, in place of the packaged one.</summary>
    public void PreLoad(string path, Type type, byte[] asset)
    {
        var data = Reader.Read(path, type, asset, FileFormat);
        if (dataDictionary.ContainsKey(path)) Log.Warning($"Replace data {path}");
        dataDictionary[path] = data;
    }

    /// <summary>Where the file of a table is, whether it exists or not.</summary>
    public string FileOf(string path) =>
        Path.Combine(ContentFolder, "tables", $"{path}.{(FileFormat == FileFormat.Bson ? "bson" : "json")}");

    internal void Tell(string file, int line, string fault)
    {
        if (Misread is { } listener) listener(file, line, fault);
        else Log.Error($"{file}({line}): {fault}");
    }

    private object? Read(string path, Type type)
    {
        var file = FileOf(path);
        if (File.Exists(file))
            return Reader.Strict ? Reader.Read(path, type, File.ReadAllBytes(file), FileFormat) : KnownTables.Read(Reader, path, type, file, FileFormat);

        Log.Error($"File {BaseDirectory}/{path} is not found.");
        return null;
    }
}

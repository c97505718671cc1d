using Tallowen.Core.Json;

namespace Tallowen.Menus.Story;

/// <summary>What a widget of a story map stands for, written beside its place as a text.</summary>
public static class NodeMetadata
{
    public enum MetadataType
    {
        Level,
        BossLevel,
        Fx,
    }

    /// <summary>The text of a level, by its place in the chapter.</summary>
    public static string OfLevel(int index) =>
        JsonExtension.ToJsonWithTypeName(new Metadata { type = MetadataType.Level, data = new LevelData { index = index } });

    /// <summary>Null, and a word in the log, for a text that says nothing we know.</summary>
    public static Metadata? Read(string text, Log log)
    {
        try
        {
            return JsonExtension.FromJsonWithTypeName<Metadata>(text);
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            log.Error($"A place on a map says {text}: {exception.Message}");
            return null;
        }
    }

    public sealed class Metadata
    {
        public MetadataType type;

        /// <summary>Its class follows the type.</summary>
        public object? data;
    }

    [StoredByName]
    public sealed class LevelData
    {
        public int index;
    }

    [StoredByName]
    public sealed class BossLevelData
    {
        public int index;
        public int starNumber;
    }

    [StoredByName]
    public sealed class FxData
    {
        public string fxName = "";
        public int duration;
    }
}

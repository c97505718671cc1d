using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;
using Tallowen.Core.Json;
using Tallowen.Server.Testing;

namespace Tallowen.Tools.Careers;

/// <summary>Finds the fields of the player's documents that differ from the last look.</summary>
public sealed class DocumentChanges
{
    private static readonly StringEnumConverter Names = new();

    private Dictionary<string, string> last = [];

    /// <summary>One line a field: its path, the old value and the new one.</summary>
    public List<string> Look(ServerGame game)
    {
        var fields = new Dictionary<string, string>();
        Read(fields, game.Player);
        Read(fields, game.Inventory);
        Read(fields, game.State);

        var changes = new List<string>();
        foreach (var (path, value) in fields)
        {
            var old = last.GetValueOrDefault(path);
            if (old != value) changes.Add(old is null ? $"{path} = {value}" : $"{path} {old} -> {value}");
        }

        changes.AddRange(last.Keys.Where(path => !fields.ContainsKey(path)).Select(path => $"{path} is gone"));
        last = fields;
        return changes;
    }

    private static void Read(Dictionary<string, string> fields, object document)
    {
        var root = JObject.Parse(JsonExtension.ToJson(document, converters: Names));
        foreach (var value in root.Descendants().OfType<JValue>()) fields[$"{document.GetType().Name}.{value.Path}"] = value.ToString();
    }
}

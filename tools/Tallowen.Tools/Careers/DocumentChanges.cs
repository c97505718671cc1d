using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tallowen.Server.Testing;

namespace Tallowen.Tools.Careers;

/// <summary>Finds what differs in the player's documents from the last look.</summary>
public sealed class DocumentChanges
{
    private JObject last = [];

    /// <summary>One line for each field that changed and for each record that came or went.</summary>
    public List<string> Look(ServerGame game)
    {
        var now = JObject.Parse(game.Documents);
        var changes = new List<string>();
        Compare(last, now, changes);
        last = now;
        return changes;
    }

    private static void Compare(JObject before, JObject after, List<string> changes)
    {
        foreach (var (name, value) in after)
        {
            if (before[name] is not { } old) changes.Add($"{value!.Path} = {Text(value)}");
            else if (old is JObject oldPart && value is JObject part) Compare(oldPart, part, changes);
            else if (!JToken.DeepEquals(old, value)) changes.Add($"{value!.Path} {Text(old)} -> {Text(value)}");
        }

        foreach (var (name, old) in before)
        {
            if (!after.ContainsKey(name)) changes.Add($"{old!.Path} is gone");
        }
    }

    private static string Text(JToken value) => value is JValue ? value.ToString() : value.ToString(Formatting.None).Replace("\"", "");
}

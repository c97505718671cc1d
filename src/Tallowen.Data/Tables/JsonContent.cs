using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;
using Tallowen.Core.Json;

namespace Tallowen.Data.Tables;

/// <summary>A content file that isn't a table. What nobody understands in it is told with its line, and the rest is read.</summary>
public sealed class JsonContent
{
    private static readonly NotedContract Contract = new("en", "look", "does", "answer", "teaches", "means");

    private readonly string file;
    private readonly JsonSerializer serializer;

    public JsonContent(string file)
    {
        this.file = file;
        serializer = JsonSerializer.Create(new()
        {
            ContractResolver = Contract,
            MissingMemberHandling = MissingMemberHandling.Error,
            Error = (_, e) => Pass(e.ErrorContext),
        });
        try
        {
            All = JObject.Parse(File.ReadAllText(file));
        }
        catch (JsonReaderException fault)
        {
            Tell(fault.LineNumber, fault.Message);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Tell(1, fault.Message);
        }
    }

    /// <summary>Null when the file can't be read.</summary>
    public JObject? All { get; }

    /// <summary>The whole file.</summary>
    public T? Read<T>()
        where T : class => Read<T>(All);

    /// <summary>A part of the file; null when it is missing.</summary>
    public T? Read<T>(JToken? part)
        where T : class
    {
        if (part is null) return null;
        using var reader = part.CreateReader();
        return serializer.Deserialize<T>(reader);
    }

    /// <summary>Tells of each member of a part that has another name than these.</summary>
    public void Expect(JToken? part, params IEnumerable<string> names)
    {
        foreach (var member in (part as JObject)?.Properties().ExceptBy(names, static member => member.Name) ?? [])
            Tell(((IJsonLineInfo)member).LineNumber, $"Nobody reads '{member.Name}'");
    }

    /// <summary>Tells of what is wrong with a member of the file; null is the file itself.</summary>
    public void Tell(string? member, string fault) => Tell(member is null ? 1 : LineOf(member), fault);

    /// <summary>Where a member of the file stands; the first line for one that is missing.</summary>
    public int LineOf(string member) => ((IJsonLineInfo?)All?.Property(member, StringComparison.Ordinal))?.LineNumber ?? 1;

    private void Pass(ErrorContext fault)
    {
        fault.Handled = true;
        var line = fault.Error switch { JsonSerializationException member => member.LineNumber, JsonReaderException value => value.LineNumber, _ => 1 };
        Tell(line, fault.Error.Message);
    }

    private void Tell(int line, string fault) => DataManager.Instance.Tell(file, line, fault);
}

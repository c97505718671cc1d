using Newtonsoft.Json.Converters;
using Tallowen.Core.Json;

namespace Tallowen.Server.Testing;

/// <summary>One thing that the rules have told the game: a reply, a push or a notification.</summary>
public sealed record ServerAnswer(long Frame, string Name, object?[] Arguments)
{
    private static readonly StringEnumConverter Names = new();

    public bool IsPush => Name.StartsWith("Push", StringComparison.Ordinal);

    public bool IsReply => Name.StartsWith("Reply", StringComparison.Ordinal) || Name.StartsWith("Replay", StringComparison.Ordinal);

    /// <summary>The outcome of a reply, which is its first argument.</summary>
    public object? Result => Arguments.FirstOrDefault();

    public override string ToString() => IsPush ? Name : string.Join(' ', [Name, .. Arguments.Select(Text)]);

    private static string Text(object? value) => value switch
    {
        null => "-",
        string text => $"\"{text}\"",
        Enum or ValueType => $"{value}",
        _ => JsonExtension.ToJson(value, converters: Names),
    };
}

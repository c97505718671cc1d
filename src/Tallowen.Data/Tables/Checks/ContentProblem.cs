namespace Tallowen.Data.Tables.Checks;

/// <summary>A fault of the content: of a table row, or of a file with its line.</summary>
public sealed record ContentProblem(string Text)
{
    public ContentProblem(object row, string text)
        : this(text) => Row = row;

    public object? Row { get; }

    public string? File { get; init; }

    public int Line { get; init; } = 1;

    public static implicit operator ContentProblem(string text) => new(text);
}

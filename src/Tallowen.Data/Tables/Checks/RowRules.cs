namespace Tallowen.Data.Tables.Checks;

/// <summary>Writes a rule for many rows in one line.</summary>
public static class RowRules
{
    /// <summary>A problem for each row that breaks the rule.</summary>
    public static IEnumerable<ContentProblem> Must<TRow>(this IEnumerable<TRow> rows, Func<TRow, bool> rule, Func<TRow, string> otherwise)
        where TRow : class => rows.Where(row => !rule(row)).Select(row => new ContentProblem(row, otherwise(row)));

    public static IEnumerable<ContentProblem> Must<TRow>(this IEnumerable<TRow> rows, Func<TRow, bool> rule, string otherwise)
        where TRow : class => rows.Must(rule, _ => otherwise);

    /// <summary>A problem when the rule is broken.</summary>
    public static IEnumerable<ContentProblem> Must(bool rule, string otherwise) => rule ? [] : [otherwise];
}

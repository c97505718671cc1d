namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Makes a template of a function that describes a row.</summary>
public static class CellTemplate
{
    /// <summary>Equal for the same function, so that lists can share a pool of rows.</summary>
    public static Template Of(Func<Widget> cell) => new($"Cells/{cell.Method.DeclaringType}.{cell.Method.Name}", () => cell().Build());
}

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Places its children line by line, all of one size.</summary>
public sealed class Grid(string name = "Grid") : Arrangement(name)
{
    protected override ArrangerKind Kind => ArrangerKind.Grid;
}

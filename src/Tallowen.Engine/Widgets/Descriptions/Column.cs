namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Places its children below each other, from top to bottom.</summary>
public sealed class Column(string name = "Column") : Arrangement(name)
{
    protected override ArrangerKind Kind => ArrangerKind.Column;
}

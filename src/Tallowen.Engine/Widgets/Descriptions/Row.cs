namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Places its children beside each other, from left to right.</summary>
public sealed class Row(string name = "Row") : Arrangement(name)
{
    protected override ArrangerKind Kind => ArrangerKind.Row;
}

namespace Tallowen.Engine.Widgets;

/// <summary>How an <see cref="Arranger"/> places the children.</summary>
public enum ArrangerKind
{
    Row,
    Column,
    Grid,
}

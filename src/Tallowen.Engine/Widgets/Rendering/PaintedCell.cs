namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Something painted on a sheet: its place there, and where that lies around the point it belongs to, in canvas units with y up.</summary>
internal readonly record struct PaintedCell(SheetCell Cell, Vector2 Min, Vector2 Size)
{
    public bool IsEmpty => Size.X <= 0;
}

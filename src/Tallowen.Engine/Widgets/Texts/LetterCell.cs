using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>A painted letter: its place on the sheet, and where that lies around the point where the letter begins, in canvas units with y up.</summary>
internal readonly record struct LetterCell(SheetCell Cell, Vector2 Min, Vector2 Size)
{
    public bool IsEmpty => Size.X <= 0;
}

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>A letter as it is painted: in half pixels, so that nearly equal sizes share one picture.</summary>
internal readonly record struct LetterKey(int Rune, int HalfPixels, int OutlineQuarters);

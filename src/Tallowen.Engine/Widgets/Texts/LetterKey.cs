namespace Tallowen.Engine.Widgets.Texts;

/// <summary>A letter as it is painted: in quarters of a pixel, so that nearly equal sizes share one picture.</summary>
internal readonly record struct LetterKey(int Rune, int QuarterPixels, int Outline);

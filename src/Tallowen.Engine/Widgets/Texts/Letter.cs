using System.Text;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>A letter or icon as it is laid out.</summary>
/// <param name="Index">Its place in the text as it was written, tags included.</param>
/// <param name="Rune">The letter; zero for an icon.</param>
/// <param name="Area">Its rectangle in the widget's own units, around the pivot; one line high.</param>
/// <param name="Color">From a colour tag, else null.</param>
/// <param name="Icon">The picture in its place.</param>
public readonly record struct Letter(int Index, Rune Rune, Area Area, Color? Color, Sprite? Icon);

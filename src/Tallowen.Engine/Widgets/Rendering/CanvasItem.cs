namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>A visible graphic with what its parents do to it.</summary>
/// <param name="HasRim">The keys have chosen its button: a bright line goes around it.</param>
internal readonly record struct CanvasItem(Graphic Graphic, Matrix3x2 At, Area Clip, Color Tint, int Sorting, bool HasRim);

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Quads in a row with the same texture, cut to the same area.</summary>
/// <param name="Texture">A <see cref="SheetPage"/>, or a texture of its own.</param>
/// <param name="Clip">In canvas units; <see cref="Area.Everywhere"/> when nothing is cut.</param>
/// <param name="Start">The first quad.</param>
/// <param name="Count">How many quads.</param>
public readonly record struct CanvasBatch(Texture Texture, Area Clip, int Start, int Count);

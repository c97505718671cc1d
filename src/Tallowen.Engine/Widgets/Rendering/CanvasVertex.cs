namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>A corner of a quad: in canvas units with y up, the texture from its upper left, the colour multiplied by alpha.</summary>
public readonly record struct CanvasVertex(Vector2 Position, Vector2 Uv, uint Color);

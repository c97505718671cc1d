namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>What a thing is covered with; neighbours in the drawing order with the same look go out together.</summary>
/// <param name="Surface">The program that draws it.</param>
/// <param name="Paint">Lies over the clay.</param>
/// <param name="Cover">Multiplies everything, its alpha too.</param>
/// <param name="Flash">Covers everything as far as its alpha says.</param>
/// <param name="Outline">In metres.</param>
/// <param name="Shift">Moves the paint, in shares of its size.</param>
internal readonly record struct Look(Surface Surface, uint Paint, Vector4 Cover, Vector4 Flash, float Outline, Vector2 Shift)
{
    /// <summary>Darkness baked for the ground, and its part of the picture as scale and offset.</summary>
    public (uint Picture, Vector4 Part) Light { get; init; }

    public bool IsClear => Cover.W < 0.995f || Surface == Surface.Effect;
}

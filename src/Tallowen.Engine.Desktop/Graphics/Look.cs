namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>What a thing is covered with; neighbours in the drawing order with the same look go out together.</summary>
/// <param name="Surface">The program that draws it.</param>
/// <param name="Paint">Lies over the clay.</param>
/// <param name="Cover">Multiplies everything, its alpha too.</param>
/// <param name="Flash">Covers everything as far as its alpha says.</param>
/// <param name="Outline">In metres.</param>
internal readonly record struct Look(Surface Surface, uint Paint, Vector4 Cover, Vector4 Flash, float Outline)
{
    public bool IsClear => Cover.W < 0.995f;
}

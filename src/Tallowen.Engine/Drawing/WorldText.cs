namespace Tallowen.Engine.Drawing;

/// <summary>Letters that stand in the world and face the camera: damage, names over heads.</summary>
public sealed class WorldText : Renderer
{
    public string text = "";

    /// <summary>Height of the letters in metres.</summary>
    public float size = 0.5f;

    public Color outline = Color.Hex("#3B2463");

    public bool facesCamera = true;

    public override Bounds Bounds => Drawing.Bounds.Around(Owner.WorldPosition, size * MathF.Max(1, text.Length) / 2);
}

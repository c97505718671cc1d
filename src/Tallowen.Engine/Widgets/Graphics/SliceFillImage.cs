using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>A bar whose sprite keeps its edges and is cut straight where the fill ends: the far edge isn't seen before it is full.</summary>
public sealed class SliceFillImage : ImageGraphic
{
    private const float Least = 0.001f;

    /// <summary>Without it only the frame is drawn.</summary>
    public bool fillCenter = true;

    protected override void BuildMesh(GraphicMesh mesh)
    {
        if (FillAmount < Least) return;
        var area = Rect.Local;
        if (Sprite is null || Sprite.Border == default)
        {
            mesh.AddSprite(Sprite, area);
            return;
        }

        var shown = GraphicMesh.ShareOf(area, fill, FillAmount);
        var slices = new Slices(Sprite, area);
        for (var column = 0; column < 3; column++)
            for (var row = 0; row < 3; row++)
            {
                var part = slices.Area(column, row).Cut(shown);
                if (part.Width <= 0 || part.Height <= 0 || (column == 1 && row == 1 && !fillCenter)) continue;
                var (from, to) = slices.Shares(column, row);
                mesh.AddPart(Sprite, part, from, to);
            }
    }
}

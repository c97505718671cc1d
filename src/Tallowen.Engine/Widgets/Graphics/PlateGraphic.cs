using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>The plate of a button or panel: painted for its height, stretched in width.</summary>
public sealed class PlateGraphic : Graphic
{
    /// <summary>Always looks pressed: the chosen tab.</summary>
    public bool isSunk;

    private Skin skin = Skin.Paper;
    private float radius;
    private bool isPressed;
    private bool isOff;

    public Skin Skin
    {
        get => skin;
        set => Change(ref skin, value);
    }

    /// <summary>Of the corners; 0 makes the ends round.</summary>
    public float Radius
    {
        get => radius;
        set => Change(ref radius, value);
    }

    /// <summary>How far the face goes down when it is pressed.</summary>
    internal float Lip => Plate.LipOf(skin, Rect.Size.Y) - 1.5f;

    internal void Show(bool isPressed, bool isOff)
    {
        if (this.isPressed == isPressed && this.isOff == isOff) return;
        (this.isPressed, this.isOff) = (isPressed, isOff);
        Forget();
    }

    private protected override void BuildWithRim(GraphicMesh mesh)
    {
        BuildMesh(mesh);
        Plate.DrawRim(mesh, Rect.Local, radius);
    }

    protected override void BuildMesh(GraphicMesh mesh)
    {
        var area = Rect.Local;
        if (area.Width < 1 || area.Height < 1) return;
        var wanted = radius > 0 ? radius : area.Height / 2;
        var plate = new Plate(
            isOff && !skin.IsFlat ? Skin.Grey : skin, area.Height, MathF.Min(wanted, MathF.Min(area.Width, area.Height) / 2), isPressed || isSunk);
        plate.Draw(mesh, area, mesh.Color);
    }
}

using Tallowen.Engine.Art;

namespace Tallowen.Run.Presentation.Visuals;

/// <summary>A bar over a head: two round ends that keep their shape and a middle that stretches.</summary>
public sealed class SlicedMesh : Component
{
    private static readonly ushort[] Triangles = [0, 4, 5, 0, 5, 1, 1, 5, 6, 1, 6, 2, 2, 6, 7, 2, 7, 3];

    /// <summary>The width when it is full; a negative one grows to the left.</summary>
    public float maxWidth = 1;

    private readonly MeshData mesh = new()
    {
        Positions = new Vector3[8],
        Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 8)],
        Uvs = new Vector2[8],
        Colours = [.. Enumerable.Repeat<byte[]>([255, 255, 255, 0], 8).SelectMany(colour => colour)],
        Indices = Triangles,
    };

    private MeshRenderer? shown;
    private float fillAmount = -1;

    /// <summary>Width of each end.</summary>
    public float Border
    {
        get;
        set
        {
            field = value;
            Rebuild();
        }
    } = 0.1f;

    public float Width
    {
        get;
        set
        {
            field = value;
            Rebuild();
        }
    } = 1;

    public float Height
    {
        get;
        set
        {
            field = value;
            Rebuild();
        }
    } = 1;

    /// <summary>The share of the picture that each end takes.</summary>
    public float Margin
    {
        get;
        set
        {
            field = value;
            Rebuild();
        }
    } = 0.4f;

    public float FillAmount
    {
        set
        {
            if (fillAmount == value) return;
            fillAmount = value;
            Width = maxWidth * value;
        }
    }

    protected override void OnCreate()
    {
        shown = Owner.Get<MeshRenderer>() ?? Owner.Add(new MeshRenderer { surface = Surface.Effect });
        shown.Mesh = mesh;
        Rebuild();
    }

    private void Rebuild()
    {
        var end = MathF.CopySign(MathF.Min(Border, MathF.Abs(Width) / 2), Width);
        ReadOnlySpan<float> across = [0, end, Width - end, Width];
        ReadOnlySpan<float> painted = [0, Margin, 1 - Margin, 1];
        for (var i = 0; i < 4; i++)
        {
            mesh.Positions[i] = new Vector3(across[i], 0, 0);
            mesh.Positions[i + 4] = new Vector3(across[i], Height, 0);

            // Paintings begin at their upper edge.
            mesh.Uvs[i] = new Vector2(painted[i], 1);
            mesh.Uvs[i + 4] = new Vector2(painted[i], 0);
        }

        shown?.Changed();
    }
}

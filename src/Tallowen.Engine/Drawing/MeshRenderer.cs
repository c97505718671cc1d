using Tallowen.Engine.Art;

namespace Tallowen.Engine.Drawing;

/// <summary>Shows a mesh that the game builds, and may build anew at any time.</summary>
public sealed class MeshRenderer : Renderer
{
    private MeshData? mesh;

    public Surface surface = Surface.Scenery;

    public MeshData? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Changed();
        }
    }

    /// <summary>Grows with each change, so that the renderer uploads it again.</summary>
    public int Version { get; private set; }

    public override Bounds Bounds => LocalBounds.Transform(Owner.WorldMatrix);

    /// <summary>The box around the mesh in its own space.</summary>
    internal Bounds LocalBounds
    {
        get
        {
            if (mesh is null || mesh.Positions.Length == 0) return default;
            Vector3 min = mesh.Positions[0], max = min;
            foreach (var point in mesh.Positions) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            return new Bounds(min, max);
        }
    }

    /// <summary>Call it after writing into the mesh's own arrays.</summary>
    public void Changed() => Version++;
}

using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A model on the graphics card. Of what it was made from it keeps only what is still asked for.</summary>
internal sealed class GpuModel(int number, ModelData data, TextureStore textures) : IDisposable
{
    private readonly MeshData pebbles = data.Shadow;
    private readonly PaintedTexture? picture = data.Paint;
    private GpuMesh? shadow;

    /// <summary>Equal models are drawn together.</summary>
    public int Number => number;

    public GpuMesh Mesh { get; } = new(data.Mesh);

    public GpuMesh Shadow => shadow ??= new(pebbles);

    public uint Paint => textures.FindSoon(picture);

    /// <summary>Where shadows lie on the ground.</summary>
    public uint Shade => textures.FindSoon(Ground?.Picture);

    /// <summary>The same for who walks on it; null for what is no ground.</summary>
    public GroundShade? Ground { get; } = data.Shade;

    /// <summary>Width of the dark outline in metres, 0 for none.</summary>
    public float Outline { get; } = data.Outline;

    public Bounds Size { get; } = new(data.Min, data.Max);

    /// <summary>Its pictures come to the graphics card when it first enters the scene, not while it waits in a pool.</summary>
    public void Fetch()
    {
        textures.FindSoon(picture);
        textures.FindSoon(Ground?.Picture);
    }

    public void Dispose()
    {
        Mesh.Dispose();
        shadow?.Dispose();
    }
}

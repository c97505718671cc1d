using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A model on the graphics card.</summary>
internal sealed class GpuModel(int number, ModelData data, uint paint, uint shade) : IDisposable
{
    private GpuMesh? shadow;

    /// <summary>Equal models are drawn together.</summary>
    public int Number => number;

    public ModelData Data => data;

    public GpuMesh Mesh { get; } = new(data.Mesh);

    public GpuMesh Shadow => shadow ??= new(data.Shadow);

    public uint Paint => paint;

    /// <summary>Where shadows lie on the ground.</summary>
    public uint Shade => shade;

    public Bounds Size { get; } = new(data.Min, data.Max);

    public void Dispose()
    {
        Mesh.Dispose();
        shadow?.Dispose();
    }
}

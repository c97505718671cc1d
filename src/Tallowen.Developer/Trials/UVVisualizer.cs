/*
 * Generate turns each texture coordinate, times the scale, into a position at depth 0; the indices
 * stay the source's, so the same triangles appear.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Developer.Trials;

/// <summary>Lays a model out flat, as its paint lies on the sheet.</summary>
public sealed class UVVisualizer : Component
{
    public MeshData? source;
    public float scale = 10;

    public void Generate()
    {
        if (source is null) return;
        // A renderer already there is used again: a second call replaces its mesh.
        var renderer = Owner.Get<MeshRenderer>() ?? Owner.Add(new MeshRenderer());
        renderer.Mesh = new MeshData
        {
            Positions = [.. source.Uvs.Select(uv => new Vector3(uv * scale, 0))], Normals = [.. source.Uvs.Select(static _ => -Vector3.UnitZ)],
            Uvs = source.Uvs, Colours = source.Colours, Indices = source.Indices,
        };
    }
}

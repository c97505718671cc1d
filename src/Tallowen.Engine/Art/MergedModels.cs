using System.Collections.Concurrent;

namespace Tallowen.Engine.Art;

/// <summary>Models made of several others that share their bones and their sheet, so that a whole figure is one mesh.</summary>
public static class MergedModels
{
    private static readonly ConcurrentDictionary<string, Model> Known = new();

    public static Model Of(Model[] parts) =>
        Known.GetOrAdd(string.Join('+', parts.Select(p => p.Name)), static (name, all) => new Model(name, () => Merge(all)), parts);

    private static ModelData Merge(Model[] models)
    {
        ModelData[] parts = [.. models.Select(m => m.Make(Shape.Detail))];
        return new ModelData
        {
            Mesh = Join([.. parts.Select(p => p.Mesh)]),
            Shadow = Join([.. parts.Select(p => p.Shadow)]),
            Paint = parts[0].Paint,
            Rig = parts[0].Rig,
            Outline = parts.Max(p => p.Outline),
            Min = parts.Select(p => p.Min).Aggregate(Vector3.Min),
            Max = parts.Select(p => p.Max).Aggregate(Vector3.Max),
        };
    }

    private static MeshData Join(MeshData[] meshes)
    {
        var indices = new List<ushort>();
        var start = 0;
        foreach (var mesh in meshes)
        {
            foreach (var index in mesh.Indices) indices.Add(checked((ushort)(index + start)));
            start += mesh.Positions.Length;
        }

        return new MeshData
        {
            Positions = [.. meshes.SelectMany(m => m.Positions)],
            Normals = [.. meshes.SelectMany(m => m.Normals)],
            Uvs = [.. meshes.SelectMany(m => m.Uvs)],
            Colours = [.. meshes.SelectMany(m => m.Colours)],
            Indices = [.. indices],
            Extra = [.. meshes.SelectMany(m => m.Extra ?? new Vector4[m.Positions.Length])],
        };
    }
}

namespace Tallowen.Engine.Art;

/// <summary>Triangles ready for the graphics card. The outside of a, b, c lies towards (b-a) x (c-a).</summary>
public sealed class MeshData
{
    public required Vector3[] Positions { get; init; }

    public required Vector3[] Normals { get; init; }

    /// <summary>Where the paint lies on the sheet; (0, 0) is always unpainted, so that the clay colour shows.</summary>
    public required Vector2[] Uvs { get; init; }

    /// <summary>Four bytes a corner: red, green, blue, then shine (0 dull, 127 glossy, 254 glowing).</summary>
    public required byte[] Colours { get; init; }

    public required ushort[] Indices { get; init; }

    /// <summary>Figures: first bone, second bone, share of the second, 0. Ground: place in the shade picture, 0, 0. Null for the rest.</summary>
    public Vector4[]? Extra { get; init; }

    public int TriangleCount => Indices.Length / 3;

    public static MeshData Of(IReadOnlyList<Corner> corners, IReadOnlyList<int> indices, Func<int, Vector4>? extra = null)
    {
        var count = corners.Count;
        if (count > ushort.MaxValue) throw new InvalidOperationException($"{count} corners do not fit one mesh");
        var boned = extra == null && corners.Any(c => c.BoneA + c.BoneB > 0);
        var mesh = new MeshData
        {
            Positions = new Vector3[count],
            Normals = new Vector3[count],
            Uvs = new Vector2[count],
            Colours = new byte[count * 4],
            Extra = boned || extra != null ? new Vector4[count] : null,
            Indices = [.. indices.Select(i => (ushort)i)],
        };
        for (var i = 0; i < count; i++)
        {
            var c = corners[i];
            (mesh.Positions[i], mesh.Normals[i], mesh.Uvs[i]) = (c.Position, c.Normal, c.Uv);
            for (var k = 0; k < 3; k++) mesh.Colours[(i * 4) + k] = (byte)(Maths.Clamp01(c.Tint[k]) * 255);
            mesh.Colours[(i * 4) + 3] = (byte)Math.Clamp(c.Gloss * 127, 0, 255);
            if (mesh.Extra is { } more) more[i] = extra?.Invoke(i) ?? new Vector4(c.BoneA, c.BoneB, c.Share, 0);
        }

        return mesh;
    }
}

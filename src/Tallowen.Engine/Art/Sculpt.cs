namespace Tallowen.Engine.Art;

/// <summary>Collects lumps and merges them into one model whose colours carry the soft shadows between its parts.</summary>
public sealed class Sculpt(Rig? rig = null)
{
    private readonly List<Shape> parts = [];

    /// <summary>Hidden places are multiplied by this hue, never by grey.</summary>
    public Vector3 Occluded { get; init; } = new(0.46f, 0.30f, 0.46f);

    /// <summary>How far parts darken each other, in metres.</summary>
    public float Reach { get; init; } = 0.45f;

    public Sheet? Sheet { get; init; }

    /// <summary>Width of the dark outline in metres.</summary>
    public float Outline { get; init; }

    /// <summary>All triangles as loose points, for the shade that a piece of track bakes on its ground.</summary>
    public IEnumerable<Vector3> TrianglePoints() => parts.SelectMany(s => s.Triangles.Select(i => s.Points[i]));

    public Sculpt Add(params ReadOnlySpan<Shape> shapes)
    {
        parts.AddRange(shapes);
        return this;
    }

    /// <summary>Adds each part and its twin on the other side of the body.</summary>
    public Sculpt Both(params ReadOnlySpan<Shape> shapes)
    {
        foreach (var shape in shapes) parts.AddRange([shape, shape.Mirror()]);
        return this;
    }

    public Sculpt AddAt(Sculpt other, Vector3 at, float yaw = 0, float scale = 1)
    {
        foreach (var shape in other.parts) parts.Add(shape.Copy().Scale(scale, scale, scale).Turn(0, yaw).Move(at));
        return this;
    }

    /// <summary>Changes each part, as a whole group.</summary>
    public Sculpt Bend(Action<Shape> change)
    {
        parts.ForEach(change);
        return this;
    }

    public ModelData Bake()
    {
        HashSet<int> unshaded = [];
        var (corners, indices) = Weld(unshaded);
        var light = Occlusion(corners, indices);
        for (var i = 0; i < corners.Count; i++)
            if (!unshaded.Contains(i)) corners[i] = corners[i] with { Tint = corners[i].Tint * Vector3.Lerp(Occluded, Vector3.One, light[i]) };

        var boxes = BoneBoxes(corners);
        return new ModelData
        {
            Mesh = MeshData.Of(corners, indices),
            Shadow = Pebbles(boxes),
            Paint = Sheet?.Texture,
            Rig = rig,
            Outline = Outline,
            Min = boxes.Select(b => b.Min).Aggregate(Vector3.Min),
            Max = boxes.Select(b => b.Max).Aggregate(Vector3.Max),
        };
    }

    /// <summary>Equal corners become one.</summary>
    private (List<Corner> Corners, List<int> Indices) Weld(HashSet<int> unshaded)
    {
        var count = parts.Sum(static part => part.Triangles.Count);
        List<Corner> corners = new(count / 2);
        List<int> indices = new(count);
        Dictionary<Corner, int> seen = new(count / 2, SameCorner.Instance);
        foreach (var part in parts)
            foreach (var corner in part.Corners(bone => rig == null || bone.Length == 0 ? 0 : rig.Find(bone)))
            {
                var key = corner with { Normal = Snap(corner.Normal), Position = Snap(corner.Position) };
                if (!seen.TryGetValue(key, out var at))
                {
                    seen[key] = at = corners.Count;
                    corners.Add(corner);
                    if (part.IsUnshaded) unshaded.Add(at);
                }

                indices.Add(at);
            }

        return (corners, indices);

        static Vector3 Snap(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));
    }

    private float[] Occlusion(List<Corner> corners, List<int> indices)
    {
        var shadow = new SoftShadow(corners, indices, Reach);
        var light = new float[corners.Count];
        Parallel.For(0, corners.Count, i => light[i] = shadow.At(corners[i].Position, corners[i].Normal));
        return light;
    }

    private (Vector3 Min, Vector3 Max)[] BoneBoxes(List<Corner> corners)
    {
        var boxes = new (Vector3 Min, Vector3 Max)[rig?.Count ?? 1];
        Array.Fill(boxes, (new(1e9f), new(-1e9f)));
        foreach (var c in corners)
        {
            ref var box = ref boxes[c.Share > 0.5f ? c.BoneB : c.BoneA];
            box = (Vector3.Min(box.Min, c.Position), Vector3.Max(box.Max, c.Position));
        }

        return boxes;
    }

    private MeshData Pebbles((Vector3 Min, Vector3 Max)[] boxes)
    {
        List<Corner> corners = [];
        List<int> indices = [];
        for (var b = 0; b < boxes.Length; b++)
        {
            var (min, max) = boxes[b];
            if (min.X > max.X) continue;
            Vector3 middle = (min + max) / 2, half = (max - min) / 2;
            var pebble = Shape.WithDetail(1, () => Shape.Ball(half.X, half.Y, half.Z, rig == null ? 5 : 2.6f, 2));
            indices.AddRange(pebble.Triangles.Select(t => t + corners.Count));
            corners.AddRange(pebble.Points.Select(p => new Corner(p + middle, default, default, 0, default, (byte)b, (byte)b, 0)));
        }

        return MeshData.Of(corners, indices);
    }

    /// <summary>Place and paint tell most corners apart, so only they are hashed.</summary>
    private sealed class SameCorner : IEqualityComparer<Corner>
    {
        public static readonly SameCorner Instance = new();

        public bool Equals(Corner a, Corner b) =>
            a.Position == b.Position && a.Normal == b.Normal && a.Uv == b.Uv && a.Tint == b.Tint
                && a.Gloss == b.Gloss && a.BoneA == b.BoneA && a.BoneB == b.BoneB && a.Share == b.Share;

        public int GetHashCode(Corner corner) =>
            HashCode.Combine(corner.Position.X, corner.Position.Y, corner.Position.Z, corner.Normal.X, corner.Normal.Z, corner.Uv.X);
    }
}

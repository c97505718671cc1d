using System.Globalization;

namespace Tallowen.Engine.Art;

/// <summary>
/// A lump of clay: welded points and triangles with a colour, painting and bone weights.
/// Every method changes the lump and returns it, so a part reads as one sentence.
/// </summary>
public sealed partial class Shape
{
    private string boneA = "", boneB = "";
    private float gloss;
    private float crease = 50;
    private float[]? share;
    private Vector2[]? uvs;
    private Vector3[] tints = [];

    internal bool IsUnshaded { get; private set; }

    public List<Vector3> Points { get; } = [];

    public List<int> Triangles { get; } = [];

    public Shape Move(float x, float y, float z) => Map(p => p + new Vector3(x, y, z));

    public Shape Move(Vector3 by) => Map(p => p + by);

    public Shape Scale(float x, float y, float z) => Map(p => p * new Vector3(x, y, z));

    /// <summary>Degrees; roll (z) first, then pitch (x), then yaw (y).</summary>
    public Shape Turn(float x, float y = 0, float z = 0)
    {
        var turn = Maths.Rotation(x, y, z);
        return Map(p => Vector3.Transform(p, turn));
    }

    /// <summary>Bends the lump in any way: tapers a jaw, pleats a skirt, flattens a toe.</summary>
    public Shape Map(Func<Vector3, Vector3> bend)
    {
        for (var i = 0; i < Points.Count; i++) Points[i] = bend(Points[i]);
        return this;
    }

    public Shape Colour(string hex) => Colour(Rgb(hex));

    public Shape Colour(Vector3 rgb)
    {
        tints = new Vector3[Points.Count];
        Array.Fill(tints, rgb);
        return this;
    }

    /// <summary>Darker and cooler below, lighter and warmer above.</summary>
    public Shape Colour(string low, string high)
    {
        float bottom = Points.Min(p => p.Y), top = Points.Max(p => p.Y);
        Vector3 a = Rgb(low), b = Rgb(high);
        return Colour(p => Vector3.Lerp(a, b, (p.Y - bottom) / MathF.Max(top - bottom, 1e-5f)));
    }

    public Shape Colour(Func<Vector3, Vector3> at)
    {
        tints = [.. Points.Select(at)];
        return this;
    }

    /// <summary>Shine from 0 to 1.</summary>
    public Shape Gloss(float value)
    {
        gloss = value;
        return this;
    }

    /// <summary>Shines at least so much; what glows still does.</summary>
    public Shape Polish(float least) => Gloss(MathF.Max(gloss, least));

    /// <summary>Shines by itself, in the dark too.</summary>
    public Shape Glow(float value = 1)
    {
        gloss = 1 + value;
        return this;
    }

    /// <summary>Edges sharper than this stay sharp. There the outline gapes, which shows on thin limbs: keep those round.</summary>
    public Shape Sharp(float degrees)
    {
        crease = degrees;
        return this;
    }

    /// <summary>Other parts don't darken it: for what lies hidden inside the figure until a movement brings it out.</summary>
    public Shape Unshaded()
    {
        IsUnshaded = true;
        return this;
    }

    /// <summary>Leaves only the triangles whose middle is wanted; call it before painting.</summary>
    public Shape Keep(Func<Vector3, bool> wanted)
    {
        int[] kept = [.. Triangles.Chunk(3).Where(t => wanted((Points[t[0]] + Points[t[1]] + Points[t[2]]) / 3)).SelectMany(t => t)];
        Triangles.Clear();
        Triangles.AddRange(kept);
        uvs = null;
        return this;
    }

    /// <summary>Hard part on one bone.</summary>
    public Shape On(string bone)
    {
        boneA = boneB = bone;
        share = null;
        return this;
    }

    /// <summary>Soft joint: points beyond the joint (in direction away) follow the second bone.</summary>
    public Shape On(string near, string far, Vector3 joint, Vector3 away, float soft)
    {
        (boneA, boneB) = (near, far);
        away = Vector3.Normalize(away);
        share = [.. Points.Select(p => Smooth(-soft, soft, Vector3.Dot(p - joint, away)))];
        return this;
    }

    /// <summary>Lays a painted cell on the side that looks along +z, centred on (x, y), unmirrored for who faces it.</summary>
    public Shape Decal(Cell cell, float x, float y, float width, float height) =>
        Project((p, n) => n.Z < 0.05f ? default : cell.At(0.5f - ((p.X - x) / width), 0.5f - ((p.Y - y) / height)));

    /// <summary>The same on the back.</summary>
    public Shape BackDecal(Cell cell, float x, float y, float width, float height) =>
        Project((p, n) => n.Z > -0.05f ? default : cell.At(0.5f + ((p.X - x) / width), 0.5f - ((p.Y - y) / height)));

    /// <summary>Wraps a painted cell around the whole lump, seen from the nearest of the six sides; size = metres a cell.</summary>
    public Shape Cover(Cell cell, float size)
    {
        var middle = (Points.Aggregate(Vector3.Min) + Points.Aggregate(Vector3.Max)) / 2;
        return Project((p, n) =>
        {
            var q = (p - middle) / size;
            var a = Vector3.Abs(n);
            if (a.Y > a.X && a.Y > a.Z) return cell.At(0.5f + q.X, 0.5f - q.Z);
            return a.X > a.Z ? cell.At(0.5f + (q.Z * MathF.Sign(n.X)), 0.5f - q.Y) : cell.At(0.5f - (q.X * MathF.Sign(n.Z)), 0.5f - q.Y);
        });
    }

    /// <summary>Paints by place and outward direction of each triangle.</summary>
    public Shape Project(Func<Vector3, Vector3, Vector2> uv)
    {
        uvs = new Vector2[Triangles.Count];
        for (var i = 0; i < Triangles.Count; i++)
        {
            var t = i / 3 * 3;
            var cross = Vector3.Cross(Points[Triangles[t + 1]] - Points[Triangles[t]], Points[Triangles[t + 2]] - Points[Triangles[t]]);
            uvs[i] = uv(Points[Triangles[i]], cross.LengthSquared() < 1e-16f ? default : Vector3.Normalize(cross));
        }

        return this;
    }

    public Shape Copy()
    {
        var copy = new Shape { gloss = gloss, crease = crease, boneA = boneA, boneB = boneB, uvs = uvs, tints = tints, share = share, IsUnshaded = IsUnshaded };
        copy.Points.AddRange(Points);
        copy.Triangles.AddRange(Triangles);
        return copy;
    }

    /// <summary>The other side of the body: mirrored at x = 0, bones ending in R become L.</summary>
    public Shape Mirror()
    {
        var copy = Copy().Scale(-1, 1, 1);
        copy.uvs = uvs?.ToArray();
        for (var i = 0; i < copy.Triangles.Count; i += 3)
        {
            (copy.Triangles[i], copy.Triangles[i + 1]) = (copy.Triangles[i + 1], copy.Triangles[i]);
            if (copy.uvs is { } uv) (uv[i], uv[i + 1]) = (uv[i + 1], uv[i]);
        }

        (copy.boneA, copy.boneB) = (Rig.Twin(boneA), Rig.Twin(boneB));
        return copy;
    }

    /// <summary>The finished corners, three a triangle: faces around a point are averaged by area unless the edge is sharp.</summary>
    internal IEnumerable<Corner> Corners(Func<string, int> bone)
    {
        var faces = new Vector3[Triangles.Count / 3];
        var places = PlaceNumbers(out var count);
        // The corners at one place are a chain, the lowest first.
        var first = new int[count];
        var next = new int[Triangles.Count];
        Array.Fill(first, -1);
        for (var f = faces.Length - 1; f >= 0; f--)
        {
            Vector3 a = Points[Triangles[f * 3]], b = Points[Triangles[(f * 3) + 1]], c = Points[Triangles[(f * 3) + 2]];
            faces[f] = Vector3.Cross(b - a, c - a);
            for (var k = 2; k >= 0; k--)
            {
                ref var start = ref first[places[Triangles[(f * 3) + k]]];
                (next[(f * 3) + k], start) = (start, (f * 3) + k);
            }
        }

        var limit = MathF.Cos(crease * Maths.ToRadians);
        byte near = (byte)bone(boneA), far = (byte)bone(boneB);
        for (var f = 0; f < faces.Length; f++)
        {
            if (faces[f].LengthSquared() < 1e-14f) continue;
            var own = Vector3.Normalize(faces[f]);
            for (var k = 0; k < 3; k++)
            {
                var i = Triangles[(f * 3) + k];
                Vector3 sum = default;
                for (var other = first[places[i]]; other >= 0; other = next[other])
                {
                    var face = faces[other / 3];
                    if (Vector3.Dot(face, own) > limit * face.Length()) sum += face;
                }

                var normal = sum == default ? own : Vector3.Normalize(sum);
                yield return new(Points[i], normal, tints.Length > 0 ? tints[i] : Vector3.One, gloss, uvs?[(f * 3) + k] ?? default, near, far, share?[i] ?? 0);
            }
        }
    }

    /// <summary>Points that are closer than half a millimetre share a number.</summary>
    private int[] PlaceNumbers(out int count)
    {
        var known = new Dictionary<Vector3, int>(Points.Count);
        var numbers = new int[Points.Count];
        for (var i = 0; i < numbers.Length; i++)
        {
            var p = Points[i] * 2000;
            var key = new Vector3(MathF.Round(p.X), MathF.Round(p.Y), MathF.Round(p.Z));
            if (!known.TryGetValue(key, out numbers[i])) known[key] = numbers[i] = known.Count;
        }

        count = known.Count;
        return numbers;
    }

    public static float Smooth(float a, float b, float x)
    {
        x = Maths.Clamp01((x - a) / (b - a));
        return x * x * (3 - (2 * x));
    }

    public static Vector3 Rgb(string hex)
    {
        var value = int.Parse(hex.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3((value >> 16) & 255, (value >> 8) & 255, value & 255) / 255;
    }

    /// <summary>As brushes take it.</summary>
    public static string Hex(Vector3 rgb)
    {
        rgb = Vector3.Clamp(rgb, Vector3.Zero, Vector3.One) * 255;
        return $"#{(int)rgb.X:X2}{(int)rgb.Y:X2}{(int)rgb.Z:X2}";
    }

    /// <summary>A soft curve through all points, t from 0 to 1.</summary>
    public static Vector3 Along(Vector3[] path, float t)
    {
        var last = path.Length - 1;
        var x = t * last;
        var i = Math.Min((int)x, last - 1);
        x -= i;
        Vector3 a = path[i], b = path[i + 1], before = i > 0 ? path[i - 1] : (a * 2) - b, after = i + 2 <= last ? path[i + 2] : (b * 2) - a;
        return 0.5f * ((2 * a) + ((b - before) * x) + (((2 * before) - (5 * a) + (4 * b) - after) * x * x)
            + (((3 * a) - before - (3 * b) + after) * x * x * x));
    }
}

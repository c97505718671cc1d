namespace Tallowen.Engine.Art;

/// <summary>The forms that a part begins with.</summary>
public sealed partial class Shape
{
    [ThreadStatic]
    private static float detail;

    /// <summary>1 for close-ups in the menu, about 0.6 for the run: scales the steps of all round forms made on this thread.</summary>
    internal static float Detail => detail == 0 ? 1 : detail;

    /// <summary>Runs a making function whose round forms have fewer or more steps.</summary>
    public static T WithDetail<T>(float value, Func<T> make)
    {
        var before = detail;
        detail = value;
        try
        {
            return make();
        }
        finally
        {
            detail = before;
        }
    }

    private static int Steps(int n, int least) => Math.Max(least, (int)MathF.Round(n * Detail));

    /// <summary>Superellipsoid on a cube grid. round 2 = ellipsoid, 4 = pillow, 8 = nearly a box.</summary>
    public static Shape Ball(float rx, float ry, float rz, float round = 2, int n = 6)
    {
        var s = new Shape { crease = 80 };
        s.CubeGrid(Steps(n, 2), a => MathF.Tan(a * MathF.PI / 4), d =>
        {
            d = Vector3.Normalize(d);
            float k = MathF.Pow(MathF.Pow(MathF.Abs(d.X), round) + MathF.Pow(MathF.Abs(d.Y), round) + MathF.Pow(MathF.Abs(d.Z), round), -1 / round);
            return d * k * new Vector3(rx, ry, rz);
        });
        return s;
    }

    public static Shape Ball(float r, int n = 6) => Ball(r, r, r, 2, n);

    /// <summary>Box with rounded edges; two bevel faces per edge at n = 1.</summary>
    public static Shape Box(float w, float h, float d, float r = 0.03f, int n = 1)
    {
        if (n == 1 && Detail < 0.8f) return Block(w, h, d, MathF.Min(r, MathF.Min(w, MathF.Min(h, d)) * 0.45f));
        if (Detail < 0.8f) n = 1;
        var s = new Shape();
        var half = new Vector3(w, h, d) / 2;
        r = MathF.Min(r, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.999f);
        var inner = half - new Vector3(r);
        int k = 2 * n + 1;                      // n bevel cells, one flat cell, n bevel cells
        s.CubeGrid(k, a => a, g =>
        {
            Vector3 p = default;
            for (int i = 0; i < 3; i++)
            {
                float c = (g[i] + 1) / 2 * k;   // 0..k in grid cells
                float e = c <= n ? c / n - 1 : c >= n + 1 ? (c - n - 1) / n : 0;
                p[i] = (c < k / 2f ? -1 : 1) * inner[i] + MathF.Tan(e * MathF.PI / 4) * r;
            }
            var core = Vector3.Clamp(p, -inner, inner);
            return core + Vector3.Normalize(p - core) * r;
        });
        return s;
    }

    /// <summary>Box with one flat cut per edge, 44 triangles. Smoothed normals make the cuts look round; r = 0 leaves 12.</summary>
    public static Shape Block(float w, float h, float d, float r = 0)
    {
        var s = new Shape { crease = r > 0 ? 50 : 20 };
        var inner = new Vector3(w, h, d) / 2 - new Vector3(r);
        for (int v = 0; v < 24; v++)                       // corner v / 3, pushed out along axis v % 3
        {
            var sign = new Vector3(v / 3 & 1, v / 6 & 1, v / 12 & 1) * 2 - Vector3.One;
            var p = sign * inner;
            p[v % 3] += sign[v % 3] * r;
            s.Points.Add(p);
        }
        for (int axis = 0; axis < 3; axis++)
        {
            int a = 1 << (axis + 1) % 3, b = 1 << (axis + 2) % 3, own = 1 << axis, x = (axis + 1) % 3, y = (axis + 2) % 3;
            foreach (int side in new[] { 0, own }) Face((side, axis), (side + a, axis), (side + a + b, axis), (side + b, axis));
            if (r > 0) foreach (int o in new[] { 0, a, b, a + b }) Face((o, x), (o + own, x), (o + own, y), (o, y));
        }
        if (r > 0) for (int o = 0; o < 8; o++) Face((o, 0), (o, 1), (o, 2));
        return s.Done();

        void Face(params (int Corner, int Axis)[] ring)
        {
            int[] v = [.. ring.Select(c => c.Corner * 3 + c.Axis)];
            var n = Vector3.Cross(s.Points[v[1]] - s.Points[v[0]], s.Points[v[2]] - s.Points[v[0]]);
            if (Vector3.Dot(n, s.Points[v[0]] + s.Points[v[1]] + s.Points[v[2]]) < 0) Array.Reverse(v);
            for (int i = 2; i < v.Length; i++) s.Triangles.AddRange([v[0], v[i - 1], v[i]]);
        }
    }

    /// <summary>Turned shape: profile of (radius, height) pairs from bottom to top.</summary>
    public static Shape Lathe(int sides, params (float r, float y)[] profile)
    {
        var s = new Shape();
        sides = Steps(sides, 5);
        foreach (var (r, y) in profile)
            for (int i = 0; i < sides; i++)
            {
                float a = i * MathF.Tau / sides;
                s.Points.Add(new(MathF.Sin(a) * r, y, MathF.Cos(a) * r));
            }
        s.Skin(profile.Length, sides);
        return s.Done();
    }

    /// <summary>
    /// Tube along a smooth curve through the points. radius gets 0..1 and gives the two half axes;
    /// square > 2 makes the section boxy. Ends are closed with a dome as deep as the end radius.
    /// </summary>
    public static Shape Tube(
        Vector3[] path, Func<float, Vector2> radius, int sides = 10, int steps = 8, float square = 2, float dome = 1, Vector3 side = default)
    {
        var s = new Shape();
        (sides, steps) = (Steps(sides, 4), Steps(steps, 1));
        int caps = Detail < 0.8f ? 1 : 2;
        for (int k = -caps; k <= steps + caps; k++)
        {
            float t = Maths.Clamp01(k / (float)steps);
            var centre = Along(path, t);
            var dir = Vector3.Normalize(Along(path, MathF.Min(t + 0.01f, 1)) - Along(path, MathF.Max(t - 0.01f, 0)));
            if (side == default) side = MathF.Abs(dir.X) > 0.9f ? Vector3.UnitZ : Vector3.UnitX;
            side = Vector3.Normalize(side - dir * Vector3.Dot(side, dir));
            var up = Vector3.Cross(dir, side);
            var r = radius(t);
            float over = k < 0 ? -k / (float)caps : k > steps ? (k - steps) / (float)caps : 0;
            float shrink = MathF.Cos(over * MathF.PI / 2 * 0.97f);
            centre += dir * MathF.Sign(k) * MathF.Sin(over * MathF.PI / 2) * MathF.Min(r.X, r.Y) * dome;
            for (int i = 0; i < sides; i++)
            {
                float a = i * MathF.Tau / sides, c = MathF.Cos(a), z = MathF.Sin(a);
                float q = MathF.Pow(MathF.Pow(MathF.Abs(c), square) + MathF.Pow(MathF.Abs(z), square), -1 / square) * shrink;
                s.Points.Add(centre + side * c * q * r.X + up * z * q * r.Y);
            }
        }
        s.Skin(steps + 2 * caps + 1, sides);
        return s.Done();
    }

    /// <summary>A sheet over a rectangle, its height given by place (-1 to 1 both ways): roofs, hills. With an underside it is also seen from below.</summary>
    public static Shape Relief(float width, float depth, int columns, int rows, Func<float, float, float> height, bool underside = false)
    {
        var s = new Shape { crease = 60 };
        for (var j = 0; j <= rows; j++)
            for (var i = 0; i <= columns; i++)
            {
                float x = (2f * i / columns) - 1, z = (2f * j / rows) - 1;
                s.Points.Add(new(x * width / 2, height(x, z), z * depth / 2));
            }

        for (var j = 0; j < rows; j++)
            for (var i = 0; i < columns; i++)
            {
                var a = (j * (columns + 1)) + i;
                var b = a + columns + 1;
                s.Triangles.AddRange([a, b, b + 1, a, b + 1, a + 1]);
            }

        if (underside)
        {
            var count = s.Points.Count;
            s.Points.AddRange([.. s.Points.Select(p => p - new Vector3(0, 0.02f, 0))]);
            s.Triangles.AddRange([.. s.Triangles.Chunk(3).SelectMany(t => new[] { t[1] + count, t[0] + count, t[2] + count })]);
        }

        return s.Done();
    }

    public static Shape Limb(Vector3 a, Vector3 b, float ra, float rb, int sides = 10, int steps = 4) =>
        Tube([a, b], t => new Vector2(float.Lerp(ra, rb, t)), sides, steps);

    /// <summary>Flat leaf, ribbon end or feather that swells and runs out to a point.</summary>
    public static Shape Tuft(float width, float thick, params Vector3[] path) =>
        Tube(path, t => new Vector2(width, thick) * (MathF.Pow(1 - t, 0.7f) * (0.6f + 1.1f * t) + 0.02f), 8, 6).Sharp(75);

    /// <summary>
    /// Lock of hair on an egg-shaped head: lies on the scalp from one (turn, height) in degrees to the other,
    /// and its tip stands off by lift (1 = on the scalp). Turn 0 is the front, 90 the figure's right.
    /// </summary>
    public static Shape Lock(Vector3 centre, Vector3 radii, Vector2 from, Vector2 to, float lift, float width, float thick = 0.45f)
    {
        Vector3 a = On(from, 0.86f), b = On(Vector2.Lerp(from, to, 0.5f), MathF.Max(1.04f, 0.5f + lift / 2)), c = On(to, lift);
        var s = Tube([a, b, c], t => new Vector2(width, width * thick) * (MathF.Pow(1 - t, 0.75f) * (0.75f + 1.1f * t) + 0.03f), 8, 7, 2, 0.6f,
            Vector3.Cross(c - a, b - centre));
        s.crease = 75;
        return s;
        Vector3 On(Vector2 d, float k) => centre + radii * k * new Vector3(
            MathF.Sin(d.X * Maths.ToRadians) * MathF.Cos(d.Y * Maths.ToRadians),
            MathF.Sin(d.Y * Maths.ToRadians),
            MathF.Cos(d.X * Maths.ToRadians) * MathF.Cos(d.Y * Maths.ToRadians));
    }

    /// <summary>Outline with a slanted rim and a ridge in the middle: blades, stars, crystals. It must be seen whole from its centre.</summary>
    public static Shape Puff(float depth, float rim, params Vector2[] outline) =>
        Slab(outline, [(1, -depth), (rim, -.6f * depth), (0, 0), (rim, .6f * depth), (1, depth)]).Sharp(60);

    /// <summary>Outline blown up like a cushion: hearts, badges, ears.</summary>
    public static Shape Pillow(float depth, params Vector2[] outline) =>
        Slab(outline, [.. Enumerable.Range(-5, 11).Select(i => (1 - MathF.Cos(i * MathF.PI / 10), depth * MathF.Sin(i * MathF.PI / 10)))]).Sharp(80);

    private static Shape Slab(Vector2[] outline, (float Inset, float Z)[] rings)
    {
        var s = new Shape();
        var mid = outline.Aggregate(default(Vector2), (sum, o) => sum + o / outline.Length);
        foreach (var (inset, z) in rings)
            foreach (var o in outline) s.Points.Add(new(Vector2.Lerp(o, mid, inset * .999f), z));
        s.Skin(rings.Length, outline.Length);
        return s.Done();
    }

    /// <summary>One painted quad that looks along +z, standing on y = 0.</summary>
    public static Shape Panel(float w, float h, Cell cell)
    {
        var s = new Shape();
        s.Points.AddRange([new(-w / 2, 0, 0), new(w / 2, 0, 0), new(w / 2, h, 0), new(-w / 2, h, 0)]);
        s.Triangles.AddRange([0, 1, 2, 0, 2, 3]);
        return s.Done().Project((p, _) => cell.At(0.5f - p.X / w, 1 - p.Y / h));
    }

    public static Vector2[] Star(int points, float outer, float inner) =>
        [.. Enumerable.Range(0, points * 2).Select(i => Polar(i * MathF.PI / points, i % 2 == 0 ? outer : inner))];

    public static Vector2[] Ring(int n, Func<float, float> radius) =>
        [.. Enumerable.Range(0, n).Select(i => Polar(i * MathF.Tau / n, radius(i * MathF.Tau / n)))];

    private static Vector2 Polar(float a, float r) => new(-MathF.Sin(a) * r, MathF.Cos(a) * r);

    private void CubeGrid(int n, Func<float, float> spread, Func<Vector3, Vector3> place)
    {
        for (int face = 0; face < 6; face++)
        {
            int axis = face / 2, start = Points.Count;
            float sign = face % 2 * 2 - 1;
            for (int j = 0; j <= n; j++)
                for (int i = 0; i <= n; i++)
                {
                    Vector3 d = default;
                    d[axis] = sign;
                    d[(axis + 1) % 3] = spread(2f * i / n - 1) * sign;
                    d[(axis + 2) % 3] = spread(2f * j / n - 1);
                    Points.Add(place(d));
                }
            for (int j = 0; j < n; j++)
                for (int i = 0; i < n; i++)
                {
                    int v = start + j * (n + 1) + i;
                    Triangles.AddRange([v, v + 1, v + n + 2, v, v + n + 2, v + n + 1]);
                }
        }
        Done();
    }

    private void Skin(int rings, int sides)
    {
        for (int r = 0; r + 1 < rings; r++)
            for (int i = 0; i < sides; i++)
            {
                int a = r * sides + i, b = r * sides + (i + 1) % sides;
                Triangles.AddRange([a, b, b + sides, a, b + sides, a + sides]);
            }
    }

    private Shape Done() { tints = new Vector3[Points.Count]; Array.Fill(tints, Vector3.One); return this; }
}

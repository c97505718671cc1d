namespace Tallowen.Engine.Art;

/// <summary>Draws triangles into memory, without a window: for the pictures of things in the menus.</summary>
public sealed class Raster(int width, int height)
{
    private const float Near = 0.05f;
    private readonly float[] depths = NewDepths(width * height);

    public delegate Vector3 Shader(in Fragment at);

    public int Width => width;

    public int Height => height;

    public Vector3[] Colours { get; } = new Vector3[width * height];

    /// <summary>The distance of what was drawn there, or infinity.</summary>
    public float DepthAt(int x, int y) => depths[(y * width) + x];

    /// <summary>Every three fragments are a triangle; its outside is drawn, or its inside for outlines.</summary>
    public void Draw(ReadOnlySpan<Fragment> corners, Shader shader, bool inside = false)
    {
        List<Fragment> triangles = [];
        for (var i = 0; i + 2 < corners.Length; i += 3) Clip(corners[i], corners[i + 1], corners[i + 2], triangles);
        var ready = triangles.ToArray();
        const int band = 24;
        Parallel.For(0, (height + band - 1) / band, b =>
        {
            for (var i = 0; i < ready.Length; i += 3)
                Fill(ready[i], ready[i + 1], ready[i + 2], shader, inside, b * band, Math.Min(height, (b + 1) * band));
        });
    }

    private static float[] NewDepths(int count)
    {
        var depths = new float[count];
        Array.Fill(depths, float.PositiveInfinity);
        return depths;
    }

    private static void Clip(in Fragment a, in Fragment b, in Fragment c, List<Fragment> to)
    {
        if (a.Place.W > Near && b.Place.W > Near && c.Place.W > Near)
        {
            to.AddRange([a, b, c]);
            return;
        }

        Fragment[] ring = [a, b, c];
        List<Fragment> kept = [];
        for (var i = 0; i < 3; i++)
        {
            Fragment from = ring[i], next = ring[(i + 1) % 3];
            if (from.Place.W > Near) kept.Add(from);
            if (from.Place.W > Near != next.Place.W > Near) kept.Add(Fragment.Mix(from, next, (Near - from.Place.W) / (next.Place.W - from.Place.W)));
        }

        for (var i = 2; i < kept.Count; i++) to.AddRange([kept[0], kept[i - 1], kept[i]]);
    }

    private void Fill(in Fragment a, in Fragment b, in Fragment c, Shader shader, bool inside, int top, int bottom)
    {
        Vector2 pa = OnPicture(a), pb = OnPicture(b), pc = OnPicture(c);
        var area = Cross(pb - pa, pc - pa);
        // On the picture y runs down and the space is left-handed: outsides turn clockwise in numbers.
        if (area == 0 || area > 0 == inside) return;
        var (min, max) = (Vector2.Min(pa, Vector2.Min(pb, pc)), Vector2.Max(pa, Vector2.Max(pb, pc)));
        int x0 = (int)Math.Clamp(MathF.Floor(min.X), 0, width), x1 = (int)Math.Clamp(MathF.Ceiling(max.X), 0, width);
        int y0 = (int)Math.Clamp(MathF.Floor(min.Y), top, bottom), y1 = (int)Math.Clamp(MathF.Ceiling(max.Y), top, bottom);
        var weights = new Vector3(1 / a.Place.W, 1 / b.Place.W, 1 / c.Place.W);
        for (var y = y0; y < y1; y++)
            for (var x = x0; x < x1; x++)
            {
                var p = new Vector2(x + 0.5f, y + 0.5f);
                var w = new Vector3(Cross(pb - p, pc - p), Cross(pc - p, pa - p), Cross(pa - p, pb - p)) / area;
                if (w.X < 0 || w.Y < 0 || w.Z < 0) continue;
                w *= weights;
                var distance = 1 / (w.X + w.Y + w.Z);
                var i = (y * width) + x;
                if (distance >= depths[i]) continue;
                w *= distance;
                depths[i] = distance;
                Colours[i] = shader(new Fragment
                {
                    Place = new(p, 0, distance),
                    Normal = (a.Normal * w.X) + (b.Normal * w.Y) + (c.Normal * w.Z),
                    Tint = (a.Tint * w.X) + (b.Tint * w.Y) + (c.Tint * w.Z),
                    Gloss = (a.Gloss * w.X) + (b.Gloss * w.Y) + (c.Gloss * w.Z),
                    Uv = (a.Uv * w.X) + (b.Uv * w.Y) + (c.Uv * w.Z),
                    Extra = (a.Extra * w.X) + (b.Extra * w.Y) + (c.Extra * w.Z),
                });
            }
    }

    private Vector2 OnPicture(in Fragment f) => new(((f.Place.X / f.Place.W) + 1) / 2 * width, (1 - (f.Place.Y / f.Place.W)) / 2 * height);

    private static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);
}

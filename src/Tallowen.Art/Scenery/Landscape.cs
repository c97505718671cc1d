using SkiaSharp;
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Art.Scenery;

/// <summary>
/// A place to run through: its air, and pieces of track of 60 m, each one mesh for the scenery and one for the ground.
/// Lanes lie at x = -2.5, 0, 2.5; a piece spans z = 0 to 60; any piece follows any other of the same place.
/// </summary>
public abstract class Landscape
{
    public const float Lane = 2.5f, Length = 60;
    protected const float TileWidth = 24, TileLength = 12;
    private const int ShadeWidth = 384, ShadeLength = 960;

    private readonly int variants;
    private readonly Sight[] sights;
    private readonly Lazy<PaintedTexture> tile;
    private readonly Lazy<Air> air;
    private readonly Dictionary<string, Lazy<Air>> hours;

    protected Landscape(string style, int variants, params Sight[] sights)
    {
        Style = style;
        (this.variants, this.sights) = (variants, sights);
        tile = new(MakeTile);
        air = new(() => Light with { Sky = new Texture(new Painting($"Sky_{style}", 1280, 720, PaintSky)) });
        hours = Hour.All.ToDictionary(
            hour => hour.Name,
            hour => new Lazy<Air>(() => hour.Over(Light, new Texture(new Painting($"Sky_{style}_{hour.Name}", 1280, 720, b => hour.Paint(b, Skyline))))));
        Scenery = [.. Enumerable.Range(1, variants)
            .Select(i => new Model($"{style}_{i}_Scenery", () => Build(i).Bake()) { Paint = () => New().Sheet?.Texture })];
        Landmarks = [.. Enumerable.Range(1, variants).Select(i => new Model(
            $"{style}_{i}_Landmark", () => New().AddAt(Landmark(i, new Random(i)), default).Bake()))];
        Ground = [.. Enumerable.Range(1, variants).Select(i => new Model($"{style}_{i}_Ground", () => MakeGround(i)) { Paint = () => tile.Value })];
        Sights = sights.Select((sight, i) => (sight.Name, Number: variants + 1 + i)).ToDictionary(sight => sight.Name, sight => (
            new Model($"{style}_{sight.Name}_Scenery", () => Build(sight.Number).Bake()) { Paint = () => New().Sheet?.Texture },
            new Model($"{style}_{sight.Name}_Ground", () => MakeGround(sight.Number)) { Paint = () => tile.Value }));
    }

    /// <summary>The name that levels and track pieces use.</summary>
    public string Style { get; }

    /// <summary>One model a variant, to be drawn with the scenery surface.</summary>
    public Model[] Scenery { get; }

    /// <summary>What each variant shows beside its road, alone: for the map.</summary>
    public Model[] Landmarks { get; }

    /// <summary>One model a variant, to be drawn with the ground surface.</summary>
    public Model[] Ground { get; }

    /// <summary>A piece for each episode that plays here: what it tells of stands over the road and beside it.</summary>
    public IReadOnlyDictionary<string, (Model Scenery, Model Ground)> Sights { get; }

    /// <summary>The lanes, as they are painted.</summary>
    public Vector3 RoadColour
    {
        get
        {
            const float Edge = 3.6f;
            var (sum, count, pixels) = (Vector3.Zero, 0, tile.Value.Pixels);
            int width = tile.Value.Width, from = (int)((0.5f - (Edge / TileWidth)) * width), to = width - from;
            for (var row = 0; row < tile.Value.Height; row += 4)
                for (var column = from; column < to; column += 4, count++)
                {
                    var at = ((row * width) + column) * 4;
                    sum += new Vector3(pixels[at], pixels[at + 1], pixels[at + 2]);
                }

            return sum / count / 255;
        }
    }

    /// <summary>Light, fog and painted sky.</summary>
    public Air Air => air.Value;

    /// <summary>The same place at another time of day and of the year; an empty name is its usual hour.</summary>
    public Air AirAt(string hour, Season season) =>
        (hours.TryGetValue(hour, out var found) ? found.Value : Air) with { Dyed = Dyed, Dye = DyeOf(season), DyeOnRoad = DyeOnRoad };

    /// <summary>The colour that seasons change here.</summary>
    protected virtual Vector3 Dyed => default;

    /// <summary>How much of it the lanes take.</summary>
    protected virtual float DyeOnRoad => 0;

    protected abstract Air Light { get; }

    protected virtual Vector3 DyeOf(Season season) => default;

    /// <summary>Cross-section of the ground, left to right.</summary>
    protected abstract (float X, float Y)[] GroundLine { get; }

    /// <summary>1280 x 720, horizon at 330.</summary>
    protected abstract void PaintSky(Brush b);

    /// <summary>What stands before the sky far away, at any time of day: the further half in one colour, the nearer one in the other.</summary>
    protected virtual void Skyline(Brush b, string far, string near, string lights)
    {
    }

    /// <summary>In metres: x from -12 to 12, y from 0 to 12 along the way. It repeats along the way.</summary>
    protected abstract void PaintTile(Brush b);

    /// <summary>
    /// Everything that stands on a piece; each variant has a landmark of its own. Long things need a corner every few metres
    /// to follow the bend of the world.
    /// </summary>
    protected abstract void Build(Sculpt all, int variant, Random random);

    /// <summary>The sight of a variant, its front towards +z; arenas have none.</summary>
    protected virtual Sculpt Landmark(int variant, Random random) => new Sculpt().Add(Block(1, 1, 1));

    public abstract Sculpt New();

    /// <summary>Puts up what a piece has to show: its own landmark, or the sight of an episode, which keeps off the road.</summary>
    protected void Show(Sculpt all, int variant, Random random, Vector3 at, float yaw)
    {
        const float clear = 4.4f;
        if (SightOn(variant) is not { } sight)
        {
            all.AddAt(Landmark(variant, random), at, yaw);
            return;
        }

        var side = MathF.Sign(at.X);
        var shown = new Sculpt().AddAt(Shown(sight), at, side * -145, 1.6f);
        all.AddAt(shown, V(side * MathF.Max(0, clear - shown.TrianglePoints().Min(p => p.X * side)), 0, 0));
    }

    /// <summary>Lays the sight of an episode on a gate over the road; false if this piece has none.</summary>
    /// <param name="gate">Builds it with the episode's title, for whoever comes.</param>
    protected bool Crown(Sculpt all, int variant, float height, float z, Action<int> gate)
    {
        if (SightOn(variant) is not { } sight) return false;
        gate(variant - variants - 1);
        all.AddAt(Shown(sight), V(0, height, z), 180, 1.3f);
        return true;
    }

    /// <summary>At any time of the year: seasons change nothing that shines.</summary>
    protected static Sculpt InOwnColours(Sculpt made) => made.Bend(static part => part.Polish(1));

    /// <summary>The piece shows what an episode is about.</summary>
    protected bool HasSight(int variant) => variant > variants;

    private Sight? SightOn(int variant) => HasSight(variant) ? sights[variant - variants - 1] : null;

    private static Sculpt Shown(Sight sight) => InOwnColours(sight.Make());

    private Sculpt Build(int variant)
    {
        var all = New();
        Build(all, variant, new Random(7 + (variant * 31)));
        return all;
    }

    private PaintedTexture MakeTile() => PaintedTexture.Paint(2048, 1024, b =>
    {
        b.Canvas.Scale(2048 / TileWidth, -1024 / TileLength);
        b.Canvas.Translate(TileWidth / 2, -TileLength);
        PaintTile(b);
    }, repeats: true);

    private ModelData MakeGround(int variant)
    {
        const int rows = 20;
        var line = GroundLine;
        List<Corner> corners = [];
        List<int> indices = [];
        List<Vector4> shades = [];
        for (var i = 0; i + 1 < line.Length; i++)
        {
            var (a, b) = (line[i], line[i + 1]);
            var normal = Vector3.Normalize(new(a.Y - b.Y, b.X - a.X, 0));
            var start = corners.Count;
            for (var j = 0; j <= rows; j++)
                foreach (var (x, y) in new[] { a, b })
                {
                    var z = Length * j / rows;
                    corners.Add(new(
                        new(x, y, z), normal, Vector3.One, 0, new(Math.Clamp(x / TileWidth, -0.497f, 0.497f) + 0.5f, 1 - (z / TileLength)),
                        0, 0, 0));
                    shades.Add(new((x / TileWidth) + 0.5f, 1 - (z / Length), 0, 0));
                }

            for (var k = start; k < start + (rows * 2); k += 2) indices.AddRange([k, k + 2, k + 3, k, k + 3, k + 1]);
        }

        var mesh = MeshData.Of(corners, indices, i => shades[i]);
        return new ModelData
        {
            Mesh = mesh,
            Shadow = MeshData.Of([], []),
            Paint = tile.Value,
            Shade = new GroundShade(MakeShade(Build(variant)), new(-TileWidth / 2, 0), new(TileWidth, Length)),
            Min = new(line[0].X, line.Min(p => p.Y), 0),
            Max = new(line[^1].X, line.Max(p => p.Y), Length),
        };
    }

    /// <summary>Every triangle of the scenery is dropped on the ground along the sun's rays, then the picture is softened.</summary>
    private PaintedTexture MakeShade(Sculpt scenery)
    {
        var sun = Light.Light.ToSun;
        SKPoint[] points =
        [
            .. scenery.TrianglePoints().Select(p => new SKPoint(
                (((p.X - (sun.X / sun.Y * p.Y)) / TileWidth) + 0.5f) * ShadeWidth, (1 - ((p.Z - (sun.Z / sun.Y * p.Y)) / Length)) * ShadeLength)),
        ];
        using var hard = new SKBitmap(ShadeWidth, ShadeLength, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(hard))
        {
            canvas.Clear(SKColors.Black);
            using var white = new SKPaint { Color = SKColors.White };
            using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, points, null, null);
            for (var wrap = -1; wrap <= 1; wrap++)
            {
                canvas.Save();
                canvas.Translate(0, wrap * ShadeLength);
                canvas.DrawVertices(mesh, SKBlendMode.Dst, white);
                canvas.Restore();
            }
        }

        return PaintedTexture.Paint(ShadeWidth, ShadeLength, b =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(1.3f, 1.3f, SKShaderTileMode.Clamp) };
            using var picture = SKImage.FromBitmap(hard);
            b.Canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, soft);
        }).ToGrey();
    }

    // Shared by the places

    protected static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>Flat-bottomed toy cloud, lit from above.</summary>
    internal static void Cloud(Brush b, float x, float y, float size, string high, string low) => b.At(x, y, () => b
        .Fill("M-1.3 0 a.25 .25 0 0 1 0 -.5 a.5 .5 0 0 1 .85 -.35 a.66 .66 0 0 1 1.15 -.02 a.42 .42 0 0 1 .68 .40 a.24 .24 0 0 1 0 .47 Z", high, low),
        size, size);

    /// <summary>Painted blots scattered over the tile; they never cross its upper and lower border.</summary>
    protected static void Blots(Brush b, Random random, int count, float from, float to, float size, params string[] colours)
    {
        for (var i = 0; i < count; i++)
        {
            var high = size * (0.2f + (0.3f * random.NextSingle()));
            b.Oval(
                from + (random.NextSingle() * (to - from)), high + (random.NextSingle() * (TileLength - (2 * high))),
                size * (0.4f + (0.6f * random.NextSingle())), high, colours[i % colours.Length]);
        }
    }

    /// <summary>Round tree: trunk and a few overlapping crowns, light on top, covered with painted leaves.</summary>
    public static Sculpt Tree(Random random, Cell leaves, float tall, string low, string high, string trunk = "#8A5A44")
    {
        var s = new Sculpt();
        var w = tall * 0.30f;
        s.Add(Tube(
            [V(0, -0.1f, 0), V(0.06f * tall * (random.NextSingle() - 0.5f), tall * 0.3f, 0), V(0, tall * 0.62f, 0)],
            t => new(tall * (0.055f - (0.025f * t))), 7, 2).Colour(trunk));
        Vector3 a = Rgb(low), b = Rgb(high);
        for (var i = 0; i < 4; i++)
        {
            float angle = (i * 2.1f) + random.NextSingle(), k = i == 0 ? 1 : 0.62f + (0.2f * random.NextSingle()), off = i == 0 ? 0 : w * 0.72f;
            s.Add(Ball(w * k, w * k * 0.86f, w * k, 2.2f, i == 0 ? 6 : 4)
                .Move(MathF.Sin(angle) * off, (tall * (0.70f - (i == 0 ? 0 : 0.08f))) + (i == 3 ? w * 0.6f : 0), MathF.Cos(angle) * off)
                .Colour(p => Vector3.Lerp(a, b, Smooth(tall * 0.45f, tall * 0.98f, p.Y))).Cover(leaves, w * 2.1f));
        }

        return s;
    }

    /// <summary>A rope with things on it across the road.</summary>
    protected static void Hang(Sculpt all, Vector3 from, Vector3 to, float sag, int count, Func<int, Shape[]> thing, string rope = "#5A3B5E")
    {
        Vector3[] path = [from, ((from + to) / 2) - V(0, sag, 0), to];
        all.Add(Tube(path, _ => new(0.022f), 4, 10).Colour(rope));
        for (var i = 1; i <= count; i++)
            foreach (var part in thing(i)) all.Add(part.Move(Along(path, i / (count + 1f))));
    }
}

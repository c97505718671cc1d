using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>A picture of a model, lit like the figures in the game, made on a worker without a window.</summary>
public sealed class Portrait
{
    private static readonly Vector3 OutlineHue = new(0.42f, 0.30f, 0.45f);

    public required ModelData Model { get; init; }

    /// <summary>How the model stands; null is its rest pose.</summary>
    public Pose? Pose { get; init; }

    /// <summary>Pitch, yaw and roll towards the onlooker; 0 looks straight at him.</summary>
    public Vector3 Turn { get; init; }

    public float Zoom { get; init; } = 1;

    /// <summary>Looks at a point this much higher than the middle.</summary>
    public float Rise { get; init; }

    /// <summary>White edge of a sticker in pixels, 0 for none.</summary>
    public float Edge { get; init; } = 5;

    public Light Light { get; init; } = Light.Show;

    /// <summary>Other things in the same picture, placed in the model's space.</summary>
    public (ModelData Model, Matrix4x4 At)[] With { get; init; } = [];

    /// <summary>Cut to its bounds, shrunk, with sticker edge and soft drop.</summary>
    public PaintedTexture Sticker(int size)
    {
        var big = size * 2;
        using var raw = Draw(big, big);
        var used = Bounds(raw);
        var fit = (size - (2 * Edge) - 6) / MathF.Max(used.Width, used.Height);
        var box = SKRect.Create((size - (used.Width * fit)) / 2, ((size - (used.Height * fit)) / 2) - 1, used.Width * fit, used.Height * fit);
        using var small = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var picture = SKImage.FromBitmap(raw))
            small.Canvas.DrawImage(picture, used, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return PaintedTexture.Paint(size, size, b =>
        {
            using var cut = small.Snapshot();
            using var drop = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 3, 2, 2, new SKColor(50, 20, 80, 120)) };
            using var white = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn) };
            b.Canvas.SaveLayer(drop);
            for (var i = 0; i < 16 && Edge > 0; i++)
                b.Canvas.DrawImage(cut, Edge * MathF.Cos(i * MathF.PI / 8), Edge * MathF.Sin(i * MathF.PI / 8), SKSamplingOptions.Default, white);
            b.Canvas.DrawImage(cut, 0, 0, SKSamplingOptions.Default);
            b.Canvas.Restore();
        });
    }

    /// <summary>The whole picture, empty where the model isn't.</summary>
    public SKBitmap Draw(int width, int height)
    {
        var raster = new Raster(width, height);
        var middle = ((Model.Min + Model.Max) / 2) + new Vector3(0, Rise, 0);
        var radius = (Model.Max - Model.Min).Length() / 2 / Zoom;
        var turn = Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateRotationY(Turn.Y * Maths.ToRadians)
            * Matrix4x4.CreateRotationZ(Turn.Z * Maths.ToRadians) * Matrix4x4.CreateRotationX(Turn.X * Maths.ToRadians);
        var view = Matrix4x4.CreateLookAtLeftHanded(new(0, 0, radius * 5.2f), default, Vector3.UnitY);
        var lens = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(24 * Maths.ToRadians, (float)width / height, 0.1f, 200);
        Add(raster, Model, turn, Pose?.Bones, view, lens);
        foreach (var (model, at) in With) Add(raster, model, at * turn, null, view, lens);
        return ToBitmap(raster);
    }

    /// <summary>Draws a model into a larger picture; view turns the world towards the eye, with z away from it.</summary>
    public static void Add(Raster raster, ModelData model, Matrix4x4 at, Matrix4x4[]? bones, Matrix4x4 view, Matrix4x4 lens, Light light, float outline = 0)
    {
        var mesh = model.Mesh;
        Vector3 sun = Vector3.Normalize(Vector3.TransformNormal(light.ToSun, view)), up = Vector3.TransformNormal(Vector3.UnitY, view);
        var toEye = -Vector3.UnitZ;
        var halfway = Vector3.Normalize(sun + toEye);
        if (outline > 0)
            raster.Draw(Corners(mesh, at, bones, view, lens, outline), (in Fragment f) => Painted(model.Paint, f) * OutlineHue, inside: true);
        raster.Draw(Corners(mesh, at, bones, view, lens, 0), Shade);

        Vector3 Shade(in Fragment f)
        {
            var hue = Painted(model.Paint, f);
            var n = Vector3.Normalize(f.Normal);
            float above = (Vector3.Dot(n, up) * 0.5f) + 0.5f, lit = Shape.Smooth(-0.10f, 0.45f, Vector3.Dot(n, sun));
            var all = Vector3.Lerp(light.Ground, light.Sky, above) + (light.Sun * lit) + (new Vector3(0.22f, 0.06f, 0.02f) * lit * (1 - lit));
            var c = hue * all * Vector3.Lerp(hue, Vector3.One, 0.62f + (0.38f * lit));
            c /= 1 + (0.5f * MathF.Max(0, MathF.Max(c.X, MathF.Max(c.Y, c.Z)) - 1));
            var spot = Vector3.Dot(n, halfway);
            c += new Vector3(MathF.Min(f.Gloss, 1) * ((Shape.Smooth(0.93f, 0.975f, spot) * 0.55f) + (Shape.Smooth(0.6f, 1, spot) * 0.12f)));
            c += light.Rim * Shape.Smooth(0.50f, 0.92f, 1 - Vector3.Dot(n, toEye)) * (0.25f + (0.75f * above)) * (new Vector3(0.12f) + (hue * 0.8f));
            return Vector3.Lerp(c, (hue * 1.1f) + new Vector3(0.08f), Maths.Clamp01(f.Gloss - 1));
        }
    }

    /// <summary>Paint over clay.</summary>
    public static Vector3 Painted(PaintedTexture? paint, in Fragment f)
    {
        if (paint == null || f.Uv == default) return f.Tint;
        float x = (f.Uv.X * paint.Width) - 0.5f, y = (f.Uv.Y * paint.Height) - 0.5f;
        int x0 = (int)MathF.Floor(x), y0 = (int)MathF.Floor(y);
        var pixels = paint.Pixels;
        float u = x - x0, v = y - y0;
        var texel = Vector4.Lerp(Vector4.Lerp(At(x0, y0), At(x0 + 1, y0), u), Vector4.Lerp(At(x0, y0 + 1), At(x0 + 1, y0 + 1), u), v);
        return (f.Tint * (1 - texel.W)) + texel.AsVector3();

        Vector4 At(int i, int j)
        {
            (i, j) = (((i % paint.Width) + paint.Width) % paint.Width, ((j % paint.Height) + paint.Height) % paint.Height);
            var k = ((j * paint.Width) + i) * 4;
            return new Vector4(pixels[k], pixels[k + 1], pixels[k + 2], pixels[k + 3]) / 255;
        }
    }

    /// <summary>A place, as it looks in an air: lit from all sides, and in the colours of the season.</summary>
    public static Vector3 Scenery(Air air, PaintedTexture? paint, in Fragment f)
    {
        var light = Vector3.Lerp(air.Light.Ground, air.Light.Sky, (f.Normal.Y * 0.5f) + 0.5f)
            + (air.Light.Sun * Shape.Smooth(-0.1f, 0.6f, Vector3.Dot(f.Normal, air.Light.ToSun)));
        var clay = f with { Tint = air.InSeason(f.Tint, 1 - MathF.Min(f.Gloss, 1)) };
        return Painted(paint, clay) * Vector3.Lerp(light * air.Surroundings, new(1.15f), Maths.Clamp01(f.Gloss - 1));
    }

    public static SKBitmap ToBitmap(Raster raster)
    {
        var bitmap = new SKBitmap(raster.Width, raster.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[raster.Width * raster.Height * 4];
        for (var i = 0; i < raster.Colours.Length; i++)
        {
            if (float.IsPositiveInfinity(raster.DepthAt(i % raster.Width, i / raster.Width))) continue;
            for (var k = 0; k < 3; k++) pixels[(i * 4) + k] = (byte)(Maths.Clamp01(raster.Colours[i][k]) * 255);
            pixels[(i * 4) + 3] = 255;
        }

        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        return bitmap;
    }

    private static Fragment[] Corners(MeshData mesh, Matrix4x4 at, Matrix4x4[]? bones, Matrix4x4 view, Matrix4x4 lens, float outline)
    {
        var all = new Fragment[mesh.Positions.Length];
        var see = view * lens;
        for (var i = 0; i < all.Length; i++)
        {
            var (position, normal) = (mesh.Positions[i], mesh.Normals[i]);
            if (bones != null && mesh.Extra is { } extra)
            {
                int a = (int)extra[i].X, b = (int)extra[i].Y;
                position = Vector3.Lerp(Vector3.Transform(position, bones[a]), Vector3.Transform(position, bones[b]), extra[i].Z);
                normal = Vector3.Lerp(Vector3.TransformNormal(normal, bones[a]), Vector3.TransformNormal(normal, bones[b]), extra[i].Z);
            }

            normal = Vector3.Normalize(Vector3.TransformNormal(normal, at));
            var world = Vector3.Transform(position, at) + (normal * outline);
            all[i] = new Fragment
            {
                Place = Vector4.Transform(new Vector4(world, 1), see),
                Normal = Vector3.TransformNormal(normal, view),
                Tint = new Vector3(mesh.Colours[i * 4], mesh.Colours[(i * 4) + 1], mesh.Colours[(i * 4) + 2]) / 255,
                Gloss = mesh.Colours[(i * 4) + 3] / 127f,
                Uv = mesh.Uvs[i],
                Extra = new Vector4(world, 0),
            };
        }

        return [.. mesh.Indices.Select(i => all[i])];
    }

    private void Add(Raster raster, ModelData model, Matrix4x4 at, Matrix4x4[]? bones, Matrix4x4 view, Matrix4x4 lens) =>
        Add(raster, model, at, bones, view, lens, Light);

    private static SKRect Bounds(SKBitmap picture)
    {
        // Asked once: each answer comes from the drawing library.
        int width = picture.Width, height = picture.Height;
        int left = width, top = height, right = 0, bottom = 0;
        var pixels = picture.GetPixelSpan();
        for (var i = 3; i < pixels.Length; i += 4)
        {
            if (pixels[i] == 0) continue;
            int x = i / 4 % width, y = i / 4 / width;
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        }

        return right > left ? new SKRect(left, top, right, bottom) : new SKRect(0, 0, width, height);
    }
}

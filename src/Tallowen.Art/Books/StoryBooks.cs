/*
 * Renders each volume's open pop-up book into a kept painting. All makes one Painting per entry of
 * BookLook.All, each with a callback into Draw. Draw has the pages painted first, then puts table,
 * cover, page edge, open pages and standing things into one raster, which it shrinks to the final
 * size. Sheets, page edge and scenery get their corners from Corner; posed figures go to
 * Portrait.Add with the same view and lens, so everything shares one perspective.
 */
using SkiaSharp;
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Books;

/// <summary>The maps of the story: each volume is an open pop-up book on the teahouse's table. Episodes belong at <see cref="StoryRoad.Nodes"/>.</summary>
public static class StoryBooks
{
    /// <summary>Book_1, Book_2…, by volume.</summary>
    public static readonly Painting[] All = [.. BookLook.All.Select(static (_, index) => Book(index + 1))];

    /// <summary>
    /// Vectors multiply from the left, so the view comes before the lens. StoryRoad.OnPicture uses
    /// the same product; a different one here would shift the painted stops away from the places
    /// that Nodes reports.
    /// </summary>
    private static readonly Matrix4x4 See = StoryRoad.View * StoryRoad.Lens;

    private static Painting Book(int volume) => new($"Book_{volume}", StoryRoad.Width, StoryRoad.Height, () => Draw(volume)) { IsKept = true };

    private static PaintedTexture Draw(int volume)
    {
        // Volumes count from 1, the array from 0. One list of things serves both the page painter
        // and the loop below.
        var look = BookLook.All[volume - 1];
        var things = BookCast.Of(volume);
        var hours = new BookHours(volume);
        var pages = new BookPages(look, volume, hours).Paint(things);

        // Twice as large as shown, for soft edges.
        var raster = new Raster(StoryRoad.Width * 2, StoryRoad.Height * 2);
        DrawTable(raster);
        DrawScenery(
            raster,
            new Sculpt().Add(Box((StoryRoad.Half * 2) + 1, 0.3f, StoryRoad.Deep + 0.9f, 0.12f).Move(0, -0.76f, StoryRoad.Deep / 2).Colour(look.Cover)).Bake(),
            Matrix4x4.Identity, new() { Light = look.Sun });
        // The cut edge and the open pages both take their height from OnPage, so they meet along z
        // = 0. The pages darken towards the fold: Extra.X carries the corner's x, which gives a
        // factor of 0.7 at x = 0 and about 0.89 at 0.35.
        DrawEdge(raster);
        raster.Draw(
            Sheet(StoryRoad.Half, 0, StoryRoad.Deep, 96, static x => StoryRoad.OnPage(x, 0).Y),
            (in Fragment f) => Portrait.Painted(pages, f) * (1 - (0.3f * MathF.Exp(-MathF.Abs(f.Extra.X) / 0.35f))));

        var stage = look.Sun with { ToSun = Vector3.Normalize(new(-0.5f, 0.7f, -0.8f)) };
        foreach (var (model, at, pose) in things)
        {
            // Without a pose, the air comes from the hours at the thing's x and z on the pages,
            // but its light is replaced by the volume's sun.
            if (pose is null) DrawScenery(raster, model, at, hours.At(new(at.M41, at.M43)) with { Light = look.Sun });
            else Portrait.Add(raster, model, at, pose.Bones, StoryRoad.View, StoryRoad.Lens, stage, model.Outline);
        }

        using var bitmap = Portrait.ToBitmap(raster);
        using var picture = SKImage.FromBitmap(bitmap);
        return PaintedTexture.Paint(StoryRoad.Width, StoryRoad.Height, brush =>
        {
            brush.Canvas.DrawImage(
                picture, SKRect.Create(0, 0, StoryRoad.Width, StoryRoad.Height),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            // Darker where the screen's own widgets lie.
            brush.Box(0, 0, StoryRoad.Width, 250, 0, "#2A1650E0", "#2A165000")
                .Box(0, StoryRoad.Height - 190, StoryRoad.Width, 190, 0, "#2A165000", "#2A1650C0");
        });
    }

    private static void DrawTable(Raster raster)
    {
        var boards = PaintedTexture.Paint(1024, 1024, static brush =>
        {
            // Nine boards at a pitch of 114 and a height of 108 leave 6 pixels of dark ground as a
            // joint; the last ends at 1020.
            brush.Box(0, 0, 1024, 1024, 0, "#3E2470");
            for (var i = 0; i < 9; i++)
                brush.Box(0, i * 114, 1024, 108, 10, i % 2 == 0 ? "#4A2C84" : "#452878").Line(
                    $"M0 {(i * 114) + 40} Q400 {(i * 114) + 20} 1024 {(i * 114) + 52}", "#3E247050", 5);
            brush.Glow(512, 560, 620, "#8A5AD080", 0.2f);
        });
        raster.Draw(Sheet(24, -10, 26, 1, static _ => -0.95f), (in Fragment f) => Portrait.Painted(boards, f));
    }

    /// <summary>The cut of all pages below the open ones, towards the reader.</summary>
    private static void DrawEdge(Raster raster)
    {
        const int Parts = 64;
        var stack = PaintedTexture.Paint(64, 64, static brush =>
        {
            brush.Box(0, 0, 64, 64, 0, "#E8D8B8");
            for (var i = 0; i < 8; i++) brush.Box(0, i * 8, 64, 3, 0, "#C8B088");
        });
        raster.Draw(
            [.. Enumerable.Range(0, Parts).SelectMany(i => Both(At(i, true), At(i + 1, true), At(i + 1, false), At(i, false)))],
            (in Fragment f) => Portrait.Painted(stack, f));

        static Fragment At(int part, bool isTop)
        {
            var x = StoryRoad.Half * ((2f * part / Parts) - 1);
            return Corner(new(x, isTop ? StoryRoad.OnPage(x, 0).Y : -0.62f, 0), -Vector3.UnitZ, new(x, isTop ? 0.01f : 1));
        }
    }

    private static void DrawScenery(Raster raster, ModelData model, Matrix4x4 at, Air air)
    {
        var mesh = model.Mesh;
        var corners = new Fragment[mesh.Positions.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            // Colours holds four numbers per corner: three for the tint, divided by 255, then the
            // gloss, where 127 gives 1. Uv replaces the one that Corner has shifted, so a mesh's
            // 0, 0 still means no paint.
            corners[i] = Corner(Vector3.Transform(mesh.Positions[i], at), Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], at)), default) with
            {
                Gloss = mesh.Colours[(i * 4) + 3] / 127f,
                Uv = mesh.Uvs[i],
                Tint = new Vector3(mesh.Colours[i * 4], mesh.Colours[(i * 4) + 1], mesh.Colours[(i * 4) + 2]) / 255,
            };
        }

        raster.Draw([.. mesh.Indices.Select(index => corners[index])], (in Fragment f) => Portrait.Scenery(air, model.Paint, f));
    }

    /// <summary>A painted sheet that lies flat, from -half to half and from near to far.</summary>
    private static Fragment[] Sheet(float half, float near, float far, int parts, Func<float, float> height)
    {
        return [.. Enumerable.Range(0, parts).SelectMany(i => Both(At(i, near), At(i, far), At(i + 1, far), At(i + 1, near)))];

        Fragment At(int part, float z)
        {
            // The paint's top lies at the far edge, its bottom at the reader's. Testing z for
            // equality works because At is given near or far themselves, never a computed value.
            float share = (float)part / parts, x = half * ((2 * share) - 1);
            return Corner(new(x, height(x), z), Vector3.UnitY, new(share * 0.9998f, z == near ? 0.9999f : 0.0001f));
        }
    }

    // A place of exactly 0, 0 on the paint would mean: none.
    private static Fragment Corner(Vector3 point, Vector3 normal, Vector2 uv) => new()
    {
        Place = Vector4.Transform(new Vector4(point, 1), See), Normal = normal, Tint = Vector3.One, Uv = uv + new Vector2(1e-5f), Extra = new(point, 0),
    };

    /// <summary>Seen from both sides.</summary>
    private static Fragment[] Both(Fragment a, Fragment b, Fragment c, Fragment d) => [a, b, c, a, c, d, a, c, b, a, d, c];
}

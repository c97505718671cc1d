using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Wide pictures of the places with the cast in them: for loading, chapters and the title.</summary>
public static class Postcards
{
    private const int Width = 960, Height = 540, SightWidth = 800;

    public static readonly Painting[] All =
    [
        Postcard("Poster_Title", () => Title(Width)),
        Postcard("Poster_IceWorld", () => Draw(Places.IceWorld, 1, new(-0.6f, 1.3f, 18), new(0.1f, 2.0f, 30),
        [
            Hero("PAV", -0.9f, 22.2f, 176, Moves.Run, 0.12f), One("PET_Roll", 0.1f, 22.0f, 184, Moves.DogRun, 0.2f),
            One("Boss_Samurai", 1.5f, 30, 190, Moves.Guard, 0, Bosses.Size), One("NormalAttack", -2.9f, 27, 160, CrowdMoves.Strike, 0.3f),
            One("JumpAttack", 3.0f, 26, 196, CrowdMoves.Applaud, 0.3f),
        ])),
        Postcard("Poster_Forest", () => Draw(Places.Forest, 3, new(0.6f, 1.3f, 16), new(0, 2.0f, 28),
        [
            Hero("REN", 0.9f, 20.2f, 184, Moves.Run, 0.12f), Hero("MIL", -0.6f, 20.6f, 172, Moves.Run, 0.6f),
            One("PET_Owl", 1.9f, 20.4f, 190, Moves.BirdRun, 0.2f), One("Boss_Barbarian", -1.7f, 28, 172, Moves.Guard, 0, Bosses.Size),
            One("TankEnemy", 3.1f, 27, 200, CrowdMoves.Idle, 0.3f), One("DashEnemy", 2.1f, 24.6f, 190, CrowdMoves.Tumble, 0.1f),
        ])),
        Postcard("Poster_Canyon", () => Draw(Places.Canyon, 2, new(-0.5f, 1.3f, 16), new(0.3f, 2.1f, 28),
        [
            Hero("OB", -1.0f, 20.2f, 176, Moves.Run, 0.12f), Hero("TUD", 0.5f, 20.6f, 186, Moves.Run, 0.6f),
            One("PET_Tortoise", -2.1f, 20.4f, 170, Moves.RocketRun, 0.2f), One("Boss_Water", 2.0f, 28, 190, Moves.TapIdle, 0, Bosses.Size),
            One("EscapeEnemy", -3.2f, 25, 160, CrowdMoves.Flee, 0.3f),
        ])),
    ];

    /// <summary>The road of an episode at its own hour, one for each sight: where its gate comes into view.</summary>
    public static readonly Painting[] Sights = [.. Places.All.SelectMany(static place => place.Sights.Keys.Select((sight, i) =>
        new Painting(NameOf(sight), SightWidth, SightWidth * Height / Width, () => DrawSight(place, sight, i)) { IsKept = true }))];

    private static Painting Postcard(string name, Func<PaintedTexture> draw) => new(name, Width, Height, draw) { IsKept = true };

    /// <summary>The name of the picture that shows a sight.</summary>
    public static string NameOf(string sight) => $"Card_{sight}";

    private static PaintedTexture DrawSight(Landscape place, string sight, int index)
    {
        var face = RoadFace.With(sight);
        var turn = face.Streets.Length;
        string[] heroes = ["PAV", "REN", "OB", "MIL", "TUD"];
        return Draw(
            face.AirOf(place), [.. Enumerable.Range(turn, 3).Select(i => face.Piece(place, i))], -Landscape.Length, new(0.8f, 2.3f, -7), new(-0.3f, 5.8f, 18),
            [Hero(heroes[index % heroes.Length], -1.1f, 3, 176, Moves.Run, 0.12f)], SightWidth);
    }

    /// <summary>The whole cast on the road, in any size: also what the game opens with.</summary>
    public static PaintedTexture Title(int width) => Draw(
        Places.IceWorld, 2, new(0.4f, 1.5f, 22), new(0, 1.7f, 34),
        [
            Hero("PAV", 0, 26.6f, 186, Moves.Run, 0.12f), Hero("MIL", -1.25f, 28.0f, 172, Moves.Victory, 0.24f),
            Hero("REN", 1.3f, 28.2f, 196, Moves.Run, 0.6f), Hero("OB", -2.6f, 29.6f, 165, Moves.Run, 0.8f),
            Hero("TUD", 2.7f, 29.8f, 200, Moves.Run, 0.35f),
            One("PET_Roll", 0.85f, 26.2f, 188, Moves.DogRun, 0.2f), One("PET_Goose", -1.95f, 27.0f, 170, Moves.BirdRun, 0.1f),
            One("PET_Duck", 2.05f, 27.0f, 200, Moves.BirdRun, 0.6f), One("PET_Cat", -0.75f, 26.3f, 176, Moves.DogRun, 0.7f),
            One("CoinGold", 0.55f, 27.6f, 30, y: 2.2f), One("CoinGold", -0.7f, 28.4f, 150, y: 2.7f),
        ],
        width);

    public sealed record Actor(ModelData Model, Matrix4x4 At, Pose? Pose);

    public static Func<Actor> One(
        string name, float x, float z, float yaw, Clip? clip = null, float time = 0, float size = 1, float y = 0)
         => () => Place(Model.Named(name)!.Make(), x, y, z, yaw, clip, time, size);

    public static Func<Actor> Hero(string id, float x, float z, float yaw, Clip clip, float time) => () => Place(Heroes.Whole(id), x, 0, z, yaw, clip, time, 1);

    private static Actor Place(ModelData model, float x, float y, float z, float yaw, Clip? clip, float time, float size)
    {
        var pose = model.Rig == null ? null : new Pose(model.Rig);
        if (clip != null) pose?.Mix(clip, time * clip.Seconds);
        return new(model, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(yaw * Maths.ToRadians) * Matrix4x4.CreateTranslation(x, y, z), pose?.Solve());
    }

    public static PaintedTexture Draw(Landscape place, int variant, Vector3 eye, Vector3 target, Func<Actor>[] cast, int width = Width) =>
        Draw(place.Air, [.. Enumerable.Range(variant - 1, 2).Select(i => RoadFace.Usual.Piece(place, i))], 0, eye, target, cast, width);

    /// <param name="air">Light, fog and sky.</param>
    /// <param name="road">Its pieces, one after the other.</param>
    /// <param name="start">Where the first one begins.</param>
    /// <param name="eye">Of whoever looks.</param>
    /// <param name="target">What he looks at.</param>
    /// <param name="cast">Who plays, in the light of the stage.</param>
    /// <param name="width">In pixels.</param>
    public static PaintedTexture Draw(
        Air air, (Model Scenery, Model Ground)[] road, float start, Vector3 eye, Vector3 target, Func<Actor>[] cast, int width = Width)
    {
        var height = width * Height / Width;
        var raster = new Raster(width * 2, height * 2);
        var view = Matrix4x4.CreateLookAtLeftHanded(eye, target, Vector3.UnitY);
        var lens = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(48 * Maths.ToRadians, (float)Width / Height, 0.3f, 200);
        var fog = new Vector3(air.Fog.R, air.Fog.G, air.Fog.B);
        Actor[] actors = [.. cast.Select(make => make())];
        for (var i = 0; i < road.Length; i++)
        {
            var from = start + (i * Landscape.Length);
            var (scenery, ground) = (road[i].Scenery.Make(), road[i].Ground.Make());
            raster.Draw(Corners(ground.Mesh, from, view * lens), (in Fragment f) =>
                Fogged(
                    air.OnGround(Portrait.Painted(ground.Paint, f), f.Extra.X) * Vector3.Lerp(
                        Vector3.One, new(air.Shadow.R, air.Shadow.G, air.Shadow.B),
                        MathF.Max(ground.Shade!.At(f.Extra.X, f.Extra.Z - from), Under(f.Extra))),
                    f));
            raster.Draw(Corners(scenery.Mesh, from, view * lens), (in Fragment f) => Fogged(Portrait.Scenery(air, scenery.Paint, f), f));
        }

        // the cast is lit from the front, like on a stage
        var stage = air.Light with { ToSun = Vector3.Normalize(new(-0.5f, 0.7f, -0.6f)) };
        foreach (var actor in actors)
            Portrait.Add(raster, actor.Model, actor.At, actor.Pose?.Bones, view, lens, stage, actor.Model.Outline);

        using var picture = SKImage.FromBitmap(Portrait.ToBitmap(raster));
        var sky = air.Sky!.Painting!.Texture;
        return PaintedTexture.Paint(width, height, b =>
        {
            b.Picture(sky, width / 2, height / 2, width);
            b.Canvas.DrawImage(picture, SKRect.Create(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });

        float Under(Vector4 at) => actors.Length == 0 ? 0 : actors.Max(a => a.At.M42 > 0 ? 0 : Shape.Smooth(
            0.62f, 0.2f, Vector2.Distance(new(at.X, at.Z), new(a.At.M41 + 0.1f, a.At.M43 + 0.1f)) / a.At.M22));

        Vector3 Fogged(Vector3 colour, in Fragment f) => Vector3.Lerp(colour, fog, Shape.Smooth(air.FogNear, air.FogFar, f.Extra.Z - eye.Z));
    }

    private static Fragment[] Corners(MeshData mesh, float z, Matrix4x4 see)
    {
        var all = new Fragment[mesh.Positions.Length];
        for (var i = 0; i < all.Length; i++)
        {
            var place = mesh.Positions[i] + new Vector3(0, 0, z);
            all[i] = new Fragment
            {
                Place = Vector4.Transform(new Vector4(place, 1), see), Normal = mesh.Normals[i], Gloss = mesh.Colours[(i * 4) + 3] / 127f,
                Uv = mesh.Uvs[i], Extra = new(place, 0),
                Tint = new Vector3(mesh.Colours[i * 4], mesh.Colours[(i * 4) + 1], mesh.Colours[(i * 4) + 2]) / 255,
            };
        }

        return [.. mesh.Indices.Select(i => all[i])];
    }
}

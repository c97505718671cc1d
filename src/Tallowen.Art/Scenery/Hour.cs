using Tallowen.Engine.Art;
using Texture = Tallowen.Engine.Drawing.Texture;

namespace Tallowen.Art.Scenery;

/// <summary>A time of day, the same over all places: it changes their sky, their fog and the light on them.</summary>
/// <param name="Name">How the faces of the road call it.</param>
/// <param name="Top">Of the sky.</param>
/// <param name="Middle">Half-way down.</param>
/// <param name="Fog">Along the horizon, and over all that is far away.</param>
/// <param name="Surroundings">Multiplies the light on scenery and ground.</param>
public sealed record Hour(string Name, string Top, string Middle, string Fog, Vector3 Surroundings)
{
    public static readonly Hour[] All =
    [
        new("Dawn", "#6E9AE0", "#F4B8C8", "#FFD9C0", new(1.12f, 0.96f, 0.98f)) { Sun = (420, 300, 40, "#FFF3D0"), Clouds = ("#FFE0DC", "#F2A8B8") },
        new("Morning", "#3F9BE8", "#A8DCF8", "#E4F4FA", new(1.14f, 1.12f, 0.98f)) { Sun = (880, 120, 34, "#FFFBE0"), Clouds = ("#FFFFFF", "#D4EAF6") },
        new("Gold", "#5E9CD8", "#FBD89A", "#FFE3A8", new(1.26f, 1.04f, 0.72f)) { Sun = (500, 230, 46, "#FFF8D8"), Clouds = ("#FFF0D0", "#F4C88C") },
        new("Sunset", "#4E4A9E", "#F27A7E", "#FFA878", new(1.18f, 0.80f, 0.72f))
        {
            Sun = (640, 290, 64, "#FFE9A0"), Clouds = ("#FF9A8C", "#B85A8E"), Shadow = "#8A6AA8",
        },
        new("Dusk", "#2E2A6E", "#9A62B0", "#E09AB8", new(0.92f, 0.74f, 0.98f)) { Stars = 40, Clouds = ("#B878B8", "#7A5AA8"), Shadow = "#7C78B8" },
        new("Night", "#0C1434", "#243A72", "#4A66A4", new(0.52f, 0.62f, 0.92f))
        {
            Sun = (820, 130, 44, "#FFF6DC"), Stars = 130, Lamps = true, Shadow = "#7880B4",
        },
        new("Fireworks", "#1E0E44", "#5A2A78", "#A0549A", new(0.80f, 0.58f, 0.92f)) { Stars = 60, Rockets = true, Lamps = true, Shadow = "#7C70B4" },
        new("Aurora", "#06183A", "#155A70", "#3E98A0", new(0.52f, 0.82f, 0.92f)) { Stars = 120, Curtains = true, Lamps = true, Shadow = "#7088B0" },
        new("Snowlight", "#A9B8CE", "#CBD6E4", "#E6ECF4", new(0.98f, 1.0f, 1.0f)) { Clouds = ("#DCE4EE", "#B8C6D8"), Near = 16, Far = 88 },
        new("Rain", "#4E6684", "#7E96AC", "#A8BAC6", new(0.74f, 0.84f, 0.92f)) { Clouds = ("#8EA2B4", "#5E7690"), Near = 22, Far = 96 },
        new("Storm", "#241E44", "#4E4A7C", "#7E7AAC", new(0.76f, 0.74f, 0.98f)) { Clouds = ("#5E5A8E", "#38305E"), Near = 24, Shadow = "#7C78B0" },
        new("Mist", "#B4CCD4", "#D4E2DE", "#EAF0E4", new(1.02f, 1.04f, 1.0f)) { Sun = (640, 210, 40, "#FFFFFF"), Near = 12, Far = 80 },
        new("Dust", "#C07C3E", "#E8B06A", "#F6D49A", new(1.16f, 0.96f, 0.72f)) { Sun = (760, 170, 50, "#FFF0C0"), Near = 14, Far = 86 },
        new("Embers", "#2E1234", "#A83A4A", "#F07A54", new(1.02f, 0.66f, 0.66f))
        {
            Sun = (560, 306, 80, "#FFD08A"), Clouds = ("#C84E50", "#6A2A4A"), Shadow = "#8464A0",
        },
    ];

    /// <summary>Or the moon: its place in the sky, half its width, its colour.</summary>
    public (float X, float Y, float Size, string Colour)? Sun { get; init; }

    public (string High, string Low)? Clouds { get; init; }

    public int Stars { get; init; }

    /// <summary>The town celebrates.</summary>
    public bool Rockets { get; init; }

    /// <summary>Northern lights.</summary>
    public bool Curtains { get; init; }

    /// <summary>The road lies in the dark between the lamps.</summary>
    public bool Lamps { get; init; }

    /// <summary>Metres before the eye where the fog begins.</summary>
    public float Near { get; init; } = 32;

    /// <summary>Metres before the eye where nothing else is left.</summary>
    public float Far { get; init; } = 108;

    /// <summary>Null is the one of the place.</summary>
    public string? Shadow { get; init; }

    /// <summary>Asked during a run, so it takes no memory.</summary>
    public static bool HasLamps(string name)
    {
        foreach (var hour in All)
            if (hour.Name == name) return hour.Lamps;
        return false;
    }

    internal Air Over(Air usual, Texture sky) => usual with
    {
        Sky = sky, SkyTop = Color.Hex(Top), Fog = Color.Hex(Fog), FogNear = Near, FogFar = Far,
        Surroundings = Surroundings, Shadow = Shadow is null ? usual.Shadow : Color.Hex(Shadow),
    };

    /// <param name="b">1280 x 720, horizon at 330.</param>
    /// <param name="skyline">What the place has before its sky.</param>
    internal void Paint(Brush b, Action<Brush, string, string, string> skyline)
    {
        b.Box(0, 0, 1280, 170, 0, Top, Middle).Box(0, 169, 1280, 162, 0, Middle, Fog).Box(0, 330, 1280, 400, 0, Fog);
        var random = new Random(6);
        for (var i = 0; i < Stars; i++)
            b.Oval(random.Next(1280), random.Next(230), 1 + random.NextSingle(), 1 + random.NextSingle(), i % 3 == 0 ? "#FFE9B8" : "#FFFFFFB0");
        if (Curtains)
            for (var i = 0; i < 64; i++)
            {
                float x = i * 20, y = 110 + (46 * MathF.Sin(i * 0.21f)) + (18 * MathF.Sin(i * 0.83f));
                var light = i % 5 == 0 ? "#8AFFC89C" : "#5AF0C078";
                b.Box(x, y - 90, 21, 100, 0, "#7AFFD000", light).Box(x, y + 9, 21, 70, 0, light, "#9A7AF000");
            }

        if (Rockets)
            foreach (var (x, y, r, colour) in new[]
            {
                (330, 130, 92, "#FFB45E"), (610, 90, 70, "#8FE0FF"), (860, 120, 110, "#FF6A9A"), (1080, 190, 70, "#FFE27A"), (150, 210, 60, "#B48AFF"),
            })
            {
                b.Glow(x, y, r * 1.5f, colour + "50");
                for (var i = 0; i < 22; i++) b.At(x, y, () => b.Line($"M0 {-r * 0.4f} V{-r}", colour, 4).Oval(0, -r - 5, 4, 4, "#FFFFFF"), turn: i * 360f / 22);
            }

        if (Sun is { } sun) b.Glow(sun.X, sun.Y, sun.Size * 6, sun.Colour + "90").Oval(sun.X, sun.Y, sun.Size, sun.Size, sun.Colour);
        if (Clouds is { } cloud)
            foreach (var (x, y, size) in new[] { (250, 130, 90), (560, 80, 60), (960, 160, 110), (1180, 90, 70) })
                Landscape.Cloud(b, x, y, size, cloud.High, cloud.Low);
        skyline(b, Between(0.42f), Between(0.2f), "#FFE0A0");
    }

    /// <summary>From the fog towards the sky above it.</summary>
    private string Between(float share) => Shape.Hex(Vector3.Lerp(Shape.Rgb(Fog), Shape.Rgb(Middle) * 0.8f, share));
}

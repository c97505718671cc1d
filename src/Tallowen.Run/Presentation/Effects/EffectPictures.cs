using Tallowen.Engine.Art;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>The little pictures that effects throw about: white where the effect gives the colour.</summary>
public static class EffectPictures
{
    public static readonly Painting Dot = new("Fx_Dot", 64, 64, static b => b.Glow(32, 32, 30, "#FFFFFF", 0.55f));
    public static readonly Painting Glow = new("Fx_Glow", 64, 64, static b => b.Glow(32, 32, 31, "#FFFFFF"));

    /// <summary>One drop on its way, longer than wide.</summary>
    public static readonly Painting Rain = new("Fx_Rain", 64, 64, static b => b.Fill("M31 2 L33.4 2 L34.4 60 L30.6 60 Z", "#FFFFFF20", "#FFFFFF"));

    /// <summary>A toy cloud: flat light above, a little shade below.</summary>
    public static readonly Painting Puff = new("Fx_Puff", 96, 96, static b => b
        .Oval(34, 54, 24, 22, "#FFFFFF", "#E4DCEC").Oval(62, 56, 24, 21, "#FFFFFF", "#DDD4E8").Oval(48, 38, 27, 25, "#FFFFFF", "#F1EBF4"));

    public static readonly Painting Star = new("Fx_Star", 64, 64, static b => b
        .Glow(32, 32, 28, "#FFFFFF90").Fill("M32 3 C34 24 40 30 61 32 C40 34 34 40 32 61 C30 40 24 34 3 32 C24 30 30 24 32 3 Z", "#FFFFFF"));

    public static readonly Painting Spark = new("Fx_Spark", 64, 64, static b => b.Fill("M32 4 L38 28 L60 32 L38 36 L32 60 L26 36 L4 32 L26 28 Z", "#FFFFFF"));

    /// <summary>The flash of a blow: uneven rays around a bright middle.</summary>
    public static readonly Painting Burst = new("Fx_Burst", 128, 128, static b => b
        .Fill("M64 4 L74 40 L104 14 L88 50 L125 54 L91 70 L114 104 L77 88 L66 124 L56 89 L20 110 L40 74 L3 66 L39 54 L18 20 L54 42 Z", "#FFFFFF", "#FFF2C8"));

    public static readonly Painting Ring = new(
        "Fx_Ring", 128, 128, static b => b.Line("M64 10 A54 54 0 1 1 63.9 10 Z", "#FFFFFF", 9).Line("M64 22 A42 42 0 1 1 63.9 22 Z", "#FFFFFF60", 4));
    public static readonly Painting Ink = new("Fx_Ink", 96, 96, static b => b
        .Fill(
            "M48 14 C62 6 74 20 70 32 C86 30 92 46 80 54 C90 68 74 82 62 74 C58 92 38 90 38 76 C24 86 10 72 20 60 C4 54 8 36 22 38 C18 22 36 12 48 14 Z",
            "#FFFFFF")
        .Oval(84, 20, 6, 6, "#FFFFFF").Oval(12, 20, 4, 4, "#FFFFFF").Oval(86, 82, 5, 5, "#FFFFFF"));

    public static readonly Painting Paper = new("Fx_Paper", 64, 64, static b => b.Fill("M12 14 L46 8 L54 46 L20 54 Z", "#FFFFFF", "#E6DCE8")
        .Line("M20 22 L42 18 M22 30 L44 26 M24 38 L38 35", "#B9AEDC", 2.5f));
    public static readonly Painting Splinter = new("Fx_Splinter", 64, 64, static b => b.Fill("M8 26 L50 14 L58 24 L54 36 L14 46 Z", "#FFFFFF", "#C8B8B0"));
    public static readonly Painting Drop = new(
        "Fx_Drop", 64, 64,
        static b => b.Fill("M32 5 C40 22 52 30 52 42 A20 18 0 0 1 12 42 C12 30 24 22 32 5 Z", "#FFFFFF", "#BFE6FF").Oval(25, 40, 4, 7, "#FFFFFF"));
    public static readonly Painting Heart = new(
        "Fx_Heart", 64, 64, static b => b.Fill("M32 58 C6 38 4 24 10 15 C17 5 29 9 32 20 C35 9 47 5 54 15 C60 24 58 38 32 58 Z", "#FFFFFF"));
    public static readonly Painting Leaf = new("Fx_Leaf", 64, 64, static b => b.Fill("M6 50 C8 20 30 6 58 8 C58 36 42 56 12 54 Z", "#FFFFFF", "#D8E4B8")
        .Line("M10 54 C24 40 38 26 52 14", "#00000030", 3));
    public static readonly Painting Note = new(
        "Fx_Note", 64, 64, static b => b.Oval(22, 50, 12, 9, "#FFFFFF").Line("M33 49 L33 10 C40 20 52 20 50 34", "#FFFFFF", 6));

    /// <summary>Wind that climbs and rolls up.</summary>
    public static readonly Painting Gust = new("Fx_Gust", 96, 128, static b => b
        .Line("M34 124 C20 96 52 84 44 52 C38 22 78 8 84 36 C88 58 60 62 60 44 C60 36 68 34 71 40", "#FFFFFF", 6)
        .Line("M58 120 C50 104 68 92 64 76", "#FFFFFFB0", 4));

    /// <summary>A pane of a window with the light in it.</summary>
    public static readonly Painting Pane = new("Fx_Pane", 96, 128, static b => b.Fill("M2 2 L94 2 L94 126 L2 126 Z", "#CFF2FF90", "#7FC4F070")
        .Line("M4 4 L92 4 L92 124 L4 124 Z", "#F4FDFFD0", 4)
        .Fill("M14 84 L70 12 L84 12 L14 102 Z", "#FFFFFFB0").Fill("M40 112 L86 54 L86 62 L46 112 Z", "#FFFFFF90"));

    /// <summary>Fills the picture: streaks that run towards the edges and leave the middle free.</summary>
    public static readonly Painting SpeedLines = new("Fx_SpeedLines", 512, 512, static b =>
    {
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 2.39996f) + (i % 3 * 0.05f));
            var from = 118 + (i * 67 % 70);
            float width = 1.6f + (i % 4 * 0.9f), to = 256;
            b.Fill($"M{256 + (cos * from)} {256 + (sin * from)} L{256 + (cos * to) - (sin * width)} {256 + (sin * to) + (cos * width)} "
                + $"L{256 + (cos * to) + (sin * width)} {256 + (sin * to) - (cos * width)} Z", "#FFFFFF");
        }
    });
}

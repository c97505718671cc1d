using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>The title, and a map of each volume with a road for its twelve episodes.</summary>
public static class Maps
{
    public const int Width = 1440, Height = 810;

    /// <summary>The game's name as a picture.</summary>
    public static readonly Painting Logo = new("Logo", 900, 340, b =>
    {
        b.Glow(450, 190, 330, "#FFE9A860");
        // speed lines behind the letters, a cup above them
        foreach (var (x, y, w) in new[] { (30, 120, 150), (10, 170, 190), (44, 220, 140), (690, 96, 180), (720, 250, 150) }) b.Box(x, y, w, 12, 6, "#FFFFFFB0");
        (string Letter, float X, float Y, float Size, float Turn)[] letters = [
            ("再", 190, 250, 210, -8), ("跑", 372, 236, 236, 4), ("一", 552, 246, 190, -5), ("回", 716, 252, 214, 7)];
        foreach (var (letter, x, y, size, turn) in letters) b.At(x, y, () => b.Text(letter, 0, 0, size, "#FFFFFF", 30, "#FFFFFF"), turn: turn);
        foreach (var (letter, x, y, size, turn) in letters) b.At(x, y, () => b.Text(letter, 0, 10, size, "#5A1238", 20, "#5A1238"), turn: turn);
        foreach (var (letter, x, y, size, turn) in letters) b.At(x, y, () => b.Text(letter, 0, 0, size, "#FFF3A0", 9, "#8E1F34", "#FF8A1E"), turn: turn);
        b.At(
            450, 306,
            () => b.Fill("M-190 -24 H190 L168 2 L190 28 H-190 L-168 2 Z", "#5A1238")
                .Fill("M-178 -18 H178 L158 2 L178 22 H-178 L-158 2 Z", "#F0506A", "#C8263E").Text("灯花茶馆 出品", 0, 14, 34, "#FFF3DC"),
            turn: -2);
    });

    /// <summary>Map_1 to Map_3 by volume. Nodes belong at <see cref="NodeAt"/>.</summary>
    public static readonly Painting[] All =
    [
        Map("Map_1", Places.IceWorld, "#DCE6FA", "#F6FAFF", "#C0CEF2", "#5E689E", "#8A96CC", "#FFE9C0", [2, 4, 6, 7, 8]),
        Map("Map_2", Places.Forest, "#7CC24E", "#A6DC6A", "#5EA845", "#B87C4A", "#E6B676", "#FFF5E0", [1, 2, 4, 7, 8]),
        Map("Map_3", Places.Canyon, "#E09058", "#F2B078", "#C8704A", "#A8563A", "#F5C890", "#FFF0D2", [1, 2, 3, 5, 6]),
    ];

    /// <summary>Where an episode of the volume lies (0 to 11), as a share of the map from its upper left.</summary>
    public static Vector2 NodeAt(int index) => Road((index + 0.5f) / 12);

    private static Vector2 Road(float t) => new(0.055f + (0.89f * t), 0.54f + (0.25f * MathF.Sin((t * 13.2f) + 0.6f)));

    private static Painting Map(
        string name, Landscape place, string land, string light, string dark, string edge, string road, string dashes, int[] sights)
         => new(name, Width, Height, () =>
    {
        PaintedTexture[] stickers = [.. sights.Select(i => new Portrait
        {
            Model = place.Landmarks[i - 1].Make(), Turn = new(18, -24, 0), Edge = 6,
        }.Sticker(230))];
        return PaintedTexture.Paint(Width, Height, b =>
        {
            var random = new Random(sights.Length);
            b.Box(0, 0, Width, Height, 0, light, land);
            for (var i = 0; i < 130; i++)
                b.Oval(random.Next(Width), random.Next(Height), 30 + random.Next(90), 12 + random.Next(34), (i % 2 == 0 ? light : dark) + "50");

            var way = string.Join(
                ' ',
                Enumerable.Range(0, 97).Select(i => Road((i - 4) / 88f)).Select((p, i) => $"{(i == 0 ? 'M' : 'L')}{p.X * Width:f1} {p.Y * Height:f1}"));
            b.At(0, 10, () => b.Line(way, dark, 92)).Line(way, edge, 88).Line(way, road, 74);
            for (var i = 0; i < 60; i++)
            {
                Vector2 p = Road(i / 60f), q = Road((i + 0.45f) / 60f);
                b.Line($"M{p.X * Width} {p.Y * Height} L{q.X * Width} {q.Y * Height}", dashes, 7);
            }

            // sights in the bends of the road
            for (var i = 0; i < stickers.Length; i++)
            {
                var p = Road((0.97f + (i * MathF.PI)) / 13.2f);
                b.Picture(stickers[i], p.X * Width, (p.Y + (i % 2 == 0 ? -0.42f : 0.42f)) * Height, 236);
            }
        });
    });
}

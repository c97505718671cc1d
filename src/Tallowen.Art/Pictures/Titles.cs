using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>The game's name, and the picture it opens with.</summary>
public static class Titles
{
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

    /// <summary>The game's name, and the road down to the runners' feet.</summary>
    public static Focus Focus => new(0.44f, 0.928f);

    /// <summary>The whole cast on the road below the game's name: what the game opens with.</summary>
    public static readonly Painting Title = new("Title", 1600, 900, () =>
    {
        var cast = Postcards.Title(1600);
        return PaintedTexture.Paint(
            1600, 900, b => b.Picture(cast, 800, 450, 1600).Box(0, 660, 1600, 240, 0, "#1A124000", "#1A1240B0").Picture(Logo.Texture, 800, 165, 800));
    })
    {
        IsKept = true, Focus = Focus,
    };
}

using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Stripes across a hill, nine metres wide, that fit together: three lanes with dashes between them.</summary>
public static class HillPaint
{
    public static readonly Sheet Sheet = new(512);

    public static readonly Cell DragonScales = Sheet.Paint(384, 112, b =>
    {
        b.Box(0, 0, 384, 112, 0, "#4C9E92");
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 13; i++)
            {
                int x = (i * 32) - (row % 2 * 16), y = row * 28;
                b.Oval(x + 16, y + 4, 14, 14, "#6DBBA24C").Line($"M{x} {y} a16 17 0 0 0 32 0", "#1F6A6C", 3.5f)
                    .Line($"M{x + 6} {y + 4} a12 12 0 0 0 10 8", "#C8F4DC70", 3);
            }

        Dashes(b, "#FFE9C8");
    });

    public static readonly Cell SledgeRun = Sheet.Paint(384, 112, b =>
    {
        b.Box(0, 0, 384, 112, 0, "#C3CFF6").Box(28, 0, 328, 112, 0, "#DCE5FF");
        foreach (var lane in (ReadOnlySpan<int>)[85, 192, 299])
            foreach (var side in (ReadOnlySpan<int>)[-15, 15])
                b.Line($"M{lane + side} 0 q3 28 0 56 t0 56", "#98A8E4", 7).Line($"M{lane + side + 4} 0 q3 28 0 56 t0 56", "#F8FAFF", 3);
        Dashes(b, "#7C8CD8");
    });

    public static readonly Cell WoodenWay = Sheet.Paint(384, 112, b =>
    {
        b.Box(0, 0, 384, 112, 0, "#7E5030");
        for (var i = 0; i < 4; i++)
            b.Box(22, (i * 28) + 2, 340, 24, 6, i % 2 == 0 ? "#D6A064" : "#C89056", "#B47C46")
                .Line($"M{40 + (i * 31)} {(i * 28) + 12} h{70 + (i * 9)} M{230 - (i * 12)} {(i * 28) + 18} h80", "#94602F70", 2.5f);
        Dashes(b, "#FFF0CC");
    });

    private static void Dashes(Brush b, string colour)
    {
        foreach (var x in (ReadOnlySpan<int>)[139, 245]) b.Box(x - 4, 26, 8, 60, 4, colour);
    }
}

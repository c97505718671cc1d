/*
 * Paints the ticket, its stub and the wax seal from vector paths. Pieces that belong together
 * share one drawing and one canvas size and differ only in the clip around it, so they join
 * without a gap when laid on the same place. UnlockLevelBox shows the seals by their sprite names.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Menus.Story;

/// <summary>The theatre ticket that lets one into an episode: notches above and below the line where its stub is torn off.</summary>
public static class StoryPictures
{
    public const float TicketWidth = 1230, TicketHeight = 690, TearAt = 860;

    public static readonly Painting Ticket = new("Ui_Ticket", (int)TicketWidth, (int)TicketHeight, static brush => Paint(brush, from: 0, width: TearAt));

    public static readonly Painting Stub = new(
        "Ui_TicketStub", (int)TicketWidth, (int)TicketHeight, static brush => Paint(brush, from: TearAt, width: TicketWidth - TearAt));

    /// <summary>The wax on a volume that isn't told yet, and the two halves into which it breaks.</summary>
    public static readonly Painting[] Seals =
    [
        new("Ui_SealWhole", 192, 192, PaintSeal),
        new("Ui_SealLeft", 192, 192, static brush => brush.Inside("M0 0 H104 L88 52 L108 84 L84 122 L100 192 H0 Z", () => PaintSeal(brush))),
        new("Ui_SealRight", 192, 192, static brush => brush.Inside("M104 0 H192 V192 H100 L84 122 L108 84 L88 52 Z", () => PaintSeal(brush))),
    ];

    /// <summary>
    /// Draws the whole seal each time; the halves are clipped by the caller. Their two clips follow
    /// the same crack in opposite directions, so a point moved in one must move in the other.
    /// </summary>
    private static void PaintSeal(Brush brush)
    {
        const string Blob = "M96 8 Q122 22 142 22 Q158 40 176 66 Q174 88 184 112 Q164 134 156 158 Q128 166 102 184 Q76 172 50 168 Q36 146 12 122 "
            + "Q20 94 16 68 Q38 48 50 28 Q76 24 96 8 Z";
        brush.At(0, 6, () => brush.Fill(Blob, "#5E144070")).Line(Blob, "#8E1228", 8).Fill(Blob, "#F04A5E", "#C2182F")
            .Oval(96, 96, 62, 62, "#B01228", "#D8283F").Oval(70, 42, 20, 7, "#FFB0B8C0")
            .Text("未讲", 96, 112, 48, "#FFE0CE");
    }

    private static void Paint(Brush brush, float from, float width)
    {
        const float W = TicketWidth, H = TicketHeight, C = TearAt, R = 26;
        var paper = $"M50 10 H{C - R} a{R} {R} 0 0 0 {2 * R} 0 H{W - 50} a40 40 0 0 1 40 40 V{H - 60} a40 40 0 0 1 -40 40 "
            + $"H{C + R} a{R} {R} 0 0 0 {-2 * R} 0 H50 a40 40 0 0 1 -40 -40 V50 a40 40 0 0 1 40 -40 Z";
        brush.Inside($"M{from} 0 H{from + width} V{H} H{from} Z", () =>
        {
            brush.At(0, 8, () => brush.Line(paper, "#1C0F3870", 14)).At(0, 7, () => brush.Line(paper, "#4A2E86", 9).Fill(paper, "#CFC0EC"));
            brush.Line(paper, "#4A2E86", 9).Fill(paper, "#FFFFFF", "#F3ECFF");
            brush.Inside(paper, () => brush.Box(C, 0, W - C, H, 0, "#FFF6DE", "#FBE6B8"));
            // Dashes run from 52 to 638, clear of both notches. Each is 6 wide around the tear at
            // 860, so ticket and stub keep 3 each.
            for (var y = 52; y < H - 60; y += 30) brush.Box(C - 3, y, 6, 16, 3, "#B9A4DC");
        });
    }
}

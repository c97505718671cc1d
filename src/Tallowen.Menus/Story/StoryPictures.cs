using Tallowen.Engine.Art;

namespace Tallowen.Menus.Story;

/// <summary>The theatre ticket that lets one into an episode: notches above and below the line where its stub is torn off.</summary>
public static class StoryPictures
{
    public const float TicketWidth = 1230, TicketHeight = 690, TearAt = 860;

    public static readonly Painting Ticket = new("Ui_Ticket", (int)TicketWidth, (int)TicketHeight, static brush => Paint(brush, from: 0, width: TearAt));

    public static readonly Painting Stub = new("Ui_TicketStub", (int)TicketWidth, (int)TicketHeight, static brush => Paint(brush, from: TearAt, width: TicketWidth - TearAt));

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
            for (var y = 52; y < H - 60; y += 30) brush.Box(C - 3, y, 6, 16, 3, "#B9A4DC");
        });
    }
}

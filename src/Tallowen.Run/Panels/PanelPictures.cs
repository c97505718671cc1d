/*
 * Lists the paintings the run's panels use, each with a name, a size and a delegate that draws it.
 * Some are drawn flat with a brush, others are portraits of models. Panels refer to them by name,
 * and BeatenHero forms the same names that Beaten gives its paintings.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Panels;

/// <summary>What the panels of a run are painted with.</summary>
public static class PanelPictures
{
    /// <summary>
    /// Two cords down to y 60; their ends vanish under the knobs at y 56.
    /// </summary>
    private const string Strings = "M300 0 V60 M900 0 V60";
    /// <summary>
    /// Follows the card's inner box, from 10,10 to 194,338 with radius 27, and keeps the rays
    /// inside it. Change both together.
    /// </summary>
    private const string CardEdge = "M37 10 H167 a27 27 0 0 1 27 27 V311 a27 27 0 0 1 -27 27 H37 a27 27 0 0 1 -27 -27 V37 a27 27 0 0 1 27 -27 Z";
    /// <summary>
    /// Runs 16 inside CardEdge on each side, from 26,26 to 178,322.
    /// </summary>
    private const string CardLine = "M40 26 H164 a14 14 0 0 1 14 14 V308 a14 14 0 0 1 -14 14 H40 a14 14 0 0 1 -14 -14 V40 a14 14 0 0 1 14 -14 Z";

    public static readonly Painting[] All =
    [
        new(
            "Run_Tea", 460, 460,
            static () => new Portrait { Model = Shape.WithDetail(1, static () => Keepsakes.Tea().Bake()), Turn = new(20, 0, 0), Edge = 7 }.Sticker(460)),
        new("Run_Gong", 640, 640, static () => new Portrait { Model = Model.Named("WP_Gong_2")!.Make(1), Turn = new(6, 14, -10), Edge = 8 }.Sticker(640)),
        new("Run_Board", 1200, 700, static brush =>
        {
            // Painted from back to front: the cords come first, so the board covers them from y 34
            // down.
            brush.Line(Strings, "#7A2A12", 12).Box(12, 46, 1176, 644, 64, "#1C0F3850").Box(0, 34, 1200, 650, 64, "#6E2A10").Box(
                8, 40, 1184, 628, 58, "#E8503E", "#B81E34")
                .Box(36, 66, 1128, 576, 40, "#8E1420").Box(40, 72, 1120, 570, 38, "#FFFDF2", "#FFEFCB");
            brush.Oval(300, 56, 24, 24, "#FFD25E", "#E0861E").Oval(900, 56, 24, 24, "#FFD25E", "#E0861E");
        }),
        new("Run_CardBack", 204, 348, static brush => brush
            .Box(0, 0, 204, 348, 36, "#FFFFFF").Box(6, 6, 192, 336, 30, "#2E1570").Box(10, 10, 184, 328, 27, "#A468F4", "#5B2FC0").Inside(
                CardEdge, () => brush.Rays(102, 174, 230, 12, "#FFFFFF50"))
            .Line(CardLine, "#FFD25E", 5)
            .At(102, 174, () => brush.Oval(0, 0, 62, 62, "#FFD25E").Oval(0, 0, 54, 54, "#E0303E", "#A0142E").Text("谜", 0, 28, 78, "#FFE9A8"))),
        Beaten(SkillType.TornadoSkill, "PAV"), Beaten(
            SkillType.ArrowstormSkill, "REN"), Beaten(SkillType.FirestormSkill, "OB"), Beaten(SkillType.MusicSkill, "MIL"), Beaten(SkillType.IceSkill, "TUD"),
    ];

    /// <summary>The hero who has this skill, sitting on the ground.</summary>
    public static string BeatenHero(string? skill) => $"Run_Beaten_{(Enum.TryParse<SkillType>(skill, out var type) ? type : SkillType.TornadoSkill)}";

    /// <summary>
    /// The name must match what BeatenHero returns, such as Run_Beaten_IceSkill. That method
    /// accepts whatever parses as a SkillType and falls back to TornadoSkill for null or unknown
    /// text, so a new skill needs its own entry in All.
    /// </summary>
    private static Painting Beaten(SkillType skill, string hero) => new($"Run_Beaten_{skill}", 560, 560, () =>
    {
        var made = Heroes.Whole(hero);
        var pose = new Pose(made.Rig!);
        pose.Mix(Moves.Beaten, 0.9f);
        // The pose is solved after the mix, and the sticker's 560 equals the painting's width and
        // height.
        return new Portrait { Model = made, Pose = pose.Solve(), Turn = new(8, 24, 0), Edge = 8 }.Sticker(560);
    });
}

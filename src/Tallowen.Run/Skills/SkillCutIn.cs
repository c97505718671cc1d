/*
 * Paints the pictures of the announcement, builds its widgets and hands both to
 * SkillHintController, which fills them in and plays the clip. The table Heroes feeds the
 * paintings as well as the controller's configs, so the sprite names agree on both sides. Widgets
 * are found by path, in Build and in the clip alike, so whoever renames one must change it in both
 * places. Build makes the tree first, because the controller needs the finished widgets.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Skills;

/// <summary>How the announcement of a hero's skill looks: all of it moves within 0.9 s of real time.</summary>
public static class SkillCutIn
{
    /// <summary>Seconds of the announcement.</summary>
    public const float Seconds = 0.9f;

    private const float Tilt = 6;

    private static readonly Ink Big = new(Color.Hex("#FFE45C"), Color.Hex("#FF4B3A"), Color.Hex("#5A0F3C"), 0.07f);

    /// <summary>
    /// A skill without a row gets no announcement art. The row of TornadoSkill, for example, leads
    /// to the sprites SkillHint_PAV and SkillBand_PAV and to the text key SkillLine_TornadoSkill.
    /// Static fields are set in the order in which they stand, so the table has to come before
    /// Pictures, which reads it at once.
    /// </summary>
    private static readonly (SkillType Skill, string Hero, Clip Pose, float At, string Low, string High, string Glow)[] Heroes =
    [
        (SkillType.TornadoSkill, "PAV", Moves.DoubleAttack, 0.07f, "#2A1A5E", "#7A3FE0", "#8FE8B880"),
        (SkillType.ArrowstormSkill, "REN", Moves.DoubleAttack, 0.07f, "#0E3A5E", "#1FA8C0", "#FFE8A080"),
        (SkillType.FirestormSkill, "OB", Moves.DoubleAttack, 0.07f, "#5A1428", "#F0562A", "#FFE27A80"),
        (SkillType.MusicSkill, "MIL", Moves.DoubleAttack, 0.07f, "#5A1450", "#E03F8A", "#FFE66E80"),
        (SkillType.IceSkill, "TUD", Moves.DoubleAttack, 0.07f, "#173A7E", "#4FB4F0", "#FFFFFF80"),
    ];

    /// <summary>The heroes, and the bands behind them.</summary>
    public static readonly Painting[] Pictures =
    [
        .. Heroes.SelectMany(static hero => new[] { Hero(hero.Hero, hero.Pose, hero.At), Band(hero.Hero, hero.Low, hero.High, hero.Glow) }),
    ];

    /// <summary>
    /// The letters start .06 apart, from .26 for the first to .26 + 6 * .06 = .62 for the seventh.
    /// There is a line for each of the MostLetters widgets; a larger number there needs more lines
    /// here.
    /// </summary>
    private static readonly Clip Announce = new($$"""
        {{Seconds}} once
        Dim  a 0:-1 .12:0
        Band px 0:1940 .14:-30 .2:0
        Hero px .08:-1300 .24:60 .32:0 1:14
        Name/Letter0 size .26:-1 .34:.3 .42:0
        Name/Letter1 size .32:-1 .40:.3 .48:0
        Name/Letter2 size .38:-1 .46:.3 .54:0
        Name/Letter3 size .44:-1 .52:.3 .60:0
        Name/Letter4 size .50:-1 .58:.3 .66:0
        Name/Letter5 size .56:-1 .64:.3 .72:0
        Name/Letter6 size .62:-1 .70:.3 .78:0
        Icon size .40:-1 .52:.25 .6:0 | z .4:-60 .6:0
        Name/Line a .66:-1 .76:0
        """);

    /// <summary>
    /// SkillHintController plays these two states by name: SkillHint to announce, Null to stop. It
    /// has to stand after Announce, which it reads while the static fields are set.
    /// </summary>
    private static readonly AnimatorController Moving = new(new AnimatorLayer("Hint", new("Null"), new("SkillHint", Announce)));

    /// <param name="hidden">What lies over the run and makes room.</param>
    public static SceneObject Build(params SceneObject[] hidden)
    {
        // The controller later sets the size and the x of the letters to suit the name; the y of
        // 50 given here stays.
        var root = new Panel("Hint")
        {
            Children =
            [
                new Picture("Dim") { Color = Color.Hex("#1C0F3890"), Alpha = 1 },
                new Picture("Band") { KeepsAspect = false },
                new Picture("Hero") { Place = Place.At(0, 0.5f, -10, -100, 1180, 1180) },
                new Panel("Name")
                {
                    Place = Place.At(1, 0.5f, -70, 20, 900, 420),
                    Tilt = Tilt,
                    Children =
                    [
                        .. Enumerable.Range(0, SkillHintController.MostLetters)
                            .Select(static i => new Label($"Letter{i}") { Ink = Big, Place = Place.Center(270, 270, y: 50) }),
                        new Label("Line") { Size = 60, Place = Place.Top(90, 290), Alpha = 1 },
                    ],
                },
                new Picture("Icon") { Place = Place.At(1, 1, -60, -96, 264, 264).Around(0.5f, 0.5f) },
            ],
        }.Build();
        // Two pairs of hero and band: 0 and 1 for the present skill, 2 and 3 for a possible
        // successor. They hang beside the root and not below it, because the root is switched off
        // between announcements.
        SceneObject[] early =
        [
            .. Enumerable.Range(0, 4)
                .Select(static _ => new Picture("Early") { Color = Color.White with { A = 0.01f }, Place = Place.At(0, 0, 0, 0, 2, 2) }.Build()),
        ];
        var animator = root.Add(new Animator { controller = Moving, useRealTime = true });
        // It has a canvas of its own, apart from what is hidden, so it stays in sight while the
        // controller switches that off.
        return new SceneObject("SkillCutIn")
        {
            Components =
            [
                new Canvas { depth = 13 },
                new SkillHintController
                {
                    rootNode = root, animator = animator, disableTargets = hidden, early = [.. early.Select(static one => one.Get<ImageGraphic>()!)],
                    bgImage = root.Find("Band")!.Get<ImageGraphic>()!, characterIcon = root.Find("Hero")!.Get<ImageGraphic>()!,
                    skillIcon = root.Find("Icon")!.Get<ImageGraphic>()!,
                    skillName = [.. Enumerable.Range(0, SkillHintController.MostLetters).Select(i => root.Find($"Name/Letter{i}")!.Get<TextGraphic>()!)],
                    line = root.Find("Name/Line")!.Get<TextGraphic>()!,
                    skillNameConfigs =
                    [
                        .. Heroes.Select(static hero => new SkillHintController.SkillNameConfig(
                            $"{hero.Skill}", $"SkillHint_{hero.Hero}", $"SkillBand_{hero.Hero}", $"SkillLine_{hero.Skill}")),
                    ],
                },
            ],
            Children = [root, .. early],
        };
    }

    /// <summary>From the waist up, so large that his face fills the picture.</summary>
    private static Painting Hero(string id, Clip clip, float at) => new($"SkillHint_{id}", 900, 900, () =>
    {
        // The full name is needed, since plain Heroes would mean the table above.
        var made = Tallowen.Art.Figures.Heroes.Whole(id);
        var pose = new Pose(made.Rig!);
        pose.Mix(clip, at);
        return new Portrait { Model = made, Pose = pose.Solve(), Turn = new(-4, 24, 0), Zoom = 1.75f, Rise = 0.32f, Edge = 9 }.Sticker(900);
    });

    /// <summary>
    /// The yellow shape reaches 12 further up and down than the coloured one (250 against 262, 640
    /// against 628), which leaves a rim. Rays and glow are kept inside the smaller shape, so they
    /// don't run over it.
    /// </summary>
    private static Painting Band(string id, string low, string high, string glow) => new($"SkillBand_{id}", 1280, 720, brush => brush
        .Fill("M0 250 L1280 110 V520 L0 640 Z", "#FFE25A").Fill("M0 262 L1280 122 V508 L0 628 Z", low, high)
        .Inside("M0 262 L1280 122 V508 L0 628 Z", () => brush.Rays(330, 400, 1100, 26, "#FFFFFF48").Glow(330, 390, 420, glow, 0.1f)));
}

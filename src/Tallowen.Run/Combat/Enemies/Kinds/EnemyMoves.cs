using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>Puts the movements of enemies together: what they do with their legs, their blow, their end, and how they flinch.</summary>
public static class EnemyMoves
{
    public const string Null = "Null", Sleep = "Sleep";

    private static readonly Clip Squat = new("""
        0.6 loop
        hips  s 0:-.16 .5:-.12 | py 0:-.06
        armL  z 0:-50 .5:-44
        armR  z 0:50 .5:44
        """);

    private static readonly Clip Flinch = new("""
        0.26 once
        hips  x 0:0 .2:-22 .6:-10 1:0 | s 0:0 .2:-.14 .5:.08 1:0
        armL  z 0:-20 .25:-80 1:-20
        armR  z 0:20 .25:80 1:20
        """);

    private static readonly Clip Flung = new("""
        0.5 loop
        hips  x 0:0 1:-360 | py 0:.3
        armL  z 0:-120 .5:-150
        armR  z 0:120 .5:150
        legL  x 0:-40 .5:20
        legR  x 0:30 .5:-30
        """);

    private static readonly Clip HopLeft = new("0.36 once\nhips  py 0:0 .45:.34 1:0 | z 0:0 .3:22 .8:10 1:0 | s 0:-.1 .4:.1 1:-.06");
    private static readonly Clip HopRight = new("0.36 once\nhips  py 0:0 .45:.34 1:0 | z 0:0 .3:-22 .8:-10 1:0 | s 0:-.1 .4:.1 1:-.06");

    /// <param name="idle">While he waits.</param>
    /// <param name="walk">While his "Speed" is above 0.</param>
    /// <param name="attack">His blow; null if he has none.</param>
    /// <param name="emotion">Now and then, while he walks.</param>
    /// <param name="attackLasts">It ends only with what he does.</param>
    public static AnimatorController Make(Clip idle, Clip walk, Clip? attack = null, Clip? emotion = null, bool attackLasts = false)
    {
        var legs = new AnimatorLayer(
                "Legs", new("Idle", idle), new("Idle02", CrowdMoves.Idle), new("Idle_Squat", Squat), new("Walk", walk), new("Jump", CrowdMoves.Leap))
            .When("Idle", "Walk", static values => values["Speed"] > 0, fade: 0.1f).When("Idle02", "Walk", static values => values["Speed"] > 0, fade: 0.1f)
            .When("Walk", "Idle", static values => values["Speed"] <= 0, fade: 0.1f)
            .On("Jump", "Jump").AtEnd("Jump", "Idle", 0.08f);
        AnimatorState[] moves = [new(Null), new("Move_L", HopLeft), new("Move_R", HopRight), new("Attack", attack) { Tag = "Attack" }, new("Emotion", emotion)];
        var body = new AnimatorLayer("Body", moves).On("Attack", "Attack", fade: 0.04f)
            .AtEnd("Move_L", Null, 0.08f).AtEnd("Move_R", Null, 0.08f).AtEnd("Emotion", Null, 0.1f);
        if (!attackLasts) body.AtEnd("Attack", Null, 0.1f);
        if (emotion is not null) body.On("Emotion", "Emotion", fade: 0.08f);
        return new(
            legs, body,
            new AnimatorLayer(
                    "End", new(Null), new("Die", CrowdMoves.Greet) { Tag = "Death" },
                    new(Sleep, CrowdMoves.Sleep) { Tag = "Death" }, new("Flung", Flung) { Tag = "Death" })
                .On("Die", "Die", fade: 0.05f).On("PerfectAttackHurt", "Flung"),
            new AnimatorLayer("Hurt", new(Null), new("EnemyHurt", Flinch), new("Amazed", CrowdMoves.Applaud)).AtEnd("EnemyHurt", Null, 0.06f));
    }
}

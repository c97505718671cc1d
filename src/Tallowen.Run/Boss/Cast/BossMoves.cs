using Tallowen.Engine.Art;

namespace Tallowen.Run.Boss.Cast;

/// <summary>How bosses move: wide poses, because their bodies cover what happens before them.</summary>
internal static class BossMoves
{
    private const string Null = "Null";

    /// <summary>Runs backwards before the runner, weapon ahead.</summary>
    private static readonly Clip Backwards = new("""
        0.56 loop
        hips  py 0:-.06 .25:.03 .5:-.06 .75:.03 | x 0:-6
        legL  x 0:-34 .5:28 | z 0:-8
        shinL x 0:10 .25:56 .5:16 .75:8
        legR  = legL +.5
        shinR = shinL +.5
        chest y 0:16 .5:8
        armR  x 0:-18 .5:-10 | z 0:30
        foreR x 0:-66 .5:-74
        armL  x 0:14 .5:22 | z 0:-44
        foreL z 0:80 | x 0:-16
        head  y 0:-10 | x 0:4
        """);

    /// <summary>Weapon straight up, the other hand points at the road.</summary>
    private static readonly Clip Call = new("""
        0.9 once
        chest y 0:0 .5:-14 | x 0:0 .5:-10
        armR  x 0:0 .5:-168 | z 0:10 .5:24
        foreR x 0:0
        armL  x 0:0 .5:-60 | z 0:-10 .5:-52
        head  x 0:0 .5:6
        """);

    /// <summary>Whole body behind the weapon.</summary>
    private static readonly Clip Strong = new("""
        0.9 once
        hips  x 0:0 .35:-6
        chest y 0:0 .35:30 | x 0:0 .35:-10
        spine x 0:0 .35:-8
        armR  x 0:0 .35:-128 | z 0:10 .35:52
        foreR x 0:-20 .35:-30
        armL  x 0:0 .35:-86 | z 0:-10 .35:-26
        foreL x 0:-10
        head  y 0:0 .35:-30 | x .35:-14
        """);

    private static readonly Clip Throw = new("""
        0.5 once
        hips  x 0:-6 .3:22 1:0
        chest y 0:30 .3:-26 1:0 | x 0:-10 .3:16 1:0
        armR  x 0:-128 .3:-34 1:-10 | z 0:52 .3:6 1:20
        foreR x 0:-30 .3:-6 1:-30
        armL  x 0:-86 .3:30 1:0 | z 0:-26 1:-30
        """);

    /// <summary>One blade comes down after the other, 0.35 apart.</summary>
    private static readonly Clip TwoBlades = new("""
        1.7 once
        hips  x 0:0 .3:-12 .5:-14 .56:16 .7:6 .76:20 1:0
        chest y 0:0 .3:-12 .5:-18 .56:20 .7:24 .76:-24 1:0
        armR  x 0:0 .3:-160 .5:-172 .56:-20 .8:-14 1:0 | z 0:12 .3:34 .56:4 1:12
        foreR x 0:-30 .3:-50 .5:-60 .56:-6 1:-30
        armL  x 0:0 .35:-150 .68:-170 .76:-20 .9:-14 1:0 | z 0:-12 .35:-34 .76:-4 1:-12
        foreL x 0:-30 .35:-50 .68:-60 .76:-6 1:-30
        head  x 0:0 .4:12 .6:-12 1:0
        ! .53 PlayFx Blade
        ! .73 PlayFx BladeLeft
        """);

    /// <summary>Both blades up, for as long as it takes.</summary>
    private static readonly Clip Raise = new("""
        0.6 once
        hips  x 0:0 .6:-16 | py 0:0 .6:.04
        chest x 0:0 .6:-20
        armR  x 0:0 .6:-172 | z 0:12 .6:28
        armL  x 0:0 .6:-160 | z 0:-12 .6:-28
        foreR x 0:-30 .6:-66
        foreL x 0:-30 .6:-66
        head  x 0:0 .6:16
        """);

    private static readonly Clip Chop = new("""
        0.7 once
        hips  x 0:-16 .2:24 .7:18 1:0 | py 0:.04 .2:-.10 .7:-.08 1:0
        chest x 0:-20 .2:26 .7:20 1:0
        armR  x 0:-172 .2:-28 .7:-24 1:0 | z 0:28 .2:6 1:12
        armL  x 0:-160 .2:-28 .7:-24 1:0 | z 0:-28 .2:-6 1:-12
        foreR x 0:-66 .2:-8 1:-30
        foreL x 0:-66 .2:-8 1:-30
        head  x 0:16 .2:-24 1:0
        """);

    private static readonly Clip Reel = new("""
        0.5 loop
        hips  x 0:-24 | z 0:-8 .5:8
        armL  z 0:-110 .5:-140
        armR  z 0:110 .5:140
        head  x 0:-20
        """);

    private static readonly Clip Flinch = new("""
        0.2 once
        head  x 0:0 .3:-10 1:0
        chest x 0:0 .3:-5 1:0
        """);

    /// <summary>He gives in: a bow that still shows his face.</summary>
    private static readonly Clip GiveIn = new("""
        1.4 once
        hips  x 0:0 .4:8
        spine x 0:0 .35:18 .9:20
        chest x 0:0 .35:14 .9:16
        head  x 0:0 .4:16 .9:20
        armR  x 0:0 .4:-46 | z 0:10 .2:60 .4:8
        foreR x 0:-20 .4:-96
        armL  x 0:0 .4:24 | z 0:-10 .4:-24
        legL  x 0:0 .4:-16
        """);

    /// <summary>The tap droops until he drips no more.</summary>
    private static readonly Clip Droop = new("""
        1.6 once
        spine x 0:0 .5:20 1:26
        chest x 0:0 .5:24 1:34 | s 0:.1 1:-.08
        head  x 0:0 .5:20 1:40 | z .5:10 1:14
        tailA y 0:0 1:-200
        """);

    private static readonly Clip Shudder = new("""
        0.6 once
        spine x 0:0 .2:-20 .6:8 1:0
        chest x 0:0 .2:-24 .6:10 1:0 | z 0:0 .2:10 .5:-8 .8:5 1:0
        head  x 0:0 .2:-20 .6:12 1:0 | z 0:0 .2:-16 .5:12 .8:-6 1:0
        """);

    private static readonly Clip Swell = new("""
        1 loop
        spine x 0:-10 .5:-14
        chest x 0:-12 .5:-16 | s 0:.06 .5:.14
        head  x 0:14 .5:10 | s 0:.06 .5:.16
        tailA y 0:0 1:360
        """);

    public static readonly AnimatorController Samurai = new(
        Legs(Moves.Guard, Backwards),
        new AnimatorLayer(
                "Body", new(Null), new("Attack", Call) { Tag = "Attack" }, new("Call", Call) { Tag = "Attack" },
                new("Aim", Strong) { Tag = "Attack" }, new("Throw", Throw) { Tag = "Attack" },
                new("Taunt", Moves.Victory), new("Reel", Reel) { Tag = "CounterHurt" })
            .On("StartAttack", "Call", fade: 0.1f).On("EndAttack", Null, "Call", 0.2f)
            .On("SpearAttack", "Aim", fade: 0.1f).On("ExitSpearAttack", "Throw", fade: 0.03f)
            .On("StartTaunt", "Taunt", fade: 0.15f).On("Hurt", "Reel", fade: 0.05f)
            .AtEnd("Attack", Null, 0.2f).AtEnd("Throw", Null, 0.1f).AtEnd("Taunt", Null, 0.2f),
        End(GiveIn), Hurt());

    public static readonly AnimatorController Barbarian = new(
        Legs(Moves.Guard, Backwards),
        new AnimatorLayer(
                "Body", new(Null), new("BladeAttack", TwoBlades) { Tag = "Attack" },
                new("Smash", Moves.Smash) { Tag = "Attack" }, new("Raise", Raise) { Tag = "Attack" },
                new("Chop", Chop) { Tag = "Attack" }, new("Roll", Moves.Roll), new("Taunt", Moves.Victory), new("Reel", Reel) { Tag = "CounterHurt" })
            .On("SpikeAttack", "Smash", fade: 0.05f).On("HackAttack", "Raise", fade: 0.1f)
            .On("ExitHackAttack", "Chop", fade: 0.02f).On("Roll", "Roll", fade: 0.1f).On("RollBack", "Roll", fade: 0.1f)
            .On("ExitRoll", Null, "Roll", 0.15f).On("StartTaunt", "Taunt", fade: 0.15f).On("Hurt", "Reel", fade: 0.05f)
            .AtEnd("BladeAttack", Null, 0.15f).AtEnd("Smash", Null, 0.1f).AtEnd("Chop", Null, 0.1f).AtEnd("Taunt", Null, 0.2f),
        End(GiveIn), Hurt());

    public static readonly AnimatorController Tap = new(
        Legs(Moves.TapIdle, Moves.TapIdle),
        new AnimatorLayer(
                "Body", new(Null), new("Attack", Moves.TapShoot) { Tag = "Attack" },
                new("Attack_L", Moves.TapShoot) { Tag = "Attack" }, new("Attack_R", Moves.TapShoot) { Tag = "Attack" },
                new("Swell", Swell) { Tag = "Attack" }, new("Taunt", Moves.TapSweep), new("Reel", Shudder) { Tag = "Hurt" })
            .On("StartAttack", "Swell", fade: 0.2f).On("EndAttack", Null, "Swell", 0.3f).On("StartTaunt", "Taunt", fade: 0.15f).On("Hurt", "Reel")
            .AtEnd("Attack", Null, 0.1f).AtEnd("Attack_L", Null, 0.1f).AtEnd("Attack_R", Null, 0.1f).AtEnd("Taunt", Null, 0.2f)
            .AtEnd("Reel", Null, 0.1f),
        End(Droop), Hurt());

    private static AnimatorLayer Legs(Clip idle, Clip run) => new AnimatorLayer("Legs", new("Idle", idle), new("Run", run))
        .When("Idle", "Run", static values => values["Speed"] > 0, fade: 0.15f).When("Run", "Idle", static values => values["Speed"] <= 0, fade: 0.15f);

    private static AnimatorLayer End(Clip end) => new AnimatorLayer("End", new(Null), new("Die", end) { Tag = "Death" }).On("Die", "Die", fade: 0.1f);

    private static AnimatorLayer Hurt() => new AnimatorLayer("Hurt", new(Null), new("EnemyHurt", Flinch), new("EnemyDead")).AtEnd("EnemyHurt", Null, 0.04f);
}

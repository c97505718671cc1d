using Tallowen.Engine.Art;

namespace Tallowen.Run.Player.Animation;

/// <summary>Movements that only the runner makes; the rest are those of all people.</summary>
public static class RunnerMoves
{
    /// <summary>The only pose of a skill that reads from behind; the legs run on.</summary>
    public static readonly Clip Cast = new("""
        0.6 once
        hips  py 0:0 .2:-.10 .5:.10 1:.04 | s 0:0 .2:-.12 .5:.08 1:.02
        chest x 0:0 .5:-6
        armR  z 0:10 .5:98 | x .5:-6
        armL  z 0:-10 .5:-98 | x .5:-6
        foreR x 0:-20 .5:-8
        foreL x 0:-20 .5:-8
        head  x 0:0 .5:-4
        """);

    /// <summary>Something large on his shoulder goes off.</summary>
    public static readonly Clip Launch = new("""
        0.9 once
        hips  py 0:0 .3:-.10 .42:.06 1:0 | x 0:0 .3:-10 .45:14 .7:6 1:0
        armR  x 0:0 .3:-150 .7:-140 1:0 | z 0:10 .3:24 1:10
        armL  x 0:0 .3:-120 .7:-110 1:0 | z 0:-10 .3:-34 1:-10
        head  x 0:0 .3:-18 .7:-12 1:0
        ! .3 NotifyAnimationEvent PlayShootFx
        ! .4 NotifyAnimationEvent Shoot
        """);

    /// <summary>Swings back for a blow to the left, and holds; the legs run on.</summary>
    public static readonly Clip AimLeft = new("""
        1 once
        hips  z 0:0 .3:9 1:12
        chest y 0:0 .3:44 1:52 | x 0:0 1:-8
        armR  z 0:10 .3:96 1:106 | x 0:0 .3:30 1:38
        foreR x 0:-30 1:-64
        armL  z 0:-10 .3:-44 | x 0:0 .3:-50
        head  y 0:0 .3:-30
        """);

    public static readonly Clip AimRight = new("""
        1 once
        hips  z 0:0 .3:-9 1:-12
        chest y 0:0 .3:-44 1:-52 | x 0:0 1:-8
        armR  z 0:10 .3:-18 | x 0:0 .3:-84 1:-92
        foreR x 0:-30 .3:-70
        armL  z 0:-10 .3:-80 1:-92 | x 0:0 .3:26
        head  y 0:0 .3:30
        """);

    /// <summary>Down through the air, looking for the ground.</summary>
    public static readonly Clip Fall = new("""
        0.6 loop
        hips  x 0:10 .5:14 | s 0:.05
        legL  x 0:-52 .5:-44
        legR  x 0:-16 .5:-26
        shinL x 0:44 .5:36
        shinR x 0:40 .5:52
        armL  z 0:-122 .25:-108 .5:-122 .75:-134 | x 0:-10
        armR  z 0:122 .25:134 .5:122 .75:108 | x 0:-10
        foreL x 0:-20
        foreR x 0:-20
        head  x 0:16
        tailA x 0:-20 .25:-34 .5:-20 .75:-34
        capeA x 0:82 .25:96 .5:82 .75:96
        capeB x 0:20 .3:40 .5:20 .8:40
        """);

    /// <summary>The knees take the weight; the legs are running again below.</summary>
    public static readonly Clip Land = new("""
        0.24 once
        hips  py 0:-.13 .3:-.10 .7:.03 1:0 | s 0:-.20 .4:-.06 .7:.07 1:0 | x 0:16 .5:6 1:0
        spine x 0:16 .5:14 1:11
        head  x 0:10 .4:-2 1:-12
        armL  z 0:-58 .5:-30 1:-12 | x 0:24 1:0
        armR  z 0:58 .5:30 1:12 | x 0:24 1:0
        foreL x 0:-40 1:-70
        foreR x 0:-40 1:-70
        capeA x 0:52 .5:44 1:28
        """);

    /// <summary>There is no lane: leans out, and is pushed back by the edge.</summary>
    public static readonly Clip EdgeLeft = new("""
        0.34 once
        hips  z 0:0 .3:18 .55:-9 1:0 | px 0:0 .3:-.22 .55:.05 1:0 | y 0:0 .3:-14 1:0
        chest z 0:0 .35:14 .6:-8 1:0
        head  z 0:0 .3:-18 .6:10 1:0
        armL  z 0:0 .3:-96 .7:-30 1:0
        armR  z 0:0 .3:60 .7:20 1:0
        """);

    public static readonly Clip EdgeRight = new("""
        0.34 once
        hips  z 0:0 .3:-18 .55:9 1:0 | px 0:0 .3:.22 .55:-.05 1:0 | y 0:0 .3:14 1:0
        chest z 0:0 .35:-14 .6:8 1:0
        head  z 0:0 .3:18 .6:-10 1:0
        armR  z 0:0 .3:96 .7:30 1:0
        armL  z 0:0 .3:-60 .7:-20 1:0
        """);

    /// <summary>Sways to one side high in the air.</summary>
    public static readonly Clip BankLeft = new("""
        0.5 once
        hips  z 0:0 .35:38 .7:22 1:0 | y 0:0 .35:-16 1:0
        head  z 0:0 .35:-22 1:0
        """);

    public static readonly Clip BankRight = new("""
        0.5 once
        hips  z 0:0 .35:-38 .7:-22 1:0 | y 0:0 .35:16 1:0
        head  z 0:0 .35:22 1:0
        """);

    /// <summary>One fist up: what a road!</summary>
    public static readonly Clip Cheer = new("""
        0.8 once
        chest y 0:0 .25:14 .8:8 1:0
        armR  z 0:12 .22:140 .4:118 .6:142 .8:120 1:12
        foreR x 0:-70 .22:-16 .8:-20 1:-70
        head  x 0:-12 .3:-26 .8:-20 1:-12 | z .3:8 1:0
        """);

    /// <summary>Was there somebody behind him?</summary>
    public static readonly Clip LookBack = new("""
        0.9 once
        chest y 0:0 .25:44 .7:40 1:0
        head  y 0:0 .2:62 .5:74 .7:60 1:0 | x 0:-12 .3:2 1:-12
        armL  x 0:0 .3:-50 .7:-40 1:0
        """);

    /// <summary>Knees and spring give way together.</summary>
    public static readonly Clip SpringBounce = new("""
        0.42 loop
        hips  py 0:.08 .3:.40 .5:.46 .8:.26 | s 0:-.18 .3:.12 .5:.02 .8:.04 | x 0:10 .5:2
        legL  x 0:-46 .4:-8 .8:-30 | z 0:-8
        legR  x 0:-46 .4:-8 .8:-30 | z 0:8
        shinL x 0:84 .4:14 .8:50
        shinR x 0:84 .4:14 .8:50
        armL  x 0:-48 .4:-40 .8:-46 | z 0:-6
        armR  x 0:-48 .4:-40 .8:-46 | z 0:6
        foreL x 0:-30
        foreR x 0:-30
        head  x 0:8 .5:-12
        capeA x 0:70 .4:20 .8:56
        """);

    /// <summary>Astride a rocket, hands on its nose.</summary>
    public static readonly Clip RideRocket = new("""
        0.5 loop
        hips  x 0:14 .5:17 | py 0:0 .5:.03
        legL  x 0:-34 .5:-30 | z 0:-30
        legR  x 0:-30 .5:-34 | z 0:30
        shinL x 0:74 .5:66
        shinR x 0:66 .5:74
        footL x 0:30
        footR x 0:30
        chest x 0:20
        armL  x 0:-52 | z 0:10
        armR  x 0:-52 | z 0:-10
        foreL x 0:-12
        foreR x 0:-12
        head  x 0:-34 .5:-30
        tailA x 0:52 .25:70 .5:52 .75:70
        capeA x 0:64 .2:84 .5:64 .7:84
        capeB x 0:20 .3:44 .5:20 .8:44
        """);

    /// <summary>Both hands on the wheel; what the legs do is their own affair.</summary>
    public static readonly Clip Drive = new("""
        0.5 loop
        armL  x 0:-62 .5:-58 | z 0:4
        armR  x 0:-58 .5:-62 | z 0:-4
        foreL x 0:-34
        foreR x 0:-34
        """);

    /// <summary>Thrown at the picture, arms and legs spread.</summary>
    public static readonly Clip Thrown = new("""
        0.5 once
        hips  x 0:-20 .4:-8 1:-4 | y 0:0 .3:220 .7:540 1:540 | s .8:-.14 .9:.06 1:0
        legL  z 0:0 .5:-46 1:-40 | x 0:-40 .5:0
        legR  z 0:0 .5:46 1:52 | x 0:20 .5:0
        shinL x 0:40 .5:10
        shinR x 0:40 .5:24
        armL  z 0:-40 .5:-116 1:-104
        armR  z 0:40 .5:116 1:126
        foreL x 0:-20
        foreR x 0:-20
        head  z 0:0 .6:14 1:10 | x .6:-10
        """);

    /// <summary>The bow is drawn, one eye is shut.</summary>
    public static readonly Clip ArcheryIdle = new("""
        2.4 loop
        chest y 0:52 .5:55
        head  y 0:-48 .5:-50
        armL  x 0:-84 .5:-82 | z 0:-84
        foreL x 0:-4
        armR  x 0:-70 .5:-72 | z 0:34
        foreR x 0:-112 .5:-116
        """);

    public static readonly Clip Archery = new("""
        0.5 once
        chest y 0:55 .08:44 .5:50 1:55
        head  y 0:-50
        armL  x 0:-84 .1:-92 .4:-80 1:-84 | z 0:-84
        foreL x 0:-4
        armR  x 0:-72 .08:-50 .4:-20 .7:-50 1:-72 | z 0:34 .1:70 .5:40 1:34
        foreR x 0:-116 .1:-60 .5:-90 1:-116
        """);

    /// <summary>Nothing moves but the colour.</summary>
    /// <summary>Bent over, hands on his knees.</summary>
    public static readonly Clip Pant = new("""
        1.1 loop
        hips  py 0:-.08 .5:-.10
        legL  x 0:-34 | z 0:-8
        legR  x 0:-30 | z 0:8
        shinL x 0:46
        shinR x 0:42
        spine x 0:26 .5:34
        chest x 0:10 .5:18
        armL  x 0:-52 .5:-58 | z 0:-12
        armR  x 0:-52 .5:-58 | z 0:12
        foreL x 0:-14
        foreR x 0:-14
        head  x 0:-26 .5:-8
        """);

    public static readonly Clip Red = new("0.3 once");
}

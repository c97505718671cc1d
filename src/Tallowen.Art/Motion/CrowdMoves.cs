using Tallowen.Engine.Art;

namespace Tallowen.Art.Motion;

/// <summary>What only extras do. For all else they borrow the movements of people.</summary>
public static class CrowdMoves
{
    public static readonly Clip Idle = new("""
        1.6 loop
        hips  s 0:0 .25:-.05 .5:0 .75:.03 | z 0:-3 .5:3
        armL  z 0:-12 .5:-24
        armR  z 0:24 .5:12
        """);

    /// <summary>Waddles towards the runner.</summary>
    public static readonly Clip Stroll = new("""
        0.7 loop
        hips  z 0:-9 .5:9 | py 0:0 .25:.05 .5:0 .75:.05 | s 0:-.04 .25:.04 .5:-.04 .75:.04
        legL  x 0:-38 .5:34
        legR  x 0:34 .5:-38
        armL  x 0:30 .5:-30 | z 0:-16
        armR  x 0:-30 .5:30 | z 0:16
        """);

    /// <summary>Winds up for 0.6 s, then hits his lane.</summary>
    public static readonly Clip Strike = new("""
        1.1 once
        hips  x 0:0 .2:-12 .5:-16 .6:20 .75:16 1:0 | s 0:0 .3:.08 .5:.10 .6:-.14 .75:-.04 1:0 | y 0:0 .3:34 .5:38 .6:-20 1:0
        armR  x 0:0 .3:-130 .5:-150 .6:-10 .75:0 1:0 | z 0:10 .3:50 .5:54 .6:16 1:10
        armL  x 0:0 .3:20 .6:-40 1:0 | z 0:-10 .3:-40 .6:-30 1:-10
        legL  x .5:0 .6:-34 .8:-30 1:0
        ! .58 Strike
        """);

    /// <summary>Overarm, with all of himself.</summary>
    public static readonly Clip Throw = new("""
        0.8 once
        hips  x 0:0 .3:-20 .5:22 1:0 | s 0:0 .3:.08 .5:-.10 1:0
        armR  x 0:0 .3:-190 .5:-40 .7:-20 1:0 | z 0:10 .3:30 .5:10
        armL  x 0:0 .3:-60 .5:30 1:0 | z 0:-10 .3:-30 1:-10
        legR  x .3:0 .5:-40 1:0
        ! .46 Shoot
        """);

    /// <summary>Leaps into the next lane and bows to the audience.</summary>
    public static readonly Clip Leap = new("""
        0.7 once
        hips  py 0:-.06 .15:-.10 .45:.30 .75:-.06 1:0 | s 0:-.10 .15:-.18 .35:.16 .75:-.16 1:0 | y .15:0 .7:360 1:360
        armL  z 0:-10 .3:-120 .7:-110 1:-12
        armR  z 0:10 .3:120 .7:110 1:12
        legL  z .2:0 .45:-30 .8:0
        legR  z .2:0 .45:30 .8:0
        """);

    /// <summary>The polite second before a tumbler comes.</summary>
    public static readonly Clip Greet = new("""
        0.8 once
        hips  x 0:0 .3:44 .6:46 .85:-10 1:0 | s .85:.10 1:-.06
        armL  x 0:0 .3:30 .6:34 1:0 | z 0:-10 .3:-40
        armR  x 0:0 .3:-30 .6:-34 1:0 | z 0:10 .3:8
        """);

    /// <summary>Rolls forwards around his middle.</summary>
    public static readonly Clip Tumble = new("""
        0.5 loop
        hips  x 0:0 1:360 | py 0:0 .25:.40 .5:.81 .75:.40 1:0 | pz 0:0 .25:-.40 .5:0 .75:.40 1:0
        legL  x 0:-80
        legR  x 0:-80
        armL  x 0:-70 | z 0:-14
        armR  x 0:-70 | z 0:14
        """);

    /// <summary>Ran out of road: sits down and sleeps.</summary>
    public static readonly Clip Sleep = new("""
        2.4 loop
        hips  x 0:14 .5:18 | py 0:-.10 | s 0:-.06 .5:.04
        legL  x 0:-70 | z 0:-16
        legR  x 0:-70 | z 0:16
        armL  x 0:-12 .5:-8 | z 0:-14
        armR  x 0:-12 .5:-8 | z 0:14
        """);

    /// <summary>Swings on the wire.</summary>
    public static readonly Clip Sway = new("""
        2.2 loop
        hips  z 0:-14 .5:14 | x 0:5 .25:-5 .5:5 .75:-5 | py 0:.06 .25:0 .5:.06 .75:0
        armL  z 0:-50 .5:-90
        armR  z 0:90 .5:50
        capeB z 0:18 .5:-18 | x 0:8 .5:-4
        """);

    /// <summary>Runs off with the till, looking back.</summary>
    public static readonly Clip Flee = new("""
        0.36 loop
        hips  z 0:-8 .5:8 | x 0:12 | py 0:0 .25:.07 .5:0 .75:.07 | s 0:-.06 .25:.06 .5:-.06 .75:.06
        legL  x 0:-66 .5:60
        legR  x 0:60 .5:-66
        armL  z 0:-70 .25:-46 .5:-70 .75:-46 | x 0:-30
        armR  z 0:46 .25:70 .5:46 .75:70 | x 0:-30
        """);

    /// <summary>Jumps and waves: for the benches, and when the runner falls.</summary>
    public static readonly Clip Applaud = new("""
        0.6 loop
        hips  py 0:0 .35:.16 .7:0 | s 0:-.10 .2:.10 .5:0 .8:-.10
        armL  z 0:-130 .25:-160 .5:-130 .75:-160
        armR  z 0:160 .25:130 .5:160 .75:130
        """);

    // The rejection letter has the bones of a pet.

    public static readonly Clip Flap = new("""
        0.5 loop
        armL  z 0:-34 .3:30 .6:-10
        armR  z 0:34 .3:-30 .6:10
        body  py 0:0 .35:.12 .7:.04 | x 0:-6 .5:4
        head  x 0:6 .5:-4
        tailA x 0:10 .4:-14
        """);

    public static readonly Clip Dive = new("""
        0.4 loop
        armL  z 0:-58 .5:-64 | y 0:24
        armR  z 0:58 .5:64 | y 0:-24
        body  x 0:34 | z 0:-4 .5:4
        head  x 0:-20
        """);
}

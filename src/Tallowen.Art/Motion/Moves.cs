using Tallowen.Engine.Art;

namespace Tallowen.Art.Motion;

/// <summary>
/// All movements of figures on two legs. Legs and arms swing forward with negative x; knees bend with positive x, elbows
/// with negative x. Positive z lifts the right arm and leg sideways, negative z the left ones.
/// </summary>
public static class Moves
{
    public static readonly Clip Run = new("""
        0.52 loop
        legL  x 0:-62 .22:-8 .5:48 .75:-30
        shinL x 0:18 .18:22 .45:38 .68:112 .88:60
        footL x 0:-18 .2:0 .5:38 .75:12
        armL  x 0:58 .5:-62 | z 0:-16 .5:-6
        foreL x 0:-70 .5:-105
        legR = legL +.5
        shinR = shinL +.5
        footR = footL +.5
        armR = armL +.5
        foreR = foreL +.5
        hips  py 0:.01 .12:-.045 .32:.055 .5:.01 .62:-.045 .82:.055 | y 0:-9 .5:9 | z 0:-3 .5:3 | s 0:0 .12:-.05 .32:.04 .5:0 .62:-.05 .82:.04
        spine x 0:11
        chest x 0:9 | y 0:20 .5:-20
        head  x 0:-12 .12:-8 .32:-15 .5:-12 .62:-8 .82:-15 | y 0:-10 .5:10
        tailA x 0:24 .25:34 .5:24 .75:34 | z 0:6 .5:-6
        tailB x 0:10 .2:26 .5:10 .7:26 | z 0:-8 .5:8
        capeA x 0:22 .25:36 .5:22 .75:36 | z 0:7 .5:-7
        capeB x 0:-6 .18:26 .5:-6 .68:26 | z .12:-10 .62:10
        ! .1 PlayFx LeftFoot
        ! .6 PlayFx RightFoot
        """);

    /// <summary>Legs a blur, arms stretched back: for boosts.</summary>
    public static readonly Clip Sprint = new("""
        0.36 loop
        legL  x 0:-74 .22:-12 .5:58 .75:-34
        shinL x 0:14 .18:20 .45:40 .68:122 .88:60
        footL x 0:-18 .2:0 .5:38 .75:12
        legR = legL +.5
        shinR = shinL +.5
        footR = footL +.5
        armL  x 0:66 .5:74 | z 0:-26 .5:-20
        armR  x 0:74 .5:66 | z 0:26 .5:20
        foreL x 0:-12
        foreR x 0:-12
        hips  py 0:.0 .12:-.04 .32:.04 .5:.0 .62:-.04 .82:.04 | y 0:-7 .5:7 | s 0:0 .12:-.05 .32:.05 .5:0 .62:-.05 .82:.05
        spine x 0:20
        chest x 0:16 | y 0:8 .5:-8
        head  x 0:-32
        tailA x 0:52 .25:60 .5:52 .75:60
        tailB x 0:8 .5:20
        capeA x 0:30 .25:42 .5:30 .75:42
        capeB x 0:-6 .25:20 .5:-6 .75:20
        ! .1 PlayFx LeftFoot
        ! .6 PlayFx RightFoot
        """);

    public static readonly Clip Jump = new("""
        0.72 once
        hips  py 0:-.10 .12:-.06 .25:.04 .8:0 .92:-.10 1:0 | s 0:-.14 .18:.14 .5:.02 .8:.06 .92:-.14 1:0 | x 0:12 .3:-6 .7:8 1:0
        legL  x 0:-30 .25:-80 .7:-60 .9:-30 1:0
        shinL x 0:50 .25:70 .7:40 .9:50 1:0
        legR  x 0:-30 .25:35 .7:10 .9:-30 1:0
        shinR x 0:50 .25:80 .7:50 .9:50 1:0
        footL x 0:0 .3:30 .8:10
        footR x 0:0 .3:40 .8:10
        armL  z 0:-20 .3:-115 .7:-125 1:-20 | x 0:40 .3:-25 1:0
        armR  z 0:20 .3:115 .7:125 1:20 | x 0:40 .3:-25 1:0
        foreL x 0:-40 .3:-25 1:-30
        foreR x 0:-40 .3:-25 1:-30
        head  x 0:10 .3:-14 .8:8 1:0
        tailA x 0:30 .3:-10 .7:70 1:24
        tailB x 0:10 .3:20 .7:30 1:10
        capeA x 0:30 .25:4 .6:60 .85:70 1:30
        capeB x 0:10 .25:30 .6:24 1:0
        """);

    /// <summary>A somersault: the second jump, or what a hero does when the road throws him up.</summary>
    public static readonly Clip Flip = new("""
        0.62 once
        hips  x 0:0 .15:20 .85:350 1:360 | py 0:-.08 .2:.16 .5:.34 .8:.16 1:0 | s 0:-.12 .15:.08 .5:-.08 .85:.06 1:0
        legL  x 0:-20 .25:-105 .75:-105 1:0
        legR  x 0:-20 .25:-95 .75:-95 1:0
        shinL x 0:30 .25:115 .75:110 1:0
        shinR x 0:30 .25:120 .75:115 1:0
        armL  x 0:20 .25:-75 .75:-70 1:0 | z 0:-10 .5:-20 1:-10
        armR  x 0:20 .25:-75 .75:-70 1:0 | z 0:10 .5:20 1:10
        foreL x 0:-30 .25:-85 .75:-85 1:-30
        foreR x 0:-30 .25:-85 .75:-85 1:-30
        spine x 0:0 .25:28 .75:28 1:0
        head  x 0:0 .25:26 .75:20 1:0
        capeA x 0:30 .4:60 1:40
        """);

    /// <summary>Long in the air: arms out like a kite.</summary>
    public static readonly Clip Glide = new("""
        0.9 loop
        hips  x 0:28 .5:32 | py 0:0 .5:.04 | z 0:-5 .5:5
        legL  x 0:12 .5:26 | z 0:-8
        legR  x 0:26 .5:12 | z 0:8
        shinL x 0:34 .5:20
        shinR x 0:20 .5:34
        footL x 0:34
        footR x 0:34
        armL  z 0:-96 .25:-84 .5:-96 .75:-104 | x 0:6
        armR  z 0:96 .25:104 .5:96 .75:84 | x 0:6
        foreL x 0:-10
        foreR x 0:-10
        chest x 0:-8
        head  x 0:-26 | y 0:6 .5:-6
        tailA x 0:40 .25:56 .5:40 .75:56
        capeA x 0:52 .2:68 .5:52 .7:68
        capeB x 0:0 .3:26 .5:0 .8:26
        """);

    /// <summary>One leg ahead, leaning back on a hand.</summary>
    public static readonly Clip Slide = new("""
        0.75 once
        hips  py 0:0 .16:-.34 .82:-.34 1:0 | x 0:0 .16:-42 .82:-40 1:0 | y 0:0 .16:-62 .82:-58 1:0 | z 0:0 .16:-16 .82:-14 1:0
        spine x 0:0 .18:14 .8:14 1:0 | y 0:0 .18:20 .8:18 1:0
        head  x 0:0 .18:22 .8:22 1:0 | y 0:0 .18:40 .8:38 1:0
        legL  x 0:0 .16:-46 .8:-44 1:0 | z 0:0 .16:-34 .8:-30 1:0
        shinL x 0:0 .16:4 .8:4 1:0
        legR  x 0:0 .16:-58 .8:-54 1:0 | z 0:0 .16:10 1:0
        shinR x 0:0 .16:104 .8:98 1:0
        armL  z 0:-10 .16:-104 .5:-112 .8:-100 1:-10 | x 0:0 .16:30 .8:30 1:0
        armR  z 0:10 .16:74 .8:70 1:10 | x 0:0 .16:44 .8:44 1:0
        foreL x 0:-20 .2:-10 1:-20
        capeA x 0:30 .18:104 .8:98 1:30
        capeB x .18:20 .5:-8 .8:20 1:0
        """);

    /// <summary>Rolls over the shoulder along the ground, after a high fall.</summary>
    public static readonly Clip Roll = new("""
        0.6 once
        hips  x 0:10 .15:50 .8:340 1:360 | py 0:-.06 .2:-.12 .45:.30 .6:.20 .78:-.20 1:0 | s 0:-.10 .3:-.06 .8:-.04 1:0
        spine x 0:10 .2:34 .75:34 1:0
        chest x 0:0 .2:20 .75:20 1:0
        head  x 0:0 .2:34 .75:30 1:0
        legL  x 0:-30 .2:-118 .75:-112 1:0
        legR  x 0:-10 .2:-110 .75:-104 1:0
        shinL x 0:30 .2:126 .75:122 1:0
        shinR x 0:30 .2:120 .75:116 1:0
        armL  x 0:-30 .2:-70 .75:-64 1:0 | z 0:-10 .5:-28 1:-10
        armR  x 0:-30 .2:-70 .75:-64 1:0 | z 0:10 .5:28 1:10
        foreL x 0:-30 .2:-96 .75:-90 1:-30
        foreR x 0:-30 .2:-96 .75:-90 1:-30
        """);

    /// <summary>A hop into the next lane; the legs go on running below.</summary>
    public static readonly Clip StepLeft = new("""
        0.24 once
        hips  z 0:0 .35:15 .8:-5 1:0 | y 0:0 .35:-20 1:0 | py 0:0 .4:.09 1:0
        chest z 0:0 .35:9 .8:-4 1:0
        head  z 0:0 .35:-15 1:0
        armR  z 0:0 .35:56 1:0
        armL  z 0:0 .35:-22 1:0
        capeA z 0:0 .4:-34 .8:18 1:0
        tailA z 0:0 .4:-30 .8:14 1:0
        """);

    public static readonly Clip StepRight = new("""
        0.24 once
        hips  z 0:0 .35:-15 .8:5 1:0 | y 0:0 .35:20 1:0 | py 0:0 .4:.09 1:0
        chest z 0:0 .35:-9 .8:4 1:0
        head  z 0:0 .35:15 1:0
        armL  z 0:0 .35:-56 1:0
        armR  z 0:0 .35:22 1:0
        capeA z 0:0 .4:34 .8:-18 1:0
        tailA z 0:0 .4:30 .8:-14 1:0
        """);

    /// <summary>Runs into something and keeps running.</summary>
    public static readonly Clip Stumble = new("""
        0.55 once
        hips  x 0:0 .22:24 .6:10 1:0 | z 0:0 .18:-26 .5:16 .8:-5 1:0 | py 0:0 .25:-.10 .6:.03 1:0 | px 0:0 .2:.12 .5:-.08 1:0 | s 0:0 .12:-.16 .4:.08 1:0
        chest y 0:0 .25:-26 .6:16 1:0 | z 0:0 .2:-25 .55:14 1:0
        head  x 0:0 .2:26 .5:-18 1:0 | z 0:0 .25:24 .6:-12 1:0
        armL  x 0:0 .2:-30 .6:20 1:0 | z 0:0 .18:-128 .5:-70 1:0
        armR  x 0:0 .2:-60 .6:40 1:0 | z 0:0 .25:40 1:0
        foreL x 0:-40 .2:-6 .6:-20 1:-40
        wince pz 0:0 .04:.045 .66:.045 .7:0
        """);

    public static readonly Clip Hit = new("""
        0.5 once
        hips  x 0:0 .2:-34 .6:-20 1:0 | pz 0:0 .2:-.14 1:0 | s 0:0 .1:-.18 .35:.08 1:0
        head  x 0:0 .2:-26 .6:12 1:0
        armL  z 0:0 .2:-95 .6:-70 1:0
        armR  z 0:0 .2:95 .6:70 1:0
        legL  x 0:0 .2:-45 1:0
        wince pz 0:0 .04:.045 .86:.045 .9:0
        """);

    /// <summary>Thrown back, sits down, lies flat and lifts one hand to the audience.</summary>
    public static readonly Clip Death = new("""
        1.6 once
        hips  x 0:0 .12:-30 .3:-84 1:-84 | py 0:0 .1:.16 .3:-.45 .36:-.38 .42:-.46 1:-.46 | pz 0:0 .3:-.5 1:-.5 | s 0:0 .08:-.16 .16:.10 .3:-.12 .4:0
        legL  x 0:0 .15:-60 .3:-20 1:-4 | z .3:-16
        legR  x 0:0 .15:-30 .3:-54 1:-40 | z .3:14
        shinL x 0:0 .15:50 .3:10
        shinR x 0:0 .15:30 .3:70 1:64
        armL  z 0:0 .12:-110 .3:-96 1:-92 | x 0:0 .3:20
        armR  z 0:0 .12:110 .3:92 .55:92 .7:20 .9:20 1:88 | x 0:0 .3:20 .55:20 .7:-66 .9:-62 1:16
        foreL x 0:-20 .3:-10
        foreR x 0:-20 .3:-10 .72:-20 .8:10 .88:-20 1:-10
        head  x 0:0 .12:-24 .3:26 .6:14 .75:30 1:6 | y .5:0 .7:24 .9:24 1:-14
        capeA x 0:40 .3:-6
        wince pz 0:0 .03:.045 1:.045
        """);

    /// <summary>Gets up from where <see cref="Death"/> ends.</summary>
    public static readonly Clip Rise = new("""
        0.8 once
        hips  x 0:-84 .35:-40 .6:20 .8:-6 1:0 | py 0:-.46 .35:-.28 .6:-.14 .8:.10 1:0 | pz 0:-.5 .6:-.1 1:0 | s .6:-.12 .8:.10 1:0
        legL  x 0:-4 .35:-70 .6:-76 .8:-10 1:0
        legR  x 0:-40 .35:-80 .6:-40 .8:10 1:0
        shinL x 0:0 .35:90 .6:96 .8:20 1:0
        shinR x 0:64 .35:100 .6:80 .8:20 1:0
        armL  z 0:-92 .4:-40 .8:-130 1:-12 | x 0:20 .4:50 .8:0
        armR  z 0:88 .4:40 .8:130 1:12 | x 0:16 .4:50 .8:0
        head  x 0:6 .4:24 .8:-16 1:0
        """);

    /// <summary>Throws with the right hand; from behind only the sideways swing reads.</summary>
    public static readonly Clip Attack = new("""
        0.42 once
        chest y 0:0 .25:58 .5:-62 .75:-50 1:0
        spine x 0:0 .25:-6 .5:12 1:0
        armR  z 0:0 .22:98 .5:86 .75:60 1:0 | x 0:0 .25:24 .5:-34 1:0
        foreR x 0:-30 .25:-24 .5:-4 .75:-10 1:-30
        armL  x 0:0 .25:-45 .5:50 1:0 | z 0:-8 .5:-40 1:-8
        head  y 0:0 .25:-40 .5:44 .75:34 1:0
        ! .45 Shoot
        """);

    /// <summary>Both hands swing together: tongs, lollies, gong.</summary>
    public static readonly Clip DoubleAttack = new("""
        0.46 once
        spine x 0:0 .25:-22 .5:26 .75:18 1:0
        chest x 0:0 .25:-12 .5:14 1:0
        armR  x 0:0 .25:-150 .5:-60 .75:-40 1:0 | z 0:8 .25:46 .5:26 1:8
        armL  x 0:0 .25:-150 .5:-60 .75:-40 1:0 | z 0:-8 .25:-46 .5:-26 1:-8
        foreR x 0:-30 .25:-50 .5:-6 1:-30
        foreL x 0:-30 .25:-50 .5:-6 1:-30
        head  x 0:0 .25:12 .5:-18 1:0
        ! .45 Shoot
        """);

    /// <summary>Arms up to the sky: the hero's own skill.</summary>
    public static readonly Clip Skill = new("""
        1.0 once
        hips  py 0:0 .2:-.12 .35:.12 .8:.08 1:0 | s 0:0 .2:-.16 .35:.12 .8:.04 1:0 | y 0:0 .2:-30 .35:20 .5:360 1:360
        chest x 0:0 .2:20 .35:-16 .8:-12 1:0
        armR  z 0:10 .2:30 .35:150 .8:146 1:10
        armL  z 0:-10 .2:-30 .35:-150 .8:-146 1:-10
        foreR x 0:-30 .2:-80 .35:-10 1:-30
        foreL x 0:-30 .2:-80 .35:-10 1:-30
        head  x 0:0 .2:22 .35:-24 .8:-18 1:0
        capeA x 0:40 .35:80 1:40
        """);

    public static readonly Clip Idle = new("""
        2.6 loop
        hips  py 0:0 .5:-.014 | z 0:-2 .5:1 | s 0:0 .5:-.018
        chest x 0:-2 .5:2 | y 0:-3 .5:3
        armL  z 0:-13 .5:-17
        armR  z 0:13 .5:17
        foreL x 0:-22 .5:-30
        foreR x 0:-26 .5:-18
        legL  z 0:-4
        legR  z 0:4
        head  z 0:4 .25:2 .5:-4 .75:-3 | x 0:0 .5:3
        tailA x 0:2 .5:6 | z 0:3 .5:-3
        capeA x 0:4 .5:9 | z 0:3 .5:-3
        lids  pz 0:0 .38:0 .39:.045 .43:.045 .44:0 .80:0 .81:.045 .84:.045 .85:0 .87:0 .88:.045 .91:.045 .92:0
        """);

    /// <summary>Menu greeting: one hand up, weight on the other leg.</summary>
    public static readonly Clip Wave = new("""
        1.3 loop
        hips  py 0:0 .5:-.014 | z 0:2
        armL  z 0:-84 .5:-90 | x 0:-14
        foreL z 0:-48 .25:-12 .5:-48 .75:-12 | x 0:-24
        armR  z 0:14 .5:17
        foreR x 0:-26
        legL  z 0:-4
        legR  z 0:5
        chest z 0:5
        head  z 0:-7 .5:-3
        lids  pz 0:0 .60:0 .62:.045 .70:.045 .72:0
        """);

    /// <summary>Jumps for joy, one fist up, then the other.</summary>
    public static readonly Clip Victory = new("""
        1.2 loop
        hips  py 0:-.10 .14:.20 .28:.22 .42:-.06 .5:-.10 .64:.20 .78:.22 .92:-.06
        hips  s 0:-.14 .12:.12 .3:0 .46:-.12 .5:-.14 .62:.12 .8:0 .96:-.12 | y 0:10 .25:18 .5:-10 .75:-18
        legL  x 0:-34 .2:8 .46:-30 .5:-34 .7:-64 .96:-30 | z 0:-6
        legR  x 0:-34 .2:-64 .46:-30 .5:-34 .7:8 .96:-30 | z 0:6
        shinL x 0:60 .2:30 .46:55 .5:60 .7:88 .96:55
        shinR x 0:60 .2:88 .46:55 .5:60 .7:30 .96:55
        armR  z 0:20 .18:118 .34:114 .5:20 .7:34 .9:28
        armL  z 0:-20 .2:-34 .4:-28 .5:-20 .68:-118 .84:-114
        foreR x 0:-90 .18:-14 .34:-20 .5:-90 .7:-100
        foreL x 0:-90 .2:-100 .5:-90 .68:-14 .84:-20
        head  x 0:8 .22:-16 .5:8 .72:-16 | z .22:-8 .72:8
        tailA x 0:0 .2:-12 .4:40 .5:0 .7:-12 .9:40
        capeA x 0:4 .2:0 .4:52 .5:4 .7:0 .9:52
        lids  pz 0:0 .15:0 .17:.045 .40:.045 .42:0 .65:0 .67:.045 .90:.045 .92:0
        """);

    /// <summary>Sits down on the stage and puffs: the run was lost.</summary>
    public static readonly Clip Beaten = new("""
        2.2 loop
        hips  py 0:-.30 | x 0:-8 | s 0:0 .5:-.03
        legL  x 0:-82 | z 0:-16
        legR  x 0:-78 | z 0:18
        shinL x 0:20
        shinR x 0:34
        spine x 0:14 .5:20
        chest x 0:8 .5:12
        armL  x 0:26 | z 0:-20
        armR  x 0:-40 .5:-36 | z 0:10
        foreL x 0:-8
        foreR x 0:-70
        head  x 0:14 .5:24 | y 0:-6 .5:6
        lids  pz 0:0 .30:0 .32:.045 .48:.045 .50:0
        """);

    public static readonly Clip Walk = new("""
        0.9 loop
        legL  x 0:-30 .25:-4 .5:26 .75:-10
        shinL x 0:6 .25:8 .5:16 .72:58 .9:20
        armL  x 0:26 .5:-28 | z 0:-10
        foreL x 0:-24 .5:-40
        legR = legL +.5
        shinR = shinL +.5
        armR = armL +.5
        foreR = foreL +.5
        hips  py 0:-.02 .25:.02 .5:-.02 .75:.02 | z 0:-3 .5:3
        chest y 0:9 .5:-9
        head  y 0:-6 .5:6 | z 0:3 .5:-3
        """);

    /// <summary>Ready for a fight, weapon arm ahead.</summary>
    public static readonly Clip Guard = new("""
        2 loop
        hips  py 0:-.03 .5:-.06
        legL  z 0:-14 | x 0:-16
        legR  z 0:14 | x 0:12
        shinL x 0:18
        shinR x 0:14
        chest y 0:14 .5:10
        armR  x 0:-18 .5:-14 | z 0:30
        foreR x 0:-66 .5:-72
        armL  x 0:14 .5:18 | z 0:-44
        foreL z 0:80 | x 0:-16
        head  y 0:-10 | x 0:4 .5:0
        """);

    /// <summary>Lifts the weapon far back, holds, and strikes down over the lane.</summary>
    public static readonly Clip Smash = new("""
        1.1 once
        hips  x 0:0 .3:-14 .5:-16 .62:22 .8:18 1:0 | py 0:0 .3:-.05 .5:.04 .62:-.10 .8:-.08 1:0 | s .5:.06 .62:-.12 .8:0
        chest x 0:0 .3:-16 .5:-20 .62:24 .8:20 1:0
        armR  x 0:0 .3:-165 .5:-175 .62:-30 .8:-24 1:0 | z 0:12 .3:24 .62:6 1:12
        armL  x 0:0 .3:-150 .5:-160 .62:-30 .8:-24 1:0 | z 0:-12 .3:-24 .62:-6 1:-12
        foreR x 0:-30 .3:-60 .5:-70 .62:-8 1:-30
        foreL x 0:-30 .3:-60 .5:-70 .62:-8 1:-30
        legL  x 0:0 .5:-20 .62:-46 .8:-40 1:0
        shinL x .5:10 .62:44 .8:40 1:0
        legR  x .62:20 1:0
        head  x 0:0 .4:16 .62:-24 .8:-16 1:0
        ! .62 Strike
        """);

    /// <summary>Takes a bow and is gone.</summary>
    public static readonly Clip Bow = new("""
        0.9 once
        hips  x 0:0 .4:16 .75:16 | s 0:0 .8:0 1:-.5
        spine x 0:0 .4:34 .75:36
        chest x 0:0 .4:22 .75:24
        head  x 0:0 .4:20 .75:24
        armR  x 0:0 .4:-60 .75:-56 | z 0:10 .2:80 .4:8
        foreR x 0:-20 .4:-96 .75:-96
        armL  x 0:0 .4:44 .75:46 | z 0:-10 .4:-34
        legL  x 0:0 .4:-30
        legR  x 0:0 .4:8
        """);

    public static readonly Clip DogRun = new("""
        0.36 loop
        armL  x 0:-60 .5:55
        armR  x .08:-60 .58:55
        legL  x 0:55 .5:-58
        legR  x .08:55 .58:-58
        body  py 0:.02 .25:.09 .5:.02 .75:-.01 | x 0:-9 .5:11
        chest x 0:8 .5:-10
        head  x 0:4 .5:-4
        tailA z 0:-14 .5:14
        earL  x 0:-20 .5:8
        earR  x 0:-20 .5:8
        """);

    /// <summary>On his rounds, tail up.</summary>
    public static readonly Clip DogWalk = new("""
        0.7 loop
        armL  x 0:-34 .5:32
        armR  x 0:32 .5:-34
        legL  x 0:32 .5:-34
        legR  x 0:-34 .5:32
        body  py 0:0 .25:.025 .5:0 .75:.025 | z 0:-4 .5:4
        head  x 0:-6 .25:2 .5:-6 .75:2 | z 0:5 .5:-5
        tailA z 0:-24 .25:24 .5:-24 .75:24
        earL  z 0:8 .5:-6
        earR  z 0:6 .5:-8
        """);

    public static readonly Clip DogIdle = new("""
        1.8 loop
        body  s 0:0 .5:.03
        head  z 0:-9 .3:-11 .5:3 .8:2 | x 0:-4 .5:2
        tailA z 0:-30 .125:30 .25:-30 .375:30 .5:-30 .625:30 .75:-30 .875:30
        earL  z 0:0 .4:10 .5:0
        earR  z 0:0 .45:-12 .55:0
        """);

    /// <summary>Sideways, claws up.</summary>
    public static readonly Clip CrabRun = new("""
        0.3 loop
        body  y 0:78 | py 0:0 .25:.05 .5:0 .75:.05 | z 0:-5 .5:5
        head  y 0:-60
        legL  z 0:-16 .5:22
        legR  z 0:22 .5:-16
        armL  z 0:14 .5:-14 | x 0:-14 .5:4
        armR  z 0:14 .5:-14 | x 0:4 .5:-14
        """);

    /// <summary>Waddles with wings out.</summary>
    public static readonly Clip BirdRun = new("""
        0.34 loop
        legL  x 0:-58 .5:52
        legR  x 0:52 .5:-58
        body  z 0:-11 .5:11 | py 0:0 .25:.06 .5:0 .75:.06 | x 0:10 | s 0:-.06 .25:.05 .5:-.06 .75:.05
        head  z 0:9 .5:-9 | x 0:-8 .25:2 .5:-8 .75:2
        armL  z 0:-52 .25:-20 .5:-52 .75:-20
        armR  z 0:52 .25:20 .5:52 .75:20
        tailA y 0:16 .5:-16
        """);

    /// <summary>Asleep on its rocket.</summary>
    public static readonly Clip RocketRun = new("""
        1.1 loop
        body  py 0:.16 .5:.22 | x 0:-4 .5:3 | z 0:-5 .5:5
        head  x 0:16 .5:24 | z 0:9 .5:3
        legL  x 0:40 .5:30
        legR  x 0:34 .5:42
        armL  x 0:-30 .5:-22
        armR  x 0:-24 .5:-32
        tailA s 0:0 .12:.5 .25:0 .37:.6 .5:0 .62:.5 .75:0 .87:.6
        """);

    /// <summary>Hops; the lid rattles.</summary>
    public static readonly Clip KettleRun = new("""
        0.4 loop
        body  py 0:0 .4:.16 .8:.02 | s 0:-.14 .2:.10 .5:.03 .85:-.06 | x 0:8 .5:-6
        head  py 0:0 .3:.05 .5:-.02 .7:.04 | z 0:-8 .5:8
        legL  x 0:0 .4:30
        legR  x 0:0 .4:30
        tailA z 0:-20 .5:20 | x 0:10 .5:-14
        """);

    public static readonly Clip PetIdle = new("""
        2.0 loop
        body  s 0:0 .5:.035 | z 0:-2 .5:2
        head  z 0:-7 .3:-8 .5:4 .8:3 | x 0:-4 .5:3
        armL  z 0:0 .4:-14 .5:0
        armR  z 0:0 .45:14 .55:0
        tailA z 0:-12 .25:12 .5:-12 .75:12
        """);

    /// <summary>The Tap breathes in his pipes.</summary>
    public static readonly Clip TapIdle = new("""
        2.4 loop
        spine x 0:-3 .5:4 | z 0:-3 .5:3
        chest x 0:5 .5:-5 | z 0:-4 .5:4 | s 0:0 .5:.03
        head  x 0:-4 .5:6 | z 0:5 .5:-5
        tailA y 0:-12 .5:12
        armL  x 0:0 .5:20
        armR  x 0:0 .5:-20
        """);

    /// <summary>Swells and spits.</summary>
    public static readonly Clip TapShoot = new("""
        0.9 once
        spine x 0:0 .4:-14 .55:16 1:0
        chest x 0:0 .4:-16 .55:18 1:0 | s 0:0 .4:.16 .55:-.10 1:0
        head  x 0:0 .4:-20 .55:18 1:0 | s 0:0 .4:.20 .55:-.12 .7:.04 1:0
        tailA y 0:0 .4:180 .55:-40 1:0
        ! .55 Shoot
        """);

    /// <summary>The long jet: sweeps from his right to his left.</summary>
    public static readonly Clip TapSweep = new("""
        3.0 once
        spine y 0:0 .15:24 .85:-24 1:0 | x .15:10 .85:10 1:0
        chest y 0:0 .15:20 .85:-20 1:0 | x .15:8 .85:8 1:0
        head  y 0:0 .15:16 .85:-16 1:0 | s 0:0 .1:.16 .18:-.06 .3:.03 .45:-.03 .6:.03 .75:-.03 1:0
        tailA y 0:0 1:720
        """);
}

/*
 * Holds movement clips as text tables and picks a greeting clip by outfit name. Each table opens
 * with a number and once or loop; each further line names a part and its tracks, set apart by
 * bars, as key:value pairs whose keys rise within 0 to 1. The clips are static fields built once
 * for the class, so a text that made one constructor throw would leave the whole class unusable.
 * GreetingOf returns these shared instances: it compares the exact, case-sensitive name and gives
 * null when nothing matches, a null name included, so callers must handle null.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Art.Motion;

/// <summary>What heroes and pets do on the menus' stage while nobody runs.</summary>
public static class StageMoves
{
    /// <summary>One hand up; some have their own way.</summary>
    public static readonly Clip Greet = new("""
        2.3 once
        hips  py 0:0 .08:-.05 .18:.04 .26:0 1:0 | z 0:-2 .2:2 .8:2 1:-2
        armL  z 0:-13 .16:-84 .5:-90 .84:-84 1:-13 | x 0:0 .16:-14 .84:-14 1:0
        foreL z 0:0 .16:-48 .28:-12 .40:-48 .52:-12 .64:-48 .84:-36 1:0 | x 0:-22
        armR  z 0:13 .5:17
        foreR x 0:-26
        legL  z 0:-4
        legR  z 0:4
        chest z 0:0 .2:5 .8:5 1:0
        head  z 0:4 .2:-7 .8:-4 1:4
        lids  pz 0:0 .60:0 .62:.045 .70:.045 .72:0
        """);

    /// <summary>Looks back over his shoulder, then ahead, as if somebody had called.</summary>
    public static readonly Clip LookAbout = new("""
        2.8 once
        hips  y 0:0 .2:-12 .42:-12 .6:10 .85:10 1:0
        chest y 0:0 .2:-24 .42:-24 .6:20 .85:20 1:0
        head  y 0:0 .18:-46 .42:-42 .6:44 .85:40 1:0 | x .5:4
        armL  z 0:-13 .5:-20 1:-13
        armR  z 0:13 .5:20 1:13
        foreL x 0:-22
        foreR x 0:-26
        legL  z 0:-4
        legR  z 0:4
        lids  pz 0:0 .48:0 .5:.045 .54:.045 .56:0
        """);

    /// <summary>Both arms to the sky, on tiptoe, with a yawn.</summary>
    public static readonly Clip Stretch = new("""
        2.6 once
        hips  py 0:0 .2:-.04 .45:.03 .7:.03 .85:-.02 1:0 | s 0:0 .2:-.08 .45:.09 .7:.08 .85:-.05 1:0
        chest x 0:0 .2:8 .45:-12 .7:-12 1:0
        armL  z 0:-13 .2:-30 .45:-122 .7:-128 1:-13
        armR  z 0:13 .2:30 .45:122 .7:128 1:13
        foreL x 0:-22 .45:-8 .7:-8 1:-22
        foreR x 0:-26 .45:-8 .7:-8 1:-26
        legL  z 0:-4
        legR  z 0:4
        head  x 0:0 .2:14 .45:-24 .7:-22 1:0 | z .45:0 .6:8 .75:-6 1:0
        lids  pz 0:0 .3:0 .36:.045 .72:.045 .76:0
        """);

    /// <summary>Tells something, with one hand.</summary>
    public static readonly Clip Talk = new("""
        3.2 once
        hips  z 0:-2 .3:2 .7:-2 1:-2
        chest y 0:0 .15:12 .4:-6 .65:12 .9:0 1:0 | x 0:0 .3:5 .6:2 1:0
        armL  z 0:-13 .12:-36 .9:-36 1:-13 | x 0:0 .12:-26 .3:-40 .45:-22 .6:-42 .8:-28 1:0
        foreL x 0:-22 .12:-76 .3:-50 .45:-84 .6:-48 .8:-80 1:-22
        armR  z 0:13 .5:17 1:13
        foreR x 0:-26
        legL  z 0:-4
        legR  z 0:4
        head  z 0:4 .15:-6 .35:5 .55:-6 .75:5 1:4 | x 0:0 .12:-5 .24:5 .36:-4 .48:5 .6:-5 .72:5 .84:-2 1:0
        lids  pz 0:0 .38:0 .40:.045 .43:.045 .45:0
        """);

    /// <summary>Lifts a foot and looks what he is running in.</summary>
    public static readonly Clip WatchShoe = new("""
        2.6 once
        hips  z 0:-2 .2:-7 .8:-7 1:-2 | px 0:0 .2:-.05 .8:-.05 1:0
        legR  x 0:0 .2:-62 .5:-68 .8:-62 1:0 | z 0:4 .2:14 .8:14 1:4
        shinR x 0:0 .2:46 .35:30 .5:50 .65:30 .8:46 1:0
        legL  z 0:-4 .2:4 .8:4 1:-4
        chest x 0:0 .2:12 .8:12 1:0
        head  x 0:0 .2:22 .8:22 1:0 | y 0:0 .2:12 .8:12 1:0 | z 0:0 .5:8 1:0
        armL  z 0:-13 .2:-66 .5:-74 .8:-66 1:-13
        armR  z 0:13 .2:60 .5:52 .8:60 1:13
        foreL x 0:-22
        foreR x 0:-26
        """);

    /// <summary>Once around, and there is somebody else.</summary>
    public static readonly Clip Turn = new("""
        0.75 once
        hips  y 0:-330 .7:12 1:0 | py 0:.16 .3:.20 .62:-.07 .8:.03 1:0 | s 0:.08 .3:.06 .62:-.14 .8:.05 1:0
        armL  z 0:-70 .5:-80 .75:-24 1:-13
        armR  z 0:70 .5:80 .75:24 1:13
        legL  z 0:-4
        legR  z 0:4
        head  x 0:-8 .6:10 1:0
        """);

    /// <summary>Looks down at his new things, left and right.</summary>
    public static readonly Clip Admire = new("""
        1.9 once
        hips  py 0:0 .1:-.05 .2:.07 .3:0 | s 0:0 .1:-.1 .2:.07 .32:0
        chest y 0:0 .35:-16 .65:16 1:0
        head  x 0:0 .3:20 .72:20 .85:-8 1:0 | y 0:0 .35:-20 .65:20 .85:0
        armL  z 0:-13 .25:-52 .75:-52 1:-13
        armR  z 0:13 .25:52 .75:52 1:13
        foreL x 0:-22 .3:-40 1:-22
        foreR x 0:-26 .3:-40 1:-26
        legL  z 0:-4
        legR  z 0:4
        """);

    /// <summary>Comes down from above and lands with a bounce.</summary>
    public static readonly Clip Arrive = new("""
        0.9 once
        hips  py 0:1.6 .35:0 .45:-.12 .62:.10 .78:-.02 1:0 | s 0:.12 .35:.04 .45:-.2 .62:.1 .78:-.03 1:0
        armL  z 0:-150 .35:-120 .5:-30 .65:-60 1:-13
        armR  z 0:150 .35:120 .5:30 .65:60 1:13
        head  x 0:16 .45:18 .65:-10 1:0
        """);

    /// <summary>Somebody has poked him: he starts, then laughs.</summary>
    public static readonly Clip Poked = new("""
        1.3 once
        hips  py 0:0 .1:.16 .22:-.06 .34:.05 .46:0 .56:.03 .66:0 .76:.03 .86:0 | s 0:0 .08:.1 .22:-.14 .34:.05 .46:0
        armL  z 0:-13 .1:-110 .3:-50 .8:-44 1:-13 | x 0:0 .3:-20 .8:-20 1:0
        armR  z 0:13 .1:110 .3:50 .8:44 1:13 | x 0:0 .3:-20 .8:-20 1:0
        foreL x 0:-22 .3:-80 .8:-80 1:-22
        foreR x 0:-26 .3:-60 .8:-60 1:-26
        legL  z 0:-4
        legR  z 0:4
        head  x 0:0 .1:-16 .3:-12 .45:-2 .6:-12 .75:-2 1:0 | z 0:4 .3:8 .6:-8 1:4
        lids  pz 0:0 .3:0 .34:.045 .84:.045 .88:0
        """);

    /// <summary>Holds his weapon upright at his side.</summary>
    public static readonly Clip Show = new("""
        2 loop
        armR  z 0:42 .5:44 | x 0:8
        foreR x 0:-62 .5:-58
        handR z 0:-46
        armL  z 0:-60 .5:-62
        foreL z 0:62 | x 0:-62
        head  z 0:-5 .5:-2 | y 0:-8
        """);

    /// <summary>One in each hand, well away from his face.</summary>
    public static readonly Clip ShowPair = new("""
        2 loop
        armR  z 0:34 .5:38
        foreR x 0:-56 .5:-52
        handR y 0:52
        armL  z 0:-34 .5:-38
        foreL x 0:-56 .5:-52
        handL y 0:-52
        head  z 0:-4 .5:4
        """);

    /// <summary>A pet that was touched.</summary>
    public static readonly Clip PetHop = new("""
        0.9 once
        body  py 0:0 .1:-.03 .3:.26 .5:0 .6:-.03 .75:.08 .9:0 | s 0:0 .1:-.14 .25:.1 .5:0 .58:-.12 .72:.04 1:0 | y 0:0 .12:0 .5:360 1:360
        head  x 0:0 .3:-14 .5:10 1:0
        armL  z 0:0 .3:-60 .5:0
        armR  z 0:0 .3:60 .5:0
        tailA z 0:0 .3:30 .45:-30 .6:30 .75:-30 1:0
        """);

    /// <summary>A pet that looks up at its hero.</summary>
    public static readonly Clip PetLook = new("""
        2.2 once
        head  x 0:0 .2:-22 .7:-20 1:0 | z 0:0 .25:14 .5:-10 .7:12 1:0
        body  s 0:0 .3:.04 .6:0 .8:.04 1:0
        tailA z 0:0 .1:26 .2:-26 .3:26 .4:-26 .5:26 .6:-26 .7:26 .8:-26 1:0
        """);

    /// <summary>
    /// The bend is spread over spine, chest and head with shared keys: 26, 16 and 12 at .25, then
    /// 28, 18 and 14 at .6. Coming up, chest and head pass zero to -4 and -10 at .85 before they
    /// settle. The left arm first goes out, z -80 at .12, and only then folds in to -10 at .25
    /// while its forearm reaches -96. Arms, forearms and legs end on the values they began with, so
    /// change the first and last key of a track together.
    /// </summary>
    private static readonly Clip Bows = new("""
        2.2 once
        spine x 0:0 .25:26 .6:28 .85:0 1:0
        chest x 0:0 .25:16 .6:18 .85:-4 1:0
        head  x 0:0 .25:12 .6:14 .85:-10 1:0
        armL  x 0:0 .25:-60 .6:-56 .9:0 | z 0:-13 .12:-80 .25:-10 .7:-10 .85:-50 1:-13
        foreL x 0:-22 .25:-96 .6:-96 .9:-22
        armR  x 0:0 .25:40 .6:42 .9:0 | z 0:13 .3:34 .8:30 1:13
        foreR x 0:-26
        legL  z 0:-4 | x 0:0 .25:-16 .6:-16 .9:0
        legR  z 0:4
        """, "Bows");

    /// <summary>
    /// Two poses, one to each side. Chest and head hold y 14 and 26 until .45 and stand at -14 and
    /// -26 by .55, so the change falls between these keys. The forearms mirror each other in sign
    /// and tighten twice, to 104 at .3 and 106 at .55. The loosening to 70 at .45 parts the two
    /// flexes; without it they would run into one, as 104 and 106 are nearly alike.
    /// </summary>
    private static readonly Clip Flexes = new("""
        2.4 once
        hips  py 0:0 .2:-.05 .55:-.05 .8:0 | s 0:0 .2:-.05 .3:.03 .5:-.05 .6:.03 .8:0
        chest x 0:0 .2:-8 .8:-8 1:0 | y 0:0 .2:14 .45:14 .55:-14 .8:-14 1:0
        armL  z 0:-13 .2:-92 .8:-92 1:-13
        armR  z 0:13 .2:92 .8:92 1:13
        foreL z 0:0 .2:-60 .3:-104 .45:-70 .55:-106 .8:-96 1:0 | x 0:-22 .2:0 .8:0 1:-22
        foreR z 0:0 .2:60 .3:104 .45:70 .55:106 .8:96 1:0 | x 0:-26 .2:0 .8:0 1:-26
        legL  z 0:-4 .2:-12 .8:-12 1:-4
        legR  z 0:4 .2:12 .8:12 1:4
        head  y 0:0 .25:26 .45:26 .55:-26 .8:-26 1:0
        """, "Flexes");

    /// <summary>
    /// Hips y winds back to -30 at .1 and then runs to 360 at .5, a sweep of 390. It stays at 360
    /// to the end, since a full turn faces the same way as 0; a last key of 0 would spin him back.
    /// Height py peaks at .25 and is 0 again at .5, so he lands as the turn ends, and the dip of s
    /// at .58 follows the landing. The arms mirror each other up to .5, then part: left to -140,
    /// right to 44.
    /// </summary>
    private static readonly Clip Twirls = new("""
        1.9 once
        hips  y 0:0 .1:-30 .5:360 1:360 | py 0:0 .1:-.06 .25:.10 .5:0 .58:-.05 .7:0 | s 0:0 .1:-.1 .25:.06 .5:0 .58:-.1 .7:0
        armL  z 0:-13 .2:-80 .5:-70 .65:-140 .85:-140 1:-13
        armR  z 0:13 .2:80 .5:70 .65:44 .85:44 1:13
        foreL x 0:-22
        foreR x 0:-26
        legL  z 0:-4
        legR  z 0:4
        head  z 0:4 .6:-12 .85:-10 1:4
        """, "Twirls");

    /// <summary>
    /// Cold until about .45, then a wave. The tremble is written out key by key: hips px changes
    /// sign at steps of .04 from .08 to .44, head y at steps of .06 from .08 to .38, and both are 0
    /// at .5. The unequal steps keep the two from shaking in time. The upper arms change sign, -13
    /// to 6 and 13 to -6, which brings them in. From .6 the left arm stays up while its forearm z
    /// swings between -40 and -70.
    /// </summary>
    private static readonly Clip Shivers = new("""
        2.4 once
        hips  px 0:0 .08:.012 .12:-.012 .16:.012 .20:-.012 .24:.012 .28:-.012 .32:.012 .36:-.012 .40:.012 .44:-.012 .5:0 | s 0:0 .1:-.05 .45:-.05 .55:.04 .65:0
        armL  z 0:-13 .1:6 .45:6 .6:-70 .85:-76 1:-13 | x 0:0 .1:-46 .45:-46 .6:0
        armR  z 0:13 .1:-6 .45:-6 .6:40 1:13 | x 0:0 .1:-46 .45:-46 .6:0
        foreL x 0:-22 .1:-92 .45:-92 .6:-22 | z .6:-40 .7:-70 .8:-40 .9:-70 1:0
        foreR x 0:-26 .1:-92 .45:-92 .6:-26
        legL  z 0:-4 .1:4 .45:4 .6:-4
        legR  z 0:4 .1:-4 .45:-4 .6:4
        head  x 0:0 .1:12 .45:12 .6:-6 1:0 | y .08:6 .14:-6 .20:6 .26:-6 .32:6 .38:-6 .5:0
        """, "Shivers");

    /// <summary>How the owner of an outfit says hello; null for everybody else.</summary>
    public static Clip? GreetingOf(string outfit) => outfit switch
    {
        "Body_REN" => Bows,
        "Body_OB" => Flexes,
        "Body_MIL" => Twirls,
        "Body_TUD" => Shivers,
        "Body_PAV" => Greet,
        _ => null,
    };
}

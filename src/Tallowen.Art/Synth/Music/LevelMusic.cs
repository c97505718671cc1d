/*
 * Builds the music for the levels: one full piece, and three sparser ones for town, woods and
 * valley that fit over it. Each method makes its own Score and Tape, has instruments play lists of
 * notes onto the tape, and returns what Finish gives. They share tempo, swing, Length and the bar
 * plan in Chords, which keeps them together. Entry bars are written out by hand, so a section that
 * is moved or resized must change in all of them.
 */
using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Music;

/// <summary>An errand in a hurry: the flute has the tune, wood blocks and a walking bass keep step, each place adds a layer.</summary>
public static class LevelMusic
{
    private const int Bars = 52;
    private const float Bpm = 132;

    private const string Opening = "D | G | Bm | A";
    private const string Break = "D | D | G | A,Bm | Bm | G | Em | A";
    private const string Tag = "G | A,Bm | Bm,Em | D | Em,D | Bm,A";
    /// <summary>
    /// One entry a bar: 4 + 8 + 8 + 8 + 8 + 8 + 6 make 50. The tune begins at bar 4, the middle
    /// part at 20, the break at 28, the last round at 36, the tag at 44. Bars 50 and 51 have no
    /// chords and belong to the stop.
    /// </summary>
    private const string Chords = Opening + "|" + Theme.Chords + "|" + Theme.Chords + "|" + Theme.MiddleChords + "|" + Break + "|" + Theme.Chords + "|" + Tag;

    public static float Length => Bars * 240 / Bpm;

    /// <summary>What is heard in every place.</summary>
    public static AudioSamples Play()
    {
        // Swing puts the off step at 53 percent of a beat instead of half: 0.241 s into a beat of
        // 0.455 s. The layers need the same value, or their off steps would rub against these.
        var score = new Score(Bpm, swing: 0.03f);
        var tape = new Tape(Length, loop: true);
        var flute = new Flute { Gain = 0.62f, Pan = 0.08f, Room = 0.22f };
        var second = new Flute { Gain = 0.34f, Pan = -0.4f, Room = 0.28f };
        var lute = new PluckedString { Ring = 1.3f, Bright = 0.8f, Place = 0.12f, LetRing = 0.3f, Gain = 0.85f, Pan = -0.3f, Room = 0.16f };
        // A walked note lasts 100 / 132 * 0.5 = 0.379 s, and with LetRing it ends after 0.439,
        // just before the next beat at 0.455, so low tones do not run together.
        var bass = new PluckedString { Ring = 1.5f, Bright = 0.55f, Place = 0.16f, LetRing = 0.06f, Gain = 1.3f, Room = 0.05f };
        var strum = new PluckedString { Ring = 0.9f, Bright = 0.7f, Place = 0.2f, LetRing = 0.08f, Gain = 0.55f, Pan = 0.42f, Room = 0.18f };
        Percussion high = Percussion.WoodBlock(0.8f, -0.35f), low = Percussion.WoodBlock(0.85f, 0.35f);
        var drum = new Drum { Ring = 0.3f, Stick = 0.45f, Gain = 1.05f, Room = 0.08f };

        flute.Play(score.Melody(3, ". . . . 5, 6, 1 2", octave: 1), tape);
        flute.Play(score.Melody(4, Theme.Plain, octave: 1, force: 0.75f), tape);
        flute.Play(score.Melody(12, Theme.Adorned, octave: 1, force: 0.8f), tape);
        flute.Play(score.Melody(20, Theme.Middle, octave: 1, force: 0.7f), tape);

        // Lute and flute take turns, as if they argued about the way.
        lute.Play(
            score.Melody(28, "1! . 1 3 . 5 3 . | . . . . . . . . | 6! . 6 1' . 6 5 . | . . . . . . . . | 3'! . 2' 1' . 6 1' . | . . . . . . . . | "
                + "2' 1' 6 5 6 5 3 2 | 5 . 5 . 5 56 5 .", force: 0.8f),
            tape);
        // Starts a bar after the lute and fills its empty bars 29, 31 and 33; in bar 35 it leads
        // into the last round.
        flute.Play(score.Melody(
            29,
            ". . 6 5 ^6 - 5 . | . . . . . . . . | . . 5 6 ^1' - 6 5 | . . . . . . . . | . . 1' 6 ^1' - 2' . | . . . . . . . . | . . . . 5 6 1' 2'",
            octave: 1, force: 0.78f), tape);

        // Kept in a variable because Melody moves each start by up to 5 ms at random: the second
        // flute is shifted from these very notes and so begins exactly with the first.
        var last = score.Melody(36, Theme.Adorned, octave: 1, force: 0.86f);
        flute.Play(last, tape);
        second.Play(Score.Shift(last, -2, 0.85f), tape);
        lute.Play(score.Melody(36, Theme.Plain, force: 0.6f), tape);

        // The tag climbs to the last word; then everybody stops where a door would slam.
        var climb = score.Melody(
            44, "1 2 3 5 6 - 5 - | 2 3 5 6 1' - 6 - | 3 5 6 1' 2' - 1' 6 | 5 6 1' 2' 3' - 2' 1' | 2' - 1' 2' 3' - 5' - | 3' 2' 1' 6 5 - . .",
            octave: 1, force: 0.84f);
        flute.Play(climb, tape);
        second.Play(Score.Shift(climb, -2, 0.9f), tape);
        // Five places in a scale of five tones are one octave. Shift drops tones outside that
        // scale; the climb uses only 1, 2, 3, 5 and 6, so none is lost.
        lute.Play(Score.Shift(climb, -5, 0.85f), tape);
        // The last two accents fall on steps 2 and 4 of bar 51; block, drum and each layer's
        // ending hit the same two, so they change together.
        const string Stop = "1'! . 5 5 6! . 5 . | . . 7! . 1'! . . .";
        flute.Play(score.Melody(50, Stop, octave: 1, force: 0.85f, hold: 0.7f), tape);
        lute.Play(score.Melody(50, Stop, force: 0.8f), tape);
        bass.Play(score.Melody(50, Stop, octave: -2, force: 0.8f), tape);

        strum.Play(score.Chords(2, Skip(2, 48), "..x...x.", lowest: 57, force: 0.55f, hold: 0.5f), tape);
        bass.Play(score.Walk(0, Chords, lowest: 38), tape);
        high.Play(score.Beats(0, 50, "..x...xo ..x.o.x.", 86), tape);
        low.Play(score.Beats(0, 50, "x...x... x...x..o", 77, 0.7f), tape);
        // With 16 signs a bar each is half a step, so these 32 signs fill two bars and come four
        // times in the break.
        high.Play(score.Beats(28, 8, "o..o..x. o.o...x. o..o..x. o.oo.ox.", 89, 0.6f, perBar: 16), tape);
        high.Play(score.Beats(51, 1, "..X.X...", 86), tape);
        drum.Play(score.Beats(4, 46, "x...o... x..oo...", 43, 0.8f), tape);
        drum.Play(score.Beats(51, 1, "..X.X...", 43), tape);
        return tape.Finish(roomSeconds: 0.9f, press: 0.55f);
    }

    /// <summary>First snow and everyone outside: little bells, a harp, drums far off.</summary>
    public static AudioSamples PlayTown()
    {
        var score = new Score(Bpm, swing: 0.03f);
        var tape = new Tape(Length, loop: true);
        var harp = new PluckedString { Ring = 2.2f, Bright = 0.7f, LetRing = 0.9f, Gain = 0.5f, Pan = -0.45f, Room = 0.3f };
        var bells = Percussion.Bell(0.3f, 0.5f, 0.4f);
        var jingle = Percussion.Cup(0.13f, 0.2f, 0.3f);
        var far = new Drum { Ring = 0.7f, Stick = 0.1f, Gain = 0.16f, Pan = -0.2f, Room = 1.2f };
        // On a D chord the tones from 62 up are 62, 66, 69, 74, 78, so the pattern plays 62, 69,
        // 78, 74.
        harp.Play(score.Broken(4, Skip(4, 46), "0.2.4.3.", lowest: 62, force: 0.55f, seconds: 0.4f), tape);
        bells.Play(score.Melody(12, Theme.Plain, octave: 1, force: 0.6f), tape);
        bells.Play(score.Melody(36, Theme.Plain, octave: 1, force: 0.7f), tape);
        jingle.Play(score.Beats(0, 50, "x...x... x.....o.", 102, 0.6f), tape);
        // Fits between the hits of the line above: steps 0, 4, 8, 14 there and 2, 6, 10, 12 here
        // mark every beat of two bars.
        jingle.Play(score.Beats(0, 50, "..o...o. ..o.x...", 105, 0.6f), tape);
        far.Play(score.Beats(0, 50, "X....... ........ X..x.... ..x.x...", 38, 0.9f), tape);
        bells.Play(score.Melody(51, ". . 7 . 1' . . .", octave: 1), tape);
        return tape.Finish(roomSeconds: 1.6f, press: 0.3f);
    }

    /// <summary>An army that left for lunch: a marching drum that lost its men, an accordion that found them.</summary>
    public static AudioSamples PlayWoods()
    {
        var score = new Score(Bpm, swing: 0.03f);
        var tape = new Tape(Length, loop: true);
        var chop = new Accordion { Attack = 0.015f, Gain = 0.28f, Pan = 0.45f, Room = 0.2f };
        var squeeze = new Accordion { Attack = 0.05f, Gain = 0.36f, Pan = 0.4f, Room = 0.2f };
        var snare = new Drum { Ring = 0.16f, Stick = 1, Gain = 0.4f, Pan = -0.4f, Room = 0.25f };
        var twig = Percussion.Wood(0.25f, 0.1f, 0.3f);
        chop.Play(score.Chords(0, Chords, "..x...x.", lowest: 57, force: 0.6f, hold: 0.6f), tape);
        // Lies an octave under the flute's line and then two places lower in the scale of five:
        // the first tone, 59, becomes 54.
        squeeze.Play(Score.Shift(score.Melody(20, Theme.Middle, force: 0.75f), -2), tape);
        squeeze.Play(score.Melody(36, Theme.Plain, force: 0.7f), tape);
        snare.Play(score.Beats(4, 46, "x...x.oo x...x... x...x.oo x.oox.x.", 57, 0.75f, perBar: 16), tape);
        twig.Play(score.Beats(4, 46, "........ ...o..o.", 74, 0.6f), tape);
        chop.Play(score.Chords(51, "D", "..x.x...", lowest: 57, force: 0.8f, hold: 0.7f), tape);
        return tape.Finish(roomSeconds: 1.1f, press: 0.3f);
    }

    /// <summary>A dragon asleep under the hills: an erhu that keeps its voice down, deep drums like slow breath.</summary>
    public static AudioSamples PlayValley()
    {
        var score = new Score(Bpm, swing: 0.03f);
        var tape = new Tape(Length, loop: true);
        var fiddle = new Fiddle { Gain = 0.5f, Pan = 0.35f, Room = 0.45f };
        var deep = new Drum { Ring = 0.8f, Stick = 0.3f, Gain = 0.5f, Room = 0.5f };
        var rattle = Percussion.Wood(0.22f, -0.5f, 0.4f);
        const string Slow =
            "3 - - - - - 5 - | 6 - - - - - . . | 2 - - - - - 3 - | 5 - - - - - . . | 6 - - - 5 - 3 - | 2 - - - 3 - - - | 6 - - - 5 - - - | 3 - 2 - 1 - - .";
        const string SlowMiddle =
            "6, - - - 2 - - - | 3 - - - - - . . | 1 - - - 2 - 3 - | 2 - - - - - . . | 3 - - - 6 - - - | 5 - - - 3 - - - | 6 - - - 3 - - - | 5 - - - - - . .";
        // Hold 1 keeps the full written length, so the line has gaps only at the dots.
        fiddle.Play(score.Melody(4, Slow, force: 0.7f, hold: 1), tape);
        fiddle.Play(score.Melody(12, Slow, force: 0.75f, hold: 1), tape);
        fiddle.Play(score.Melody(20, SlowMiddle, force: 0.7f, hold: 1), tape);
        fiddle.Play(score.Melody(36, Slow, octave: 1, force: 0.75f, hold: 1), tape);
        deep.Play(score.Beats(0, 50, "X......o ....x...", 38, 0.9f), tape);
        rattle.Play(score.Beats(0, 50, "x.o.x.oo x.o.x.o. x.o.x.oo xoo.x.o.", 81, 0.6f, perBar: 16), tape);
        deep.Play(score.Beats(51, 1, "..X.X...", 38), tape);
        return tape.Finish(roomSeconds: 1.8f, press: 0.3f);
    }

    /// <summary>
    /// Cuts whole bars out of Chords and leaves comma pairs joined. The first entry must belong to
    /// the bar given to the Score call: Skip(2, 48) starts with Bm and goes with bar 2.
    /// </summary>
    private static string Skip(int first, int count) => string.Join('|', Chords.Split('|').Skip(first).Take(count));
}

using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Music;

/// <summary>A duel with a wink: big drums, an erhu, a gong every eight bars, and a place where somebody tiptoes.</summary>
public static class BossMusic
{
    private const int Bars = 48;
    private const float Bpm = 148;

    private const string Duel =
        "6 - - 1' 2' - 1' 6 | 5 - 3 5 ^6 - - - | 1' - - 2' 3' - 2' 1' | 2' - 1' 6 ^5 - - - |" +
        "6 1' 2' 3' 5' - 3' 2' | 3' - 2' 1' ^2' - - - | 1' - 6 5 3 - 5 6 | 1' 6 5 3 ^6 - - .";

    private const string DuelChords = "Bm | D,Bm | G,Bm | A | Bm,D | D,A | G,D | Bm";
    private const string Vamp = "Bm | Bm | G | A | Bm | Bm | D | A";

    public static float Length => Bars * 240 / Bpm;

    public static AudioSamples Play()
    {
        var score = new Score(Bpm);
        var tape = new Tape(Length, loop: true);
        var fiddle = new Fiddle { Gain = 0.72f, Pan = 0.12f, Room = 0.25f };
        var lute = new PluckedString { Ring = 1.2f, Bright = 0.9f, Place = 0.11f, LetRing = 0.2f, Gain = 0.8f, Pan = -0.35f, Room = 0.16f };
        var bass = new PluckedString { Ring = 1.4f, Bright = 0.75f, Place = 0.14f, LetRing = 0.03f, Gain = 1.3f, Room = 0.05f };
        var squeeze = new Accordion { Attack = 0.015f, Gain = 0.42f, Pan = 0.4f, Room = 0.15f };
        var big = new Drum { Ring = 0.9f, Stick = 0.45f, Gain = 0.9f, Pan = -0.1f, Room = 0.22f };
        var small = new Drum { Ring = 0.25f, Stick = 0.9f, Gain = 1, Pan = 0.35f, Room = 0.15f };
        var gong = new Gong { Ring = 4.5f, Gain = 0.6f, Pan = -0.2f, Room = 0.3f };
        var block = Percussion.WoodBlock(0.8f, 0.3f, 0.25f);
        var cup = Percussion.Cup(0.5f, 0.5f, 0.5f);

        // Drums and bass arrive first, the erhu clears its throat.
        var chords = string.Join('|', Vamp, DuelChords, DuelChords);
        bass.Play(score.Roots(0, chords, "11.11.18", lowest: 33, force: 0.75f, seconds: 0.14f), tape);
        fiddle.Play(score.Melody(4, "6, - - - - - - - | 3 - - - - - 2 3 | 5 - - - 3 - - - | 2 3 5 6 ^5 - . .", force: 0.75f, hold: 1), tape);
        fiddle.Play(score.Melody(8, Duel, force: 0.8f), tape);
        fiddle.Play(score.Melody(16, Duel, force: 0.85f), tape);
        lute.Play(score.Broken(16, DuelChords, "44344434", lowest: 62, force: 0.6f, seconds: 0.12f), tape);
        squeeze.Play(score.Chords(8, string.Join('|', DuelChords, DuelChords), "x..x..x.", lowest: 59, force: 0.62f, hold: 0.55f), tape);
        big.Play(score.Beats(0, 24, "X..x..x. X..x.xx.", 38), tape);
        small.Play(score.Beats(2, 22, "..x...x. ..x..oxo", 57, 0.75f), tape);

        // Both tiptoe around each other; the cup is the one thing that falls.
        var steps = score.Melody(24, "6 . 3 . 5 . 3 . | 2 . 3 . ^6, . . . | 1 . 2 . 3 . 5 . | 6 . 5 . ^3 . . . | 6 . 3 . 5 . 3 . | "
            + "2 . 3 . ^6, . . . | 1 2 3 5 6 . 1' . | 2' . . . . . . .", force: 0.8f);
        lute.Play(steps, tape);
        lute.Play(Score.Shift(steps, -5, 0.95f), tape);
        bass.Play(score.Roots(24, "Bm | Bm | G,D | Bm | Bm | Bm | G | A", "1...5...", lowest: 33, force: 0.75f, seconds: 0.12f), tape);
        block.Play(score.Beats(24, 7, "..x...x. ..x.x.x.", 84, 0.95f), tape);
        cup.Play([new Note(score.TimeOf((31 * 8) + 3), 0.3f, 90), new Note(score.TimeOf((31 * 8) + 4.3f), 0.3f, 86, 0.5f)], tape);
        big.Play(score.Beats(31, 1, ".....xxX", 38), tape);

        var third = score.Melody(32, Duel, force: 0.9f);
        fiddle.Play(third, tape);
        lute.Play(Score.Shift(third, 0, 0.85f), tape);
        var end = string.Join('|', DuelChords, "G,D | A | Bm | A,D | G | A");
        bass.Play(score.Roots(32, end, "11.11.18", lowest: 33, force: 0.8f, seconds: 0.14f), tape);
        squeeze.Play(score.Chords(32, end, "x..x..x.", lowest: 59, force: 0.7f, hold: 0.55f), tape);
        fiddle.Play(score.Melody(
            40,
            "1' - 2' 3' 5' - 3' - | 2' - 3' 5' 6' - 5' - | 3' - 2' 1' 6 - 1' - | 2' - 1' 6 5 - 6 - | 1' 2' 3' 5' 6' - 5' 3' | 5' 3' 2' 3' 5' - - .",
            force: 0.9f), tape);
        big.Play(score.Beats(32, 14, "X..x..x. X.xx.xxx", 38), tape);
        small.Play(score.Beats(32, 14, "..x...xo ..x.ooxx", 57, 0.8f), tape);

        // The last word: three blows, a bow, and a hand on the gong.
        const string Blows = "6! . 6! . 5 . 3 . | ^6! - - . . . . .";
        fiddle.Play(score.Melody(46, Blows, force: 0.9f), tape);
        lute.Play(score.Melody(46, Blows, force: 0.9f), tape);
        bass.Play(score.Melody(46, Blows, octave: -2, force: 0.9f), tape);
        big.Play(score.Beats(46, 2, "X.X.x.x. X.......", 38), tape);
        block.Play(score.Beats(47, 1, ".....x..", 84, 0.7f), tape);
        for (var bar = 0; bar < Bars; bar += 8)
            gong.Play([new Note(score.TimeOf(bar * 8), 1, 45, 0.9f)], tape);
        return tape.Finish(roomSeconds: 1.1f, press: 0.55f);
    }
}

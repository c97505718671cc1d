/*
 * Writes 32 bars of slow music onto one looped tape and returns the finished samples. The plan is
 * 4 bars of opening, 8 of tune, 8 of middle part, 8 of tune and 4 of closing, and the parts enter
 * by bar numbers counted on it. A part that starts late gets a chord list cut to match its first
 * bar.
 */
using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Music;

/// <summary>An evening at the teahouse: plucked strings, an accordion in the corner, cups.</summary>
public static class MainMusic
{
    private const int Bars = 32;
    private const float Bpm = 84;

    public static float Length => Bars * 240 / Bpm;

    public static AudioSamples Play()
    {
        var score = new Score(Bpm, swing: 0.045f);
        var tape = new Tape(Length, loop: true);
        var harp = new PluckedString { Ring = 4.2f, Bright = 0.5f, LetRing = 2.4f, Gain = 0.68f, Pan = -0.32f, Room = 0.3f };
        var lute = new PluckedString { Ring = 1.9f, Bright = 0.9f, Place = 0.13f, LetRing = 0.6f, Gain = 0.76f, Pan = 0.16f, Room = 0.24f };
        var bass = new PluckedString { Ring = 2.2f, Bright = 0.4f, Place = 0.2f, LetRing = 0.25f, Gain = 1.35f, Room = 0.08f };
        var squeeze = new Accordion { Attack = 0.09f, Gain = 0.42f, Pan = 0.36f, Room = 0.28f };
        var pad = new Accordion { Attack = 0.4f, Gain = 0.2f, Pan = 0.3f, Room = 0.35f };
        var cups = Percussion.Cup(1, 0.55f, 0.5f);
        var block = Percussion.WoodBlock(0.8f, -0.45f, 0.4f);

        const string Opening = "D | G | Bm | A";
        const string Closing = "G,A | Em,Bm | D,A | D";
        var chords = string.Join('|', Opening, Theme.Chords, Theme.MiddleChords, Theme.Chords, Closing);

        var broken = score.Broken(
            0, string.Join('|', Opening, Theme.Chords, Theme.MiddleChords, Theme.Chords, "G,A | Em,Bm | D,A"),
            "03425342", lowest: 50, force: 0.52f, seconds: 0.8f);

        // Its strings ring on: a C sharp would still sound when the next chord brings a D, so it plays the A below instead.
        harp.Play(broken.ConvertAll(note => note.Pitch % 12 == 1 ? note with { Pitch = note.Pitch - 4 } : note), tape);
        // In a bar with two chords the second starts at sign 4, so its fifth comes before its
        // root: D,Bm gives 38 on step 0, 42 on step 4 and 35 on step 6.
        bass.Play(score.Roots(
            2, string.Join('|', "Bm | A", Theme.Chords, Theme.MiddleChords, Theme.Chords, "G,A | Em,Bm | D,A"),
            "1...5.1.", lowest: 33, force: 0.62f, seconds: 0.6f), tape);
        // Enters in the middle of the first tune, so the list opens with the last four bars of
        // Theme.Chords and runs from bar 8 to 31.
        pad.Play(score.Chords(8, string.Join('|', "Bm,D | Em,Bm | G | A,D", Theme.MiddleChords, Theme.Chords, Closing), "x-------", lowest: 57), tape);

        lute.Play(score.Melody(3, ". . . . . . 5, 6,"), tape);
        lute.Play(score.Melody(4, Theme.Plain, force: 0.8f), tape);
        squeeze.Play(score.Melody(12, Theme.Middle, force: 0.72f), tape);
        // Answers the accordion's long notes in bars 13, 15 and 19. The empty bars must be written
        // out: each entry moves on one bar, and Melody throws unless it has eight signs.
        lute.Play(score.Melody(
            12,
            ". . . . . . . . | . . . . . . 1' 6 | . . . . . . . . | . . . . . . 3 5 | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . 6 5 3",
            force: 0.5f), tape);
        var adorned = score.Melody(20, Theme.Adorned, force: 0.82f);
        lute.Play(adorned, tape);
        squeeze.Play(Score.Shift(adorned, -2, 0.62f), tape);

        // The ending: the motif climbs a step each time, and the last chord is rolled.
        lute.Play(score.Melody(28, "1 2 3 5 6 - 5 - | 2 3 5 6 1' - 6 - | 3 5 6 1' 2' - 3' - | 1'! - - - - - . .", force: 0.78f), tape);
        squeeze.Play(score.Melody(30, ". . . . 5 - 6 - | 5 - - - - - . .", force: 0.5f), tape);
        float[] roll = [38, 50, 57, 62, 66, 69, 74];
        // Bar 31 begins after 31 * 8 steps, at 88.57 s; the broken chords and the bass stop before
        // it. The last of the seven tones comes 0.27 s after the first.
        var end = score.TimeOf(31 * 8);
        for (var i = 0; i < roll.Length; i++)
            harp.Play([new Note(end + (i * 0.045f), 1.6f, roll[i], 0.6f)], tape);

        cups.Play(score.Beats(0, 4, "......o. ........ ...o.... ........", 93, 0.4f), tape);
        // Eight bars of signs, so over 24 bars the pattern comes three times, once for each part
        // of the tune.
        cups.Play(score.Beats(4, 24, "........ .....o.. ........ ..o...x. ........ ........ ...o.... .....oo.", 93, 0.4f), tape);
        block.Play(score.Beats(4, 24, "..o...o. ..o..oo.", 84, 0.3f), tape);
        return tape.Finish(roomSeconds: 1.5f, press: 0.35f);
    }
}

using Tallowen.Art.Synth.Music;

using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Effects;

/// <summary>What is heard between the runs: clicks, rewards, results.</summary>
public static class MenuSounds
{
    public static AudioSamples ConfirmClick()
    {
        var tape = new Tape(0.1f);
        Percussion.WoodBlock(1).Play([new Note(0, 0.1f, 93, 0.85f)], tape);
        return tape.Finish(0.2f);
    }

    public static AudioSamples ExitClick()
    {
        var tape = new Tape(0.12f);
        Percussion.WoodBlock(1).Play([new Note(0, 0.1f, 81, 0.8f)], tape);
        Percussion.Lid(0.22f).Play([new Note(0.018f, 0.1f, 93, 0.6f)], tape);
        return tape.Finish(0.2f);
    }

    public static AudioSamples Acquire()
    {
        var tape = new Tape(0.4f);
        Lute().Play([new Note(0, 0.1f, 81, 0.8f), new Note(0.085f, 0.3f, 86, 1)], tape);
        Percussion.Bell(0.25f).Play([new Note(0.085f, 0.3f, 98, 0.7f)], tape);
        return tape.Finish();
    }

    public static AudioSamples Upgrade()
    {
        var tape = new Tape(0.9f);
        float[] run = [74, 76, 78, 81, 83, 86];
        for (var i = 0; i < run.Length; i++)
            Lute().Play([new Note(i * 0.075f, i == 5 ? 0.5f : 0.08f, run[i], 0.7f + (i * 0.05f))], tape);
        Percussion.Anvil(0.5f).Play([new Note(0.375f, 0.5f, 86, 1)], tape);
        Percussion.Wood(0.6f).Play([new Note(0.375f, 0.1f, 50, 1)], tape);
        return tape.Finish();
    }

    public static AudioSamples UnLocked()
    {
        var tape = new Tape(1.2f);
        tape.Add(Breeze.Blow(0.11f, new((0, 1800), (0.1f, 3600)), new((0, 0.5f), (0.08f, 0.35f), (0.11f, 0)), 3), 0, 0.6f);
        Percussion.Anvil(0.35f).Play([new Note(0.1f, 0.2f, 69, 0.7f)], tape);
        Percussion.Wood(0.9f).Play([new Note(0.1f, 0.1f, 57, 1)], tape);
        Lute().Play([new Note(0.33f, 0.16f, 74, 0.8f), new Note(0.5f, 0.16f, 76, 0.85f), new Note(0.67f, 0.5f, 78, 1)], tape);
        Percussion.Bell(0.2f).Play([new Note(0.67f, 0.5f, 90, 0.7f)], tape);
        return tape.Finish(1);
    }

    public static AudioSamples Chest()
    {
        var tape = new Tape(1.1f);
        tape.Add(Breeze.Creak(0.24f, new((0, 60), (0.24f, 150)), new((0, 0.5f), (0.2f, 0.8f), (0.24f, 0))), 0, 0.5f);
        Percussion.Wood(0.9f).Play([new Note(0, 0.1f, 62, 0.7f), new Note(0.23f, 0.1f, 54, 1)], tape);
        Breeze.Scatter(
            tape, 0.24f, 0.4f, 70, c => Breeze.Blow(0.025f, c.Between(3500, 8000), Contour.Hit(0.022f), 1.5f, c.Next(9999)),
            new((0, 0.35f), (0.4f, 0.05f)));
        float[] sparkle = [86, 90, 93, 95, 98, 102, 105];
        for (var i = 0; i < sparkle.Length; i++)
            Percussion.Bell(0.4f, (i - 3) * 0.2f, 0.4f).Play([new Note(0.38f + (i * 0.055f), 0.4f, sparkle[i], 0.6f + (i * 0.05f))], tape);
        return tape.Finish(1.2f);
    }

    /// <summary>Beads of an abacus run up to the beat.</summary>
    public static AudioSamples SettlementScore()
    {
        var tape = new Tape(0.6f);
        Percussion left = Percussion.WoodBlock(0.7f, -0.25f), right = Percussion.WoodBlock(0.6f, 0.25f);
        for (var i = 0; i <= 10; i++)
        {
            var note = new Note(i * 0.047f, 0.05f, 98 + (i % 10 % 3 * 2), i == 10 ? 1 : 0.5f + (0.03f * i));
            (i % 2 == 0 ? left : right).Play([note], tape);
        }

        return tape.Finish(0.15f);
    }

    /// <summary>The tune gets its last note at last, and the house claps.</summary>
    public static AudioSamples Victory()
    {
        var score = new Score(126);
        var tape = new Tape(6);
        var flute = new Flute { Gain = 0.55f, Pan = 0.1f, Room = 0.25f };
        const string Tune = "1 2 3 5 6 - 1' 6 | 5 - 3' 2' 1'! - - -";
        flute.Play(score.Melody(0, Tune, octave: 1, force: 0.85f), tape);
        Lute().Play(score.Melody(0, Tune, force: 0.9f), tape);
        new Accordion { Gain = 0.24f, Pan = 0.35f, Room = 0.2f }.Play(score.Chords(0, "D,G | A,D", "x-x-x---", force: 0.7f), tape);
        new PluckedString { Ring = 2, Bright = 0.5f, Gain = 1.1f }
            .Play([new Note(0, 0.8f, 38), new Note(0.95f, 0.8f, 43), new Note(1.9f, 0.8f, 45), new Note(2.86f, 1.5f, 38, 1)], tape);
        new Drum { Ring = 0.5f, Gain = 0.6f }.Play(
            [new Note(0, 0.1f, 43), new Note(0.95f, 0.1f, 43), new Note(1.9f, 0.1f, 43), new Note(2.38f, 0.1f, 43, 0.6f), new Note(2.86f, 0.1f, 38, 1)],
            tape);
        Percussion.Bell(0.3f, 0.3f, 0.4f).Play([new Note(2.86f, 1, 86), new Note(2.95f, 1, 90), new Note(3.04f, 1, 93), new Note(3.13f, 1, 98)], tape);
        Applaud(tape, 2.7f, 3.3f, 620, 0.5f);
        tape.Add(Voice.Say("uoa", 0.9f, new((0, 210), (0.4f, 330), (0.9f, 260)), new((0, 0), (0.2f, 1), (0.9f, 0)), 0.45f, 1.1f), 2.95f, 0.2f, -0.4f, 0.6f);
        tape.Add(Voice.Say("oa", 0.8f, new((0, 150), (0.4f, 230), (0.8f, 180)), new((0, 0), (0.2f, 1), (0.8f, 0)), 0.45f), 3.05f, 0.2f, 0.5f, 0.6f);
        return tape.Finish(1.4f, press: 0.4f);
    }

    /// <summary>The same tune, but the last note doesn't come. Somebody shifts on his chair.</summary>
    public static AudioSamples Lose()
    {
        var tape = new Tape(3);
        float[] tune = [62, 64, 66, 69, 71, 69, 66, 64];
        for (var i = 0; i < tune.Length; i++)
        {
            // The player slows down, as if he began to doubt.
            var at = (i * 0.155f) + (i * i * 0.009f);
            new Flute { Gain = 0.6f, Room = 0.3f }.Play([new Note(at, 0.17f + (i * 0.012f), tune[i] + 12, 0.8f - (i * 0.03f))], tape);
            Lute().Play([new Note(at, 0.2f, tune[i], 0.7f)], tape);
        }

        tape.Add(Breeze.Creak(0.55f, new((0, 38), (0.3f, 85), (0.55f, 50)), new((0, 0.3f), (0.3f, 0.8f), (0.55f, 0))), 2.1f, 1.1f, 0.3f, 0.2f);
        return tape.Finish(1.2f);
    }

    /// <summary>A drum roll, a crash, and paper flowers that rain.</summary>
    public static AudioSamples Celebrate()
    {
        var tape = new Tape(3);
        var drum = new Drum { Ring = 0.2f, Stick = 0.9f, Gain = 0.8f, Room = 0.2f };
        for (var i = 0; i < 26; i++)
            drum.Play([new Note(i * 0.042f, 0.05f, 55, 0.35f + (i * 0.022f))], tape);
        new Drum { Ring = 0.5f, Gain = 0.55f }.Play([new Note(1.1f, 0.1f, 38, 1)], tape);
        new Gong { Ring = 1.7f, Gain = 0.4f, Room = 0.3f }.Play([new Note(1.1f, 1, 62, 1)], tape);
        float[] flowers = [86, 83, 90, 81, 88, 95, 86, 93, 98];
        for (var i = 0; i < flowers.Length; i++)
            Percussion.Bell(0.6f, ((i * 3 % 7) - 3) * 0.25f, 0.4f).Play([new Note(1.18f + (i * 0.11f), 0.4f, flowers[i], 0.75f - (i * 0.04f))], tape);
        Breeze.Scatter(
            tape, 1.12f, 1.7f, 160, c => Breeze.Blow(0.035f, c.Between(3000, 9000), Contour.Hit(0.032f), 1.2f, c.Next(9999)),
            new((0, 0.9f), (0.2f, 0.65f), (1.7f, 0.08f)), 0.3f);
        return tape.Finish(1.2f);
    }

    public static void Applaud(Tape tape, float from, float seconds, int claps, float gain) =>
        Breeze.Scatter(tape, from, seconds, claps, Breeze.Clap, new((0, 0), (0.35f, gain), (seconds * 0.6f, gain * 0.8f), (seconds, 0)), 0.35f);

    public static PluckedString Lute() => new() { Ring = 1.8f, Bright = 0.9f, Place = 0.13f, LetRing = 0.5f, Gain = 0.9f, Room = 0.2f };
}

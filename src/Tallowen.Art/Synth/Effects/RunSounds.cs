using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Effects;

/// <summary>What is heard on the road: things that are picked up, jumped on, broken and thrown.</summary>
public static class RunSounds
{
    public static AudioSamples CollectCoin()
    {
        var tape = new Tape(0.15f);
        // Low enough to please an octave higher too, where a long row of coins ends.
        Percussion.Coin(0.8f).Play([new Note(0, 0.1f, 90, 0.9f)], tape);
        Percussion.WoodBlock(0.35f).Play([new Note(0, 0.1f, 78, 0.7f)], tape);
        return tape.Finish(0.25f);
    }

    public static AudioSamples LevelTarget()
    {
        var tape = new Tape(0.25f);
        Percussion.Wood(0.7f).Play([new Note(0, 0.1f, 74, 0.9f), new Note(0.055f, 0.1f, 76, 0.5f)], tape);
        Percussion.Cup(0.7f).Play([new Note(0.004f, 0.2f, 90, 0.9f), new Note(0.06f, 0.2f, 90, 0.45f)], tape);
        return tape.Finish(0.4f);
    }

    /// <summary>A soft hum on the key note; now and then coins find each other.</summary>
    public static AudioSamples Magnet()
    {
        var tape = new Tape(2, loop: true);
        foreach (var (hz, gain) in new[]
        {
            (73.5f, 0.1f), (147f, 0.2f), (147.5f, 0.16f), (220f, 0.16f), (294f, 0.12f), (294.5f, 0.08f), (440.5f, 0.08f), (588f, 0.04f),
        })
            tape.Add(Breeze.Whistle(2, hz, gain), 0);
        Breeze.Scatter(tape, 0, 2, 26, c => Clink(c.Between(96, 108)), 0.4f, 0.3f, seed: 4);
        return tape.Finish(0.6f);
    }

    /// <summary>A pot lid that keeps turning on its rim, now nearer, now farther, over its own soft ringing.</summary>
    public static AudioSamples Shield()
    {
        const int taps = 16;
        var tape = new Tape(2, loop: true);
        foreach (var (hz, gain) in new[] { (294f, 0.1f), (294.5f, 0.1f), (587.5f, 0.07f), (880f, 0.03f) }) tape.Add(Breeze.Whistle(2, hz, gain), 0);
        for (var i = 0; i < taps; i++)
        {
            var turn = i * MathF.Tau / taps;
            Percussion.Lid(0.4f, 0.5f * MathF.Sin(turn), 0.25f).Play([new Note(i * 2f / taps, 0.2f, 74 + (i % 2 * 2), 0.5f + (0.25f * MathF.Cos(turn)))], tape);
        }

        return tape.Finish(0.6f);
    }

    /// <summary>Quick soles on oiled planks, and the wind of one's own speed.</summary>
    public static AudioSamples Shoose()
    {
        var tape = new Tape(2, loop: true);
        tape.Add(Breeze.BlowAround(2, new((0, 700), (0.5f, 1150), (1, 650), (1.5f, 1000), (2, 700), (2.25f, 900)), 0.32f, 0.9f), 0, 1, -0.2f);
        tape.Add(Breeze.BlowAround(2, new((0, 1500), (0.7f, 900), (1.4f, 1700), (2, 1500), (2.25f, 1300)), 0.2f, 1.4f, 5), 0, 1, 0.3f);
        for (var i = 0; i < 10; i++)
        {
            var high = 1250 + (i * 37 % 5 * 70);
            tape.Add(
                Breeze.Whistle(0.07f, new((0, high), (0.03f, high * 1.25f), (0.07f, high * 0.95f)), Contour.Hit(0.07f, 0.14f, 0.01f), rough: true),
                (i * 0.2f) + 0.015f, 0.5f, i % 2 == 0 ? -0.3f : 0.3f);
            Percussion.Wood(0.5f, i % 2 == 0 ? -0.25f : 0.25f).Play([new Note(i * 0.2f, 0.1f, 55 + (i % 2 * 2), 0.7f)], tape);
        }

        return tape.Finish(0.4f);
    }

    public static AudioSamples Bumper()
    {
        var tape = new Tape(0.4f);
        new Drum { Ring = 0.16f, Stick = 0.1f, Gain = 0.5f }.Play([new Note(0, 0.1f, 45, 1)], tape);
        tape.Add(Breeze.Whistle(
            0.4f, new((0, 147), (0.05f, 220), (0.4f, 440)),
            new((0, 0), (0.012f, 0.9f), (0.15f, 0.5f), (0.4f, 0)), swing: 2.2f, swingHz: 24, rough: true), 0, 0.75f);
        tape.Add(Breeze.Blow(0.12f, 900, Contour.Hit(0.12f, 0.7f), 0.7f), 0);
        return tape.Finish(0.3f);
    }

    public static AudioSamples BrakePot()
    {
        var tape = new Tape(0.4f);
        Percussion.Wood(1)
            .Play([new Note(0, 0.1f, 50, 1), new Note(0.022f, 0.1f, 57, 0.9f), new Note(0.05f, 0.1f, 64, 0.7f), new Note(0.09f, 0.1f, 61, 0.5f)], tape);
        tape.Add(Breeze.Blow(0.14f, new((0, 2600), (0.14f, 900)), Contour.Hit(0.14f, 1.1f, 0.001f), 0.6f), 0);
        Breeze.Scatter(tape, 0.012f, 0.26f, 16, c => Shard(c.Between(88, 108)), new((0, 0.6f), (0.26f, 0.18f)), seed: 2);
        Thump(tape, 38, 1.1f);
        return tape.Finish(0.35f, drive: 3.5f);
    }

    /// <summary>Flour, and somebody small who leaves with a whistle.</summary>
    public static AudioSamples PuffBomb()
    {
        var tape = new Tape(0.8f);
        tape.Add(Breeze.Blow(0.3f, new((0, 900), (0.06f, 480), (0.3f, 260)), Contour.Hit(0.3f, 1.7f, 0.004f), 0.5f), 0);
        new Drum { Ring = 0.14f, Stick = 0, Gain = 0.5f }.Play([new Note(0, 0.1f, 47, 0.9f)], tape);
        tape.Add(
            Breeze.Whistle(0.68f, new((0, 440), (0.1f, 590), (0.68f, 2350)), new((0, 0), (0.04f, 0.7f), (0.4f, 0.36f), (0.68f, 0)), swing: 0.4f, swingHz: 9),
            0.09f, 0.55f, 0.2f, 0.35f);
        return tape.Finish(0.7f);
    }

    /// <summary>A firework in a barrel: the boom is wood, the rest sparks.</summary>
    public static AudioSamples Explosion()
    {
        var tape = new Tape(1);
        new Drum { Ring = 0.6f, Stick = 0.4f, Gain = 0.9f, Room = 0.3f }.Play([new Note(0, 0.1f, 33, 1)], tape);
        tape.Add(
            Breeze.Blow(0.7f, new((0, 2400), (0.05f, 700), (0.7f, 160)), new((0, 0), (0.002f, 2.4f), (0.08f, 1.7f), (0.3f, 0.8f), (0.7f, 0)), 0.45f),
            0, 1, 0, 0.3f);
        Percussion.Wood(0.8f).Play([new Note(0, 0.1f, 43, 1), new Note(0.03f, 0.1f, 50, 0.8f)], tape);
        Breeze.Scatter(
            tape, 0.08f, 0.8f, 60, c => Breeze.Blow(0.014f, c.Between(2500, 9000), Contour.Hit(0.012f, 1.4f, 0.0005f), 1, c.Next(9999)),
            new((0, 1.5f), (0.8f, 0.3f)), 0.3f);
        Thump(tape, 31, 1.6f);
        return tape.Finish(0.9f, drive: 5);
    }

    public static AudioSamples MoveCar()
    {
        var tape = new Tape(2, loop: true);
        tape.Add(Breeze.BlowAround(2, 150, 1.1f, 0.8f), 0);
        tape.Add(Breeze.BlowAround(2, 520, 0.28f, 1, 6), 0);
        Percussion wheel = Percussion.Wood(0.6f, -0.2f), axle = Percussion.Wood(0.42f, 0.25f);
        for (var i = 0; i < 16; i++)
        {
            wheel.Play([new Note(i * 0.125f, 0.1f, 45 + (i % 4 * 2), i % 4 == 0 ? 0.95f : 0.5f)], tape);
            if (i % 4 == 3) axle.Play([new Note((i * 0.125f) + 0.04f, 0.1f, 62, 0.6f)], tape);
        }

        var bell = Percussion.Bell(0.55f, 0.3f, 0.25f);
        bell.Play([new Note(0.25f, 0.4f, 90, 0.9f), new Note(0.375f, 0.4f, 90, 0.6f), new Note(1.25f, 0.4f, 90, 0.8f)], tape);
        return tape.Finish(0.4f);
    }

    /// <summary>A pea in a tin whistle: one short, one long, make way.</summary>
    public static AudioSamples Whistle()
    {
        var tape = new Tape(0.75f);
        Blow(0, 0.14f);
        Blow(0.22f, 0.48f);
        return tape.Finish(0.3f);

        void Blow(float at, float seconds)
        {
            Contour loudness = new((0, 0), (0.012f, 0.9f), (seconds - 0.06f, 0.75f), (seconds, 0));
            tape.Add(Breeze.Whistle(seconds, new((0, 2080), (0.04f, 2349), (seconds - 0.05f, 2349), (seconds, 2090)), loudness, swing: 0.7f, swingHz: 27), at);
            tape.Add(Breeze.Whistle(seconds, 2365, loudness, swing: 0.5f, swingHz: 31), at, 0.4f);
            tape.Add(Breeze.Blow(seconds, 2600, new((0, 0), (0.01f, 0.5f), (seconds, 0)), 0.9f), at, 0.6f);
        }
    }

    public static AudioSamples Injured()
    {
        var tape = new Tape(0.35f);
        tape.Add(Voice.Say("uhu", 0.2f, new((0, 235), (0.05f, 215), (0.2f, 120)), new((0, 0), (0.012f, 1), (0.09f, 0.75f), (0.2f, 0)), 0.3f, 1.08f), 0, 1.5f);
        new Drum { Ring = 0.1f, Stick = 0.1f, Gain = 0.3f }.Play([new Note(0, 0.1f, 45, 1)], tape);
        Percussion.Cup(0.3f, 0.35f, 0.25f).Play([new Note(0.12f, 0.2f, 86, 0.8f), new Note(0.2f, 0.2f, 88, 0.5f), new Note(0.25f, 0.1f, 88, 0.35f)], tape);
        return tape.Finish(0.35f);
    }

    public static AudioSamples Attack()
    {
        var tape = new Tape(0.12f);
        tape.Add(Breeze.Blow(0.1f, new((0, 2200), (0.03f, 5200), (0.1f, 3000)), new((0, 0.25f), (0.022f, 1), (0.05f, 0.3f), (0.1f, 0)), 1.1f), 0);
        tape.Add(Breeze.Blow(0.03f, 1300, Contour.Hit(0.03f, 0.9f, 0.0005f), 1.5f), 0.018f);
        return tape.Finish(0.12f);
    }

    /// <summary>A cabbage leaves a hand.</summary>
    public static AudioSamples ShootEnemy()
    {
        var tape = new Tape(0.3f);
        tape.Add(Breeze.Whistle(0.08f, new((0, 210), (0.08f, 95)), Contour.Hit(0.08f, 0.9f)), 0);
        tape.Add(Breeze.Blow(0.28f, new((0, 500), (0.09f, 1500), (0.28f, 620)), new((0, 0.4f), (0.07f, 1.1f), (0.28f, 0)), 1.2f), 0);
        Breeze.Scatter(tape, 0.01f, 0.16f, 14, c => Breeze.Blow(0.02f, c.Between(2500, 6000), Contour.Hit(0.018f), 1, c.Next(9999)), 0.4f);
        return tape.Finish(0.25f);
    }

    /// <summary>The push that a blow gives the air.</summary>
    private static void Thump(Tape tape, float pitch, float gain) =>
        new Drum { Ring = 0.15f, Stick = 0.1f, Gain = gain }.Play([new Note(0, 0.1f, pitch, 1)], tape);

    public static float[] Clink(float pitch)
    {
        var sound = new float[Tape.SamplesIn(0.2f)];
        var hz = Note.HzOf(pitch);
        Mode.Ring([new(hz, 0.5f, 0.18f), new(hz * 1.503f, 0.4f, 0.13f), new(hz * 2.76f, 0.25f, 0.07f)], sound);
        return sound;
    }

    public static float[] Shard(float pitch)
    {
        var sound = new float[Tape.SamplesIn(0.14f)];
        var hz = Note.HzOf(pitch);
        Mode.Ring([new(hz, 0.6f, 0.12f), new(hz * 1.72f, 0.5f, 0.08f), new(hz * 2.43f, 0.4f, 0.05f), new(hz * 3.9f, 0.2f, 0.03f)], sound);
        return sound;
    }
}

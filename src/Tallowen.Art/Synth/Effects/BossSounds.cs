using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Effects;

/// <summary>What the bosses bring along: gongs, falling armour, a stage that shakes.</summary>
public static class BossSounds
{
    /// <summary>Three strokes of the gong; the audience breathes in.</summary>
    public static AudioSamples Warning()
    {
        var tape = new Tape(1.5f);
        new Gong { Ring = 1.4f, Gain = 0.7f, Room = 0.25f }
            .Play([new Note(0, 0.3f, 50, 0.85f), new Note(0.3f, 0.3f, 50, 0.9f), new Note(0.6f, 0.9f, 50, 1)], tape);
        for (var i = 0; i < 5; i++)
            tape.Add(
                Voice.Say("hia", 0.5f, 100, new((0, 0), (0.42f, 1), (0.5f, 0)), 1, 0.95f + (i * 0.07f), i),
                0.93f + (i * 0.015f), 0.9f, (i - 2) * 0.35f, 0.3f);
        return tape.Finish(0.8f);
    }

    /// <summary>Armour falls in rhythm, piece by piece, and what was inside sighs.</summary>
    public static AudioSamples BossDead()
    {
        var tape = new Tape(2.5f);
        float[] times = [0, 0.2f, 0.3f, 0.4f, 0.6f, 0.7f, 0.8f, 0.9f, 1];
        float[] pitches = [50, 57, 62, 54, 59, 66, 69, 62, 74];
        for (var i = 0; i < times.Length; i++)
        {
            Percussion.Lid(0.55f, ((i * 5 % 9) - 4) / 6f, 0.25f).Play([new Note(times[i], 0.3f, pitches[i] + 7, 0.95f - (i * 0.05f))], tape);
            Percussion.Wood(0.6f).Play([new Note(times[i], 0.1f, pitches[i] - 7, 0.9f - (i * 0.06f))], tape);
        }

        new Drum { Ring = 0.4f, Gain = 0.3f }.Play([new Note(0, 0.1f, 36, 1)], tape);
        tape.Add(
            Voice.Say("aohu", 1.1f, new((0, 150), (0.25f, 165), (1.1f, 78)), new((0, 0), (0.12f, 1), (0.5f, 0.7f), (1.1f, 0)), 0.5f, 0.88f),
            1.25f, 1.5f, 0, 0.25f);
        return tape.Finish(0.9f);
    }

    public static AudioSamples Lance()
    {
        var tape = new Tape(1.2f);
        tape.Add(
            Breeze.Whistle(0.86f, new((0, 2700), (0.3f, 1900), (0.86f, 520)), new((0, 0.25f), (0.7f, 0.75f), (0.86f, 0)), swing: 0.25f, swingHz: 11),
            0, 0.5f, 0, 0.25f);
        tape.Add(Breeze.Blow(0.86f, new((0, 3000), (0.86f, 900)), new((0, 0.1f), (0.75f, 0.8f), (0.86f, 0)), 1.5f), 0);
        new Drum { Ring = 0.3f, Stick = 0.5f, Gain = 1, Room = 0.2f }.Play([new Note(0.86f, 0.1f, 36, 1)], tape);
        Percussion.Wood(0.8f).Play([new Note(0.86f, 0.1f, 47, 1)], tape);
        tape.Add(Breeze.Whistle(0.3f, 98, Contour.Hit(0.3f, 0.6f), swing: 1.2f, swingHz: 26, rough: true), 0.87f, 0.25f);
        return tape.Finish(0.5f);
    }

    /// <summary>Two blades are whetted and pass the ear from left to right.</summary>
    public static AudioSamples ShadowlessSword()
    {
        var tape = new Tape(0.7f);
        for (var i = 0; i < 2; i++)
        {
            var at = i * 0.22f;
            var side = i == 0 ? -0.6f : 0.6f;
            tape.Add(Breeze.Blow(0.3f, new((0, 2400), (0.14f, 6800), (0.3f, 3600)), new((0, 0.1f), (0.12f, 1.2f), (0.3f, 0)), 2.5f, i + 3), at, 0.9f, side);
            Percussion.Anvil(0.22f, side, 0.3f).Play([new Note(at + 0.09f, 0.3f, 93 + (i * 5), 0.9f)], tape);
        }

        return tape.Finish(0.6f);
    }

    /// <summary>The stage floor shakes, planks and all.</summary>
    public static AudioSamples Shake()
    {
        var tape = new Tape(1.2f);
        new Drum { Ring = 0.7f, Stick = 0.2f, Gain = 0.5f }.Play([new Note(0, 0.1f, 31, 1)], tape);
        tape.Add(Breeze.Blow(1.15f, new((0, 130), (0.3f, 85), (1.15f, 60)), new((0, 2.4f), (0.5f, 1.8f), (1.15f, 0)), 0.9f), 0);
        var chance = new RandomStream(3);
        for (var i = 0; i < 17; i++)
            Percussion.Wood(0.75f, chance.Between(-0.7f, 0.7f))
                .Play([new Note((i * 0.062f) + chance.Between(0, 0.02f), 0.1f, chance.Next(45, 60), 1 - (i * 0.05f))], tape);
        return tape.Finish(0.5f);
    }

    /// <summary>The call sheet is read much too fast; many feet answer.</summary>
    public static AudioSamples Summon()
    {
        var tape = new Tape(1.3f);
        const string Sheet = "aeiouaoeiaueoia";
        for (var i = 0; i < 9; i++)
        {
            var high = 175 + (i * 53 % 4 * 28);
            tape.Add(Voice.Say(
                Sheet.Substring(i, 2), 0.078f, new((0, high), (0.078f, high * 0.85f)),
                new((0, 0), (0.012f, 1), (0.055f, 0.8f), (0.078f, 0)), 0.12f, 0.95f), i * 0.075f, 0.7f);
            tape.Add(Breeze.Blow(0.014f, 2600 + (i % 3 * 900), Contour.Hit(0.014f, 0.7f), 1, i), i * 0.075f);
        }

        var floor = new Drum { Ring = 0.16f, Stick = 0.3f, Gain = 0.7f };
        for (var i = 0; i < 6; i++)
        {
            floor.Play([new Note(0.7f + (i * 0.095f), 0.1f, 41 + (i % 2 * 2), 0.7f + (i * 0.05f))], tape);
            Percussion.Wood(0.6f, i % 2 == 0 ? -0.4f : 0.4f).Play([new Note(0.705f + (i * 0.095f), 0.1f, 50, 0.8f)], tape);
        }

        return tape.Finish(0.4f);
    }

    /// <summary>A fire hose that thinks it can sing.</summary>
    public static AudioSamples Water()
    {
        var tape = new Tape(2, loop: true);
        tape.Add(Breeze.BlowAround(2, 850, 0.7f, 0.5f), 0);
        var points = new (float, float)[46];
        for (var i = 0; i < points.Length; i++)
            points[i] = (i * 0.05f, i % 4 < 2 ? 2050 : 2500);
        tape.Add(Breeze.BlowAround(2, new(points), 0.5f, 3.5f, 7), 0, 1, 0.2f);
        tape.Add(Breeze.BlowAround(2, 5200, 0.3f, 0.8f, 9), 0, 1, -0.2f);
        Breeze.Scatter(tape, 0, 2, 110, Breeze.Drop, 0.2f);
        return tape.Finish(0.3f);
    }
}

using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Effects;

/// <summary>The heroes' great moments, each with the noise of his trade.</summary>
public static class SkillSounds
{
    /// <summary>The storyteller's clapper; all are silent; somebody dares to breathe.</summary>
    public static AudioSamples InitiativeSkill()
    {
        var tape = new Tape(1);
        Percussion.Wood(1, 0, 0.4f).Play([new Note(0, 0.1f, 69, 1)], tape);
        Percussion.WoodBlock(0.9f, 0, 0.4f).Play([new Note(0.001f, 0.1f, 81, 1)], tape);
        tape.Add(Breeze.Blow(0.02f, 2600, Contour.Hit(0.02f, 1.4f, 0.0003f), 0.6f), 0, 1, 0, 0.4f);
        tape.Add(Voice.Say("hia", 0.42f, 100, new((0, 0), (0.3f, 1), (0.42f, 0)), 1, 1.05f), 0.52f, 1.7f, 0, 0.15f);
        return tape.Finish(0.7f);
    }

    /// <summary>An envelope is sealed, then thrown.</summary>
    public static AudioSamples PassivenSkill()
    {
        var tape = new Tape(0.4f);
        tape.Add(Breeze.Blow(0.12f, new((0, 3000), (0.12f, 5200)), new((0, 0.5f), (0.09f, 0.8f), (0.12f, 0)), 1.4f), 0, 0.7f);
        Percussion.Wood(0.6f).Play([new Note(0.12f, 0.1f, 62, 0.8f)], tape);
        tape.Add(Breeze.Blow(0.24f, new((0, 900), (0.08f, 3400), (0.24f, 1500)), new((0, 0), (0.06f, 1.1f), (0.24f, 0)), 1.3f), 0.16f, 1, 0.15f);
        return tape.Finish(0.3f);
    }

    /// <summary>Tea is poured into a storm; a flute climbs round and round.</summary>
    public static AudioSamples Tornado()
    {
        var tape = new Tape(3);
        Breeze.Scatter(tape, 0, 1.1f, 130, Breeze.Drop, new((0, 0.5f), (0.7f, 0.45f), (1.1f, 0)));
        tape.Add(Breeze.Blow(1.1f, new((0, 1500), (1.1f, 2600)), new((0, 0.3f), (0.8f, 0.3f), (1.1f, 0)), 1), 0);
        for (var side = -1; side <= 1; side += 2)
        {
            var points = new (float, float)[25];
            for (var i = 0; i < points.Length; i++)
                points[i] = (i * 0.125f, (480 + (i * 42)) * (i % 2 == (side + 1) / 2 ? 1.7f : 0.8f));
            tape.Add(Breeze.Blow(3, new(points), new((0, 0.1f), (1.2f, 1.1f), (2.3f, 1.2f), (3, 0)), 1.8f, 2 + side), 0, 0.42f, side * 0.7f, 0.2f);
        }

        float[] circle = [74, 78, 81, 78, 76, 81, 83, 81, 78, 83, 86, 83, 81, 86, 88, 86, 83, 88, 90, 93];
        var notes = new Note[circle.Length];
        for (var i = 0; i < notes.Length; i++)
            notes[i] = new Note(0.35f + (i * 0.105f), i == notes.Length - 1 ? 0.4f : 0.105f, circle[i], 0.6f + (i * 0.018f));
        new Flute { Gain = 1, Room = 0.4f }.Play(notes, tape);
        return tape.Finish(1.1f);
    }

    /// <summary>Thirty bowstrings in three bars of one second.</summary>
    public static AudioSamples CrazyVolley()
    {
        var tape = new Tape(3);
        float[] times = [0, 0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f];
        float[] pitches = [50, 50, 57, 50, 54, 50, 57, 59, 57, 54];
        float[] bars = [0, 5, 7];
        for (var i = 0; i < 30; i++)
        {
            var at = (i / 10) + times[i % 10];
            var side = ((i * 7 % 10) - 4.5f) / 7;
            new PluckedString { Ring = 0.5f, Bright = 1, Place = 0.4f, LetRing = 0.08f, Gain = 0.85f, Pan = side }
                .Play([new Note(at, 0.09f, pitches[i % 10] + bars[i / 10], i % 10 == 0 ? 1 : 0.75f)], tape);
            tape.Add(
                Breeze.Blow(0.16f, new((0, 1400), (0.03f, 4200), (0.16f, 1900)), new((0, 0), (0.02f, 0.7f), (0.16f, 0)), 1.6f, i),
                at + 0.008f, 0.7f, side);
            if (i % 10 == 9) Percussion.WoodBlock(0.5f).Play([new Note(at + 0.05f, 0.1f, 86, 0.7f)], tape);
        }

        return tape.Finish(0.6f);
    }

    /// <summary>A furnace roars, a hammer falls in triplets.</summary>
    public static AudioSamples Excalibur()
    {
        var tape = new Tape(3);
        tape.Add(
            Breeze.Blow(3, new((0, 200), (0.6f, 420), (1.5f, 300), (2.4f, 520), (3, 180)), new((0, 0.6f), (0.5f, 1.8f), (2.3f, 1.7f), (3, 0)), 0.6f),
            0, 0.45f);
        tape.Add(Breeze.Blow(3, new((0, 90), (1.5f, 130), (3, 80)), new((0, 0.4f), (0.5f, 1.6f), (2.3f, 1.4f), (3, 0)), 1.5f, 8), 0, 0.35f);
        Breeze.Scatter(tape, 0.2f, 2.5f, 90, c => Breeze.Blow(0.012f, c.Between(2000, 7000), Contour.Hit(0.01f, 1.2f, 0.0005f), 1, c.Next(9999)), 0.3f);
        var anvil = Percussion.Anvil(0.75f, 0.05f, 0.25f);
        for (var beat = 0; beat < 4; beat++)
        {
            for (var i = 0; i < 3; i++)
                anvil.Play([new Note((beat * 0.64f) + (i * 0.16f), 0.3f, i == 0 ? 74 : 81, i == 0 ? 1 : 0.6f)], tape);
            Percussion.Wood(0.8f).Play([new Note(beat * 0.64f, 0.1f, 43, 1)], tape);
        }

        return tape.Finish(0.9f);
    }

    /// <summary>One note of the suona; the windows bend.</summary>
    public static AudioSamples DeadfulMelody()
    {
        var tape = new Tape(3);
        new Horn { Gain = 0.8f, Room = 0.35f, Glide = 0.28f }
            .Play([new Note(0, 0.16f, 79, 0.8f), new Note(0.16f, 1.1f, 81, 1), new Note(1.26f, 0.5f, 83.4f, 1), new Note(1.76f, 0.9f, 80.7f, 1)], tape);
        new Horn { Gain = 0.28f, Pan = 0.6f, Room = 0.5f }
            .Play([new Note(0.2f, 1.1f, 81.25f, 0.8f), new Note(1.3f, 0.5f, 83.1f, 0.9f), new Note(1.8f, 0.8f, 81.1f, 0.8f)], tape);
        Breeze.Scatter(tape, 0.5f, 2.1f, 60, c => RunSounds.Shard(c.Between(90, 100)), new((0, 0.05f), (1.3f, 0.3f), (2.1f, 0.1f)), 0.3f);
        tape.Add(
            Breeze.Whistle(2.2f, new((0, 92), (1.2f, 104), (2.2f, 88)), new((0, 0), (0.8f, 0.35f), (2.2f, 0)), swing: 0.5f, swingHz: 17, rough: true),
            0.5f, 0.4f);
        return tape.Finish(1.2f);
    }

    /// <summary>Ice cracks, one cricket gives its opinion, then nobody says anything.</summary>
    public static AudioSamples WaterIceTears()
    {
        var tape = new Tape(3);
        var chance = new RandomStream(12);
        float[] cracks = [0, 0.07f, 0.11f, 0.34f, 0.38f, 0.4f, 0.62f, 0.7f];
        foreach (var at in cracks)
        {
            var side = chance.Between(-0.6f, 0.6f);
            tape.Add(Breeze.Blow(0.05f, chance.Between(1800, 4200), Contour.Hit(0.05f, 2, 0.0003f), 1.2f, chance.Next(999)), at, 0.8f, side, 0.4f);

            // A crack runs through the ice: high tones arrive first.
            tape.Add(Breeze.Whistle(0.16f, new((0, 4200), (0.03f, 1500), (0.16f, 620)), Contour.Hit(0.16f, 0.6f, 0.001f)), at, 0.7f, side, 0.5f);
        }

        Breeze.Scatter(tape, 0.05f, 1, 34, c => RunSounds.Shard(c.Between(96, 112)), new((0, 0.35f), (1, 0.05f)), 0.4f);
        foreach (var at in new[] { 1.45f, 1.85f })
        {
            for (var i = 0; i < 4; i++)
                tape.Add(Breeze.Whistle(0.03f, 4450, new((0, 0), (0.008f, 0.5f), (0.03f, 0)), swing: 0.2f, swingHz: 60), at + (i * 0.042f), 0.8f, 0.4f, 0.2f);
        }

        return tape.Finish(1.3f);
    }
}

using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth.Effects;

/// <summary>What a runner's own moves sound like: cloth shoes, a flying towel, and the road.</summary>
public static class MoveSounds
{
    /// <summary>A soft sole; heard three times a second, so it stays in the background.</summary>
    public static AudioSamples Foot()
    {
        var tape = new Tape(0.09f);
        tape.Add(Breeze.Blow(0.06f, new((0, 620), (0.06f, 240)), Contour.Hit(0.06f, 1, 0.002f), 0.6f), 0);
        Percussion.Wood(0.3f).Play([new Note(0, 0.05f, 46, 0.5f)], tape);
        return tape.Finish(0.1f);
    }

    /// <summary>Cloth that cuts through the air to one side.</summary>
    public static AudioSamples Step()
    {
        var tape = new Tape(0.22f);
        tape.Add(Breeze.Blow(0.2f, new((0, 700), (0.07f, 1900), (0.2f, 900)), new((0, 0), (0.06f, 1), (0.2f, 0)), 0.9f), 0);
        tape.Add(Breeze.Blow(0.05f, 480, Contour.Hit(0.05f, 0.7f), 0.7f), 0);
        return tape.Finish(0.12f);
    }

    public static AudioSamples Jump()
    {
        var tape = new Tape(0.3f);
        new Drum { Ring = 0.06f, Stick = 0.05f, Gain = 0.35f }.Play([new Note(0, 0.05f, 50, 0.8f)], tape);
        tape.Add(Breeze.Blow(0.26f, new((0, 500), (0.26f, 2100)), new((0, 0.3f), (0.05f, 1), (0.26f, 0)), 0.9f), 0.005f);
        return tape.Finish(0.15f);
    }

    /// <summary>The towel goes round once.</summary>
    public static AudioSamples Flip()
    {
        var tape = new Tape(0.42f);
        for (var i = 0; i < 2; i++)
            tape.Add(
                Breeze.Blow(0.2f, new((0, 800), (0.08f, 2600 - (i * 500)), (0.2f, 900)), new((0, 0), (0.07f, 1), (0.2f, 0)), 1.1f, i + 2),
                i * 0.17f, 1 - (i * 0.25f), i == 0 ? -0.3f : 0.3f);
        return tape.Finish(0.2f);
    }

    /// <summary>Seat, heel and one hand over the paving.</summary>
    public static AudioSamples Slide()
    {
        var tape = new Tape(0.62f);
        tape.Add(Breeze.Blow(0.6f, new((0, 1500), (0.1f, 900), (0.6f, 480)), new((0, 0), (0.03f, 1), (0.4f, 0.55f), (0.6f, 0)), 0.45f), 0);
        Breeze.Scatter(
            tape, 0.02f, 0.45f, 22, c => Breeze.Blow(0.02f, c.Between(1400, 4200), Contour.Hit(0.016f, 0.7f, 0.001f), 1, c.Next(9999)),
            new((0, 0.7f), (0.45f, 0.1f)));
        return tape.Finish(0.2f);
    }

    public static AudioSamples Land()
    {
        var tape = new Tape(0.22f);
        new Drum { Ring = 0.1f, Stick = 0.1f, Gain = 0.6f }.Play([new Note(0, 0.1f, 43, 1)], tape);
        tape.Add(Breeze.Blow(0.14f, new((0, 900), (0.14f, 260)), Contour.Hit(0.14f, 1, 0.002f), 0.5f), 0);
        tape.Add(Breeze.Blow(0.05f, 500, Contour.Hit(0.05f, 0.6f), 0.6f, 4), 0.045f);
        return tape.Finish(0.2f);
    }
}

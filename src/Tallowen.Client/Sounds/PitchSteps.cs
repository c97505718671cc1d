namespace Tallowen.Client.Sounds;

/// <summary>
/// Lets a sound that comes again and again climb through the five tones of the music, until there is a pause; a long row
/// goes round in the upper three.
/// </summary>
public sealed class PitchSteps : Component
{
    // The coin is an F sharp; from there they are A, B, D, E and F sharp.
    private static readonly float[] Steps = [1, 1.189f, 1.335f, 1.587f, 1.782f, 2];

    /// <summary>Seconds without the sound after which it begins below again.</summary>
    public float pause = 0.6f;

    private int step;
    private double last = double.NegativeInfinity;

    public float Next()
    {
        step = Clock.RealTime - last > pause ? 0 : step + 1 < Steps.Length ? step + 1 : Steps.Length - 3;
        last = Clock.RealTime;
        return Steps[step];
    }
}

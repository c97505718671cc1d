namespace Tallowen.Run.Track.Drawings;

/// <summary>The way through the air that the runner takes at a thing.</summary>
/// <param name="From">Metres from the thing to the take-off.</param>
/// <param name="To">Metres from the thing to the landing.</param>
/// <param name="Height">At the highest point.</param>
public sealed record CoinArc(float From, float To, float Height)
{
    /// <summary>The height over a place, seen from the thing.</summary>
    public float HeightAt(float away)
    {
        var share = (away - From) / (To - From);
        return share is > 0 and < 1 ? 4 * Height * share * (1 - share) : 0;
    }
}

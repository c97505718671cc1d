using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Drawings;

/// <summary>How the road of one episode looks: when it is, what falls from the sky, and what stands beside it.</summary>
public sealed record RoadFace
{
    /// <summary>One of <see cref="Hour"/>; empty is the usual one of the place.</summary>
    public string Hour { get; init; } = "";

    public Season Season { get; init; }

    /// <summary>One of <see cref="ScreenEffects"/>; empty is the usual one of the place.</summary>
    public string Weather { get; init; } = "";

    /// <summary>What the episode tells of, on the first piece and whenever the streets have had their turn.</summary>
    public string Sight { get; init; } = "";

    /// <summary>The pieces of scenery that take turns, from 1; none are all of the place.</summary>
    public int[] Streets { get; init; } = [];

    /// <summary>The serial looks like this when it comes to the place for the first, second… time; 0 is never.</summary>
    public int Lap { get; init; }

    /// <summary>The road lies in the dark between the lamps.</summary>
    public bool HasLamps => Art.Scenery.Hour.HasLamps(Hour);

    /// <summary>How a place looks that has no face of its own.</summary>
    public static RoadFace Usual { get; } = new();

    /// <param name="place">Where the road is.</param>
    /// <param name="turn">Counts the pieces that were laid.</param>
    public (Model Scenery, Model Ground) Piece(Landscape place, int turn)
    {
        // Nobody changes where bosses fight.
        if (place.Sights.Count == 0) return (place.Scenery[turn % place.Scenery.Length], place.Ground[turn % place.Ground.Length]);
        if (place.Sights.TryGetValue(Sight, out var sight))
        {
            if (turn % (Streets.Length + 1) == 0) return sight;
            turn = (turn % (Streets.Length + 1)) - 1;
        }

        var street = Streets.Length > 0 ? Streets[turn % Streets.Length] - 1 : turn % place.Scenery.Length;
        return (place.Scenery[street], place.Ground[street]);
    }

    public string WeatherOf(string style) => Weather.Length > 0 ? Weather : ScreenEffects.WeatherOf(style);

    /// <summary>How a place looks the first time.</summary>
    internal static RoadFace First(IReadOnlyDictionary<string, RoadFace[]> faces, string style) => faces.TryGetValue(style, out var laps) ? laps[0] : Usual;
}

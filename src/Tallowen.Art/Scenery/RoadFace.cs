using Newtonsoft.Json.Converters;
using Tallowen.Core.Json;
using Tallowen.Engine.Art;

namespace Tallowen.Art.Scenery;

/// <summary>How the road of one episode looks: when it is, what falls from the sky, and what stands beside it.</summary>
public sealed record RoadFace
{
    /// <summary>Lies beside the pieces of track.</summary>
    public const string File = "faces.json";

    /// <summary>One of <see cref="Scenery.Hour"/>; empty is the usual one of the place.</summary>
    public string Hour { get; init; } = "";

    /// <summary>What the hour has become at the goal; empty: the light stands still.</summary>
    public string Until { get; init; } = "";

    public Season Season { get; init; }

    /// <summary>A screen effect; empty is the usual one of the place.</summary>
    public string Weather { get; init; } = "";

    /// <summary>What falls from half-way on; empty: the same.</summary>
    public string Then { get; init; } = "";

    /// <summary>What the episode tells of, on the first piece and whenever the streets have had their turn.</summary>
    public string Sight { get; init; } = "";

    /// <summary>The pieces of scenery that take turns, from 1; none are all of the place.</summary>
    public int[] Streets { get; init; } = [];

    /// <summary>The serial looks like this when it comes to the place for the first, second… time; 0 is never.</summary>
    public int Lap { get; init; }

    /// <summary>The road lies in the dark between the lamps.</summary>
    public bool HasLamps => Scenery.Hour.HasLamps(Hour);

    /// <summary>How a place looks that has no face of its own.</summary>
    public static RoadFace Usual { get; } = new();

    /// <summary>The face that shows a sight, for pictures that are painted without a game.</summary>
    public static RoadFace With(string sight)
    {
        var text = Resources.Load<TextAsset>($"track/{File}")?.Text ?? "{}";
        var all = JsonExtension.FromJson<Dictionary<string, RoadFace>>(text, new StringEnumConverter())!;
        return all.Values.FirstOrDefault(face => face.Sight == sight) ?? Usual;
    }

    public Air AirOf(Landscape place) => place.AirAt(Hour, Season);

    /// <summary>What the light goes over to on the way to the goal; null when it stands still.</summary>
    public Air? LaterAirOf(Landscape place) => Until.Length > 0 ? place.AirAt(Until, Season) : null;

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
}

using Tallowen.Engine.Art;

namespace Tallowen.Art.Scenery;

/// <summary>The places of the story, found by the style that levels and track pieces name.</summary>
public static class Places
{
    public static readonly Landscape IceWorld = new SnowTown();

    public static readonly Landscape Forest = new CampWoods();

    public static readonly Landscape Canyon = new SnoringValley();

    /// <summary>The roads on which bosses fight, one a place.</summary>
    public static readonly Landscape[] Arenas = [new LanternBridge(), new CampRing(), new Spillway()];

    public static readonly Landscape[] All = [IceWorld, Forest, Canyon];

    public static readonly Model[] Pieces = [.. All.Concat(Arenas).SelectMany(place => place.Scenery.Concat(place.Ground).Concat(place.Landmarks)
        .Concat(place.Sights.Values.SelectMany(sight => new[] { sight.Scenery, sight.Ground })))];

    public static Landscape Of(string style) => All.Concat(Arenas).First(place => place.Style == style);

    /// <summary>Where the boss of this place waits.</summary>
    public static Landscape ArenaOf(string style) => Of($"{style}Arena");
}

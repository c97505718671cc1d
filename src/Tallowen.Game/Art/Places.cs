using Tallowen.Engine.Art;

namespace Tallowen.Game.Art;

/// <summary>The places of the story, found by the style that levels and track pieces name.</summary>
public static class Places
{
    public static readonly Place IceWorld = new SnowTown();

    public static readonly Place Forest = new CampWoods();

    public static readonly Place Canyon = new SnoringValley();

    public static readonly Place[] All = [IceWorld, Forest, Canyon];

    public static readonly Model[] Pieces = [.. All.SelectMany(place => place.Scenery.Concat(place.Ground))];

    public static Place Of(string style) => All.First(place => place.Style == style);
}

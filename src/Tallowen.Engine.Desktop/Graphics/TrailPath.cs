using System.Runtime.InteropServices;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>Where a trail's object has been in the last moments.</summary>
internal sealed class TrailPath
{
    private const float Step = 0.03f;

    private readonly List<(Vector3 Place, double Time)> places = [];
    private int version = -1;

    public ReadOnlySpan<(Vector3 Place, double Time)> Places => CollectionsMarshal.AsSpan(places);

    public void Advance(Trail trail)
    {
        if (version != trail.Version) places.Clear();
        version = trail.Version;
        var here = BoneNode.Drawn(trail.Owner).Translation;
        while (places.Count > 0 && Clock.Time - places[0].Time > trail.life) places.RemoveAt(0);

        // The last place moves along until it is far enough from the one before.
        if (places.Count > 1 && Vector3.Distance(places[^2].Place, here) < Step) places[^1] = (here, Clock.Time);
        else places.Add((here, Clock.Time));
    }
}

namespace Tallowen.Run.Track.Roads;

/// <summary>Roads to choose from: what stands on those that the runner doesn't take is given back.</summary>
public sealed class MultipleRoadController : Component
{
    public MutipleRoadItem[] multipleRoadItems = [];

    public void OnRoadItemSelected(MutipleRoadItem instance)
    {
        foreach (var road in multipleRoadItems)
            if (road != instance) road.ReleaseAllInstances();
    }
}

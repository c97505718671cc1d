namespace Tallowen.Run.Track.Hazards;

/// <summary>Switches things off some time after it was switched on.</summary>
public sealed class AutoDisableObj : Component
{
    public float durration = 1;

    /// <summary>By default the thing itself.</summary>
    public List<SceneObject> objs = [];

    private float left;

    protected override void OnCreate()
    {
        if (objs.Count == 0) objs.Add(Owner);
    }

    protected override void OnActivate() => left = durration;

    protected override void OnUpdate(in FrameTime time)
    {
        if (left <= 0 || (left -= time.Delta) > 0) return;
        foreach (var thing in objs) thing.Active = false;
    }
}

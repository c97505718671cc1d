namespace Tallowen.Run.Panels;

/// <summary>Gives the keys to what lies over the run, once the player has seen it; otherwise they belong to the runner.</summary>
public sealed class PanelKeys : Component
{
    public required KeyPointer keys;
    public required IReadOnlyList<SceneObject> panels;

    /// <summary>Real seconds in which keys still arrive that were meant for the run.</summary>
    public float glance = 0.5f;

    private float shownFor;

    protected override void OnUpdate(in FrameTime time)
    {
        shownFor = IsCovered() ? shownFor + time.RealDelta : 0;
        keys.Enabled = shownFor > glance;
    }

    private bool IsCovered()
    {
        for (var i = 0; i < panels.Count; i++)
            if (panels[i].Active) return true;
        return false;
    }
}

namespace Tallowen.Run.Player;

/// <summary>Switches its object off a while after it was told to.</summary>
public sealed class AutoReleaseObject : Component
{
    public float duration;

    private Timer? timer;

    /// <summary>Begins to count, or begins anew; an inactive object has nothing to switch off.</summary>
    public void StartRelease()
    {
        if (Owner.ActiveInScene) timer = new Timer(duration);
    }

    /// <summary>It is wanted again.</summary>
    public void Cancel() => timer = null;

    protected override void OnDeactivate() => timer = null;

    protected override void OnUpdate(in FrameTime time)
    {
        if (timer is not { } running) return;
        running.Update(time.Delta);
        timer = running.RemainTime < 0 ? null : running;
        if (timer is null) Owner.Active = false;
    }
}

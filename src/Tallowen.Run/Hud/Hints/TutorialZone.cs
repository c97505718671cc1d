namespace Tallowen.Run.Hud.Hints;

/// <summary>A place on the road where a lesson begins.</summary>
public sealed class TutorialZone : Component
{
    public TutorialTrigger triggerType;

    /// <summary>Also for who has won the episode.</summary>
    public bool isForAll;

    /// <summary>The lesson waits in here for what it is about, and the weapon leaves that alone.</summary>
    public bool isStretch;

    private bool triggered;
    private bool isInside;
    private bool isWaiting;

    protected override void OnTriggerEnter(Collider other)
    {
        if (triggered || TutorialManager.Instance is not { } lessons || other.Owner.Tag != Tags.Player) return;
        triggered = true;
        if (!isForAll && !lessons.IsFirstTime) return;
        if (!isStretch)
        {
            lessons.SetCurrentPendingTrigger(triggerType);
            return;
        }

        isInside = isWaiting = true;
        TutorialManager.RestWeapon(true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Owner.Tag == Tags.Player) Leave();
    }

    protected override void OnDeactivate() => Leave();

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isWaiting || !TutorialManager.HasSubject(triggerType)) return;
        isWaiting = false;
        TutorialManager.Instance?.SetCurrentPendingTrigger(triggerType);
    }

    private void Leave()
    {
        if (!isInside) return;
        isInside = isWaiting = false;
        TutorialManager.RestWeapon(false);
    }
}

namespace Tallowen.Run.Hud.Hints;

/// <summary>A place on the road where a lesson begins.</summary>
public sealed class TutorialZone : Component
{
    public TutorialTrigger triggerType;

    /// <summary>Also for who has won the episode.</summary>
    public bool isForAll;

    private bool triggered;

    protected override void OnTriggerEnter(Collider other)
    {
        if (triggered || TutorialManager.Instance is not { } lessons || other.Owner.Tag != Tags.Player) return;
        triggered = true;
        if (isForAll || lessons.IsFirstTime) lessons.SetCurrentPendingTrigger(triggerType);
    }
}

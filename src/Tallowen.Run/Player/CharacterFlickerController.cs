/*
 * Turns a spell of flicker into a pair of animator triggers: StartFlicker sets one and arms a
 * timer, and OnUpdate has to be called each frame to run it down and set the other.
 */
namespace Tallowen.Run.Player;

/// <summary>Lets the hero flicker while nothing can hurt him.</summary>
public sealed class CharacterFlickerController(PlayerController owner)
{
    private Timer flickerTimer;
    private bool flickerEnabed;

    /// <summary>A flicker that lasts longer goes on.</summary>
    public void StartFlicker(float duration)
    {
        // With 2 s left, a call for 1 s is dropped, while one for 3 s restarts the timer.
        if (flickerEnabed && flickerTimer.RemainTime > duration) return;
        flickerEnabed = true;
        flickerTimer = new Timer(duration);
        owner.animator.ResetTrigger(Cues.EndFlicker);
        owner.animator.SetTrigger(Cues.StartFlicker);
    }

    public void OnUpdate()
    {
        if (!flickerEnabed) return;
        flickerTimer.Update();
        if (flickerTimer.IsEnd) EndFlicker();
    }

    public void EndFlicker()
    {
        owner.animator.ResetTrigger(Cues.StartFlicker);
        owner.animator.SetTrigger(Cues.EndFlicker);
        flickerEnabed = false;
    }
}

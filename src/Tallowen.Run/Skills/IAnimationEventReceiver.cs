namespace Tallowen.Run.Skills;

/// <summary>Waits for marked moments in the movements of the hero.</summary>
public interface IAnimationEventReceiver
{
    void OnNotifyAnimationEvent(string message);
}

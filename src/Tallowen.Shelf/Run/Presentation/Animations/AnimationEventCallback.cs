namespace Tallowen.Run.Presentation.Animations;

/// <summary>Passes the events of a clip on to the commands that a screen has bound.</summary>
public sealed class AnimationEventCallback : Component
{
    public Action? startEvent;
    public Action? processEvent;
    public Action? endEvent;

    [Message]
    public void AnimationStartEvent() => startEvent?.Invoke();

    [Message]
    public void AnimationProcessEvent() => processEvent?.Invoke();

    [Message]
    public void AnimationEndEvent() => endEvent?.Invoke();

    protected override void OnDestroy() => startEvent = processEvent = endEvent = null;
}

namespace Tallowen.Run.Presentation.Animations;

/// <summary>Moves an animator by real time, so that slow motion doesn't touch it; the animator itself is switched off.</summary>
public sealed class RealTimeAnimationSimulator : Component
{
    public bool stopWhenGamePause;
    public required Animator animator;

    protected override void OnUpdate(in FrameTime time)
    {
        if (stopWhenGamePause && Scene.Find<ILevelFlow>() is { IsPaused: true }) return;
        animator.Step(time.RealDelta);
    }
}

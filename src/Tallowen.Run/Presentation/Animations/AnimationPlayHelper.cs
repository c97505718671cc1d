namespace Tallowen.Run.Presentation.Animations;

/// <summary>Plays a state from its start each time the object appears, at once or a moment later.</summary>
public sealed class AnimationPlayHelper : Component
{
    public string animationStateName = "";
    public int layerIndex;

    /// <summary>By default the one on the same object.</summary>
    public Animator? animator;
    public bool enableDelay;
    public float delayTime = 0.3f;

    public void ResetAnimation()
    {
        animator ??= Owner.Get<Animator>();
        animator?.Play(animationStateName, layerIndex);
        animator?.Step(0);
    }

    protected override void OnActivate()
    {
        if (enableDelay) StartRoutine(PlayLater());
        else ResetAnimation();
    }

    private IEnumerator<Wait> PlayLater()
    {
        yield return Wait.Seconds(delayTime);
        ResetAnimation();
    }
}

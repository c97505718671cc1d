namespace Tallowen.Run.Player.Animation;

/// <summary>Drives all animated parts of one figure as if they were one.</summary>
public sealed class CharacterAnimatorController : Component
{
    public List<Animator> subAnimators = [];

    public void SetTrigger(string name)
    {
        foreach (var animator in subAnimators) animator.SetTrigger(name);
    }

    public void ResetTrigger(string name)
    {
        foreach (var animator in subAnimators) animator.ResetTrigger(name);
    }

    public void SetFloat(string name, float value)
    {
        foreach (var animator in subAnimators) animator.Set(name, value);
    }

    public void SetBool(string name, bool value)
    {
        foreach (var animator in subAnimators) animator.Set(name, value);
    }

    public void Play(string state, int layer, float normalizedTime = 0)
    {
        foreach (var animator in subAnimators) animator.Play(state, layer, normalizedTime);
    }

    public void CrossFade(string state, float transitionDuration, int layer, float normalizedTime = 0)
    {
        foreach (var animator in subAnimators) animator.CrossFade(state, transitionDuration, layer, normalizedTime);
    }

    /// <summary>Goes on by hand while the game is slowed or stopped.</summary>
    public void UpdateAnimator(float deltaTime)
    {
        foreach (var animator in subAnimators) animator.Step(deltaTime);
    }

    public void LogWarning(bool enabled)
    {
        foreach (var animator in subAnimators) animator.logsWarnings = enabled;
    }

    /// <summary>Ends all that plays above the legs, but for the last layer: colours and flickers go on.</summary>
    public void ResetAnimator()
    {
        foreach (var animator in subAnimators)
            for (var layer = 1; layer < animator.LayerCount - 1; layer++) animator.Play(Poses.Null, layer);
    }

    public void ClearSubAnimators() => subAnimators.Clear();

    /// <summary>Puts a new part in the place of an old one, or at the end if there is none.</summary>
    public void ReplaceAnimator(Animator? oldAnimator, Animator? newAnimator)
    {
        if (newAnimator?.controller is null) return;
        var place = oldAnimator is null ? -1 : subAnimators.IndexOf(oldAnimator);
        if (place < 0)
        {
            subAnimators.Add(newAnimator);
            return;
        }

        subAnimators[place] = newAnimator;
        ResetAnimator();
    }
}

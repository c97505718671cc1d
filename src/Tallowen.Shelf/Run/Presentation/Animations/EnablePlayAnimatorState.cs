namespace Tallowen.Run.Presentation.Animations;

/// <summary>Plays a state of the animator beside it each time the object appears.</summary>
public sealed class EnablePlayAnimatorState : Component
{
    public string animatorName = "";

    private Animator? anim;

    protected override void OnActivate()
    {
        anim ??= Owner.Get<Animator>();
        anim?.Play(animatorName);
    }
}

using Tallowen.Engine.Art;

namespace Tallowen.Client.Avatar;

/// <summary>Brings the movements that belong to an outfit, one set for each place where it is shown.</summary>
public sealed class AnimationClipOverrider : Component
{
    public AnimatorConfig[] configs = [];

    public void ReplaceAnimationClip(Animator? controller, CharacterBuilder.BuilderAnimatorType type)
    {
        if (controller is null || Array.Find(configs, config => config.Type == type) is not { } found) return;
        controller.overrides = found.Animator;
        if (type == CharacterBuilder.BuilderAnimatorType.MainMenu) controller.Play(FigureRig.IdleStart);
    }

    /// <param name="Type">Where these movements are played.</param>
    /// <param name="Animator">Clips by the names of those that they replace.</param>
    public sealed record AnimatorConfig(CharacterBuilder.BuilderAnimatorType Type, IReadOnlyDictionary<string, Clip> Animator);
}

namespace Tallowen.Run.Player;

/// <summary>Lets something larger take a hero's place while his fury lasts.</summary>
public sealed class FurySkillModelSwitcher : Component
{
    /// <summary>His usual looks.</summary>
    public SceneObject? mainModelRender;
    public SceneObject? weapon;

    public required SceneObject skillModel;
    public Animator? skillAnimator;

    public void SwitchToSkillModel(bool flag)
    {
        skillModel.Active = flag;
        mainModelRender?.Active = !flag;
        weapon?.Active = !flag;
    }
}

using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Presentation.Animations;

/// <summary>Starts an animation of the track when the runner comes by, once in each use of the piece.</summary>
public sealed class AnimationPlayTrigger : Component, IRecyclableInstance
{
    public required Animator animator;
    public required Collider sensor;
    public string[] tagetTags = [];

    public SceneObject SceneObject => Owner;

    public void ActiveInstance()
    {
        animator.Play("Null");
        sensor.Enabled = true;
    }

    public void DeActiveInstance()
    {
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, tagetTags)) return;
        animator.SetTrigger("StartAnimation");
        sensor.Enabled = false;
    }
}

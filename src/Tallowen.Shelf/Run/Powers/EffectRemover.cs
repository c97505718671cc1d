namespace Tallowen.Run.Powers;

/// <summary>Ends, where he comes through, the effects that a death would end.</summary>
public sealed class EffectRemover : Component
{
    public string[] targetTags = [Tags.Player];

    protected override void OnTriggerEnter(Collider other)
    {
        if (Tag.CheckTag(other, targetTags)) ItemEffectManager.Instance?.DeadRemove();
    }
}

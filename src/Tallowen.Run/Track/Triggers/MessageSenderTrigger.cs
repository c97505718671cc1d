namespace Tallowen.Run.Track.Triggers;

/// <summary>Tells whoever comes through, and the hunter about him, that a hunt begins or ends.</summary>
public sealed class MessageSenderTrigger : Component
{
    public string[] targetTag = [Tags.Player];
    public ICollideMessageReceiver.Message message;

    /// <summary>The hunter; the one of the run unless another is set.</summary>
    public SceneObject? owner;

    protected override void OnStart() => owner ??= HuntingCar.Instance?.Owner;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, targetTag) || other.Owner.Get<ICollideMessageReceiver>() is not { } receiver) return;
        receiver.HandleMessage(message, owner ?? Owner);
        owner?.Get<ICollideMessageReceiver>()?.HandleMessage(message, other.Owner);
    }
}

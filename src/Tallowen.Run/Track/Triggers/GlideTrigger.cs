namespace Tallowen.Run.Track.Triggers;

/// <summary>Where the runner begins to glide on the wind, or comes down again.</summary>
public sealed class GlideTrigger : Component
{
    public TriggerType triggerType;
    public float moveSpeed = 12;

    /// <summary>The view while he glides.</summary>
    public CameraRotateEffect.RotateCameraArgs args = new();

    /// <summary>Which end of the stretch this is.</summary>
    public enum TriggerType
    {
        None,
        EnterGlide,
        ExitGlide,
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (triggerType != TriggerType.None && other.Owner.Tag == Tags.Player)
            PlayerController.Instance?.OnEnterGlide(triggerType == TriggerType.EnterGlide, moveSpeed, args);
    }
}

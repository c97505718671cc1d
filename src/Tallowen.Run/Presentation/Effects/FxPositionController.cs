namespace Tallowen.Run.Presentation.Effects;

/// <summary>An attack's effect that follows the attacker for a moment, then stays where it is until it ends.</summary>
public sealed class FxPositionController : Component
{
    public float delayFollow;
    public float fxDuration = 1;

    private SceneObject? parent;
    private Quaternion originalRotation;
    private Vector3 localScale;
    private Vector3 localPosition;
    private Timer timer;
    private bool init;

    /// <summary>Plays it again from the place where it belongs.</summary>
    [Message]
    public void PlayFx()
    {
        ParticleSystemPlayHelper.PlayFx(Owner, true);
        timer.Reset();
        if (!init) return;
        Owner.SetParent(parent, keepWorldPose: false);
        (Owner.Position, Owner.Scale, Owner.Rotation) = (localPosition, localScale, originalRotation);
    }

    protected override void OnStart()
    {
        (parent, originalRotation, localScale, localPosition) = (Owner.Parent, Owner.Rotation, Owner.Scale, Owner.Position);
        timer = new Timer(fxDuration);
        init = true;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        if (timer.Exceed(delayFollow)) Owner.SetParent(null, keepWorldPose: true);
        if (timer.IsEnd) ParticleSystemPlayHelper.PlayFx(Owner, false);
    }
}

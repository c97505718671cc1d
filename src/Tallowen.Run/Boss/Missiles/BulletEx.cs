/*
 * Moves a bullet along Z at a fixed height until it meets the runner or outlives lifeTime. Its
 * speed comes from speedCurve if there is one, else from its owner while it follows him, else from
 * a ramp between startSpeed and moveSpeed. FollowOwner may be set before Init, which then keeps
 * the owner's speed; OnEnd clears it, so that a reused bullet starts free.
 */
namespace Tallowen.Run.Boss.Missiles;

/// <summary>Flies straight along the road: a blade, or a drop of water.</summary>
public sealed class BulletEx : BossMissile, IDynamicGroupElement
{
    /// <summary>Along the road; negative is towards the runner.</summary>
    public float moveSpeed;
    public float startSpeed;

    /// <summary>Seconds from the one to the other.</summary>
    public float speedLerpTime = 1;
    public float lifeTime;
    public Template? bombFx;

    /// <summary>Off while it still hangs at its owner.</summary>
    public ParticleEffect? fx;
    public ParticleEffect? groundFx;

    /// <summary>Sounds from start to end.</summary>
    public string audioName = "";
    public SceneObject? model;

    /// <summary>Degrees a second.</summary>
    public Vector3 rotateSpeed;

    /// <summary>Speed over the share of <see cref="curveDuration"/>, as a part of <see cref="moveSpeed"/>.</summary>
    public Curve? speedCurve;
    public float curveDuration = 1;
    public LaneLocomotion? ownerLocomotion;

    private float speed;
    private float height;
    private float age;
    private float ramp;
    private bool follows;

    public bool FollowOwner
    {
        set
        {
            follows = value;
            // The owner's speed is read once here, not at each update, so ownerLocomotion has to
            // be set first; without it the bullet stands still.
            speed = value ? ownerLocomotion?.Speed ?? 0 : startSpeed;
            ParticleSystemPlayHelper.PlayFx(fx, !value);
        }
    }

    public void Init(Vector3 position, Quaternion rotation, IBulletContainer? owner, Template? template)
    {
        Launch(owner, template);
        (Owner.WorldPosition, Owner.WorldRotation) = (position, rotation);
        (height, age, ramp) = (position.Y, 0, 0);
        if (!follows) speed = startSpeed;
        if (audioName.Length > 0) GameAudioManager.GetInstance()?.PlayMultipleAudio(audioName, this);
    }

    public void EnableGroundFx(bool on) => ParticleSystemPlayHelper.PlayFx(groundFx, on);

    public override IEnumerable<string> Problems()
    {
        if (lifeTime <= 0) yield return "It ends before it has left the hand";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsLive) return;
        age += time.Delta;
        if (model is not null) model.Rotation = Quaternion.Normalize(model.Rotation * Maths.Rotation(rotateSpeed * time.Delta));
        if (speedCurve is not null)
        {
            // A curve overrides following too. A curve value of 0.6 with moveSpeed -20 gives -12.
            speed = speedCurve.At(Maths.Clamp01(age / curveDuration)) * moveSpeed;
        }
        else if (!follows)
        {
            // The ramp waits while it follows, so the change of speed begins at release, though
            // age is already running.
            ramp += time.Delta;
            speed = Maths.Lerp(startSpeed, moveSpeed, ramp / speedLerpTime);
        }

        var at = Owner.WorldPosition;
        // Y is put back to the height given to Init, whatever else has moved it; X is kept.
        Owner.WorldPosition = at with { Y = height, Z = at.Z + (speed * time.Delta) };
        if (age > lifeTime) Kill();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!IsLive || other.Owner.Tag != Tags.Player) return;
        damage.Strike(other);
        // Only a hit shows this effect; a bullet that outlives lifeTime ends without it.
        if (bombFx is not null) ParticlePool.Instance?.CreateFx(bombFx, Owner.WorldPosition, Quaternion.Identity);
        Kill();
    }

    protected override void OnEnd()
    {
        follows = false;
        if (audioName.Length > 0) GameAudioManager.GetInstance()?.StopMultipleAudio(audioName, this);
    }
}

/*
 * Moves a thrown bullet along a lane and gives it back to its thrower when it ends. Init puts it
 * on the lane and starts its lifetime; each update then counts that down, works out the hop,
 * places the body and changes its shape. Contact, a hit by the runner and the end of the lifetime
 * all lead to Kill, where hasEnded makes sure that it is handed back only once per Init.
 */
namespace Tallowen.Run.Combat.Enemies;

/// <summary>What enemies throw: it rides along a lane, hops if it is built to, and bursts on whom it meets.</summary>
public sealed class ElasticBullet : Component, IEnemyBullet, IDamageable, IDynamicGroupElement
{
    /// <summary>Who sets it off.</summary>
    public string[] tags = [];
    public required LaneLocomotion locomotion;
    public DamageArgs damage = new();

    /// <summary>Along the track; negative is towards the runner. Its way begins with <see cref="maxSpeed"/>.</summary>
    public float moveSpeed;
    public float maxSpeed;
    public float forwardAcceleration;

    /// <summary>Heights above the lane between which it hops.</summary>
    public float maxHeight = 2;
    public float minHeight = 0.5f;
    public float maxUpSpeed;
    public float acceleration;
    public float lifeTime;

    /// <summary>Seconds in which it is pressed flat, and again in which it gets its shape back.</summary>
    public float scaleFadeDuration = 0.5f;
    public Template? bombFx;
    public Vector3 targetScale = new(1.2f, 0.7f, 1.2f);
    public ParticleEffect? groundedFx;
    public bool enableMove;

    /// <summary>Degrees a second.</summary>
    public Vector3 rotateSpeed;
    public SceneObject? model;

    private static readonly Log Log = new(typeof(ElasticBullet));

    private IBulletContainer? owner;
    private Template? bulletPrefab;
    /// <summary>
    /// Added to the lane position in Place; only its height changes.
    /// </summary>
    private Vector3 offset;
    private float verticalSpeed;
    private float forwardSpeed;
    private float lifeTimer;
    /// <summary>
    /// True until Init, so contacts and Kill do nothing to a bullet that has not been thrown.
    /// </summary>
    private bool hasEnded = true;
    private ScaleFade fadeState;
    private float fadeTimer;

    /// <summary>Pressed on the road, or getting up from it.</summary>
    public enum ScaleFade
    {
        None = 0,
        FadeIn = 1,
        FadeOut = 2,
    }

    public ScaleFade FadeState
    {
        get => fadeState;
        set
        {
            // Hop asks for FadeIn on each frame spent below minHeight; without this check the
            // timer would restart each time and the phase would never end.
            if (fadeState == value) return;
            fadeState = value;
            fadeTimer = 0;
            if (value == ScaleFade.FadeIn) Rise();
        }
    }

    /// <summary>
    /// Starts a flight. Owner and template are kept because Kill needs both to hand the bullet
    /// back.
    /// </summary>
    public void Init(Spline spline, Vector3 position, Quaternion rotation, IBulletContainer owner, Template template)
    {
        lifeTimer = lifeTime;
        hasEnded = false;
        Owner.WorldPosition = position;
        locomotion.Init(spline, position);
        locomotion.ignoreDirection = true;
        locomotion.Speed = maxSpeed;
        (this.owner, bulletPrefab) = (owner, template);
        EnableMove();
    }

    /// <summary>
    /// Starts the movement afresh from maxSpeed but leaves the lifetime as it is.
    /// </summary>
    public void EnableMove()
    {
        enableMove = true;
        verticalSpeed = 0;
        locomotion.Speed = forwardSpeed = maxSpeed;
    }

    /// <summary>The runner hits it out of the air.</summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        // Any hit ends it whatever the damage, and without the burst.
        Kill();
        return true;
    }

    [Message]
    public void Kill()
    {
        // Contact and damage may come in the same frame; a second pass would put the same object
        // into the queue twice.
        if (hasEnded) return;
        hasEnded = true;
        enableMove = false;
        if (bulletPrefab is not null) owner?.RecycleBullet(Owner, bulletPrefab);
    }

    public override IEnumerable<string> Problems()
    {
        if (lifeTime <= 0) yield return "It ends before it has left the hand";
        if (tags.Length == 0) yield return "Nobody sets it off";
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // The lifetime stands still too while movement is off.
        if (!enableMove) return;
        if (model is not null) model.Rotation *= Maths.Rotation(rotateSpeed * time.Delta);
        lifeTimer -= time.Delta;
        // The burst comes before Kill, while the bullet is still in its place and has not been
        // handed back.
        if (lifeTimer < 0)
        {
            locomotion.Speed = 0;
            Burst();
            Kill();
            return;
        }

        Hop(time.Delta);
        Place();
        Squash(time.Delta);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (hasEnded || !Tag.CheckTag(other, tags)) return;
        // The sound belongs to the effect: without bombFx it strikes silently.
        if (bombFx is not null)
        {
            Burst();
            GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Explosion, this);
        }

        damage.Strike(other);
        lifeTimer = lifeTime;
        Kill();
    }

    private void Burst()
    {
        if (bombFx is not null) ParticlePool.Instance?.CreateFx(bombFx, Owner.WorldPosition, Owner.WorldRotation);
    }

    private void Rise()
    {
        // Speed changes first, then height: at speed 5, acceleration -10 and a delta of 0.1, speed
        // becomes 4 and the bullet rises 0.4. Only a negative acceleration brings it down again.
        verticalSpeed += acceleration * Clock.Delta;
        offset.Y += verticalSpeed * Clock.Delta;
    }

    private void Hop(float delta)
    {
        if (offset.Y > maxHeight)
        {
            // The climb is cut off at the top, and acceleration alone starts the fall.
            verticalSpeed = 0;
        }
        else if (offset.Y < minHeight)
        {
            FadeState = ScaleFade.FadeIn;
            verticalSpeed = maxUpSpeed;
            if (groundedFx is not null) ParticleSystemPlayHelper.PlayFx(groundedFx, true);
        }

        if (fadeState == ScaleFade.FadeIn)
        {
            // It stands still on the lane while it is pressed. The field forwardSpeed is kept, so
            // afterwards it goes on as fast as before.
            locomotion.Speed = 0;
            return;
        }

        Rise();
        // Speeds up towards the runner, so "greater" means slower here. With moveSpeed -12,
        // acceleration -10 and a delta of 0.1, -5 becomes -6. From -11.5 it reaches -12.5 for one
        // frame and is then held at -12.
        forwardSpeed = forwardSpeed > moveSpeed ? forwardSpeed + (forwardAcceleration * delta) : moveSpeed;
        locomotion.Speed = forwardSpeed;
    }

    private void Place()
    {
        try
        {
            locomotion.UpdateLocomotion();
        }
        catch (InvalidOperationException exception)
        {
            // It lies there until somebody meets it or its piece of road is cleared.
            Log.Warning($"{Owner} has lost its lane: {exception.Message}");
            enableMove = false;
            return;
        }

        Owner.WorldPosition = locomotion.WorldPosition + offset;
        Owner.Rotation = locomotion.LocalRotation;
    }

    private void Squash(float delta)
    {
        if (fadeState == ScaleFade.None) return;
        fadeTimer += delta;
        var goal = fadeState == ScaleFade.FadeIn ? targetScale : Vector3.One;
        // Starts from the present scale, not from that of the phase's beginning, so each frame
        // covers a growing share of what is left. Halfway through the time that share is 0.5, and
        // at the end it is 1.
        Owner.Scale = Maths.Slerp(Owner.Scale, goal, Maths.Clamp01(fadeTimer / scaleFadeDuration));
        // The phases go from FadeIn to FadeOut to None, and each change sets the timer back to 0.
        if (fadeTimer > scaleFadeDuration) FadeState = fadeState == ScaleFade.FadeIn ? ScaleFade.FadeOut : ScaleFade.None;
    }
}

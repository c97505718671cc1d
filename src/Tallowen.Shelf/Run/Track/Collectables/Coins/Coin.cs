namespace Tallowen.Run.Track.Collectables.Coins;

/// <summary>A simple coin: it adds its gold at once and flies nowhere.</summary>
public sealed class Coin : Component
{
    /// <summary>It glows when it is no deeper in the picture than this.</summary>
    public float fxVisibleDistance = 10;
    public SceneObject? glowFx;
    public Template? collectFxTemplate;
    public int value = 1;
    public bool enableDebug;

    /// <summary>Where its turn begins, from 0 to 1.</summary>
    public float loopOffset;

    private static readonly Log Log = new(typeof(Coin));
    private Animator? animator;

    public void Init()
    {
        if (glowFx is not null) glowFx.Active = false;
        animator?.Play("Rotation", 0, loopOffset);
    }

    protected override void OnCreate()
    {
        animator = Owner.GetBelow<Animator>();
        Init();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (glowFx is not null && Camera.Main is { } camera) glowFx.Active = camera.ToViewport(Owner.WorldPosition).Z <= fxVisibleDistance;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (enableDebug) Log.Debug($"Coin collide with {other.Owner.Name}");
        if (other.Owner.Tag != Tags.Player) return;
        if (collectFxTemplate is not null) ParticlePool.Instance?.CreateFx(collectFxTemplate, Owner.WorldPosition, Owner.WorldRotation);
        if (GameData.Instance is { } run) run.GoldNumber += GameData.CalculateFloatGold(value);
        Owner.Destroy();

        // Lets the pool forget it.
        CoinSpawner.Instance?.RecycleCoin(Owner);
    }
}

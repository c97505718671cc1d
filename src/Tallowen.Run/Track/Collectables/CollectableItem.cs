using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Collectables;

/// <summary>Something that the runner picks up by touching it; it flies to its counter and goes back to its pool.</summary>
public abstract class CollectableItem : Component, IRecyclableInstance, IDynamicGroupElement
{
    public bool enableRotate;

    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 360;
    public CollectableGPEType gpeType;

    /// <summary>What turns and bobs; the volume around it stands still.</summary>
    public SceneObject? model;

    /// <summary>Shown once the runner is near.</summary>
    public Template? glowFxTemplate;
    public float fxVisibleDistance = 10;
    public float checkInterval = 1;

    /// <summary>Its share in the bonus for a full pattern.</summary>
    public int sectionScore;

    /// <summary>The pattern that it belongs to.</summary>
    public CollectableItemSpwanPoint? spwanPointParent;

    /// <summary>The magnet has taken hold of it.</summary>
    public bool markedAsMagnetEffected;

    /// <summary>On its way to the counter.</summary>
    public bool splineMove;

    /// <summary>Its gain is shown doubled; the scale of the run pays for that.</summary>
    public bool isDoubleScale;

    private readonly Action kill;
    private Collider? volume;
    private SplineMoveItem? flight;
    private SceneObject? glowFx;
    private RepeatedCheck glowCheck;
    private SceneObject? home;
    private Vector3 startPosition;
    private bool recycleByGameElementController;
    private bool markedRecycled;
    private bool collected;

    protected CollectableItem() => kill = Kill;

    public SceneObject SceneObject => Owner;

    /// <summary>Whether it flies to the screen.</summary>
    protected virtual bool IsCollectPop => false;

    /// <summary>The counter it flies to.</summary>
    protected virtual SceneObject? Target => null;

    public virtual void ActiveInstance()
    {
        if (!markedRecycled) return;
        Owner.Active = true;
        if (volume is not null) volume.Enabled = true;
        collected = splineMove = false;
        Owner.Scale = Vector3.One;
    }

    public virtual void DeActiveInstance()
    {
        markedRecycled = true;
        Owner.Active = false;
        Owner.SetParent(home, keepWorldPose: false);
        (Owner.Position, Owner.Scale) = (startPosition, Vector3.One);
        markedAsMagnetEffected = false;
        StopGlow();
    }

    /// <summary>Takes it off the track, back to where it came from.</summary>
    public virtual void Kill()
    {
        StopGlow();
        flight?.Cancel();
        splineMove = isDoubleScale = false;
        spwanPointParent = null;
        if (recycleByGameElementController && GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else if (CollectableItemSpawner.Instance is { } coins) coins.RecycleCoin(Owner);
        else DeActiveInstance();
    }

    /// <summary>Called by whoever puts it on the track.</summary>
    /// <param name="loopOffset">Where its turn begins, in degrees.</param>
    /// <param name="recycleByElements">It came from the pool of the track's things.</param>
    public void Prepare(float loopOffset, bool recycleByElements)
    {
        recycleByGameElementController = recycleByElements;
        Init();
        if (enableRotate && model is not null) model.Rotation = Maths.Rotation(0, loopOffset, 0);
    }

    /// <summary>A rival was there first: what it is worth to him.</summary>
    public virtual void CollectedByEnemy(NavagationEnemy enemy)
    {
    }

    /// <summary>Only power-ups care.</summary>
    public virtual void SetEffectDuration(float seconds)
    {
    }

    protected virtual void Init()
    {
        markedAsMagnetEffected = collected = splineMove = false;
        if (volume is not null) volume.Enabled = true;
        Owner.Scale = Vector3.One;
        if (Owner.Get<ItemDropping>() is not { } fall) return;
        fall.Enabled = true;
        fall.Init();
    }

    /// <summary>What it adds to the run; last it flies or is killed.</summary>
    protected abstract void CollectionAction();

    protected virtual void OnWait(in FrameTime time)
    {
    }

    protected virtual void DoSplineMove()
    {
        splineMove = true;
        if (Owner.Get<ItemDropping>() is { } fall) fall.Enabled = false;
        if (!IsCollectPop || GameElementSplineMove.Instance is not { } flights || !flights.CanFlying())
        {
            Kill();
            return;
        }

        if (volume is not null) volume.Enabled = false;
        StopGlow();
        flights.OnCollectItem(Owner, kill, Target, ignoreMaxCount: false);
    }

    protected void PlaySound(AudioName name) => GameAudioManager.GetInstance()?.PlayMultipleAudio(name, this);

    protected override void OnCreate()
    {
        volume = Owner.Get<Collider>();
        flight = Owner.Get<SplineMoveItem>();
        (home, startPosition) = (Owner.Parent, Owner.Position);
    }

    protected override void OnActivate() => glowCheck.Restart();

    protected override void OnUpdate(in FrameTime time)
    {
        if (collected) return;
        OnWait(time);
        if (enableRotate && model is not null) model.Rotation = Quaternion.Normalize(model.Rotation * Maths.Rotation(0, rotateSpeed * time.Delta, 0));
        if (glowFxTemplate is not null && glowFx is null && glowCheck.IsDue(time.Delta, checkInterval)) Glow();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (collected || other.Owner.Tag != Tags.Player) return;
        collected = true;
        if (model is not null) model.Rotation = Quaternion.Identity;
        var pattern = spwanPointParent;
        PlayerController.Instance?.PlayCollectFx();
        CollectionAction();
        pattern?.SpwanItemCountDecrease(sectionScore);
    }

    private void Glow()
    {
        if (PlayerController.Instance is { } runner
            && Vector3.DistanceSquared(runner.Owner.WorldPosition, Owner.WorldPosition) <= fxVisibleDistance * fxVisibleDistance)
            glowFx = GameElementController.Instance?.PlayParticle(glowFxTemplate, Owner);
    }

    private void StopGlow()
    {
        if (glowFx is not null) GameElementController.Instance?.StopParticle(glowFx);
        glowFx = null;
    }
}

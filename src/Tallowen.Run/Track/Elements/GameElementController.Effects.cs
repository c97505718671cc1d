namespace Tallowen.Run.Track.Elements;

/// <content>Effects along the track and on its things: few copies, there only while the runner can see them.</content>
public sealed partial class GameElementController
{
    /// <summary>Copies of an effect that are kept.</summary>
    public const int ParticleSystemCapacity = 3;

    /// <summary>Metres before the runner at which effects begin.</summary>
    public float fxVisibleDistance = 80;

    /// <summary>Metres behind him at which they end.</summary>
    public float fxDisableDistance = 10;

    /// <summary>Counted only while it is the turn of effects, every fifth frame.</summary>
    public float particleMaxLifeTime = 5;

    private readonly Queue<Chunk.ChunkManagedParticle> particleCreateQueue = new();
    private readonly Queue<ParticleProxyItem> particleProxyQueue = new();
    private readonly Queue<Ref<SceneObject>> particleRecycleQueue = new();
    private float timer;

    public void AddParticleElementPoint(List<Chunk.ChunkManagedParticle> particles, Chunk owner)
    {
        foreach (var particle in particles)
        {
            particle.owner = owner;
            particleCreateQueue.Enqueue(particle);
        }
    }

    /// <summary>The caller stops it.</summary>
    public SceneObject? PlayParticle(Template? template, SceneObject parent)
    {
        if (template is null) return null;
        if (!pool.CheckTemplateInPool(template)) pool.RegisterTemplate(template, ParticleSystemCapacity, willGrow: false, ParticleSystemCapacity);
        if (pool.GetFreeObject(template) is not { } made) return null;
        made.SetParent(parent, keepWorldPose: false);
        (made.Position, made.Rotation, made.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        made.Active = true;
        ParticleSystemPlayHelper.PlayFx(made, true);
        return made;
    }

    /// <summary>It goes back by itself.</summary>
    public SceneObject? PlayParticleStaticNumber(Template template, SceneObject parent)
    {
        if (PlayParticle(template, parent) is not { } made) return null;
        particleRecycleQueue.Enqueue(new(made));
        return made;
    }

    public void StopParticle(SceneObject? instance)
    {
        if (instance is null) return;
        ParticleSystemPlayHelper.PlayFx(instance, false);
        pool.SetFreeObject(instance);
    }

    public void RegisterParticle(Template template, GfxController owner, bool overrideDistance, float distance) =>
        particleProxyQueue.Enqueue(new ParticleProxyItem(new(owner), template, overrideDistance ? distance : 0));

    private void CreateParticle()
    {
        if (!particleCreateQueue.TryPeek(out var head) || head.Distance2Player() >= fxVisibleDistance) return;
        particleCreateQueue.Dequeue();
        if (!head.parentNode.ActiveInScene) return;
        if (!pool.CheckTemplateInPool(head.particleTemplate)) pool.RegisterTemplate(head.particleTemplate, 1, willGrow: true, ParticleSystemCapacity);
        if (pool.GetFreeObject(head.particleTemplate) is not { } made) return;
        made.SetParent(head.parentNode, keepWorldPose: false);
        (made.Position, made.Rotation, made.Scale) = (head.localPosition, head.localRotation, head.localScale);
        made.Active = true;
        ParticleSystemPlayHelper.PlayFx(made, true);
        particleRecycleQueue.Enqueue(new(made));
    }

    private void ServeProxy()
    {
        if (!particleProxyQueue.TryPeek(out var head)) return;
        if (head.Owner.Value is not { IsActive: true } owner || IsBehind(owner.Owner, out _))
        {
            particleProxyQueue.Dequeue();
            return;
        }

        var ahead = owner.Owner.WorldPosition.Z - (PlayerController.Instance?.Owner.WorldPosition.Z ?? 0);
        if (ahead >= MathF.Max(fxVisibleDistance, head.Distance)) return;
        owner.fxInstance = PlayParticleStaticNumber(head.Template, owner.fxParent ?? owner.Owner);
        if (owner.fxInstance.Value is null) return;
        particleProxyQueue.Dequeue();
        if (owner.audioName.Length > 0) GameAudioManager.GetInstance()?.PlayMultipleAudio(owner.audioName, owner);
    }

    private void RecycleOldest(float deltaTime)
    {
        if (!particleRecycleQueue.TryPeek(out var oldest)) return;
        timer += deltaTime;
        var head = oldest.Value is { Active: true } playing ? playing : null;
        if (head is not null && timer <= particleMaxLifeTime && !(IsBehind(head, out var away) && away > fxDisableDistance)) return;
        timer = 0;
        particleRecycleQueue.Dequeue();
        StopParticle(head);
    }

    private static bool IsBehind(SceneObject thing, out float away)
    {
        away = 0;
        if (PlayerController.Instance is not { } runner) return false;
        var way = thing.WorldPosition - runner.Owner.WorldPosition;
        away = way.Length();
        return Vector3.Dot(way, runner.Owner.Forward) < 0;
    }

    private readonly record struct ParticleProxyItem(Ref<GfxController> Owner, Template Template, float Distance);
}

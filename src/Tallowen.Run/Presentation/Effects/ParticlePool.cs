using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Presentation.Effects;

/// <summary>Hands out ready-made copies of the effects that come again and again in a run, and takes them back.</summary>
public sealed class ParticlePool : Component
{
    /// <summary>Holds every effect template and its parked copies.</summary>
    public required ObjectPool fxPool;

    /// <summary>Logs each copy that goes out or comes back.</summary>
    public bool enableDebug;

    private static readonly Log Log = new(typeof(ParticlePool));
    private readonly List<Renderer> renderers = [];

    /// <summary>The pool of the scene, or null.</summary>
    public static ParticlePool? Instance => Scene.Find<ParticlePool>(Log, "Can not find ParticlePool instance");

    /// <summary>Allows just this many copies at a time.</summary>
    public void RegisterTemplate(Template template, int number) => fxPool.RegisterTemplate(template, number, willGrow: false, number);

    public bool CheckHasTemplate(Template template) => fxPool.CheckTemplateInPool(template);

    /// <summary>At a place of the world; it goes with the piece of track that the runner is on. Null when no copy is free.</summary>
    public SceneObject? CreateFx(Template template, Vector3 position, Quaternion rotation)
    {
        if (Take(template) is not { } fx) return null;
        if (Scene.Find<ICurrentTrack>()?.DynamicGroup is { } group) fx.SetParent(group, keepWorldPose: true);
        return Show(fx, position, rotation);
    }

    /// <summary>As often as it is asked for, also of a template that nobody registered.</summary>
    public SceneObject? CreateFxDynamic(Template template, Vector3 position, Quaternion rotation)
    {
        if (!CheckHasTemplate(template)) fxPool.RegisterTemplate(template, 1, willGrow: true, 0);
        return CreateFx(template, position, rotation);
    }

    /// <summary>At a place of the world, whatever becomes of the track.</summary>
    public SceneObject? CreateFxWithoutDynamicGroup(Template template, Vector3 position, Quaternion rotation) =>
        Take(template) is { } fx ? Show(fx, position, rotation) : null;

    /// <summary>Moving along with the parent.</summary>
    public SceneObject? CreateFx(SceneObject parent, Template template)
    {
        if (Take(template) is not { } fx) return null;
        fx.SetParent(parent, keepWorldPose: false);
        (fx.Position, fx.Rotation) = (Vector3.Zero, Quaternion.Identity);
        fx.Active = true;
        return fx;
    }

    /// <summary>For the taker to place.</summary>
    public SceneObject? CreateFx(Template template)
    {
        if (Take(template) is not { } fx) return null;
        fx.Active = true;
        return fx;
    }

    /// <summary>On the stage of a skill preview, seen by its camera only.</summary>
    public SceneObject? SkillPreviewCreateFx(Template template, Vector3 position, Quaternion rotation, int layer)
    {
        if (Take(template) is not { } fx) return null;
        renderers.Clear();
        fx.GetAllBelow(renderers);
        foreach (var renderer in renderers) renderer.Owner.Layer = layer;
        Show(fx, position, rotation);
        fx.Send("Init");
        return fx;
    }

    public void RecycleFx(SceneObject instance)
    {
        if (enableDebug) Log.Info($"RecycleFx {instance.Name}");
        fxPool.SetFreeObject(instance);
    }

    private static SceneObject Show(SceneObject fx, Vector3 position, Quaternion rotation)
    {
        (fx.WorldPosition, fx.WorldRotation) = (position, rotation);
        fx.Active = true;
        return fx;
    }

    private SceneObject? Take(Template template)
    {
        if (enableDebug) Log.Info($"CreateFx {template.Name}");
        return fxPool.GetFreeObject(template);
    }
}

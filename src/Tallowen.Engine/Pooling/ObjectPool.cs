namespace Tallowen.Engine.Pooling;

/// <summary>Keeps ready-made copies of templates, so that nothing is created or destroyed while the hero runs.</summary>
public sealed partial class ObjectPool : Component
{
    /// <summary>Parked copies kept of a template that nobody registered.</summary>
    public const int DefaultCapacity = 3;

    /// <summary>Registered when the pool is created.</summary>
    public List<TemplateConfig> templateConfigList = [];

    /// <summary>Parked copies wait below this object, by default the pool's own.</summary>
    public SceneObject? freeNode;

    private readonly Queue<SceneObject> releaseQueue = new();
    private readonly Dictionary<SceneObject, TemplateConfig> instanceDictionary = [];
    private readonly Dictionary<Template, TemplateConfig> templateDictionary = [];
    private readonly List<IRecyclableInstance> recyclables = [];

    public static ObjectPool? Instance => Scene.Find<ObjectPool>();

    /// <summary>All copies that it has made and not destroyed.</summary>
    public IReadOnlyCollection<SceneObject> Instances => instanceDictionary.Keys;

    /// <summary>Registers a template and makes its first copies; registering it twice is an error.</summary>
    /// <param name="template">What is copied.</param>
    /// <param name="preload">Copies made at once.</param>
    /// <param name="willGrow">Whether a copy is made when none is parked.</param>
    /// <param name="capacity">The most parked copies kept; 0 keeps all.</param>
    public void RegisterTemplate(Template template, int preload, bool willGrow, int capacity) =>
        Register(new TemplateConfig { template = template, preloadNumber = preload, willGrow = willGrow, poolCapacity = capacity });

    public bool CheckTemplateInPool(Template template) => templateDictionary.ContainsKey(template);

    /// <summary>Whether this pool has made the copy.</summary>
    public bool Holds(SceneObject instance) => instanceDictionary.ContainsKey(instance);

    /// <summary>The copy parked longest, still inactive, so that the taker can place it; null when none is left and the template may not grow.</summary>
    public SceneObject? GetFreeObject(Template template)
    {
        if (!templateDictionary.ContainsKey(template)) RegisterTemplate(template, 1, willGrow: true, DefaultCapacity);
        return templateDictionary[template].GetPooledObject();
    }

    /// <summary>Takes a copy back; what the pool didn't make is recycled by its own parts, or destroyed.</summary>
    public void SetFreeObject(SceneObject instance)
    {
        if (instance.IsDestroyed) instanceDictionary.Remove(instance);
        else if (instanceDictionary.TryGetValue(instance, out var config)) config.SetPooledObject(instance);
        else RecycleForeign(instance);
    }

    /// <summary>Lets go, one a frame, of the parked copies of all growing templates that aren't kept.</summary>
    public void ReleaseUnusedInstance(IReadOnlyCollection<Template> kept)
    {
        foreach (var config in templateDictionary.Values)
            if (config.willGrow && !kept.Contains(config.template)) config.ReleaseAllInstance();
    }

    protected override void OnCreate()
    {
        foreach (var config in templateConfigList) Register(config);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (releaseQueue.TryDequeue(out var instance)) Discard(instance);
    }

    private void Register(TemplateConfig config)
    {
        templateDictionary.Add(config.template, config);
        config.Start(this);
    }

    private void Discard(SceneObject instance)
    {
        instanceDictionary.Remove(instance);
        instance.Destroy();
    }

    private void RecycleForeign(SceneObject instance)
    {
        recyclables.Clear();
        instance.GetAllBelow(recyclables);
        if (recyclables.Count == 0) instance.Destroy();
        foreach (var part in recyclables) part.DeActiveInstance();
    }
}

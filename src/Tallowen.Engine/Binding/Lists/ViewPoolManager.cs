/*
 * Maps each template to its ViewPool, filling the map from pools in OnCreate, so GetPool finds
 * nothing before that has run.
 */
namespace Tallowen.Engine.Binding.Lists;

/// <summary>Finds the pool of rows for a template.</summary>
public sealed class ViewPoolManager : Component
{
    public ViewPool[] pools = [];

    private readonly Dictionary<Template, ViewPool> poolDictionary = [];

    public static ViewPoolManager? Instance
    {
        get
        {
            // Searched for at each access; null, with a note in the log, when the scene has none.
            var found = Scene.Find<ViewPoolManager>();
            if (found is null) BindingLog.Info("Can not find ViewPoolManager instance");
            return found;
        }
    }

    /// <summary>Null for a template without a pool.</summary>
    public ViewPool? GetPool(Template template)
    {
        if (poolDictionary.TryGetValue(template, out var pool)) return pool;
        BindingLog.Warning($"There is no view pool for {template}", this);
        return null;
    }

    protected override void OnCreate()
    {
        // Add throws if two pools have the same template.
        foreach (var pool in pools) poolDictionary.Add(pool.itemTemplate, pool);
    }
}

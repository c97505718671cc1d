/*
 * Lends rows of one template from a queue that OnCreate fills in advance, and builds a new row
 * when the queue is empty.
 */
namespace Tallowen.Engine.Binding.Lists;

/// <summary>Keeps rows of one template that several lists share.</summary>
public sealed class ViewPool : Component
{
    public required Template itemTemplate;
    public int preloadCount;

    /// <summary>The most free rows kept.</summary>
    public int poolCapacity;

    private readonly Queue<SceneObject> freeObjects = new();

    public SceneObject GetViewItem()
    {
        // A new row has no parent and a reused one still hangs under the pool's object, so the
        // caller must set its own.
        if (!freeObjects.TryDequeue(out var view)) return Rows.Make(itemTemplate, parent: null);
        view.Active = true;
        return view;
    }

    public void ReleaseViewItem(SceneObject view)
    {
        // With a capacity of 3 and 3 rows free, a fourth is destroyed.
        if (freeObjects.Count >= poolCapacity)
        {
            view.Destroy();
            return;
        }

        view.Active = false;
        view.SetParent(Owner, keepWorldPose: false);
        freeObjects.Enqueue(view);
    }

    public void ResetName(SceneObject view) => view.Name = $"{itemTemplate.Name}(Cached)";

    protected override void OnCreate()
    {
        for (var i = 0; i < preloadCount; i++)
        {
            var view = Rows.Make(itemTemplate, Owner);
            view.Active = false;
            freeObjects.Enqueue(view);
        }
    }
}

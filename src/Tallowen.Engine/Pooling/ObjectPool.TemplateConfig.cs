/*
 * Parks the copies of one template in a first-in, first-out queue. Start has to run first, since
 * it sets the owner and the parking node that the other methods use before it preloads. A new copy
 * enters the queue through SetPooledObject, just as a returned one does, and GetPooledObject takes
 * it out and detaches it from the parking node.
 */
namespace Tallowen.Engine.Pooling;

/// <content>The copies of one template.</content>
public sealed partial class ObjectPool
{
    /// <summary>How many copies of a template are made and kept.</summary>
    public sealed class TemplateConfig
    {
        public required Template template;
        public int preloadNumber = 20;
        public bool willGrow = true;
        public int poolCapacity;

        private readonly Queue<SceneObject> freeQueue = new();
        private ObjectPool owner = null!;
        private SceneObject parentNode = null!;

        internal void Start(ObjectPool pool)
        {
            owner = pool;
            parentNode = new SceneObject(template.Name);
            parentNode.SetParent(pool.freeNode ?? pool.Owner, keepWorldPose: false);
            Preload();
        }

        internal SceneObject? GetPooledObject()
        {
            SceneObject? instance;
            // Somebody else may have destroyed a parked one.
            do
            {
                if (freeQueue.Count == 0 && willGrow) AddInstance();
                if (!freeQueue.TryDequeue(out instance)) return null;
            }
            while (instance.IsDestroyed);

            instance.SetParent(null, keepWorldPose: false);
            instance.Reuse();
            instance.Position = Vector3.Zero;
            return instance;
        }

        internal void SetPooledObject(SceneObject instance)
        {
            // A copy handed back twice is queued once; queued twice, it would go to two takers.
            if (instance.IsParked) return;
            // With poolCapacity 3 and three copies waiting, a fourth is destroyed; 0 sets no
            // limit.
            if (poolCapacity != 0 && freeQueue.Count >= poolCapacity)
            {
                owner.Discard(instance);
                return;
            }

            instance.Park();
            instance.SetParent(parentNode, keepWorldPose: false);
            instance.Position = Vector3.Zero;
            freeQueue.Enqueue(instance);
        }

        internal void ReleaseAllInstance()
        {
            while (freeQueue.TryDequeue(out var instance)) owner.releaseQueue.Enqueue(instance);
        }

        private void Preload()
        {
            for (var i = 0; i < preloadNumber; i++) AddInstance();
        }

        private void AddInstance()
        {
            var instance = template.Make(active: false);
            // Registered before it is parked, because a full queue discards it at once and Discard
            // must find the entry to remove.
            owner.instanceDictionary.Add(instance, this);
            SetPooledObject(instance);
        }
    }
}

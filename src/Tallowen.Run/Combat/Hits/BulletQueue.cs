namespace Tallowen.Run.Combat.Hits;

/// <summary>The bullets of one owner: spent ones wait below him until he shoots again.</summary>
public sealed class BulletQueue(SceneObject home)
{
    private const int RoomForLive = 4;

    private readonly Dictionary<Template, Queue<SceneObject>> parked = [];
    private readonly Dictionary<SceneObject, Template> live = new(RoomForLive);

    /// <summary>Bullets under way.</summary>
    public int LiveCount => live.Count;

    /// <summary>Makes bullets ahead, so that none is made while the hero runs.</summary>
    public void Prepare(Template template, int count)
    {
        for (var i = QueueOf(template).Count; i < count; i++) Park(template.Make(active: false), template);
    }

    /// <summary>One that is free, still inactive, for the shooter to arm.</summary>
    public SceneObject Take(Template template)
    {
        SceneObject? bullet;

        // Somebody else may have destroyed a parked one.
        do
        {
            if (QueueOf(template).Count == 0) Prepare(template, 1);
            bullet = QueueOf(template).Dequeue();
        }
        while (bullet.IsDestroyed);
        bullet.SetParent(null, keepWorldPose: false);
        bullet.Reuse();
        live.Add(bullet, template);
        return bullet;
    }

    /// <summary>A bullet has ended; one that is back already stays as it is.</summary>
    public void Recycle(SceneObject bullet)
    {
        if (live.Remove(bullet, out var template)) Park(bullet, template);
    }

    /// <summary>Takes back all that are under way.</summary>
    public void RecycleAll()
    {
        while (live.Count > 0)
        {
            var bullets = live.Keys.GetEnumerator();
            bullets.MoveNext();
            Recycle(bullets.Current);
        }
    }

    private void Park(SceneObject bullet, Template template)
    {
        if (bullet.IsDestroyed) return;
        bullet.Park();
        bullet.SetParent(home, keepWorldPose: false);
        bullet.Position = Vector3.Zero;
        QueueOf(template).Enqueue(bullet);
    }

    private Queue<SceneObject> QueueOf(Template template)
    {
        if (!parked.TryGetValue(template, out var queue)) parked.Add(template, queue = new());
        return queue;
    }
}

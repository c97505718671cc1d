using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Tallowen.Engine.Collisions;

/// <summary>All colliders that are on, where they stand now, and who meets whom.</summary>
internal sealed class PhysicsWorld
{
    /// <summary>Rounding must not hide what touches.</summary>
    private static readonly Vector3 Slack = new(0.005f);

    private readonly BoxTable boxes = new();
    private readonly List<Presence> all = [];
    private readonly List<Presence> moved = [];
    private readonly List<Presence> awake = [];
    private readonly List<Presence> touching = [];
    private readonly Meetings meetings;

    public PhysicsWorld() => meetings = new Meetings(this);

    public static PhysicsWorld Instance => RunningGame.Get<PhysicsWorld>();

    /// <summary>What has changed since the last step; some may have been switched off again.</summary>
    public List<Presence> Awake => awake;

    public void Add(Presence presence)
    {
        presence.Slot = boxes.Add();
        all.Add(presence);
        presence.Renew();
    }

    public void Remove(Presence presence)
    {
        presence.Renew();
        var slot = presence.Slot;
        boxes.Remove(slot);
        all[slot] = all[^1];
        all[slot].Slot = slot;
        all.RemoveAt(all.Count - 1);
        presence.Slot = -1;
    }

    public void Moved(Presence presence) => moved.Add(presence);

    public void Forget(Presence presence) => meetings.Forget(presence);

    /// <summary>Step 4 of the frame.</summary>
    public void Step(in FrameTime time)
    {
        foreach (var presence in all)
        {
            presence.Collider.Mover?.Shape(presence.Collider);
            if (presence.IsChanged) presence.MarkMoved();
        }

        Update();
        foreach (var presence in awake)
            if (presence.Depart()) SetBox(presence);
        meetings.Find();
        foreach (var presence in awake)
            if (presence.Arrive()) SetBox(presence);
        awake.Clear();
        meetings.Tell();
    }

    /// <summary>Those whose boxes touch the box of this one, way included.</summary>
    public ReadOnlySpan<int> Near(Presence presence)
    {
        var (min, max) = boxes.Get(presence.Slot);
        return boxes.Touching(min, max);
    }

    public Presence At(int slot) => all[slot];

    public bool RayCast(Vector3 from, Vector3 way, in CastFilter filter, out Hit hit)
    {
        hit = default;
        var best = 1f;
        foreach (var slot in Near(from, way, default))
        {
            var found = all[slot];
            if (!filter.Takes(found)) continue;
            if (!found.Form.RayCast(found.Turn, from - found.Place, way, out var share, out var normal) || share > best) continue;
            best = share;
            hit = new(found.Collider, from + (way * share), normal, way.Length() * share);
        }

        return hit.Collider is not null;
    }

    /// <summary>The nearest thing on the way of an upright form; what it touches at the start is passed over.</summary>
    public bool Cast(Form form, Vector3 from, Vector3 way, in CastFilter filter, out Hit hit)
    {
        hit = default;
        var best = 1f;
        foreach (var slot in Near(from, way, form.Reach(Quaternion.Identity)))
        {
            var found = all[slot];
            if (!filter.Takes(found)) continue;
            if (!NarrowPhase.Sweep(found.Form, form, found.Turn, JQuaternion.Identity, default, from - found.Place,
                default, way, out var point, out _, out var normal, out var share)) continue;
            if (share <= 0 || share > best) continue;
            best = share;
            hit = new(found.Collider, found.Place + point, normal, way.Length() * share);
        }

        return hit.Collider is not null;
    }

    /// <summary>What an upright form touches; good until the next question.</summary>
    public List<Presence> Touching(Form form, Vector3 at, in CastFilter filter)
    {
        touching.Clear();
        foreach (var slot in Near(at, default, form.Reach(Quaternion.Identity)))
        {
            var found = all[slot];
            if (filter.Takes(found) && NarrowPhase.Overlap(found.Form, form, found.Turn, JQuaternion.Identity, default, at - found.Place)) touching.Add(found);
        }

        return touching;
    }

    /// <summary>The shortest way for an upright form out of a collider that it is in, and a bit further.</summary>
    public Vector3 WayOut(Presence found, Form form, Vector3 at, float further) =>
        NarrowPhase.MprEpa(found.Form, form, found.Turn, JQuaternion.Identity, default, at - found.Place, out _, out _, out var normal, out var depth)
            ? (Vector3)normal * (depth + further)
            : default;

    /// <summary>Measures what has moved since it was last asked for.</summary>
    private void Update()
    {
        foreach (var presence in moved)
        {
            var wasAwake = presence.IsAwake;
            if (!presence.Measure()) continue;
            SetBox(presence);
            if (!wasAwake) awake.Add(presence);
        }

        moved.Clear();
    }

    private void SetBox(Presence presence)
    {
        var reach = presence.Form.Reach(presence.Turn) + Slack;
        var from = presence.Place - presence.Way;
        boxes.Set(presence.Slot, Vector3.Min(from, presence.Place) - reach, Vector3.Max(from, presence.Place) + reach);
    }

    private ReadOnlySpan<int> Near(Vector3 from, Vector3 way, Vector3 reach)
    {
        Update();
        reach += Slack;
        return boxes.Touching(Vector3.Min(from, from + way) - reach, Vector3.Max(from, from + way) + reach);
    }
}

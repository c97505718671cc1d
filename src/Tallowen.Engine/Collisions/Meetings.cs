using Jitter2.Collision;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Collisions;

/// <summary>Remembers who touches whom and tells both sides of it.</summary>
internal sealed class Meetings(PhysicsWorld world)
{
    /// <summary>A meeting begins a little inside, so that what just touches doesn't come and go.</summary>
    private const float Depth = 0.002f;

    /// <summary>More than ever touch at once in a run.</summary>
    private const int Room = 128;

    private readonly List<Meeting> touching = new(Room);
    private readonly HashSet<(long, long)> pairs = new(Room);
    private readonly List<Meeting> exits = new(Room);
    private readonly List<Meeting> enters = new(Room);
    private readonly List<Meeting> stays = new(Room);
    private readonly List<Component> listeners = [];

    /// <summary>Drops all meetings of a collider, without a word to anybody.</summary>
    public void Forget(Presence presence)
    {
        for (var i = touching.Count - 1; i >= 0; i--)
        {
            var meeting = touching[i];
            if (meeting.First != presence && meeting.Second != presence) continue;
            pairs.Remove(meeting.Key);
            touching.RemoveAt(i);
        }
    }

    public void Find()
    {
        exits.Clear();
        enters.Clear();
        stays.Clear();
        FindExits();
        foreach (var presence in world.Awake)
            if (presence.Slot >= 0) FindEnters(presence);
        foreach (var meeting in exits) pairs.Remove(meeting.Key);
        enters.Sort(Meeting.Compare);
        foreach (var meeting in enters)
        {
            pairs.Add(meeting.Key);
            touching.Add(meeting);
        }
    }

    /// <summary>First exits, then enters, then stays.</summary>
    public void Tell()
    {
        foreach (var meeting in exits) Tell(Contact.Exit, meeting);
        foreach (var meeting in enters) Tell(Contact.Enter, meeting);
        foreach (var meeting in stays) Tell(Contact.Stay, meeting);
    }

    private static bool Hears(SceneObject at, bool onlyStay)
    {
        foreach (var component in at.ComponentList)
            if (onlyStay ? component.Info.HearsStay : component.Info.HearsTriggers) return true;
        return false;
    }

    private static bool Hears(Presence side, bool onlyStay) =>
        Hears(side.Collider.Owner, onlyStay) || (side.Body is { } body && Hears(body.Owner, onlyStay));

    private static bool StillTouch(Presence first, Presence second) =>
        first.CanMeet(second)
        && NarrowPhase.Overlap(first.Form, second.Form, first.Turn, second.Turn, default, second.Place - first.Place);

    /// <summary>Looks at the way of the second as the first one sees it, which stays exact far from the origin.</summary>
    private static bool Meet(Presence first, Presence second, out float time)
    {
        time = 0;
        var form = first.Form.Thinner(Depth);
        var place = second.Place - first.Place;
        var way = second.Way - first.Way;
        if (way == default) return NarrowPhase.Overlap(form, second.Form, first.Turn, second.Turn, default, place);
        return NarrowPhase.Sweep(form, second.Form, first.Turn, second.Turn, default, place - way, default, way, out _, out _, out _, out time) && time <= 1;
    }

    private void FindExits()
    {
        var kept = 0;
        for (var i = 0; i < touching.Count; i++)
        {
            var meeting = touching[i];
            var (first, second) = (meeting.First, meeting.Second);
            if ((meeting.IsNew || first.IsAwake || second.IsAwake) && !StillTouch(first, second))
            {
                exits.Add(meeting);
                continue;
            }

            touching[kept++] = meeting with { IsNew = false };
            if (Hears(first, onlyStay: true) || Hears(second, onlyStay: true)) stays.Add(meeting);
        }

        touching.RemoveRange(kept, touching.Count - kept);
    }

    private void FindEnters(Presence presence)
    {
        foreach (var slot in world.Near(presence))
        {
            var other = world.At(slot);
            if (other == presence || (other.IsAwake && slot < presence.Slot) || !presence.CanMeet(other)) continue;
            if (!Hears(presence, onlyStay: false) && !Hears(other, onlyStay: false)) continue;
            var meeting = Meeting.Of(presence, other);
            if (!pairs.Contains(meeting.Key) && Meet(meeting.First, meeting.Second, out var time)) enters.Add(meeting with { Time = time });
        }
    }

    private void Tell(Contact contact, in Meeting meeting)
    {
        listeners.Clear();
        AddListeners(meeting.First);
        AddListeners(meeting.Second);
        World.Sort(listeners);
        foreach (var listener in listeners)
        {
            if (!meeting.IsValid) return;
            var isFirst = listener.Owner == meeting.First.Collider.Owner || listener.Owner == meeting.First.Body?.Owner;
            if (listener.IsLive) listener.Call(contact, (isFirst ? meeting.Second : meeting.First).Collider);
        }
    }

    /// <summary>What lies beside the collider and beside its body.</summary>
    private void AddListeners(Presence side)
    {
        Add(side.Collider.Owner);
        if (side.Body is { } body && body.Owner != side.Collider.Owner) Add(body.Owner);

        void Add(SceneObject at)
        {
            foreach (var component in at.ComponentList)
                if (component.Info.HearsTriggers) listeners.Add(component);
        }
    }
}

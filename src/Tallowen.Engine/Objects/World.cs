/*
 * Takes components from entry through Create, Activate, Start and the frame steps to Destroy.
 * Enter and EnterComponent give ages, send Create and then switch on what is active; Refresh
 * follows later changes. What has something to start waits for StartWaiting, which makes it live
 * and adds it to the lists that Run serves. Destroyed only queues, and FinishDestroyed sends the
 * last callbacks. Callbacks can lead back in here, so the shared queues are copied to borrowed
 * lists before they are worked through.
 */
namespace Tallowen.Engine.Objects;

/// <summary>All objects of the running game and the order in which their components are called.</summary>
internal sealed class World
{
    public static readonly Log Log = new("Scene");

    /// <summary>
    /// Run picks a list by the step's number, so the order here must match FrameStep.
    /// </summary>
    private readonly StepList[] steps = [new(FrameStep.Begin), new(FrameStep.Update), new(FrameStep.Animate), new(FrameStep.Late)];
    private readonly List<Component> waitingForSwitch = [];
    private readonly List<Component> waitingToStart = [];
    private readonly List<SceneObject> destroyedObjects = [];
    private readonly List<Component> destroyedComponents = [];
    private readonly Stack<List<Component>> spareLists = new();
    private readonly FindIndex index;
    /// <summary>
    /// One counter for objects and components alike, so ages don't repeat and sorting has no ties
    /// between different components.
    /// </summary>
    private long nextAge;
    /// <summary>
    /// Depth of the creations going on, nested ones included. Above zero, switches wait in
    /// waitingForSwitch.
    /// </summary>
    private int creating;
    private bool hasInactive;

    public World() => index = new FindIndex(this);

    public static World Instance => RunningGame.Get<World>();

    public List<SceneObject> Roots { get; } = [];

    public TagIndex Tags { get; } = new();

    public static int Compare(Component a, Component b) =>
        a.Info.Order != b.Info.Order ? a.Info.Order.CompareTo(b.Info.Order) : a.Age.CompareTo(b.Age);

    public static void Sort(List<Component> components)
    {
        // Nearly always in order already: then this is one pass.
        for (var i = 1; i < components.Count; i++)
        {
            if (Compare(components[i - 1], components[i]) <= 0) continue;
            components.Sort(Compare);
            return;
        }
    }

    /// <summary>
    /// The index's own list, not a copy: switching a component can change it while a caller walks
    /// through it.
    /// </summary>
    public List<Component> Found(Type type) => index.Of(type);

    public List<Component> Borrow() => spareLists.TryPop(out var list) ? list : [];

    public void Return(List<Component> list)
    {
        list.Clear();
        spareLists.Push(list);
    }

    /// <summary>Brings a tree into the game: every creation first, then every activation.</summary>
    public void Enter(SceneObject root) => Enter(new ReadOnlySpan<SceneObject>(in root));

    public void Enter(ReadOnlySpan<SceneObject> trees)
    {
        var created = Borrow();
        // Register may refresh children that were in the game before; this holds their switches
        // back until the trees are created.
        creating++;
        foreach (var root in trees)
        {
            if (root.Parent is null) Roots.Add(root);
            Register(root, created);
        }

        creating--;
        Create(created);
        foreach (var root in trees) root.Remember();
        // When called from a Create callback, the outermost call does the switching, so no
        // activation comes between two creations.
        if (creating == 0) SwitchWaiting();
        Return(created);
    }

    public void EnterComponent(Component component)
    {
        component.Age = nextAge++;
        var created = Borrow();
        created.Add(component);
        Create(created);
        if (creating == 0) SwitchWaiting();
        Return(created);
    }

    /// <summary>Follows a switch or a new parent: all below that changes hears of it before this returns.</summary>
    public void Refresh(SceneObject root)
    {
        if (root.World is null) return;
        var changed = Borrow();
        Spread(root, changed);
        if (changed.Count > 0) SwitchOrWait(changed);
        Return(changed);
    }

    public void Refresh(Component component)
    {
        var changed = Borrow();
        index.Update(component);
        changed.Add(component);
        SwitchOrWait(changed);
        Return(changed);
    }

    public void Destroyed(SceneObject root) => destroyedObjects.Add(root);

    public void Destroyed(Component component) => destroyedComponents.Add(component);

    /// <summary>Starts all that has become active since, and lets it take part in the steps from now on.</summary>
    public void StartWaiting()
    {
        if (hasInactive)
        {
            foreach (var step in steps) step.RemoveInactive();
            hasInactive = false;
        }

        // A Start callback can activate further components; they are started in this same call.
        while (waitingToStart.Count > 0)
        {
            var starting = Borrow();
            starting.AddRange(waitingToStart);
            waitingToStart.Clear();
            Sort(starting);
            foreach (var component in starting) Start(component);
            Return(starting);
        }
    }

    public void Run(FrameStep step, in FrameTime time) => steps[(int)step].Run(time);

    public void FinishDestroyed()
    {
        while (destroyedObjects.Count + destroyedComponents.Count > 0)
        {
            var ending = Borrow();
            ending.AddRange(destroyedComponents);
            foreach (var root in destroyedObjects) CollectCreated(root, ending);
            destroyedComponents.Clear();
            destroyedObjects.Clear();
            Sort(ending);
            // All are marked before the first Destroy callback runs. The outer loop then takes in
            // what those callbacks destroy in turn.
            foreach (var component in ending) component.MarkDestroyed();
            foreach (var component in ending)
                if (component.IsCreated) component.Call(Callback.Destroy);

            Return(ending);
        }
    }

    private static void CollectCreated(SceneObject at, List<Component> found)
    {
        // Takes components whether created or not; the caller checks IsCreated before it sends
        // Destroy.
        found.AddRange(at.ComponentList);
        foreach (var child in at.ChildList) CollectCreated(child, found);
    }

    private void Register(SceneObject at, List<Component> created)
    {
        at.World = this;
        // Ages grow from the top down: an object gets 0, its two components 1 and 2, its first
        // child 3. At equal Order, a parent's components thus come before those of its children.
        at.Age = nextAge++;
        at.IsKept = at.Parent?.IsKept ?? false;
        at.ActiveInScene = at.Active && (at.Parent?.ActiveInScene ?? true);
        Tags.Add(at);
        foreach (var component in at.ComponentList)
        {
            component.Age = nextAge++;
            created.Add(component);
        }

        foreach (var child in at.ChildList)
        {
            // What was in the game before has only moved.
            if (child.World is null) Register(child, created);
            else Refresh(child);
        }
    }

    private void Create(List<Component> created)
    {
        Sort(created);
        foreach (var component in created)
        {
            // The whole batch is indexed before the first Create callback, so each can find the
            // active others, even those whose turn is still to come.
            index.Know(component);
            index.Update(component);
        }

        creating++;
        foreach (var component in created)
        {
            // An earlier callback may have destroyed it. IsCreated then stays false, so it gets
            // neither Activate nor Destroy.
            if (component.IsDestroyed || component.Owner.IsDestroyed) continue;
            component.IsCreated = true;
            component.Call(Callback.Create);
            if (component.IsBroken) index.Update(component);
        }

        creating--;
        waitingForSwitch.AddRange(created);
    }

    private void Spread(SceneObject at, List<Component> changed)
    {
        var isActive = at.Active && !at.IsDestroyed && (at.Parent?.ActiveInScene ?? true);
        // Children take their state from their parent, so where this one stays as it was, nothing
        // below changes either.
        if (at.ActiveInScene == isActive) return;
        at.ActiveInScene = isActive;
        if (!isActive) at.Deactivations++;
        foreach (var component in at.ComponentList)
        {
            index.Update(component);
            changed.Add(component);
        }

        foreach (var child in at.ChildList)
            if (child.World is not null) Spread(child, changed);
    }

    private void SwitchOrWait(List<Component> changed)
    {
        if (creating > 0)
        {
            waitingForSwitch.AddRange(changed);
            return;
        }

        Sort(changed);
        foreach (var component in changed) Switch(component);
    }

    private void SwitchWaiting()
    {
        // The state after creation is what counts: a component switched off and on again may be in
        // here several times, yet gets one Activate.
        while (waitingForSwitch.Count > 0)
        {
            var waiting = Borrow();
            waiting.AddRange(waitingForSwitch);
            waitingForSwitch.Clear();
            Sort(waiting);
            foreach (var component in waiting) Switch(component);
            Return(waiting);
        }
    }

    private void Switch(Component component)
    {
        // Before its first activation it may have started routines, and been switched off.
        if (!component.IsActive) component.StopRoutines();
        // IsSwitchedOn is what the component was last told, IsActive what holds now. The flag
        // flips before the callback, so a switch made inside it starts from the new state.
        if (!component.IsCreated || component.IsSwitchedOn == component.IsActive) return;
        component.IsSwitchedOn = !component.IsSwitchedOn;
        if (component.IsSwitchedOn)
        {
            component.Call(Callback.Activate);
            // The Activate callback may have switched it off again, or it may still be queued from
            // an earlier activation.
            if (!component.IsSwitchedOn || component.IsWaitingToStart || !component.Info.NeedsStart) return;
            component.IsWaitingToStart = true;
            waitingToStart.Add(component);
        }
        else
        {
            // Takes it out of the running step at once; the next StartWaiting clears it from the
            // lists.
            component.IsLive = false;
            hasInactive = true;
            component.Call(Callback.Deactivate);
        }
    }

    private void Start(Component component)
    {
        // Cleared before the callback, so that a component switched off and on during its own
        // Start can be queued again.
        component.IsWaitingToStart = false;
        if (!component.IsSwitchedOn) return;
        // With IsStarted set, a component that is activated again goes live without another Start
        // callback.
        if (!component.IsStarted)
        {
            component.IsStarted = true;
            component.Call(Callback.Start);
            if (!component.IsSwitchedOn) return;
        }

        component.IsLive = true;
        foreach (var step in steps) step.Add(component);
    }
}

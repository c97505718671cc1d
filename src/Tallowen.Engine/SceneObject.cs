using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <summary>A thing of the game: a place in the tree, a pose and the components that make it what it is.</summary>
public sealed partial class SceneObject
{
    private readonly List<Component> components = [];
    private readonly List<SceneObject> children = [];
    private bool active = true;
    private string tag = "";
    private int sorting;
    private bool isEnding;

    public SceneObject(string name = "") => Name = name;

    public string Name { get; set; }

    /// <summary>What the rules call this thing, such as "Player".</summary>
    public string Tag
    {
        get => tag;
        set
        {
            if (tag == value) return;
            World?.Tags.Remove(this);
            tag = value;
            World?.Tags.Add(this);
        }
    }

    /// <summary>One of <see cref="Layers"/>: who can touch it and which cameras see it.</summary>
    public int Layer { get; set; }

    /// <summary>Moves this object and all below it forward or back in the drawing order of its canvas or scene.</summary>
    public int Sorting
    {
        get => sorting;
        set
        {
            if (sorting == value) return;
            sorting = value;
            ChangedAmongSiblings();
        }
    }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<Component> Components
    {
        get => components;
        init
        {
            foreach (var component in value) Attach(component);
        }
    }

    public IReadOnlyList<SceneObject> Children
    {
        get => children;
        init
        {
            foreach (var child in value) child.SetParent(this, keepWorldPose: false);
        }
    }

    /// <summary>The object's own switch; its parents' count too, see <see cref="ActiveInScene"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || isEnding) return;
            active = value;
            World?.Refresh(this);
        }
    }

    /// <summary>In the game, and switched on together with all its parents.</summary>
    public bool ActiveInScene { get; internal set; }

    /// <summary>How often it has become inactive: what sleeps through that can tell afterwards.</summary>
    internal int Deactivations { get; set; }

    public bool IsDestroyed { get; private set; }

    public bool IsParked { get; private set; }

    /// <summary>Has entered the game and was not destroyed.</summary>
    public bool IsInGame => World is not null && !IsDestroyed;

    /// <summary>The place among its siblings; in a canvas the drawing order.</summary>
    public int Index
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            ChangedAmongSiblings();
        }
    }

    /// <summary>Grows whenever children come, go or change places below this object.</summary>
    public int ChildrenVersion { get; private set; }

    /// <summary>Grows whenever a child comes, goes, moves or gets a component.</summary>
    internal int ChildrenShape { get; private set; }

    /// <summary>Names of all parents and its own, for messages.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public SceneObject Root => Parent is null ? this : Parent.Root;

    internal World? World { get; set; }

    internal long Age { get; set; }

    /// <summary>Grows when a life of this object ends: references to that life are empty from then on.</summary>
    internal int Life { get; private set; }

    /// <summary>Survives changes of scene.</summary>
    internal bool IsKept { get; set; }

    /// <summary>The first of its colliders that others can meet.</summary>
    internal Collider? Collider { get; set; }

    internal List<Component> ComponentList => components;

    internal List<SceneObject> ChildList => children;

    private List<SceneObject>? Siblings => Parent is null ? World?.Roots : Parent.children;

    /// <summary>Adds a component at any time; in the game it is created and activated before this returns.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        Attach(component);
        World?.EnterComponent(component);
        return component;
    }

    /// <summary>Hangs a child below this object, at the place it says itself, and returns it.</summary>
    public SceneObject Hang(SceneObject child)
    {
        child.SetParent(this, keepWorldPose: false);
        return child;
    }

    /// <summary>Moves this object and all below it to a layer.</summary>
    public void SetLayer(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayer(layer);
    }

    /// <summary>Makes room for so many children, so that hanging them takes no memory later.</summary>
    public void Reserve(int count) => children.EnsureCapacity(count);

    public void SetParent(SceneObject? parent, bool keepWorldPose)
    {
        if (parent == Parent || IsDestroyed || parent is { IsDestroyed: true }) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new ArgumentException($"{Name} can't hang below itself");

        var (position, rotation, scale) = keepWorldPose ? (WorldPosition, WorldRotation, WorldScale) : default;
        Leave();
        Parent = parent;
        var world = parent is null ? World : parent.World;
        if (parent is not null) parent.children.Add(this);
        else World?.Roots.Add(this);
        ChangedAmongSiblings();
        MarkMoved();
        if (keepWorldPose) SetWorldPose(position, rotation, scale);

        if (World is not null) World.Refresh(this);
        else if (world is not null) world.Enter(this);
    }

    /// <summary>Counts at once; only <c>OnDestroy</c> waits for the end of the frame.</summary>
    public void Destroy()
    {
        if (isEnding) return;
        isEnding = true;
        var world = World;
        active = false;
        world?.Refresh(this);
        Leave();
        Parent = null;
        MarkDestroyed();
        world?.Destroyed(this);
    }

    /// <summary>Ends this life and keeps the object for another; only pools call this.</summary>
    public void Park()
    {
        if (IsParked)
        {
            World.Log.Error($"{Path} is parked already");
            return;
        }

        IsParked = true;
        Active = false;
        EndLife();
    }

    /// <summary>Begins a new life, as authored and still inactive, so that the taker can set it up.</summary>
    public void Reuse()
    {
        IsParked = false;
        Restore(isRoot: true);
        ReuseComponents();
    }

    public override string ToString() => Path;

    internal void Remember()
    {
        rest = new RestState(this);
        foreach (var component in components) component.Remember();
        foreach (var child in children) child.Remember();
    }

    internal void Forget(Component component) => components.Remove(component);

    private void Attach(Component component)
    {
        if (component.Owner is not null) throw new ArgumentException($"{component.GetType().Name} belongs to {component.Owner.Path} already");
        component.Owner = this;
        components.Add(component);
        if (component is Rect rect) Rect = rect;
        if (Parent is not null) Parent.ChildrenShape++;
    }

    private void Leave()
    {
        Siblings?.Remove(this);
        ChangedAmongSiblings();
    }

    private void ChangedAmongSiblings()
    {
        if (Parent is not null) Parent.ChildrenShape++;
        for (var above = Parent; above is not null; above = above.Parent) above.ChildrenVersion++;
    }

    private void MarkDestroyed()
    {
        IsDestroyed = isEnding = true;
        Life++;
        World?.Tags.Remove(this);
        foreach (var child in children) child.MarkDestroyed();
    }
}

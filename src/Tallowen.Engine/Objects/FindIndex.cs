namespace Tallowen.Engine.Objects;

/// <summary>The active components of each class or interface that somebody has looked for, oldest first.</summary>
internal sealed class FindIndex(World world)
{
    /// <summary>For components that are switched on later, when nothing may take memory any more.</summary>
    private const int Room = 16;

    private readonly Dictionary<Type, List<Component>> byType = [];
    private readonly Dictionary<ComponentInfo, List<Component>[]> byClass = [];

    public List<Component> Of(Type type)
    {
        if (byType.TryGetValue(type, out var found)) return found;
        byType[type] = found = new(Room);

        // Only the classes that this adds to: in a run a first look-up must not cost the others anything.
        foreach (var info in byClass.Keys)
            if (type.IsAssignableFrom(info.Type)) byClass[info] = [.. byClass[info], found];
        foreach (var root in world.Roots) AddBelow(root, type, found);
        found.Sort(static (a, b) => a.Age.CompareTo(b.Age));
        return found;
    }

    /// <summary>Prepares for a class when it is made, since pooled things are switched on for the first time in the middle of a run.</summary>
    public void Know(Component component) => ListsFor(component.Info);

    public void Update(Component component)
    {
        var isActive = component.IsActive;
        if (component.IsFindable == isActive) return;
        component.IsFindable = isActive;
        foreach (var list in ListsFor(component.Info))
        {
            if (isActive) Insert(list, component);
            else list.Remove(component);
        }
    }

    private static void Insert(List<Component> list, Component component)
    {
        var place = list.Count;
        while (place > 0 && list[place - 1].Age > component.Age) place--;
        list.Insert(place, component);
    }

    private static void AddBelow(SceneObject at, Type type, List<Component> found)
    {
        foreach (var component in at.ComponentList)
            if (component.IsFindable && type.IsInstanceOfType(component)) found.Add(component);
        foreach (var child in at.ChildList) AddBelow(child, type, found);
    }

    private List<Component>[] ListsFor(ComponentInfo info) =>
        byClass.TryGetValue(info, out var lists) ? lists : byClass[info] = MatchingLists(info.Type);

    private List<Component>[] MatchingLists(Type type) =>
        [.. byType.Where(pair => pair.Key.IsAssignableFrom(type)).Select(static pair => pair.Value)];
}

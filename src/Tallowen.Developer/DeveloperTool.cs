namespace Tallowen.Developer;

/// <summary>One thing that developers place in a running scene. Those in static fields are found.</summary>
/// <param name="Name">Of its button.</param>
/// <param name="Type">Of the component.</param>
/// <param name="Make">Gives a new one.</param>
/// <param name="Place">The object that it needs to sit on; null where the scene has none. By default it gets one of its own.</param>
public sealed record DeveloperTool(string Name, Type Type, Func<Component> Make, Func<SceneObject?>? Place = null)
{
    public bool IsThere => Found() is not null;

    public static DeveloperTool Of<T>(string name, Func<SceneObject?>? place = null)
        where T : Component, new() => new(name, typeof(T), static () => new T(), place);

    public void Switch()
    {
        if (Found() is { } there)
        {
            if (Place is null) there.Owner.Destroy();
            else there.Destroy();
        }
        else if (Place is null)
        {
            Scene.Add(new SceneObject(Name) { Components = [Make()] });
        }
        else
        {
            Place()?.Add(Make());
        }
    }

    private Component? Found()
    {
        var all = new List<Component>();
        Scene.FindAll(all);
        return all.Find(component => component.GetType() == Type);
    }
}

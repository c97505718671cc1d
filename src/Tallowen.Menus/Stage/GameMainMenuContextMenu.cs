namespace Tallowen.Menus.Stage;

/// <summary>Tells developers how many objects a part of the stage holds.</summary>
public sealed class GameMainMenuContextMenu : Component
{
    private static readonly Log Log = new(typeof(GameMainMenuContextMenu));

    [Message]
    public void CountObject() => Log.Info($"{Owner.Name} child count: {Count(Owner)}");

    private static int Count(SceneObject root)
    {
        var count = 1;
        foreach (var child in root.Children)
            if (child.Active) count += Count(child);
        return count;
    }
}

namespace Tallowen.Menus.TimeBoxes;

/// <summary>The chests on the showcase, of which at most one is seen.</summary>
public sealed class ChestGroup : Component
{
    /// <summary>By the kind of box that they stand for.</summary>
    public required IReadOnlyDictionary<TimeGachaboxType, TimeGachaboxController> chests;

    public static ChestGroup? Instance => Scene.Find<ChestGroup>();

    public TimeGachaboxController Show(TimeGachaboxType type)
    {
        var shown = chests[type];
        foreach (var chest in chests.Values) chest.Owner.Active = chest == shown;
        return shown;
    }

    public void Hide()
    {
        foreach (var chest in chests.Values) chest.Owner.Active = false;
    }
}

namespace Tallowen.Data.Tables;

/// <summary>Tips for the loading scene, by their number.</summary>
public sealed class SceneLoadTipsItemContainer
{
    public Dictionary<int, SceneLoadTipsItemData> SceneLoadTipsItems { get; init; } = [];
}

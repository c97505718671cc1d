namespace Tallowen.Engine.Widgets.Boards;

/// <summary>A board that pictures are dragged onto. It keeps them until it is hidden.</summary>
public sealed class DragItemCombiner : Component
{
    /// <summary>The size of a placed picture while it is moved.</summary>
    public Vector3 dragScaleVector = Vector3.One;

    /// <summary>Where pictures can be dragged.</summary>
    public required Rect dragItemCanvas;

    /// <summary>Where they stay; what is dropped elsewhere goes to its middle.</summary>
    public Rect? stayItemCanvas;

    /// <summary>Whatever is dragged over it is thrown away.</summary>
    public Rect? trash;

    private readonly List<SceneObject> objList = [];

    /// <summary>The pictures on the board.</summary>
    public IReadOnlyList<SceneObject> Items => objList;

    internal void Take(SceneObject item) => objList.Add(item);

    internal void ThrowAway(SceneObject item)
    {
        objList.Remove(item);
        item.Destroy();
    }

    protected override void OnDeactivate()
    {
        foreach (var item in objList) item.Destroy();
        objList.Clear();
    }
}

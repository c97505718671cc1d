/*
 * Places a model in the world so that it appears beside the current node of a scrolled list.
 * Setting a page or node looks up the node's object and moves the model at once, and each scroll
 * change moves it again. After the start, OnUpdate also repeats the placing until the layout has
 * settled.
 */
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Menus.Stage;

/// <summary>Keeps a model over the present node of a list of pages.</summary>
public sealed class RoleFollowNode : Component, IStoryModelPage
{
    public ScrollControl? scrollRect;

    /// <summary>The model, and the camera that sees it.</summary>
    public SceneObject? modelObj;
    public Camera? modelObjCamera;

    /// <summary>Metres beside the node.</summary>
    public Vector3 offset = new(1, 0, 0);

    /// <summary>Metres before the camera.</summary>
    public float distance = 10;

    private SceneObject? currentPageObj;
    private SceneObject? currentNodeObj;
    private Vector2 lastPlace;
    /// <summary>
    /// True from OnStart until the node's centre is the same in two updates running.
    /// </summary>
    private bool isInit;

    /// <summary>Never: it follows, it doesn't lead.</summary>
    public event Action? RollDoneEvent
    {
        add { }
        remove { }
    }

    public int CurrentPage
    {
        get;
        set
        {
            // Page 0 is accepted, as pages and nodes are indexes into the children; negative
            // values leave the former one.
            if (value < 0) return;
            field = value;
            LookAgain();
        }
    }

    public int CurrentNode
    {
        get;
        set
        {
            if (value < 0) return;
            field = value;
            LookAgain();
        }
    }

    public int ContentChildCount { get; set; }

    public string BgPrefabName { get; set; } = "";

    public void ScrollPage()
    {
    }

    protected override void OnStart()
    {
        isInit = true;
        if (scrollRect is not null) scrollRect.Changed += OnScrolled;
    }

    protected override void OnDestroy()
    {
        if (scrollRect is not null) scrollRect.Changed -= OnScrolled;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isInit) return;
        if (currentNodeObj is null) FindNode();
        if (currentNodeObj?.Rect is not { } node) return;

        // New rows find their places a little later.
        var place = node.Area.Center;
        // With centres at 40, 90 and 90 in three updates, the third one ends the watch; from then
        // on setters and scrolling do the placing.
        isInit = place != lastPlace;
        lastPlace = place;
        OnScrolled(default);
    }

    private void LookAgain()
    {
        FindNode();
        // The position argument isn't used, so a default value serves to place the model without a
        // scroll.
        OnScrolled(default);
    }

    private void FindNode()
    {
        // A page that isn't there yet leaves the former node in place.
        if (scrollRect?.Content?.Owner.Children is not { } pages || CurrentPage >= pages.Count) return;
        if (pages[CurrentPage].GetBelow<CollectionBinder>() is not { } rows) return;
        var page = rows.container ?? rows.Owner;
        currentPageObj = page;
        if (CurrentNode < page.Children.Count) currentNodeObj = page.Children[CurrentNode];
    }

    private void OnScrolled(Vector2 position)
    {
        // A destroyed node, or one without a rectangle, is only looked up again here; the model
        // moves with the next call.
        if (currentPageObj is not { IsDestroyed: false } || currentNodeObj is not { IsDestroyed: false, Rect: { } node })
        {
            FindNode();
            return;
        }

        // The node's centre is projected to a world point at distance from the model's camera, and
        // offset is added in world space.
        if (modelObj is not null && modelObjCamera is not null) modelObj.WorldPosition = modelObjCamera.ToWorld(node.Area.Center, distance) + offset;
    }
}

using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets;

/// <summary>Shows the widgets below it: over the picture in canvas units, or as a thing of the scene.</summary>
public sealed class Canvas : Component
{
    /// <summary>Cameras and canvases are drawn by rising depth.</summary>
    public float depth;

    /// <summary>Stands in the scene, with its own size and pose, instead of filling the window.</summary>
    public bool inWorld;

    /// <summary>Its hidden widgets are painted with the scene too: they appear in the middle of a run, when nothing may take long.</summary>
    public bool preparesHidden;

    /// <summary>The button that the keys have chosen.</summary>
    internal SceneObject? chosen;

    private readonly CanvasOrder order;
    private readonly CanvasMesh mesh = new();
    private int displayVersion = -1;

    public Canvas() => order = new CanvasOrder(this);

    /// <summary>Whether something on the screen takes the pointer at this point: then it isn't meant for the scene behind.</summary>
    public static bool IsTaken(Vector2 point) => PointerSystem.Instance.HitAt(point) is not null;

    /// <summary>Everything to draw, anew only after a change. Only what draws calls this: nobody else needs letters and pictures.</summary>
    public CanvasMesh Paint()
    {
        mesh.Update(order);
        return mesh;
    }

    /// <summary>Has everything painted before the scene is shown; true once nothing is missing.</summary>
    public bool Prepare()
    {
        if (!Owner.ActiveInScene) return true;
        var isReady = !Paint().IsWaiting;
        if (!preparesHidden) return isReady;
        var all = new List<Graphic>();
        Owner.GetAllBelow(all);
        foreach (var graphic in all) isReady &= graphic.Prepare(PictureSheets.Instance);
        return isReady;
    }

    /// <summary>The topmost graphic that takes the pointer at this point, or null.</summary>
    public Graphic? HitAt(Vector2 point)
    {
        order.Update();
        var items = order.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            ref readonly var item = ref items[i];
            if (item.Graphic.takesPointer && item.Graphic.IsHit(point) && Mask.LetsThrough(item.Graphic, point)) return item.Graphic;
        }

        return null;
    }

    internal void Touch() => order.Touch();

    protected override void OnCreate() => Fit();

    protected override void OnActivate() => Fit();

    protected override void OnFrameBegin(in FrameTime time) => Fit();

    private void Fit()
    {
        if (inWorld || displayVersion == Display.Version) return;
        displayVersion = Display.Version;
        var rect = Owner.Rect ?? Owner.Add(new Rect());
        rect.Place = new Place(Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero, Display.CanvasSize);
        Touch();
    }
}

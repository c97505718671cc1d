namespace Tallowen.Engine.Widgets.Boards;

/// <summary>Lets a picture be dragged out of a list onto a board as a copy, and moved there. A drag to the side scrolls the list instead.</summary>
public sealed class DragItemHandler : Component, IDragBegin, IDrag, IDragEnd
{
    /// <summary>Degrees from straight up within which a drag takes the picture.</summary>
    public float angle = 60;

    /// <summary>Hands other drags on to the list around it.</summary>
    public bool isParentHasScrollRect;

    /// <summary>That list; the nearest one above when not set.</summary>
    public ScrollControl? scrollrect;

    /// <summary>Moves itself, not a copy.</summary>
    public bool dragSelf;
    public bool useCombiner;

    /// <summary>The board; the nearest one above when not set.</summary>
    public DragItemCombiner? combiner;

    /// <summary>Its size while it moves itself.</summary>
    public Vector3 dragScaleVector = Vector3.One;

    private SceneObject? draggingObject;
    private bool isDragSelf;

    private static bool IsPinching => Input.Touches.Count > 1;

    public void OnDragBegin(PointerEvent pointer)
    {
        if (IsPinching) return;
        if (isParentHasScrollRect) scrollrect ??= Owner.GetAbove<ScrollControl>();
        if (!isDragSelf && AngleFromUp(pointer.Position - pointer.PressPosition) < angle) isDragSelf = true;
        else if (isParentHasScrollRect) scrollrect?.OnDragBegin(pointer);
        if (!isDragSelf || Plane() is not { } plane) return;

        if (dragSelf)
        {
            draggingObject = Owner;
            Owner.Scale = dragScaleVector;
        }
        else
        {
            draggingObject = Copy(plane);
        }

        Place(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsPinching) return;
        if (isDragSelf) Place(pointer);
        else if (isParentHasScrollRect) scrollrect?.OnDrag(pointer);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (IsPinching) return;
        if (!isDragSelf)
        {
            if (isParentHasScrollRect) scrollrect?.OnDragEnd(pointer);
            return;
        }

        isDragSelf = false;
        if (draggingObject is not { IsDestroyed: false } item) return;
        draggingObject = null;
        if (!dragSelf)
        {
            SetFree(item);
            return;
        }

        item.Scale = Vector3.One;
        if (combiner?.stayItemCanvas is { } stay && !stay.Contains(pointer.Position)) item.WorldPosition = new Vector3(stay.Area.Center, item.WorldPosition.Z);
    }

    private static float AngleFromUp(Vector2 way) => MathF.Abs(MathF.Atan2(way.X, way.Y)) * Maths.ToDegrees;

    private SceneObject? Plane()
    {
        if (!useCombiner) return Owner.GetAbove<Canvas>()?.Owner;
        combiner ??= Owner.GetAbove<DragItemCombiner>();
        return combiner?.dragItemCanvas.Owner;
    }

    /// <summary>The same picture in its own size, on top of the plane.</summary>
    private SceneObject Copy(SceneObject plane)
    {
        var sprite = Owner.Get<ImageGraphic>()?.Sprite;
        var size = sprite?.Size ?? Owner.Rect!.Size;
        return plane.Hang(new SceneObject("DraggingObject")
        {
            Layer = Layers.Ui,
            Components = [new Rect { Place = Widgets.Place.Center(size.X, size.Y) }, new ImageGraphic { Sprite = sprite, takesPointer = false }],
        });
    }

    /// <summary>A copy that was let go lives on: it can be moved and zoomed.</summary>
    private void SetFree(SceneObject item)
    {
        item.Get<ImageGraphic>()!.takesPointer = true;
        item.Add(new DragItemHandler
        {
            angle = 360, dragSelf = true, useCombiner = combiner is not null,
            combiner = combiner, dragScaleVector = combiner?.dragScaleVector ?? Vector3.One,
        });
        if (combiner is null) return;
        item.Add(new ZoomItemHandler());
        combiner.Take(item);
    }

    private void Place(PointerEvent pointer)
    {
        if (draggingObject is not { IsDestroyed: false } item) return;
        if (combiner is not null)
        {
            if (!combiner.dragItemCanvas.Contains(pointer.Position)) return;
            if (combiner.trash?.Contains(pointer.Position) == true)
            {
                combiner.ThrowAway(item);
                return;
            }
        }

        item.WorldPosition = new Vector3(pointer.Position, item.WorldPosition.Z);
    }
}

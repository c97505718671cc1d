namespace Tallowen.Menus.Guide;

/// <summary>A widget that was lifted from its screen onto the guide's layer, and the place it goes back to.</summary>
internal sealed class LentWidget
{
    private readonly SceneObject item;
    private readonly Ref<SceneObject> home;
    private readonly int index;
    private readonly Vector3 position;
    private readonly Vector3 scale;
    private readonly Place place;

    /// <summary>Notes where the widget stands; who calls this lifts it next.</summary>
    public LentWidget(SceneObject item, SceneObject parent)
    {
        (this.item, home, index, position, scale) = (item, new(parent), item.Index, item.Position, item.Scale);
        place = item.Rect?.Place ?? default;
    }

    /// <summary>Its screen was closed or has ended.</summary>
    public bool IsOrphan => home.Value is not { ActiveInScene: true };

    /// <summary>Where it would be now: the menu may move below it.</summary>
    public Vector3 HomePosition => home.Value?.ToWorld(position) ?? item.WorldPosition;

    public SceneObject? Home => home.Value;

    public void PutBack()
    {
        if (home.Value is not { } parent)
        {
            item.Destroy();
            return;
        }

        item.SetParent(parent, keepWorldPose: false);
        item.Index = Math.Min(index, parent.Children.Count - 1);
        if (item.Rect is { } rect) rect.Place = place;
        else item.Position = position;
        (item.Scale, item.Rotation) = (scale, Quaternion.Identity);
    }
}

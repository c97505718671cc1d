namespace Tallowen.Engine.Widgets;

/// <summary>The rectangle of a widget: held to its parent's by a <see cref="Widgets.Place"/>, and right at once after any write.</summary>
public sealed class Rect : Component
{
    private Place place = Place.Center(100, 100);
    private Vector2 size;

    public Place Place
    {
        get => place;
        set
        {
            if (place == value) return;
            place = value;
            Owner?.MarkMoved();
        }
    }

    public Vector2 AnchoredPosition
    {
        get => place.Position;
        set => Place = place with { Position = value };
    }

    public Vector2 SizeDelta
    {
        get => place.Size;
        set => Place = place with { Size = value };
    }

    /// <summary>The lower left corner, counted from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => place.Position - (place.Size * place.Pivot);
        set
        {
            var step = value - OffsetMin;
            Place = place with { Size = place.Size - step, Position = place.Position + (step * (Vector2.One - place.Pivot)) };
        }
    }

    /// <summary>The upper right corner, counted from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => place.Position + (place.Size * (Vector2.One - place.Pivot));
        set
        {
            var step = value - OffsetMax;
            Place = place with { Size = place.Size + step, Position = place.Position + (step * place.Pivot) };
        }
    }

    public Vector2 AnchorMin
    {
        get => place.AnchorMin;
        set => Place = place with { AnchorMin = value };
    }

    public Vector2 AnchorMax
    {
        get => place.AnchorMax;
        set => Place = place with { AnchorMax = value };
    }

    public Vector2 Pivot
    {
        get => place.Pivot;
        set => Place = place with { Pivot = value };
    }

    public Vector3 LocalScale
    {
        get => Owner.Scale;
        set => Owner.Scale = value;
    }

    /// <summary>Width and height in the widget's own units, before any scale.</summary>
    public Vector2 Size
    {
        get
        {
            Owner.UpdatePose();
            return size;
        }
    }

    /// <summary>The rectangle around the pivot, in the widget's own units.</summary>
    public Area Local
    {
        get
        {
            var min = -place.Pivot * Size;
            return new Area(min.X, min.Y, size.X, size.Y);
        }
    }

    public Corners Corners
    {
        get
        {
            var local = Local;
            return new Corners(
                Owner.ToWorld(new Vector3(local.X, local.Y, 0)),
                Owner.ToWorld(new Vector3(local.X, local.Max.Y, 0)),
                Owner.ToWorld(new Vector3(local.Max, 0)),
                Owner.ToWorld(new Vector3(local.Max.X, local.Y, 0)));
        }
    }

    /// <summary>The upright rectangle around all corners, in canvas units.</summary>
    public Area Area
    {
        get
        {
            var (a, b, c, d) = Corners;
            var min = Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d));
            var max = Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d));
            return new Area(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    /// <summary>Whether a point of the canvas lies inside, also when the widget is turned.</summary>
    public bool Contains(Vector2 point)
    {
        var local = Owner.ToLocal(new Vector3(point, Owner.WorldPosition.Z));
        return Local.Contains(new Vector2(local.X, local.Y));
    }

    /// <summary>The canvas that drew it last.</summary>
    internal Canvas? Canvas { get; set; }

    /// <summary>Gives the widget this size, whatever its anchors.</summary>
    public void Resize(Vector2 wanted) => SizeDelta += wanted - Size;

    /// <summary>Works out the size and returns where the pivot lies, seen from the parent's pivot.</summary>
    internal Vector2 Solve()
    {
        var (room, corner) = Owner.Parent?.Rect is { } above ? (above.size, -above.place.Pivot * above.size) : default;
        size = (room * (place.AnchorMax - place.AnchorMin)) + place.Size;
        return corner + (room * (place.AnchorMin + ((place.AnchorMax - place.AnchorMin) * place.Pivot))) + place.Position;
    }
}

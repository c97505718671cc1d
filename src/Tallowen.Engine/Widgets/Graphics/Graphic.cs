using Tallowen.Engine.Widgets.Rendering;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>What can be seen of a widget.</summary>
public abstract class Graphic : Component
{
    /// <summary>Stops clicks and drags; without it they go to what lies below.</summary>
    public bool takesPointer = true;

    private readonly GraphicMesh mesh = new();
    private Color color = Color.White;
    private bool isBuilt;
    private bool hasRim;
    private int builtFor = -1;
    private Vector2 builtSize;

    public Color Color
    {
        get => color;
        set => Change(ref color, value);
    }

    public Rect Rect => Owner.Rect ?? Owner.Add(new Rect());

    /// <summary>Wholly outside its <see cref="Mask"/>.</summary>
    public bool IsClipped => Mask.Hides(this);

    /// <summary>The canvas that drew it last.</summary>
    internal Canvas? Canvas { get; set; }

    /// <summary>Asks for a new mesh the next time the canvas is drawn.</summary>
    public void Redraw()
    {
        isBuilt = false;
        Canvas?.Touch();
    }

    /// <summary>Builds the mesh anew in the drawing that goes on now.</summary>
    internal void Forget() => isBuilt = false;

    /// <summary>Has painted what it shows, or soon will show; true once that is ready.</summary>
    internal virtual bool Prepare(PictureSheets sheets) => !Mesh(sheets).IsWaiting;

    internal bool IsHit(Vector2 point) => Rect.Contains(point);

    internal GraphicMesh Mesh(PictureSheets sheets, bool hasRim = false)
    {
        var size = Rect.Size;
        if (isBuilt && this.hasRim == hasRim && builtFor == sheets.Version && builtSize == size) return mesh;
        (isBuilt, this.hasRim, builtFor, builtSize) = (true, hasRim, sheets.Version, size);
        mesh.Begin(sheets, color);
        try
        {
            if (hasRim) BuildWithRim(mesh);
            else BuildMesh(mesh);
        }
        catch (Exception exception) when (Faults.Report(exception, this, nameof(BuildMesh)))
        {
        }

        if (mesh.IsWaiting) isBuilt = false;
        return mesh;
    }

    /// <summary>Stores a value that is drawn, and draws anew only when it differs; tells whether it does.</summary>
    protected bool Change<T>(ref T storage, T value)
    {
        if (EqualityComparer<T>.Default.Equals(storage, value)) return false;
        storage = value;
        Redraw();
        return true;
    }

    /// <summary>Lays out what is drawn, around the pivot and in the widget's own units. Headless nobody calls it.</summary>
    protected abstract void BuildMesh(GraphicMesh mesh);

    /// <summary>The same with a bright line around it.</summary>
    private protected virtual void BuildWithRim(GraphicMesh mesh)
    {
        BuildMesh(mesh);
        Plate.DrawRim(mesh, Rect.Local, radius: 30);
    }

    protected override void OnCreate() => _ = Rect;

    protected override void OnActivate() => (Canvas = Owner.GetAbove<Canvas>())?.Touch();

    protected override void OnDeactivate() => Canvas?.Touch();
}

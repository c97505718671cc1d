namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>The visible graphics of a canvas from back to front, for drawing and for the pointer.</summary>
internal sealed class CanvasOrder(Canvas canvas)
{
    // How far a button with its rim may reach over the edge of a list.
    private const float Reach = 30;

    // What shows a button covers at least this share of it; the rest are signs on it.
    private const float ShareOfButton = 0.4f;

    private CanvasItem[] items = new CanvasItem[64];
    private int count;
    private bool hasChanged = true;
    private bool isMoving;
    private bool hasSorting;

    // The next plate or picture that is as large gets the rim; 0 while none is wanted.
    private float rimSize;
    private int childrenVersion = -1;
    private long movedAt = -1;
    private Matrix4x4 toCanvas = Matrix4x4.Identity;

    public ReadOnlySpan<CanvasItem> Items => items.AsSpan(0, count);

    public int Version { get; private set; }

    public void Touch() => hasChanged = true;

    public void Update()
    {
        var root = canvas.Owner;
        if (!hasChanged && childrenVersion == root.ChildrenVersion && !(isMoving && movedAt != Clock.Frame)) return;
        (hasChanged, isMoving, hasSorting, childrenVersion, movedAt) = (false, false, false, root.ChildrenVersion, Clock.Frame);
        Array.Clear(items, 0, count);
        count = 0;
        toCanvas = Matrix4x4.Identity;
        if (canvas.inWorld) Matrix4x4.Invert(root.WorldMatrix, out toCanvas);
        if (root.ActiveInScene) Add(root, new State { Look = Matrix3x2.Identity, Clip = Area.Everywhere, Tint = Color.White });
        if (hasSorting) Sort();
        Version++;
    }

    private static Area Cut(Area clip, SceneObject owner, in Matrix3x2 at)
    {
        if (owner.Rect is not { } rect) return clip;
        var local = rect.Local;
        var a = Vector2.Transform(local.Min, at);
        var b = Vector2.Transform(local.Max, at);
        return clip.Cut(Area.Between(Vector2.Min(a, b), Vector2.Max(a, b)));
    }

    /// <summary>From the widget's own units to those of the canvas.</summary>
    private Matrix3x2 PoseOf(SceneObject owner)
    {
        if (!canvas.inWorld && owner.WorldRotation.IsIdentity)
        {
            var (position, scale) = (owner.WorldPosition, owner.WorldScale);
            return new Matrix3x2(scale.X, 0, 0, scale.Y, position.X, position.Y);
        }

        var pose = owner.WorldMatrix * toCanvas;
        return new Matrix3x2(pose.M11, pose.M12, pose.M21, pose.M22, pose.M41, pose.M42);
    }

    private void Add(SceneObject owner, State state)
    {
        // Reading the pose also makes sure that the canvas hears of the next move.
        var pose = PoseOf(owner);
        if (owner.Rect is { } rect) rect.Canvas = canvas;
        state.Sorting += owner.Sorting;
        hasSorting |= owner.Sorting != 0;

        Graphic? graphic = null;
        Selectable? selectable = null;
        var cuts = false;
        foreach (var component in owner.ComponentList)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case Graphic found: graphic = found; break;
                case Selectable found: selectable = found; break;
                case Mask: cuts = true; break;
                case Group group:
                    state.Tint = state.Tint with { A = state.Tint.A * group.Alpha };
                    state.IsOff |= !group.Interactable;
                    break;
                case Motion motion:
                    var step = Matrix3x2.Identity;
                    isMoving |= motion.Apply(ref step, ref state.Tint);
                    state.Look = step * state.Look;
                    break;
            }
        }

        if (state.Tint.A <= 0.002f) return;
        var isChosen = selectable is { IsAimedAt: true } && owner.Rect!.Size.X < SelectableLook.Widest;
        if (isChosen)
        {
            state.Clip = state.Clip.Grow(Reach);
            rimSize = ShareOfButton * SizeOf(owner);
        }

        var below = state;
        if (selectable is not null) isMoving |= SelectableLook.Apply(selectable, ref state, ref below);
        var at = pose * state.Look;
        var own = count;
        if (graphic is not null) Add(new CanvasItem(graphic, at, state.Clip, state.Tint, state.Sorting, TakesRim(graphic)));
        if (cuts) below.Clip = Cut(state.Clip, owner, at);
        var chosen = default(SceneObject);
        foreach (var child in owner.ChildList)
        {
            if (!child.ActiveInScene || child.Get<Canvas>() is not null) continue;
            if (child == canvas.chosen)
            {
                chosen = child;
                continue;
            }

            // Buttons beside the chosen one would lie over its rim.
            if (chosen is not null && child.Get<Selectable>() is null)
            {
                Add(chosen, below);
                chosen = null;
            }

            Add(child, below);
        }

        if (chosen is not null) Add(chosen, below);
        if (!isChosen || rimSize == 0) return;

        // It shows nothing itself, and only lies over what can be pressed.
        rimSize = 0;
        if (graphic is not null) items[own] = items[own] with { HasRim = true };
    }

    private static float SizeOf(SceneObject owner) => owner.Rect is { Size: var size } ? size.X * size.Y : 0;

    private bool TakesRim(Graphic graphic)
    {
        if (rimSize == 0 || graphic is not (PlateGraphic or ImageGraphic { Sprite: not null }) || SizeOf(graphic.Owner) < rimSize) return false;
        rimSize = 0;
        return true;
    }

    private void Add(in CanvasItem item)
    {
        if (count == items.Length) Array.Resize(ref items, count * 2);
        items[count++] = item;
        item.Graphic.Canvas = canvas;
    }

    private void Sort()
    {
        for (var i = 1; i < count; i++)
        {
            var item = items[i];
            var place = i;
            for (; place > 0 && items[place - 1].Sorting > item.Sorting; place--) items[place] = items[place - 1];
            items[place] = item;
        }
    }

    /// <summary>What all parents together do to a widget.</summary>
    internal struct State
    {
        public Matrix3x2 Look;
        public Area Clip;
        public Color Tint;
        public int Sorting;
        public bool IsOff;
    }
}

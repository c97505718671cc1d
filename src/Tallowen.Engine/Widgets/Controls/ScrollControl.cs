namespace Tallowen.Engine.Widgets.Controls;

/// <summary>Moves long content behind a viewport: by dragging, with the wheel, gliding on and springing back at its ends.</summary>
public class ScrollControl : Component, IPointerDown, IDragBegin, IDrag, IDragEnd, IValueControl<Vector2>
{
    private const float SpringBack = 0.1f;
    private const float GlideLeft = 0.135f;
    private const float Still = 1;

    public bool horizontal;
    public bool vertical = true;

    /// <summary>Off, the ends are hard.</summary>
    public bool elastic = true;

    public ScrollbarControl? horizontalBar;
    public ScrollbarControl? verticalBar;

    private bool isDragging;
    private bool isTelling;
    private Vector2 lastContent;
    private Vector2 lastViewport;
    private Vector2 lastPosition;

    /// <summary>Told with the new <see cref="NormalizedPosition"/>: for drags, glide and code, and when content or viewport has a new size.</summary>
    public event Action<Vector2>? Changed;

    public Rect Content { get; set; } = null!;

    public Rect Viewport { get; set; } = null!;

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>0, 0 shows the lower left end of the content, 1 the right and the top.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            var hidden = Hidden;
            var corner = ContentCorner;
            return new Vector2(Share(corner.X, hidden.X, 0), Share(corner.Y, hidden.Y, 1));

            static float Share(float corner, float hidden, float whenAllFits) => hidden <= 0.01f ? whenAllFits : -corner / hidden;
        }

        set
        {
            var hidden = Vector2.Max(Hidden, Vector2.Zero);
            var wanted = -hidden * value;
            var step = wanted - ContentCorner;
            if (hidden.X <= 0) step.X = 0;
            if (hidden.Y <= 0) step.Y = 0;
            Move(step);
            Tell();
        }
    }

    public float VerticalNormalizedPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = NormalizedPosition with { Y = value };
    }

    /// <summary>What of the content the viewport can't show.</summary>
    private Vector2 Hidden => (Content.Size * new Vector2(Content.LocalScale.X, Content.LocalScale.Y)) - Viewport.Size;

    /// <summary>The content's lower left corner, seen from the viewport's.</summary>
    private Vector2 ContentCorner
    {
        get
        {
            var position = Content.Owner.Position;
            var corner = new Vector2(position.X, position.Y) - (Content.Pivot * Content.Size * new Vector2(Content.LocalScale.X, Content.LocalScale.Y));
            return corner + (Viewport.Pivot * Viewport.Size);
        }
    }

    /// <summary>Tells all listeners where it is, changed or not.</summary>
    public void Refresh() => Tell(always: true);

    public void StopMovement() => Velocity = Vector2.Zero;

    public virtual void OnPointerDown(PointerEvent pointer) => Velocity = Vector2.Zero;

    public virtual void OnDragBegin(PointerEvent pointer)
    {
        isDragging = true;
        Velocity = Vector2.Zero;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!isDragging) return;
        var step = Allowed(pointer.Delta);
        var beyond = Beyond();
        if (elastic) step *= Slower(beyond, Viewport.Size);
        Move(step);
        if (!elastic) Move(-Beyond());
        Velocity = Vector2.Lerp(Velocity, Allowed(pointer.Delta) / Clock.RealDelta, 0.4f);
        Tell();
    }

    public virtual void OnDragEnd(PointerEvent pointer) => isDragging = false;

    /// <summary>Turns of the wheel, up is positive.</summary>
    public void Scroll(float wheel)
    {
        const float Step = 120;
        Velocity = Vector2.Zero;
        Move(vertical ? new Vector2(0, -wheel * Step) : new Vector2(wheel * Step, 0));
        Move(-Beyond());
        Tell();
    }

    /// <summary>The place itself while it is in view, or else the one at the edge where it would come in.</summary>
    internal Vector2 Nearest(Vector2 place)
    {
        var view = Viewport.Area;
        return Vector2.Clamp(place, view.Min + Vector2.One, view.Max - Vector2.One);
    }

    /// <summary>Moves no farther than it takes to show all of that area.</summary>
    internal void Reveal(Area area)
    {
        var (view, canvasScale) = (Viewport.Area, Viewport.Area.Size / Viewport.Size);
        var step = Allowed((Vector2.Max(view.Min - area.Min, Vector2.Zero) + Vector2.Min(view.Max - area.Max, Vector2.Zero)) / canvasScale);
        if (step == Vector2.Zero) return;
        Velocity = Vector2.Zero;
        Move(step);
        Move(-Beyond());
        Tell();
    }

    internal override void OnAnimate(in FrameTime time)
    {
        if (!isDragging) Glide(time.RealDelta);
        // Code may move the content itself.
        Tell();
        if (Content.Size != lastContent || Viewport.Size != lastViewport)
        {
            (lastContent, lastViewport) = (Content.Size, Viewport.Size);
            if (!elastic || Velocity == Vector2.Zero) Move(-Beyond());
            Tell(always: true);
        }
    }

    protected override void OnCreate()
    {
        Viewport ??= Owner.Rect!;
        if (verticalBar is not null) verticalBar.Changed += value => MoveByBar(NormalizedPosition with { Y = value });
        if (horizontalBar is not null) horizontalBar.Changed += value => MoveByBar(NormalizedPosition with { X = value });
    }

    protected override void OnDeactivate()
    {
        isDragging = false;
        Velocity = Vector2.Zero;
    }

    private static Vector2 Slower(Vector2 beyond, Vector2 size) =>
        new(1 / (1 + (MathF.Abs(beyond.X) * 6 / MathF.Max(1, size.X))), 1 / (1 + (MathF.Abs(beyond.Y) * 6 / MathF.Max(1, size.Y))));

    private void MoveByBar(Vector2 position)
    {
        if (!isTelling) NormalizedPosition = position;
    }

    private Vector2 Allowed(Vector2 step) => new(horizontal ? step.X : 0, vertical ? step.Y : 0);

    private void Move(Vector2 step)
    {
        if (step != Vector2.Zero) Content.AnchoredPosition += step;
    }

    /// <summary>How far the content has left its place: what shows is empty there.</summary>
    private Vector2 Beyond()
    {
        var hidden = Hidden;
        var corner = ContentCorner;
        return Allowed(new Vector2(Over(corner.X, hidden.X, fromEnd: false), Over(corner.Y, hidden.Y, fromEnd: true)));

        // What fits as a whole rests at the left and at the top.
        static float Over(float corner, float hidden, bool fromEnd)
        {
            if (hidden <= 0) return fromEnd ? corner + hidden : corner;
            return corner > 0 ? corner : corner < -hidden ? corner + hidden : 0;
        }
    }

    private void Glide(float seconds)
    {
        var beyond = Beyond();
        if (Velocity == Vector2.Zero && beyond == Vector2.Zero) return;
        if (beyond != Vector2.Zero)
        {
            // Springs back to the end; gliding past it is braked hard.
            Velocity *= MathF.Pow(1E-4f, seconds / SpringBack);
            var back = beyond * MathF.Min(1, seconds / SpringBack * 1.6f);
            if (beyond.LengthSquared() < 0.25f) back = beyond;
            Move((Velocity * seconds) - back);
        }
        else
        {
            Velocity *= MathF.Pow(GlideLeft, seconds);
            Move(Velocity * seconds);
        }

        if (Velocity.LengthSquared() < Still) Velocity = Vector2.Zero;
        if (!elastic) Move(-Beyond());
        Tell();
    }

    private void Tell(bool always = false)
    {
        var position = NormalizedPosition;
        if (!always && position == lastPosition) return;
        lastPosition = position;
        isTelling = true;
        ShowBar(verticalBar, position.Y, Viewport.Size.Y, Content.Size.Y);
        ShowBar(horizontalBar, position.X, Viewport.Size.X, Content.Size.X);
        isTelling = false;
        Changed?.Invoke(position);

        static void ShowBar(ScrollbarControl? bar, float value, float shown, float whole)
        {
            if (bar is null) return;
            bar.Size = whole <= 0 ? 1 : shown / whole;
            bar.Value = value;
        }
    }
}

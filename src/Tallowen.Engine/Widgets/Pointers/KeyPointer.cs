namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>Leads from button to button with the arrow keys or Tab and presses the one with the bright rim, for players without a mouse at hand.</summary>
public sealed class KeyPointer : Component
{
    /// <summary>How much farther something seems that lies aside of the way.</summary>
    private const float Aside = 2.5f;

    /// <summary>Seconds that a key is left alone at least when each press is meant: a hammered one is down again sooner.</summary>
    private const double Breath = 0.2;

    private static readonly (Key Key, Vector2 Way)[] Arrows = [(Key.Left, new(-1, 0)), (Key.Right, new(1, 0)), (Key.Up, new(0, 1)), (Key.Down, new(0, -1))];

    /// <summary>Tells which buttons cost something.</summary>
    public Func<SceneObject, bool> isOffer = static _ => false;

    /// <summary>Tells which buttons cost what comes back by itself: clicks there are always meant, hammered keys aren't.</summary>
    public Func<SceneObject, bool> isStake = static _ => false;

    private readonly List<Selectable> all = [];
    private readonly List<KeyStart> starts = [];
    private readonly List<IPointerClick> takers = [];
    private Ref<Selectable> aimed;

    // What he has paid for with a key: as long as it stands there he may do so again at once.
    private Ref<Selectable> taken;
    private Vector2 lastPointer;

    // Clicks ask it too.
    protected override void OnCreate() => ClickGuard.Instance.isOffer = isOffer;

    protected override void OnUpdate(in FrameTime time)
    {
        var pointers = PointerSystem.Instance;
        if (pointers.Focus.Value is not null || ClickGuard.Instance.IsStartled) return;
        if (Input.Pointer != lastPointer || Input.Touches.Count > 0 || Input.Wheel != 0 || aimed.Value is { } last && !(last.IsAimedAt && CanReach(last)))
            Aim(null);
        if (taken.Value is { } offer && !CanReach(offer)) taken = default;
        lastPointer = Input.Pointer;
        foreach (var (key, way) in Arrows)
            if (Input.WasPressed(key)) Aim(Next(way) ?? aimed.Value);
        if (Input.WasPressed(Key.Tab)) Aim(NextInOrder());
        if (!(Input.WasPressed(Key.Enter) || Input.WasPressed(Key.Space)) || (aimed.Value ?? First()) is not { } target) return;
        var rest = isOffer(target.Owner) ? ClickGuard.Rest : isStake(target.Owner) ? Breath : 0;
        if (rest > 0)
        {
            // Who hammers either key means something else.
            if (taken.Value != target && Math.Min(Input.RestOf(Key.Enter), Input.RestOf(Key.Space)) < rest) return;
            taken = target;
        }

        Press(target);
    }

    protected override void OnDeactivate()
    {
        Aim(null);
        taken = default;
    }

    private static Vector2 PlaceOf(Selectable widget) => widget.Owner.Rect!.Area.Center;

    /// <summary>It can be seen, used and clicked: nothing lies over its middle.</summary>
    private static bool CanReach(Selectable widget) => CanUse(widget) && PointerSystem.Instance.HitAt(PlaceOf(widget))?.Owner.GetAbove<Selectable>() == widget;

    private static bool CanUse(Selectable widget) => widget is ButtonControl or ToggleControl && widget.CanUse && widget.Owner.Rect is not null;

    /// <summary>It waits beyond the edge of a list, and nothing lies over that edge.</summary>
    private static bool CanScrollTo(Selectable widget, ScrollControl scroll) =>
        CanUse(widget) && widget.Owner.GetAbove<ScrollControl>() == scroll && scroll.Nearest(PlaceOf(widget)) is var edge && edge != PlaceOf(widget)
        && PointerSystem.Instance.HitAt(edge)?.Owner.GetAbove<ScrollControl>() == scroll;

    /// <summary>Whoever would hear a click there hears this one.</summary>
    private void Press(Selectable target)
    {
        var place = PlaceOf(target);
        takers.Clear();
        target.Owner.GetAll(takers);
        foreach (var taker in takers) taker.OnPointerClick(new() { Position = place, PressPosition = place, ClickCount = 1, Target = target.Owner });
    }

    private void Aim(Selectable? next)
    {
        if (aimed.Value == next) return;
        aimed.Value?.AimAt(false);
        aimed = next;
        if (next is null) return;
        next.Owner.GetAbove<ScrollControl>()?.Reveal(next.Owner.Rect!.Area);
        next.AimAt(true);
    }

    /// <summary>The golden button of what lies on top, once the player has seen it.</summary>
    private Selectable? First()
    {
        starts.Clear();
        Scene.FindAll(starts);
        foreach (var start in starts)
            if (start.IsReady && start.Owner.Get<Selectable>() is { } widget && CanReach(widget)) return widget;
        return null;
    }

    private Selectable? Next(Vector2 way)
    {
        Collect();
        if (aimed.Value is not { } from) return First() ?? all.MinBy(static widget => Vector2.DistanceSquared(PlaceOf(widget), new(1500, 200)));
        var (start, best, shortest) = (PlaceOf(from), default(Selectable), float.PositiveInfinity);
        foreach (var widget in all)
        {
            var step = PlaceOf(widget) - start;
            var ahead = Vector2.Dot(step, way);
            if (widget == from || ahead < 1) continue;
            var length = ahead + (Aside * (step - (way * ahead)).Length());
            if (length < shortest) (best, shortest) = (widget, length);
        }

        return best;
    }

    private Selectable? NextInOrder()
    {
        Collect();
        return all.Count == 0 ? null : all[(aimed.Value is { } from ? all.IndexOf(from) + 1 : 0) % all.Count];
    }

    /// <summary>What is in view, and the rest of the list that the keys are in.</summary>
    private void Collect()
    {
        all.Clear();
        Scene.FindAll(all);
        var list = aimed.Value?.Owner.GetAbove<ScrollControl>();
        all.RemoveAll(widget => !CanReach(widget) && (list is null || !CanScrollTo(widget, list)));
    }
}

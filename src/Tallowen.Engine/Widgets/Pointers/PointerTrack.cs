/*
 * Turns the phases of one touch into calls on components. Press walks up from the target and picks
 * separate receivers for down, click and drag, which may be three different objects. Move starts
 * the drag once the pointer is far enough away, and Release ends with either a drag end or a
 * click, not both. Release and Forget both empty the receivers, so a later Move does nothing until
 * the next Press.
 */
using Tallowen.Engine.Objects;

namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>One pointer from press to release: who was pressed, who is dragged.</summary>
internal sealed class PointerTrack(int id)
{
    // Closer than this in canvas units it is still a click.
    private const float DragStart = 12;
    /// <summary>
    /// Measured from one press to the next, not from the release.
    /// </summary>
    private const double DoubleClick = 0.35;

    /// <summary>
    /// Reused for each call: Target and PressPosition last from press to release, and ClickCount is
    /// read again by the next press.
    /// </summary>
    private readonly PointerEvent pointer = new() { Id = id };
    private Ref<SceneObject> pressed;
    private Ref<SceneObject> clicked;
    private Ref<SceneObject> dragged;
    private Ref<SceneObject> lastClicked;
    private double lastPress = -1;
    private bool isDragging;

    public SceneObject? Target => pointer.Target;

    public void Press(in Touch touch, SceneObject? target, double now)
    {
        Forget();
        Take(touch);
        pointer.PressPosition = touch.Position;
        pointer.Target = target;
        clicked = TakerAbove<IPointerClick>(target);
        // Presses at 1.0, 1.2 and 1.4 that each click the same object count 1, 2, 3; one at 2.0
        // starts again at 1.
        pointer.ClickCount = now - lastPress < DoubleClick && clicked.Value is not null && clicked == lastClicked ? pointer.ClickCount + 1 : 1;
        lastPress = now;

        dragged = DraggedAbove(target);
        dragged.Value?.Get<ScrollControl>()?.StopMovement();
        // Chosen after the drag receiver, so that a down handler which rearranges parents can't
        // change who is dragged.
        pressed = TakerAbove<IPointerDown>(target);
        Send<IPointerDown>(pressed, "OnPointerDown", static (taker, e) => taker.OnPointerDown(e));
    }

    public void Move(in Touch touch)
    {
        Take(touch);
        if (!isDragging)
        {
            // Measured straight from the press point: (6, 8) away is 10 and still a click, (9, 12)
            // is 15 and starts the drag.
            if (dragged.Value is null || Vector2.Distance(touch.Position, pointer.PressPosition) < DragStart) return;
            BeginDrag();
        }

        // The first OnDrag carries only this frame's Delta, not the whole way since the press; a
        // resting finger sends none.
        if (touch.Delta != Vector2.Zero) Send<IDrag>(dragged, "OnDrag", static (taker, e) => taker.OnDrag(e));
    }

    public void Release(in Touch touch, SceneObject? under)
    {
        Take(touch);
        // Sends nothing if BeginDrag has already sent the up and emptied the field.
        Send<IPointerUp>(pressed, "OnPointerUp", static (taker, e) => taker.OnPointerUp(e));
        if (isDragging) Send<IDragEnd>(dragged, "OnDragEnd", static (taker, e) => taker.OnDragEnd(e));
        else if (clicked.Value is { } taker && TakerAbove<IPointerClick>(under) == taker)
        {
            lastClicked = taker;
            Send<IPointerClick>(clicked, "OnPointerClick", static (heard, e) => heard.OnPointerClick(e));
        }

        (pressed, clicked, dragged, isDragging) = (default, default, default, false);
    }

    /// <summary>Ends it without telling anybody; what looks pressed is let go.</summary>
    public void Forget()
    {
        pressed.Value?.Get<Selectable>()?.LetGo();
        (pressed, clicked, dragged, isDragging) = (default, default, default, false);
    }

    /// <summary>
    /// Returns the object rather than the component, because Send then tells each active component
    /// of type T on it.
    /// </summary>
    private static SceneObject? TakerAbove<T>(SceneObject? at)
        where T : class
    {
        for (; at is not null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is T && component.IsActive) return at;
        return null;
    }

    /// <summary>
    /// One of the three interfaces is enough to take the drag; Send passes over those the object
    /// lacks.
    /// </summary>
    private static SceneObject? DraggedAbove(SceneObject? at)
    {
        for (; at is not null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is IDrag or IDragBegin or IDragEnd && component.IsActive) return at;
        return null;
    }

    private void BeginDrag()
    {
        isDragging = true;
        if (pressed.Value is { } held && held != dragged.Value)
        {
            // The list under a button is dragged: the button is let go and won't be clicked.
            Send<IPointerUp>(pressed, "OnPointerUp", static (taker, e) => taker.OnPointerUp(e));
            pressed = default;
        }

        Send<IDragBegin>(dragged, "OnDragBegin", static (taker, e) => taker.OnDragBegin(e));
    }

    private void Take(in Touch touch)
    {
        pointer.Position = touch.Position;
        pointer.Delta = touch.Delta;
    }

    private void Send<T>(Ref<SceneObject> target, string callback, Action<T, PointerEvent> tell)
        where T : class
    {
        if (target.Value is not { } owner) return;
        // Goes by index and reads Count anew each round, so a handler may add or remove components
        // without breaking an enumerator.
        for (var i = 0; i < owner.ComponentList.Count; i++)
        {
            var component = owner.ComponentList[i];
            if (component is not T taker || !component.IsActive) continue;
            try
            {
                tell(taker, pointer);
            }
            catch (Exception exception) when (Faults.Report(exception, component, callback))
            {
            }
        }
    }
}

/*
 * Keeps a row of arrows in step with the answers to it. CreateHintItems lays out the row and
 * queues its arrows, and each SetHintItemState takes one from the front, colours it and marks the
 * next as due. EnableCounterHint shows or hides everything at once, while HideLater starts a
 * countdown that OnUpdate finishes. Both ways of hiding empty the queue but keep the arrows for
 * the next row.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Combat.Counter;

/// <summary>Shows the swipes that an opponent asks for, how they were answered and the time that is left.</summary>
public sealed class CounterHintController : Component
{
    /// <summary>All of it.</summary>
    public required SceneObject renderRoot;
    public required SceneObject hintParent;
    public Template hintItem = CounterPart.Arrow;
    public required SceneObject perfectHint;
    public required SceneObject failHint;
    public BarControl? downCountFill;

    /// <summary>Seconds from the end of a row until it is hidden.</summary>
    public float delayDisableTime = 1;

    /// <summary>From arrow to arrow.</summary>
    public float pitch = 150;

    /// <summary>
    /// Arrows without an answer, in order; the front one is due.
    /// </summary>
    private readonly Queue<CounterHintItem> hintInstanceQueue = new();
    /// <summary>
    /// Arrows made so far. It grows to the longest row and is reused, so an arrow's index is its
    /// place in the row.
    /// </summary>
    private readonly List<SceneObject> instanceContainer = [];
    private bool disableFlag;
    private float timer;

    public enum HintState
    {
        Normal,
        Correct,
        Error,
    }

    public static CounterHintController? Instance => Scene.Find<CounterHintController>();

    /// <summary>Shows or hides it at once; without force it is hidden a little later.</summary>
    public void EnableCounterHint(bool flag, bool force)
    {
        if (!flag && !force)
        {
            HideLater();
            return;
        }

        // Calls off a delayed hide, which would otherwise close the row just opened.
        disableFlag = false;
        Clear();
        renderRoot.Active = flag;
        perfectHint.Active = failHint.Active = false;
    }

    public void HideLater() => (disableFlag, timer) = (true, 0);

    public void CreateHintItems(Queue<VirtualButton> wanted)
    {
        Clear();
        // Centres the row on its parent: three arrows at a pitch of 150 stand at -150, 0 and 150,
        // four start at -225.
        var at = (1 - wanted.Count) * pitch / 2;
        while (instanceContainer.Count < wanted.Count) instanceContainer.Add(hintItem.Make(parent: hintParent));
        foreach (var swipe in wanted)
        {
            // The queue was emptied above and grows by one each turn, so its count is the index of
            // this arrow.
            var shown = instanceContainer[hintInstanceQueue.Count];
            shown.Rect!.AnchoredPosition = new(at, 0);
            at += pitch;
            shown.Active = true;
            var item = shown.Get<CounterHintItem>()!;
            item.rotationItem.Angles = new(0, 0, swipe switch
            {
                VirtualButton.Down => 180,
                VirtualButton.Left => 90,
                VirtualButton.Right => -90,
                _ => 0,
            });
            item.Show(HintState.Normal);
            hintInstanceQueue.Enqueue(item);
        }

        ShowDue();
    }

    /// <summary>Colours the next arrow that has no answer.</summary>
    public void SetHintItemState(HintState state)
    {
        // An answer beyond the end of the row changes nothing.
        if (!hintInstanceQueue.TryDequeue(out var item)) return;
        item.Show(state);
        // After an error no further arrow is marked, though the rest stay queued until the row is
        // cleared.
        if (state != HintState.Error) ShowDue();
    }

    public void OnFillProgress(float normalizedTime)
    {
        if (downCountFill is not null) downCountFill.Value = normalizedTime;
    }

    public void SetEnablePerfect(bool perfect) => (perfectHint.Active, failHint.Active) = (perfect, !perfect);

    protected override void OnUpdate(in FrameTime time)
    {
        if (!disableFlag) return;
        timer += time.Delta;
        if (timer <= delayDisableTime) return;
        (timer, disableFlag) = (0, false);
        renderRoot.Active = perfectHint.Active = failHint.Active = false;
        Clear();
    }

    private void ShowDue()
    {
        if (hintInstanceQueue.TryPeek(out var due)) due.SetDue(true);
    }

    private void Clear()
    {
        foreach (var instance in instanceContainer) instance.Active = false;
        hintInstanceQueue.Clear();
    }
}

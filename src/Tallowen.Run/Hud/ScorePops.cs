/*
 * Maps the items of ScoreAddController onto a fixed row of child objects, the first item onto the
 * first child, anew in each frame. OnCreate wraps each child in a Pop, and OnUpdate hands each Pop
 * its item or null. A Pop rewrites icon and text only when its item's content has changed, but
 * computes place and opacity from the item's timer each time. Items beyond the number of children
 * are not shown.
 */
namespace Tallowen.Run.Hud;

/// <summary>Shows the gains beside the road with the panels below it: they jump when they grow, and fade.</summary>
public sealed class ScorePops : Component
{
    /// <summary>Room that each needs, in canvas units.</summary>
    internal const float Height = 70;

    private const float Fade = 0.4f;
    private const float Jump = 24;

    /// <summary>Share of the way that is left after a frame.</summary>
    private const float Lag = 0.8f;

    private Pop[] pops = [];

    protected override void OnCreate() => pops = [.. Owner.Children.Select(static pop => new Pop(pop))];

    protected override void OnUpdate(in FrameTime time)
    {
        if (ScoreAddController.Instance is not { ScoreAddItemlist: var items } gains) return;
        for (var i = 0; i < pops.Length; i++) pops[i].Show(i < items.Count ? items[i] : null, gains.itemDuration);
    }

    private sealed class Pop(SceneObject owner)
    {
        private readonly Group group = owner.Get<Group>()!;
        private readonly ImageGraphic icon = owner.Find("Icon")!.Get<ImageGraphic>()!;
        private readonly TextGraphic score = owner.Find("Score")!.Get<TextGraphic>()!;

        /// <summary>
        /// What was written last. It is compared with the item in each frame, so that sprite and
        /// text are only touched after a change.
        /// </summary>
        private (ScoreAddItem? Item, string Icon, int Score, string Extra) shown;

        public void Show(ScoreAddItem? item, float duration)
        {
            if (item is null)
            {
                // Switched off once, on the change from an item to none; a child that has shown
                // nothing yet keeps the state it came with.
                if (shown.Item is not null) owner.Active = false;
                shown = default;
                return;
            }

            if (shown != (item, item.IconName, item.Score, item.ScoreExtra)) Fill(item);
            // Computed from the item's age, not summed up, so the path doesn't depend on the frame
            // rate: 24 units at age 0, 19.2 after one nominal frame, 15.36 after two. A timer set
            // back to the full duration makes it jump again.
            var lift = Jump * MathF.Pow(Lag, (duration - item.timer) * Clock.FramesPerSecond);
            owner.Rect!.AnchoredPosition = item.ItemOffsetMin + new Vector2(0, lift);
            // Opaque until 0.4 seconds are left; at 0.2 it is half seen.
            group.Alpha = Maths.Clamp01(item.timer / Fade);
        }

        private void Fill(ScoreAddItem item)
        {
            shown = (item, item.IconName, item.Score, item.ScoreExtra);
            owner.Active = true;
            icon.Sprite = Sprite.Find(item.IconName);

            // A word without a number stands alone.
            icon.Rect.SizeDelta = item.EnableIcon ? new(66) : new(190, 90);
            if (item.EnableIcon) score.Write($"+{item.Score}{item.ScoreExtra}");
            else score.Write("");
        }
    }
}

namespace Tallowen.Run.Hud;

/// <summary>Shows the gains beside the runner with the panels below it: they rise and fade.</summary>
public sealed class ScorePops : Component
{
    private const float Rise = 60;
    private const float Fade = 0.4f;

    private Pop[] pops = [];

    protected override void OnCreate() => pops = [.. Owner.Children.Select(static pop => new Pop(pop))];

    protected override void OnUpdate(in FrameTime time)
    {
        if (ScoreAddController.Instance is not { ScoreAddItemlist: var items } gains) return;
        foreach (var pop in pops)
            if (pop.Item is { } old && !items.Contains(old)) pop.Hide();
        foreach (var item in items) PopFor(item)?.Show(item, gains.itemDuration);
    }

    private Pop? PopFor(ScoreAddItem item)
    {
        Pop? free = null;
        foreach (var pop in pops)
        {
            if (pop.Item == item) return pop;
            if (pop.Item is null) free ??= pop;
        }

        return free;
    }

    private sealed class Pop(SceneObject owner)
    {
        private readonly Group group = owner.Get<Group>()!;
        private readonly ImageGraphic icon = owner.Find("Icon")!.Get<ImageGraphic>()!;
        private readonly TextGraphic score = owner.Find("Score")!.Get<TextGraphic>()!;

        public ScoreAddItem? Item { get; private set; }

        public void Hide()
        {
            Item = null;
            owner.Active = false;
        }

        public void Show(ScoreAddItem item, float duration)
        {
            if (Item != item) Fill(item);
            owner.Rect!.AnchoredPosition = item.ItemOffsetMin + new Vector2(0, Rise * (1 - (item.timer / duration)));
            group.Alpha = Maths.Clamp01(item.timer / Fade);
        }

        private void Fill(ScoreAddItem item)
        {
            Item = item;
            owner.Active = true;
            icon.Sprite = Sprite.Find(item.IconName);

            // A word without a number stands alone.
            icon.Rect.SizeDelta = item.EnableIcon ? new(66) : new(190, 90);
            if (item.EnableIcon) score.Write($"+{item.Score}{item.ScoreExtra}");
            else score.Write("");
        }
    }
}

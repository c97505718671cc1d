namespace Tallowen.Run.Hud;

/// <summary>Shows the gains beside the runner with the panels below it: they rise and fade, and make room for the next.</summary>
public sealed class ScorePops : Component
{
    private const float Rise = 60;
    private const float Fade = 0.4f;

    /// <summary>Room that each needs, in canvas units.</summary>
    private const float Height = 70;
    private const float Width = 220;

    /// <summary>Pushed up so far it is gone: the road belongs to the run.</summary>
    private const float MostLift = 300;

    /// <summary>Share of the way up that is left after a frame.</summary>
    private const float Lag = 0.75f;

    private Pop[] pops = [];

    protected override void OnCreate() => pops = [.. Owner.Children.Select(static pop => new Pop(pop))];

    protected override void OnUpdate(in FrameTime time)
    {
        if (ScoreAddController.Instance is not { ScoreAddItemlist: var items } gains) return;
        foreach (var pop in pops)
            if (pop.Item is { } old && !items.Contains(old)) pop.Hide();
        foreach (var item in items)
        {
            if (PopFor(item) is not { } pop) continue;
            var isNew = pop.Item != item;
            pop.Show(item, gains.itemDuration);
            if (isNew) MakeRoom(pop);
        }
    }

    /// <summary>Whoever is in the way goes up, and pushes on.</summary>
    private void MakeRoom(Pop pushing)
    {
        foreach (var other in pops)
        {
            if (other == pushing || other.Item is null || !pushing.Covers(other)) continue;
            other.PushAbove(pushing);
            MakeRoom(other);
        }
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

        private float lift;
        private float wantedLift;

        public ScoreAddItem? Item { get; private set; }

        private Vector2 Goal => Item!.ItemOffsetMin + new Vector2(0, wantedLift);

        public bool Covers(Pop other) => MathF.Abs(other.Goal.Y - Goal.Y) < Height - 1 && MathF.Abs(other.Goal.X - Goal.X) < Width;

        public void PushAbove(Pop pushing) => wantedLift += pushing.Goal.Y + Height - Goal.Y;

        public void Hide()
        {
            Item = null;
            owner.Active = false;
        }

        public void Show(ScoreAddItem item, float duration)
        {
            if (Item != item) Fill(item);
            lift = wantedLift + ((lift - wantedLift) * Lag);
            owner.Rect!.AnchoredPosition = item.ItemOffsetMin + new Vector2(0, lift + (Rise * (1 - (item.timer / duration))));
            group.Alpha = Maths.Clamp01(item.timer / Fade) * Maths.Clamp01((MostLift - lift) / Height);
        }

        private void Fill(ScoreAddItem item)
        {
            Item = item;
            lift = wantedLift = 0;
            owner.Active = true;
            icon.Sprite = Sprite.Find(item.IconName);

            // A word without a number stands alone.
            icon.Rect.SizeDelta = item.EnableIcon ? new(66) : new(190, 90);
            if (item.EnableIcon) score.Write($"+{item.Score}{item.ScoreExtra}");
            else score.Write("");
        }
    }
}

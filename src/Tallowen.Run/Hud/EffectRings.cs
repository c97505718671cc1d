/*
 * Shows one running effect per child ring. OnCreate wraps each child in a Ring, and OnUpdate asks
 * ItemEffectManager every frame for the effect at the ring's index; a missing manager or effect
 * hides the ring.
 */
namespace Tallowen.Run.Hud;

/// <summary>Fills the rings below it with the timed effects that run, in the order they came.</summary>
public sealed class EffectRings : Component
{
    private static readonly Color Calm = Color.Hex("#FFD23F");
    private static readonly Color Late = Color.Hex("#FF4F86");

    private Ring[] rings = [];

    protected override void OnCreate()
    {
        rings = [.. Owner.Children.Select(static ring => new Ring(ring))];
        foreach (var ring in rings) ring.Owner.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        var effects = ItemEffectManager.Instance;
        for (var i = 0; i < rings.Length; i++) rings[i].Show(effects?.GetDisplayEffect(i));
    }

    private sealed class Ring(SceneObject owner)
    {
        /// <summary>
        /// Each child needs Ring, Icon and Text with their graphics, or a null reference follows.
        /// </summary>
        private readonly ImageGraphic left = owner.Find("Ring")!.Get<ImageGraphic>()!;
        private readonly ImageGraphic icon = owner.Find("Icon")!.Get<ImageGraphic>()!;
        private readonly TextGraphic seconds = owner.Find("Text")!.Get<TextGraphic>()!;
        private string iconName = "";
        /// <summary>
        /// Differs from 0, so the first Show writes the text even for an effect without a count.
        /// </summary>
        private int shown = -1;

        public SceneObject Owner => owner;

        public void Show(ItemEffectModel? effect)
        {
            owner.Active = effect is not null;
            if (effect is null) return;
            if (iconName != effect.IconName) icon.Sprite = Sprite.Find(iconName = effect.IconName);
            left.FillAmount = effect.DisplayCount ? effect.DownCountRatio : 1;
            // Being late also drives the beat: a CurrentTimer of 2.8 has the fraction 0.8, so the
            // scale is 1 + 0.12 * 0.2 / 0.4 = 1.06. Up to a fraction of 0.6 it stays 1.
            var isLate = effect.DisplayCount && effect.DownCount <= ItemEffectModel.hintCount;
            left.Color = isLate ? Late : Calm;

            // It beats once a second.
            owner.Scale = new(isLate ? 1 + (0.12f * MathF.Max(0, effect.CurrentTimer - MathF.Floor(effect.CurrentTimer) - 0.6f) / 0.4f) : 1);
            var count = effect.DisplayCount ? effect.DownCount : 0;
            if (shown == count) return;
            shown = count;
            if (count > 0) seconds.Write($"{count}");
            else seconds.Write("");
        }
    }
}

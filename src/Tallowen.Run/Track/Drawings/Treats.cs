using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Drawings;

/// <summary>What works the moment the runner touches it.</summary>
public static class Treats
{
    private const float Height = 0.85f;

    /// <summary>Gives back a heart.</summary>
    public static readonly TrackElement HotTea = new(nameof(HotTea), Passage.Free, 0.5f, [], Part: static (thing, _) => On(thing.Lane, Pickups.HotTea, new()
    {
        effectType = ImmediatelyEffect.EffectType.HPRecoverEffect, flyMoveTemplate = CollectableTemplates.FlyingHeart,
    }));

    /// <summary>Who strikes the first sees tips rain on the road behind it, as far as it was drawn.</summary>
    public static readonly TrackElement TipGong = new(nameof(TipGong), Passage.Free, 0.5f, [], FillsStretch: true, Part: static (thing, _) =>
    {
        const float free = 6, step = 2;
        var coins = new SceneObject("Tips")
        {
            Active = false,
            Components = [new HiddenCoins { coin = CollectableTemplates.CoinSilver }],
            Children = [.. Enumerable.Range(0, Math.Max(0, (int)((thing.Length - free) / step)))
                .Select(static i => new SceneObject("Place") { Position = new(0, 0.75f, free + (i * step)) })],
        };
        var made = On(thing.Lane, Pickups.Gong, new() { effectType = ImmediatelyEffect.EffectType.CoinGroupActivator, coinGroupRoot = coins });
        var gong = made.Children[0];
        gong.Position = gong.Position with { Z = 1 - thing.HalfLength };
        gong.Hang(coins);
        coins.Position = new(0, -Height, 0);
        return made;
    });

    public static readonly TrackElement[] All = [HotTea, TipGong];

    private static SceneObject On(int lane, Model model, ImmediatelyEffect effect)
    {
        effect.look = new SceneObject("Model")
        {
            Layer = Layers.Items, Components = [new ModelRenderer { model = model }, new Rotator { rotateSpeed = new(0, 90, 0) }],
        };
        effect.collectFxTemplate = GameEffects.PickUp;
        return new SceneObject(effect.effectType.ToString())
        {
            Children =
            [
                new SceneObject("Treat")
                {
                    Layer = Layers.Items, Position = new(lane * Landscape.Lane, Height, 0),
                    Components = [effect, new Collider { shape = Volume.Sphere(0.75f), isTrigger = true }], Children = [effect.look],
                },
            ],
        };
    }
}

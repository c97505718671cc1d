namespace Tallowen.Menus.Costumes;

/// <summary>A sparkle for each place of the body, where something new was put on.</summary>
public sealed class DressingSparkles : IMenuPart
{
    public IEnumerable<SceneObject> Build()
    {
        SceneObject[] sparkles =
        [
            StageSet.Sparkle(EffectManager.Head, "#FFE98A", height: 1.5f), StageSet.Sparkle(EffectManager.Body, "#FFB0E0", height: 0.8f),
            StageSet.Sparkle(EffectManager.Bag, "#B0D8FF", height: 0.9f), StageSet.Sparkle(EffectManager.Shoes, "#9CF0C0"),
        ];
        yield return new(nameof(DressingSparkles))
        {
            Layer = Layers.Stage,
            Components =
            [
                new EffectManager
                {
                    effectItems =
                    [
                        .. sparkles.Select(static fx => new StageEffects.EffectItem { name = fx.Name, fx = fx, fxParticle = fx.Get<ParticleEffect>() }),
                    ],
                },
            ],
            Children = sparkles,
        };
    }
}

using Tallowen.Engine.Art;

namespace Tallowen.Run.Hud.Hints;

/// <summary>What turns before the player while a text tells him about it.</summary>
public static class ItemHints
{
    public static readonly (TutorialTrigger Type, Template Item)[] All =
    [
        (TutorialTrigger.GameBegin, Shown(nameof(StageThings.LastPage), StageThings.LastPage, 1.3f)),
        (TutorialTrigger.SpeedUpHint, Shown(nameof(Pickups.ItemRush), Pickups.ItemRush, 1.6f)),
        (TutorialTrigger.EnemyGrowthHint, Shown(nameof(Pickups.ItemGaint), Pickups.ItemGaint, 1.1f)),
        (TutorialTrigger.TreasureGotHint, Shown(nameof(Pickups.Treasure), Pickups.Treasure, 1.2f)),
    ];

    private static Template Shown(string name, Model model, float size) => new($"Hint/{name}", () => new SceneObject(name)
    {
        Layer = GameElementSplineMove.Layer, Scale = new(size), Components = [new ModelRenderer { model = model, castsShadow = false }],
    });
}

/*
 * Switches named effects on and off and moves them about the stage. OnActivate fills the
 * dictionary from effectItems and turns each effect off, so none can be found by name before that,
 * and an unknown name is ignored.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Knows the effects on the menus' stage by name.</summary>
public sealed class MainMenuEffectManager : Component
{
    public const string PetStarUp = "PetStarUp";
    public const string RoleLevelUp = "RoleLevelUp";

    public EffectItem[] effectItems = [];

    private readonly Dictionary<string, EffectItem> effectItemDic = [];

    public static MainMenuEffectManager? GetInstance() => Scene.Find<MainMenuEffectManager>();

    public void SetEffectActive(string name, bool isActive)
    {
        if (!effectItemDic.TryGetValue(name, out var item)) return;
        item.fx.Active = isActive;
        // The particles are optional; when an effect is turned on, its object is already active
        // here.
        if (item.fxParticle is not null) ParticleSystemPlayHelper.PlayFx(item.fxParticle, isActive);
    }

    public void SetEffectItemPosition(string name, Vector3 position)
    {
        if (effectItemDic.TryGetValue(name, out var item)) item.fx.WorldPosition = position;
    }

    protected override void OnActivate()
    {
        // Runs at each activation, and without the clearing the second one would throw on names
        // already added.
        effectItemDic.Clear();
        foreach (var item in effectItems)
        {
            effectItemDic.Add(item.name, item);
            item.fx.Active = false;
        }
    }

    /// <summary>An effect and its name.</summary>
    public sealed class EffectItem
    {
        public required string name;
        public required SceneObject fx;
        public ParticleEffect? fxParticle;
    }
}

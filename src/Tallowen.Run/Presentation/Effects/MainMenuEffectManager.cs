namespace Tallowen.Run.Presentation.Effects;

/// <summary>The effects of menu and result stages: rising stars, reached targets, upgrades of heroes and pets.</summary>
public sealed class MainMenuEffectManager : StageEffects
{
    public const string PetStarUp = "PetStarUp";
    public const string RoleLevelUp = "RoleLevelUp";
    public const string Star1 = "Star1";
    public const string Star2 = "Star2";
    public const string Star3 = "Star3";
    public const string Target1 = "Target1";
    public const string Target2 = "Target2";
    public const string Target3 = "Target3";
    public const string FullStar = "FullStar";

    /// <summary>The effects of the scene, or null.</summary>
    public static MainMenuEffectManager? GetInstance() => Scene.Find<MainMenuEffectManager>();

    public void SetEffectItemPosition(string name, Vector3 position)
    {
        if (Find(name) is { } item) item.fx.WorldPosition = position;
    }
}

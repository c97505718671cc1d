namespace Tallowen.Menus.Stage;

/// <summary>The stage behind each screen that shows a figure.</summary>
public static class StageShots
{
    /// <summary>The street before the teahouse: the hero and both pets.</summary>
    public static readonly StageShot Hub = new()
    {
        Backdrop = Streets.Hub, Eye = new(0.18f, 1.42f, -6.1f), Lower = 0.128f, HeroTurn = 190, ShowsPets = true, Greets = true,
    };

    public static readonly StageShot Hero = new() { Backdrop = Backdrops.DressingRoom, Eye = new(1.62f, 1.42f, -5.75f), Lower = 0.108f, Greets = true };

    public static readonly StageShot Wardrobe = new() { Backdrop = Backdrops.CostumeRail, Eye = new(1.66f, 1.56f, -6.7f), Lower = 0.098f, Group = CustomizationGroup.AccessoryPanel };

    public static readonly StageShot Weapons = new()
    {
        Backdrop = Backdrops.WeaponRack, Eye = new(1.5f, 1.42f, -5.95f), Lower = 0.1f, HeroTurn = 186, ShowsWeapon = true, Group = CustomizationGroup.WeaponPanel,
    };

    /// <summary>Two weapons side by side, or one at its last stage.</summary>
    public static readonly StageShot Evolve = new()
    {
        Backdrop = Backdrops.WeaponRack, Eye = new(1.62f, 1.3f, -5.9f), Lower = 0.1f, ShowsHero = false, ShowsPodium = false, Group = CustomizationGroup.WeaponEvolve,
    };

    /// <summary>One pet alone, near.</summary>
    public static readonly StageShot Pet = new()
    {
        Backdrop = Backdrops.Kennel, Eye = new(0.98f, 0.86f, -3.65f), Lower = 0.115f, ShowsHero = false, ShowsChosenPet = true, PodiumSize = 0.46f, Group = CustomizationGroup.PetPanel,
    };

    /// <summary>The hero as the player's card shows him, with his pets.</summary>
    public static readonly StageShot Profile = new() { Backdrop = Backdrops.DressingRoom, Eye = new(1.5f, 1.46f, -6.3f), Lower = 0.105f, ShowsPets = true, ShowsSecondPet = false };

    /// <summary>Something from the bag, put there with <see cref="MenuStage.ShowThing"/>.</summary>
    public static readonly StageShot Bag = new() { Backdrop = Backdrops.TypeCase, Eye = new(1.12f, 1, -4.3f), Lower = 0.1f, ShowsHero = false, PodiumSize = 0.55f };

    public static readonly StageShot Seals = ThingBefore(Backdrops.TypeCase) with { Thing = "Stage_Seals", PodiumSize = 0.55f };

    /// <summary>Nobody but a thing, near enough to be looked at.</summary>
    public static StageShot ThingBefore(Engine.Art.Painting backdrop) => new() { Backdrop = backdrop, Eye = new(1.22f, 1, -4.7f), Lower = 0.14f, ShowsHero = false };
}

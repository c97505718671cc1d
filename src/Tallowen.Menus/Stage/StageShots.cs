using Tallowen.Engine.Art;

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

    public static readonly StageShot Wardrobe = new()
    {
        Backdrop = Backdrops.CostumeRail, Eye = new(1.66f, 1.56f, -6.7f), Lower = 0.098f, Group = CustomizationGroup.AccessoryPanel,
    };

    public static readonly StageShot Weapons = new()
    {
        Backdrop = Backdrops.WeaponRack, Eye = new(1.5f, 1.42f, -5.95f), Lower = 0.1f,
        HeroTurn = 202, ShowsWeapon = true, Group = CustomizationGroup.WeaponPanel,
    };

    /// <summary>Two weapons side by side, or one at its last stage.</summary>
    public static readonly StageShot Evolve = new()
    {
        Backdrop = Backdrops.WeaponRack, Eye = new(1.62f, 1.3f, -5.9f), Lower = 0.1f,
        ShowsHero = false, ShowsPodium = false, Group = CustomizationGroup.WeaponEvolve,
    };

    /// <summary>One pet alone, near.</summary>
    public static readonly StageShot Pet = new()
    {
        Backdrop = Backdrops.Kennel, Eye = new(0.98f, 0.86f, -3.65f), Lower = 0.115f, ShowsHero = false,
        ShowsChosenPet = true, PodiumSize = 0.46f, Group = CustomizationGroup.PetPanel,
    };

    /// <summary>The hero as the player's card shows him, with his pets.</summary>
    public static readonly StageShot Profile = new()
    {
        Backdrop = Backdrops.DressingRoom, Eye = new(1.5f, 1.46f, -6.3f), Lower = 0.105f, ShowsPets = true, ShowsSecondPet = false,
    };

    /// <summary>The hero and the pet that runs ahead, beside a paper: before and after a run.</summary>
    public static readonly StageShot Runner = new()
    {
        Backdrop = Backdrops.PlainLeft, Eye = new(1.5f, 1.37f, -6.3f), Lower = 0.105f, ShowsPets = true, ShowsSecondPet = false,
    };

    /// <summary>Something from the bag, put there with <see cref="MenuStage.ShowThing"/>.</summary>
    public static readonly StageShot Bag = new()
    {
        Backdrop = Backdrops.TypeCase, Eye = new(1.12f, 1, -4.3f), Lower = 0.1f, ShowsHero = false, PodiumSize = 0.55f,
    };

    public static readonly StageShot Seals = ThingBefore(Backdrops.TypeCase) with { Thing = "Stage_Seals", PodiumSize = 0.55f };

    /// <summary>The hero with his pet, from further away: beside him there is something to read.</summary>
    public static readonly StageShot Missions = RoomOf(Backdrops.OpenBook) with
    {
        ShowsHero = true, HeroPlace = new(-0.12f, 0, 0), HeroTurn = 190, ShowsPets = true, ShowsSecondPet = false, Greets = true,
    };

    /// <summary>A cup as tall as he is.</summary>
    public static readonly StageShot Achievements = RoomOf(Backdrops.Curtain, new StageGuest("Stage_Trophy", new(0.1f, 0.72f, 0.15f), 172, 1.3f)) with
    {
        ShowsHero = true, HeroPlace = new(-0.82f, 0, -0.1f), HeroTurn = 176, HeroSize = 0.64f, ShowsPets = true, ShowsSecondPet = false, Greets = true,
    };

    /// <summary>Somebody new, alone in the light.</summary>
    public static readonly StageShot Showcase = new() { Backdrop = Backdrops.Plain, Eye = new(0, 1.56f, -7.5f), Lower = 0.122f };

    /// <summary>A box that is being opened at night.</summary>
    public static readonly StageShot Opening = new() { Backdrop = Backdrops.Night, Eye = new(0, 2.35f, -6.3f), Lower = 0.2f };

    public static readonly StageShot GoldPetBox = PetBoxOf("PetBox_GoldClosed");

    public static readonly StageShot DiamondPetBox = PetBoxOf("PetBox_DiamondClosed");

    /// <summary>Two boxes for sale, and somebody who guards them.</summary>
    public static readonly StageShot Chests = RoomOf(
        Backdrops.PropRoom,
        new("Chest_Gold", new(-0.62f, 0.36f, 0.02f), 196, 1.12f),
        new("Chest_Diamond", new(0.52f, 0.42f, 0.02f), 170, 1.3f),
        new("PET_Cat", new(-0.58f, 0.72f, 0.05f), 186, 0.85f));

    /// <summary>Two boxes full of pets that wait for somebody.</summary>
    public static readonly StageShot Adoption = new()
    {
        Backdrop = Backdrops.Adoption, Eye = new(0, 1.55f, -7.4f), Lower = 0.16f, ShowsHero = false, ShowsPodium = false,
        Guests =
        [
            new("PodiumPlain", new(-1.55f, 0.12f, 0.2f), 0, 0.82f, Surface.Scenery), new("PodiumPlain", new(1.55f, 0.12f, 0.2f), 0, 0.82f, Surface.Scenery),
            new("PetBox_Gold", new(-1.55f, 0.12f, 0)),
            new("PET_Crab", new(-1.9f, 0.36f, 0.02f), 186, 1.05f),
            new("PET_Duck", new(-1.12f, 0.3f, 0.02f), 172, 1.22f),
            new("PetBox_Diamond", new(1.55f, 0.12f, 0)),
            new("PET_Goose", new(1.08f, 0.2f, 0.05f), 190, 1.05f),
            new("PET_Tortoise", new(1.58f, 0.38f, -0.1f), 150, 0.95f),
            new("PET_Owl", new(2.08f, 0.3f, 0.05f), 170, 1.05f),
        ],
    };

    /// <summary>A room with things that somebody shows.</summary>
    public static StageShot RoomOf(Painting backdrop, params StageGuest[] guests) =>
        new() { Backdrop = backdrop, Eye = new(1.5f, 1.22f, -6.7f), Lower = 0.124f, ShowsHero = false, Guests = guests };

    /// <summary>Nobody but a thing, near enough to be looked at.</summary>
    public static StageShot ThingBefore(Painting backdrop) => new() { Backdrop = backdrop, Eye = new(1.22f, 1, -4.7f), Lower = 0.14f, ShowsHero = false };

    /// <summary>Somebody looks out of it.</summary>
    private static StageShot PetBoxOf(string model) => new()
    {
        Backdrop = Backdrops.Night, Eye = new(0, 1.55f, -6.3f), Lower = 0.14f, Guests = [new(model, Vector3.Zero, 186, 1.25f)],
    };
}

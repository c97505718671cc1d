using Tallowen.Engine.Art;

namespace Tallowen.Menus.Stage;

/// <summary>How the stage looks behind one screen.</summary>
public sealed record StageShot
{
    public required Painting Backdrop { get; init; }

    /// <summary>Where the camera is; it looks straight ahead and a little down.</summary>
    public required Vector3 Eye { get; init; }

    /// <summary>How much further down it looks after one metre.</summary>
    public required float Lower { get; init; }

    /// <summary>Which parts of the hero are seen.</summary>
    public CustomizationGroup Group { get; init; } = CustomizationGroup.RolePanel;

    /// <summary>The hero stands there.</summary>
    public bool ShowsHero { get; init; } = true;

    /// <summary>Degrees by which the hero is turned; 180 looks straight at the onlooker.</summary>
    public float HeroTurn { get; init; } = 184;

    /// <summary>Where he stands; the middle of the stage unless something else is there.</summary>
    public Vector3 HeroPlace { get; init; }

    /// <summary>1 as he is; smaller beside something grand.</summary>
    public float HeroSize { get; init; } = 1;

    /// <summary>He holds his weapon up.</summary>
    public bool ShowsWeapon { get; init; }

    /// <summary>The pets that run along stand beside him.</summary>
    public bool ShowsPets { get; init; }

    /// <summary>There is room for the second pet, too.</summary>
    public bool ShowsSecondPet { get; init; } = true;

    /// <summary>One pet alone, chosen with <see cref="CharacterCustomManager.ChangeSelectedPet"/>.</summary>
    public bool ShowsChosenPet { get; init; }

    /// <summary>A model that turns on the podium, such as "Stage_Seals".</summary>
    public string? Thing { get; init; }

    /// <summary>Of its origin over the podium.</summary>
    public float ThingHeight { get; init; }

    /// <summary>Who and what else is there.</summary>
    public IReadOnlyList<StageGuest> Guests { get; init; } = [];

    /// <summary>He says hello.</summary>
    public bool Greets { get; init; }

    /// <summary>The round stage below them.</summary>
    public bool ShowsPodium { get; init; } = true;

    /// <summary>How large it is: smaller below a pet that is seen from near.</summary>
    public float PodiumSize { get; init; } = 0.8f;

    /// <summary>Its picture and its light.</summary>
    internal Air Air => field ??= StageAir.Before(Backdrop);

    internal Vector3 Angles => new(MathF.Atan(Lower) / Maths.ToRadians, 0, 0);
}

/*
 * Fills one podium with either a dressed figure or a built template, and lets a camera draw it
 * into Picture while a ShowcaseView is shown. CreateModel picks the way by the item's type and
 * ends in Dress or Show, which both empty the podium first, so one new item stands there at a
 * time. Enter and Leave track the view in seen; Leave only sets isLeft, and the next OnUpdate
 * switches the camera off and clears up unless another view has entered. CreateModel may run
 * before Enter, which keeps the item unless the view's shot brings guests.
 */
namespace Tallowen.Menus.Stage;

/// <summary>Puts what the player has just got on a podium of its own, for the box that announces it.</summary>
public sealed class PopCharacterController : Component, IItemShowcase
{
    /// <summary>What its camera sees.</summary>
    public static readonly RenderTexture Picture = new("Showcase", 1280, 720);

    public required Camera camera;
    public required CharacterBuilder characterBuilder;

    /// <summary>For the suona player alone.</summary>
    public required CharacterBuilder womanCharacterBuilder;

    /// <summary>Show nothing but shoes.</summary>
    public required CharacterBuilder accessoryBuilder;
    public required CharacterBuilder accessoryFemaleBuilder;

    public required SceneObject petPoint;

    /// <summary>Turns a weapon around its middle.</summary>
    public required SceneObject weaponPivot;
    public required SceneObject accessoryPoint;

    private static readonly Log Log = new(typeof(PopCharacterController));

    /// <summary>
    /// Set by Show alone; it stays null while one of the four figures is on the podium.
    /// </summary>
    private SceneObject? thing;
    private SceneObject? guests;
    private ShowcaseView? seen;
    private bool isLeft;

    public static PopCharacterController? Instance => Scene.Find<PopCharacterController>();

    public bool CreateModel(OwnableItemModel item)
    {
        var hasModel = item switch
        {
            CharacterItemModel hero => CreateModel(hero),
            PetItemModel pet => Show(PetFigures.Folder + pet.AssetName, petPoint),
            WeaponItemModel weapon => CreateModel(weapon),
            AccessoryItemModel accessory => CreateModel(accessory),
            _ => false,
        };
        // Needed for the cases that give up before Show or Dress, such as shoes without a current
        // hero: the item before would stay on the podium.
        if (!hasModel) Clear();
        return hasModel;
    }

    /// <summary>Lets the camera see, with what the view's shot has on its podium.</summary>
    internal void Enter(ShowcaseView view)
    {
        guests?.Destroy();
        var shot = view.shot;
        if (shot.Guests.Count > 0) Clear();
        guests = Owner.Hang(StageGuest.Gather(shot.Guests));
        seen = view;
        camera.Owner.Active = true;
        (camera.air, camera.Owner.Position, camera.Owner.Angles) = (shot.Air, shot.Eye, shot.Angles);
    }

    internal void Leave(ShowcaseView view)
    {
        // With Enter(B) before Leave(A), seen is B and A's leaving changes nothing. With Leave(A)
        // first, seen goes null, B fills it again, and OnUpdate finds it set.
        if (seen != view) return;
        seen = null;
        isLeft = true;
    }

    /// <summary>Only now: one view may follow another, and show what has been created for it.</summary>
    protected override void OnUpdate(in FrameTime time)
    {
        if (!isLeft) return;
        isLeft = false;
        if (seen is not null) return;
        camera.Owner.Active = false;
        guests?.Destroy();
        guests = null;
        Clear();
    }

    private static bool IsSuonaPlayer(CharacterItemModel? hero) => hero is { CharacterType: CharacterEnum.MC_MIL };

    private bool CreateModel(CharacterItemModel hero)
    {
        var recipe = BagManager.Instance.CreateDefaultConfig(hero);

        // A pair of weapons would hide his face.
        recipe.Set(CharacterElementType.WeaponSL, "");
        recipe.Set(CharacterElementType.WeaponSR, "");
        Dress(IsSuonaPlayer(hero) ? womanCharacterBuilder : characterBuilder, recipe);
        return true;
    }

    private bool CreateModel(WeaponItemModel weapon)
    {
        if (!Show((weapon.IsDoubleHand ? "WeaponSR/" : "WeaponDR/") + weapon.AssetName, weaponPivot)) return false;
        if (thing!.GetBelow<WeaponConfig>() is not { } config) return true;
        thing.Rotation = config.GetLocalRotation();
        // The negated, rotated centre brings the centre point onto the pivot: with no turn and a
        // centre at (0, 0.4, 0) the weapon moves to (0, -0.4, 0). Rotation must be set before, as
        // it is read here; scale can be left out because Show made it 1.
        thing.Position = -Vector3.Transform(config.centerPoint?.Position ?? Vector3.Zero, thing.Rotation);
        return true;
    }

    private bool CreateModel(AccessoryItemModel accessory)
    {
        switch (accessory.AccessoryType)
        {
            case AccessoryType.Head: return Show("ShowHat/" + accessory.AssetName, accessoryPoint);
            case AccessoryType.Back: return Show("ShowBag/" + accessory.AssetName, accessoryPoint);
            case AccessoryType.Shoes when BagManager.Instance.CurrentCharacterItem is { } hero:
                var recipe = new CharacterConfig();
                // IsFemale picks the shoes' asset, IsSuonaPlayer the figure that wears them. Feet
                // is the only entry of this recipe.
                recipe.Add(CharacterElementType.Feet, accessory.GetAssetName(hero.IsFemale));
                Dress(IsSuonaPlayer(hero) ? accessoryFemaleBuilder : accessoryBuilder, recipe);
                return true;
            default: return false;
        }
    }

    private void Dress(CharacterBuilder figure, CharacterConfig recipe)
    {
        // Comes first, as it switches off all four figures, this one included.
        Clear();
        figure.Owner.Active = true;
        figure.Build(recipe);
        figure.Owner.Get<Animator>()!.SetTrigger(StageAnimator.GetModel);
    }

    private bool Show(string path, SceneObject point)
    {
        Clear();
        if (Template.Named(path) is not { } template)
        {
            Log.Error($"There is no model {path}");
            return false;
        }

        // Position and scale are reset so that the point alone decides place and size.
        thing = template.Build();
        (thing.Position, thing.Scale) = (Vector3.Zero, Vector3.One);
        FigureRig.Fit(thing, Layers.Stage);
        point.Hang(thing);
        thing.Get<Animator>()?.SetTrigger(StageAnimator.GetModel);
        return true;
    }

    /// <summary>
    /// Guests and camera are left alone. Figures are only hidden, since Dress uses them again.
    /// </summary>
    private void Clear()
    {
        thing?.Destroy();
        thing = null;
        foreach (var figure in (ReadOnlySpan<CharacterBuilder>)[characterBuilder, womanCharacterBuilder, accessoryBuilder, accessoryFemaleBuilder])
            figure.Owner.Active = false;
    }
}

namespace Tallowen.Menus.Stage;

/// <summary>Dresses the hero on the menus' stage like the player's own, tries things on him, and puts his pets beside him.</summary>
public sealed partial class CharacterCustomManager : Component, IMenuStage
{
    /// <summary>Each place of the figure once.</summary>
    public CustomizationConfig[] configs = [];

    /// <summary>What each menu lets be seen of the hero.</summary>
    public GroupConfig[] groupConfigs = [];

    /// <summary>The layer of all that stands here.</summary>
    public int modelLayer = Layers.Stage;

    /// <summary>Where the hero stands; its parent is his turntable.</summary>
    public required SceneObject characterModelPoint;

    /// <summary>The turntable of the pet that is shown alone.</summary>
    public required SceneObject petModelPoint;
    public required CharacterAnimatorController animatorController;
    public required CharacterBuilder characterBuilder;
    public required CharacterBuilder femaleCharacterBuilder;

    /// <summary>What he does in between, with a weapon in each hand or in one.</summary>
    public string[] doubleWeaponTrigger = StageAnimator.DoubleWeapon;
    public string[] singleWeaponTrigger = StageAnimator.SingleWeapon;

    /// <summary>Where the second pet stands, and the first.</summary>
    public required SceneObject leftPetPoint;
    public required SceneObject rightPetPoint;
    public required SceneObject selectPetPoint;

    /// <summary>Parts are loaded first, and the figure changes a frame later.</summary>
    public bool asyncMode = true;

    private static readonly Log Log = new(typeof(CharacterCustomManager));

    private readonly Dictionary<CustomizationPosition, CustomizationConfig> customizationContainer = [];
    private readonly Dictionary<CustomizationGroup, GroupConfig> groupConfigContainer = [];
    private readonly CharacterConfig currentCharacter = new();
    private bool isFemale;
    private bool hasPair;
    private SceneObject? leftPetModel;
    private SceneObject? rightPetModel;
    private SceneObject? selectPetModel;

    public bool StatisticMode { get; init; }

    /// <summary>The figure that is being dressed now, or was last.</summary>
    public Routine? Building { get; private set; }

    /// <summary>He shows his weapon instead of letting it hang.</summary>
    public bool HoldsWeaponUp
    {
        get;
        set
        {
            field = value;
            HoldWeapon();
        }
    }

    private static BagManager Bag => BagManager.Instance;

    private CharacterBuilder Builder => isFemale ? femaleCharacterBuilder : characterBuilder;

    private SceneObject? Turntable => characterModelPoint.Parent;

    public static CharacterCustomManager? GetInstance() => Scene.Find<CharacterCustomManager>();

    /// <summary>Shows hero and pets as the player has them now.</summary>
    public void InitAllModels()
    {
        RebuildCharacterModel();
        ChangeAnimation(Bag.CurrentWeaponItem?.IsDoubleHand ?? false);
        ShowPet(CustomizationPosition.PetRight, Bag.CurrentPetItem);
        ShowPet(CustomizationPosition.PetLeft, Bag.CurrentSecondPetItem);
    }

    /// <summary>Dresses him as the player's hero is dressed.</summary>
    public void RebuildCharacterModel()
    {
        foreach (var element in currentCharacter.dictionary.Values)
            element.modelName = EquippedAsset(
                PositionOf(element.elementType), element.elementType is CharacterElementType.WeaponSR or CharacterElementType.WeaponSL);
        Rebuild();
    }

    public void Rebuild()
    {
        isFemale = Bag.CurrentCharacterItem?.IsFemale ?? false;
        SwitchBuilder();
        Build(currentCharacter);
    }

    /// <summary>Shows another hero for a look, also one who isn't the player's.</summary>
    public void Rebuild(CharacterConfig config, CharacterItemModel model)
    {
        isFemale = model.IsFemale;
        SwitchBuilder();
        Build(config);
    }

    /// <summary>Shows what this menu wants to be seen of him.</summary>
    public void ActiveModel(CustomizationGroup group)
    {
        if (!groupConfigContainer.TryGetValue(group, out var config))
        {
            Log.Error($"There is no group {group}");
            return;
        }

        foreach (var element in currentCharacter.dictionary.Values)
        {
            // Both figures, so that nobody comes half undressed when the other one takes the stage.
            characterBuilder.ActiveModel(element, config.positionConfig.Contains(element.elementType));
            femaleCharacterBuilder.ActiveModel(element, config.positionConfig.Contains(element.elementType));
        }
    }

    /// <summary>Chooses what he does in between.</summary>
    public void ChangeAnimation(bool isDoubelHande)
    {
        hasPair = isDoubelHande;
        HoldWeapon();
        if (Builder.Owner.Get<AutoAnimate>() is not { } idling) return;
        idling.triggerNames = isDoubelHande ? doubleWeaponTrigger : singleWeaponTrigger;
        idling.ResetAutoAnimate();
    }

    /// <summary>Tries one part on.</summary>
    public void ChangeModel(CharacterElementType elementType, string name)
    {
        var element = currentCharacter.Set(elementType, name);
        if (name.Length == 0) Builder.RemoveModel(element);
        if (asyncMode) StartRoutine(AfterBuilding(Builder, element));
        else if (name.Length > 0) Builder.ChangeModel(element);
    }

    public void ChangeModel(CustomizationPosition position, string assetName) => ChangeModel(ElementOf(position), assetName);

    public void RemoveModel(CharacterElementType elementType) => ChangeModel(elementType, "");

    /// <summary>Takes off what was tried on: what the player wears comes back.</summary>
    public void ChangeToDefault(CustomizationPosition position) => ChangeModel(position, EquippedAsset(position, inBothHands: false));

    /// <summary>Puts the second pet to his left or the first to his right.</summary>
    public void ChangePetModel(CustomizationPosition position, string assetName)
    {
        if (position == CustomizationPosition.PetRight) Replace(ref rightPetModel, assetName, rightPetPoint);
        else if (position == CustomizationPosition.PetLeft) Replace(ref leftPetModel, assetName, leftPetPoint);
    }

    /// <summary>Puts a pet on its own turntable.</summary>
    public void ChangeSelectedPet(string assetName) => Replace(ref selectPetModel, assetName, selectPetPoint);

    public void ActiveSelectPetPoint(bool isActive)
    {
        selectPetPoint.Active = isActive;
        if (!isActive) Remove(ref selectPetModel);
    }

    public void ActivePetModel(CustomizationPosition position, bool isActive)
    {
        if (position == CustomizationPosition.PetRight) rightPetPoint.Active = isActive;
        else if (position == CustomizationPosition.PetLeft) leftPetPoint.Active = isActive;
    }

    public void InactivePetModel() => leftPetPoint.Active = rightPetPoint.Active = false;

    /// <param name="axis">Around which he is turned.</param>
    /// <param name="angle">In degrees.</param>
    /// <param name="inWorld">Whether the axis is the world's or his own.</param>
    public void RotateCurrentRoleModel(Vector3 axis, float angle, bool inWorld = false) => Rotate(Turntable, axis, angle, inWorld);

    /// <summary>Turns him to fixed angles, so that his back is seen.</summary>
    public void RotateCurrentRoleBack(Vector3 rotation)
    {
        if (Turntable is { } table) table.Angles = rotation;
    }

    public void ResetCurrentRoleRotation()
    {
        if (Turntable is { } table) table.Rotation = Quaternion.Identity;
    }

    public void RotateCurrentPetModel(Vector3 axis, float angle, bool inWorld = false) => Rotate(petModelPoint, axis, angle, inWorld);

    public void ResetCurrentPetRotation() => petModelPoint.Rotation = Quaternion.Identity;

    protected override void OnCreate()
    {
        foreach (var config in configs) customizationContainer.Add(config.position, config);
        foreach (var config in groupConfigs) groupConfigContainer.Add(config.group, config);
        foreach (var type in new[]
        {
            CharacterElementType.Body, CharacterElementType.Feet, CharacterElementType.Head, CharacterElementType.Bag, CharacterElementType.Hat,
            CharacterElementType.WeaponSR, CharacterElementType.WeaponSL, CharacterElementType.WeaponDR,
        }) currentCharacter.Add(type, "");
        isFemale = Bag.CurrentCharacterItem?.IsFemale ?? false;
        SwitchBuilder();
    }

    protected override void OnStart() => InitAllModels();

    private static CustomizationPosition PositionOf(CharacterElementType type) => type switch
    {
        CharacterElementType.Head => CustomizationPosition.Head,
        CharacterElementType.Body => CustomizationPosition.Body,
        CharacterElementType.Feet => CustomizationPosition.Foot,
        CharacterElementType.Hat => CustomizationPosition.Hat,
        CharacterElementType.Bag => CustomizationPosition.Back,
        _ => CustomizationPosition.Weapon,
    };

    private static CharacterElementType ElementOf(CustomizationPosition position) => position switch
    {
        CustomizationPosition.Body => CharacterElementType.Body,
        CustomizationPosition.Head => CharacterElementType.Head,
        CustomizationPosition.Foot => CharacterElementType.Feet,
        CustomizationPosition.Weapon => CharacterElementType.WeaponSR,
        CustomizationPosition.Hat => CharacterElementType.Hat,
        _ => CharacterElementType.Bag,
    };

    /// <summary>What the player's hero wears there; a weapon only when it is held the way that is asked for.</summary>
    private static string EquippedAsset(CustomizationPosition position, bool inBothHands)
    {
        var hero = Bag.CurrentCharacterItem;
        var female = hero?.IsFemale ?? false;
        return position switch
        {
            CustomizationPosition.Body => hero?.AssetName,
            CustomizationPosition.Head => hero?.NestCharacterItemData.HeadAssetName,
            CustomizationPosition.Foot => Bag.ShoesAccessoryItem?.GetAssetName(female) ?? hero?.NestCharacterItemData.ShoesAssetName,
            CustomizationPosition.Back => Bag.BackAccessoryItem?.GetAssetName(female),
            CustomizationPosition.Hat => Bag.HeadAccessoryItem?.GetAssetName(female),
            CustomizationPosition.Weapon => Bag.CurrentWeaponItem is { } weapon && weapon.IsDoubleHand == inBothHands ? weapon.AssetName : "",
            _ => "",
        } ?? "";
    }

    private static void Rotate(SceneObject? table, Vector3 axis, float angle, bool inWorld)
    {
        if (table is null || axis == Vector3.Zero) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), angle * Maths.ToRadians);
        if (inWorld) table.WorldRotation = turn * table.WorldRotation;
        else table.Rotation *= turn;
    }

    private static void Remove(ref SceneObject? model)
    {
        model?.Destroy();
        model = null;
    }

    private void ShowPet(CustomizationPosition position, PetItemModel? pet)
    {
        if (pet is not null) ChangePetModel(position, pet.AssetName);
        else if (position == CustomizationPosition.PetRight) Remove(ref rightPetModel);
        else Remove(ref leftPetModel);
    }

    private void Replace(ref SceneObject? model, string assetName, SceneObject point)
    {
        if (model is { IsDestroyed: false } present && present.Name == assetName) return;
        Remove(ref model);
        model = Place(PetFigures.Folder + assetName, point);
    }

    /// <summary>A new model in this place, or null when there is no such template.</summary>
    private SceneObject? Place(string path, SceneObject point)
    {
        if (Template.Named(path) is not { } template)
        {
            Log.Error($"There is no model {path}");
            return null;
        }

        var model = template.Build();
        (model.Position, model.Rotation, model.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        FigureRig.Fit(model, modelLayer);
        return point.Hang(model);
    }

    private void Build(CharacterConfig config)
    {
        if (asyncMode) Building = StartRoutine(Dress(Builder, config));
        else Builder.Build(config);
    }

    private void HoldWeapon()
    {
        if (Builder.Owner.Get<Animator>() is not { } figure) return;
        figure.Set(StageAnimator.ShowWeapon, HoldsWeaponUp && !hasPair);

        // Two of them hide his face when he lets them hang.
        figure.Set(StageAnimator.ShowPair, hasPair);
    }

    private IEnumerator<Wait> Dress(CharacterBuilder builder, CharacterConfig config)
    {
        for (var steps = builder.BuildAsync(config); steps.MoveNext();) yield return steps.Current;

        // An outfit brings movements of its own, and with them a figure that has forgotten what it was told.
        HoldWeapon();
    }

    /// <summary>A part that is changed while he is being dressed comes on top.</summary>
    private IEnumerator<Wait> AfterBuilding(CharacterBuilder builder, CharacterElement element)
    {
        var name = element.modelName;
        if (Building is { IsDone: false } building) yield return Wait.For(building);
        if (element.modelName != name) yield break;
        for (var change = builder.ChangeModelAsync(element); name.Length > 0 && change.MoveNext();) yield return change.Current;

        // Taken off again while it was on its way.
        if (element.modelName.Length == 0) builder.RemoveModel(element);
    }

    private void SwitchBuilder()
    {
        characterBuilder.Owner.Active = characterBuilder.modelNode.Active = !isFemale;
        femaleCharacterBuilder.Owner.Active = femaleCharacterBuilder.modelNode.Active = isFemale;
        animatorController.ClearSubAnimators();
        animatorController.ReplaceAnimator(null, Builder.Owner.Get<Animator>());
        ChangeAnimation(Bag.CurrentWeaponItem?.IsDoubleHand ?? false);
    }

    /// <summary>The parts that one menu shows.</summary>
    public sealed record GroupConfig(CustomizationGroup group, List<CharacterElementType> positionConfig);
}

namespace Tallowen.Run.Player;

/// <summary>The hero as the player has dressed and armed him for this run, with his pets; and the second hero who takes over when he falls.</summary>
public sealed partial class CustomizationController : BindableComponent
{
    public const string BindName = nameof(CustomizationController);

    /// <summary>Where the models of each place come from.</summary>
    public CustomizationConfig[] configs =
    [
        new() { position = CustomizationPosition.PetLeft, prefabPath = PetFigures.Folder },
        new() { position = CustomizationPosition.PetRight, prefabPath = PetFigures.Folder },
    ];

    /// <summary>Who runs while nothing of the player's counts.</summary>
    public string weaponName = "WP_Page_1";
    public string currentName = Heroes.BodyPav.Name;
    public string headName = Heroes.HeadPav.Name;
    public string shoesName = Heroes.FeetPav.Name;
    public string backpackName = "";
    public string hatName = "";

    /// <summary>One figure for men and one for women; the other one is hidden.</summary>
    public required CharacterBuilder characterBuilder;
    public required CharacterBuilder femaleCharacterBuilder;
    public required CharacterAnimatorController animatorController;

    /// <summary>What hangs on the figure that runs: his bow, his seats.</summary>
    public SceneObject[] carried = [];
    public SceneObject? bow;
    public SceneObject? arrow;
    public ParticleEffect? boostFx;

    /// <summary>Circles around his head while he lies there.</summary>
    public SceneObject? dizzyFx;

    /// <summary>He carries a weapon in each hand.</summary>
    public bool doubleWeapon;

    private readonly Dictionary<CustomizationPosition, CustomizationConfig> customizationContainer = [];
    private readonly Dictionary<PetSkillModel, ParticleEffect> petSkillFxContainer = [];
    private PlayerController? player;
    private BulletLevel bulletLevel = BulletLevel.Normal;
    private bool isFemale;
    private bool isLoaded;
    private bool markDataChanged;

    /// <summary>What the stage of his weapon does for his shots.</summary>
    private enum BulletLevel
    {
        Normal = 1,

        /// <summary>Letters besides.</summary>
        Medium,

        /// <summary>One for each lane.</summary>
        Max,
    }

    /// <summary>Decides how he swings.</summary>
    public WeaponConfig.WeaponType WeaponType { get; private set; }

    /// <summary>Turned and moved as a whole, without the rules noticing.</summary>
    public SceneObject Body => CurrentBuilder.Owner;

    public CharactorCustomer Customer => Body.Get<CharactorCustomer>()!;

    /// <summary>A second hero waits behind the stage.</summary>
    public bool HasRelayCharacter => Bag.SecondaryCharacterItem is not null;

    /// <summary>Hearts that a reviving pet gives.</summary>
    public float ReviveHearts
    {
        get
        {
            var hearts = 0f;
            foreach (var pet in (ReadOnlySpan<PetItemModel?>)[Bag.CurrentPetItem, Bag.CurrentSecondPetItem])
                if (pet is { PetSkillModel: { IsReviveSkill: true } skill }) hearts = MathF.Max(hearts, skill.CoolDownTime);
            return hearts;
        }
    }

    private static BagManager Bag => BagManager.Instance;

    /// <summary>The player's own hero runs.</summary>
    private static CharacterItemModel? Own => GameData.Instance is { UseExternalData: true } ? Bag.CurrentCharacterItem : null;

    private CharacterBuilder CurrentBuilder => isFemale ? femaleCharacterBuilder : characterBuilder;

    public void LoadModel(PlayerController player)
    {
        this.player = player;
        Dress();
        player.UpdatePlayerAnimator(Body);
    }

    /// <summary>The second hero takes over, with his own weapon, skill and hearts.</summary>
    public void ChangeRelayCharacter()
    {
        if (Own is null || Bag.SecondaryCharacterItem is not { } hero) return;
        Change(hero, Bag.CreateSecondaryConfig());
        markDataChanged = true;
    }

    /// <summary>The first hero comes back.</summary>
    public void ChangeBack()
    {
        SetBodyUpright();
        if (!markDataChanged || Own is not { } hero) return;
        markDataChanged = false;
        Change(hero, Bag.CreateCurrentConfig());
    }

    public void SetBodyUpright() => (Body.Position, Body.Rotation, Body.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public void SetEnablePet(bool enable)
    {
        GetModel(CustomizationPosition.PetLeft)?.Active = enable;
        GetModel(CustomizationPosition.PetRight)?.Active = enable;
    }

    /// <summary>The pets look ahead, or back along the road.</summary>
    public void InversePetForward(bool ahead)
    {
        var way = ahead ? Vector3.UnitZ : -Vector3.UnitZ;
        if (GetModel(CustomizationPosition.PetLeft) is { } left) left.Forward = way;
        if (GetModel(CustomizationPosition.PetRight) is { } right) right.Forward = way;
    }

    /// <summary>What stands in this place; the hero himself is <see cref="Body"/>.</summary>
    public SceneObject? GetModel(CustomizationPosition position) => customizationContainer.GetValueOrDefault(position)?.currentInstance;

    /// <summary>The pet that can do this; it stands where its help sets out.</summary>
    public SceneObject? GetPetTransform(PetSkillModel skill) => petSkillFxContainer.GetValueOrDefault(skill)?.Owner.Parent;

    /// <summary>The pet shows that it helps.</summary>
    public void PlayPetEffect(PetSkillModel skill) => ParticleSystemPlayHelper.PlayFx(petSkillFxContainer.GetValueOrDefault(skill), true);

    public void PlayPetReviveEffect()
    {
        foreach (var (skill, effect) in petSkillFxContainer)
        {
            if (!skill.IsReviveSkill) continue;
            ParticleSystemPlayHelper.PlayFx(effect, true);
            ParticlePool.Instance?.CreateFx(GameEffects.Heal, effect.Owner.WorldPosition, Quaternion.Identity);
        }
    }

    public void PlayAttackFx(bool left)
    {
        var hand = !doubleWeapon ? CharacterElementType.WeaponDR : left ? CharacterElementType.WeaponSL : CharacterElementType.WeaponSR;
        ParticleSystemPlayHelper.PlayFx(CurrentBuilder.GetInstance(hand)?.model?.Get<WeaponConfig>()?.shootFx, true);
    }

    public void PlayBoostFx(bool play) => ParticleSystemPlayHelper.PlayFx(boostFx, play);

    public void PlayDizzyFx(bool play) => dizzyFx?.Active = play;

    /// <summary>He puts his weapon away while he uses the bow.</summary>
    public void SwitchToBow(bool flag)
    {
        bow?.Active = flag;
        ShowWeapon(!flag);
    }

    public void ShowWeapon(bool isShown)
    {
        foreach (var hand in (ReadOnlySpan<CharacterElementType>)[CharacterElementType.WeaponSR, CharacterElementType.WeaponSL, CharacterElementType.WeaponDR])
            CurrentBuilder.GetInstance(hand)?.model?.Active = isShown;
    }

    public void SetEnableArrow(bool enable) => arrow?.Active = enable;

    protected override void OnCreate()
    {
        foreach (var config in configs) customizationContainer.Add(config.position, config);
    }

    protected override void OnStart()
    {
        BindingManager.Instance.AddSource(this, BindName);
        Dress();
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    /// <summary>Once a run, before his weapon makes its first shots.</summary>
    private void Dress()
    {
        if (isLoaded) return;
        isLoaded = true;
        if (Own is { } hero) TakeFrom(hero);
        Build(Own is null ? LocalConfig() : Bag.CreateCurrentConfig());
        InitWeaponData();
        if (Own is null) return;
        AddPet(Bag.CurrentPetItem, FigureRig.PetLeft, CustomizationPosition.PetLeft);
        AddPet(Bag.CurrentSecondPetItem, FigureRig.PetRight, CustomizationPosition.PetRight);
        if (Bag.SecondaryCharacterItem is not null) PrepareRelay(Bag.CreateSecondaryConfig());
    }

    private CharacterConfig LocalConfig()
    {
        var config = new CharacterConfig();
        config.Add(CharacterElementType.Body, currentName);
        config.Add(CharacterElementType.Feet, shoesName);
        config.Add(CharacterElementType.Head, headName);
        config.Add(CharacterElementType.Bag, backpackName);
        config.Add(CharacterElementType.Hat, hatName);
        config.Add(CharacterElementType.WeaponSL, doubleWeapon ? weaponName : "");
        config.Add(CharacterElementType.WeaponSR, doubleWeapon ? weaponName : "");
        config.Add(CharacterElementType.WeaponDR, doubleWeapon ? "" : weaponName);
        return config;
    }

    private void Build(CharacterConfig config)
    {
        SwitchBuilder();
        CurrentBuilder.Build(config);
        CurrentBuilder.Combine();
        animatorController.ClearSubAnimators();
        animatorController.ReplaceAnimator(null, Body.Get<Animator>());
        player?.UpdatePlayerAnimator(Body);
    }

    private void SwitchBuilder()
    {
        var other = isFemale ? characterBuilder : femaleCharacterBuilder;
        if (other.Owner.Active)
        {
            (Body.Position, Body.Rotation, Body.Scale) = (other.Owner.Position, other.Owner.Rotation, other.Owner.Scale);
            other.Owner.Active = false;
        }

        Body.Active = true;
        foreach (var thing in carried) thing.SetParent(Body, keepWorldPose: false);
        dizzyFx?.SetParent(CurrentBuilder.GetNode(FigureRig.HeadNode), keepWorldPose: false);
    }

    private void AddPet(PetItemModel? pet, string node, CustomizationPosition position)
    {
        if (pet is null) return;
        ChangePet(pet.AssetName, CurrentBuilder.GetNode(node), position);
        if (GetModel(position)?.Get<PetSkillEffect>() is { skillFx: { } effect }) petSkillFxContainer[pet.PetSkillModel] = effect;
    }

    private void ChangePet(string petName, SceneObject attachPoint, CustomizationPosition position)
    {
        if (petName.Length == 0) return;
        if (!customizationContainer.TryGetValue(position, out var config)) customizationContainer[position] = config = new() { position = position };
        if (config.prefab is null || config.assetName != petName) config.prefab = Resources.Load<Template>(config.prefabPath + petName);
        config.currentInstance?.Destroy();
        config.assetName = petName;
        config.currentInstance = config.prefab?.Make(parent: attachPoint);
        if (config.currentInstance is { } pet) PetFigures.MakeRunner(pet);
    }
}

namespace Tallowen.Run.Skills;

/// <summary>Lets each pet help the runner from time to time.</summary>
public sealed class PetSkillCountTimer : BindableComponent
{
    public const string SourceName = nameof(PetSkillCountTimer);

    private readonly List<PetSkill> petList = [];

    /// <summary>Somebody comes along who can help.</summary>
    public bool HasHelper { get; private set => SetProperty(ref field, value); }

    public string HelperIcon { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>Share of the first pet's rest that is over, and whole seconds that are left.</summary>
    public float RestRatio { get; private set => SetProperty(ref field, value); }

    public int RestSeconds { get; private set => SetProperty(ref field, value); }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, SourceName);
        if (GameData.Instance is { } run) run.OnDataInitialized += FindPets;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (petList.Count > 0) Show(petList[0]);
        foreach (var pet in petList)
        {
            if (pet.currentEffect.Value is { IsTimeEnd: false }) continue;
            pet.timer.Update();
            if (!pet.timer.IsEnd) continue;
            Help(pet);
            pet.timer.Reset();
        }
    }

    private static void Help(PetSkill pet)
    {
        if (LevelManager.Instance is { levelType: LevelManager.LevelType.BossLevel } || pet.randomTypes.Count == 0) return;
        if (PlayerController.Instance is not { IsDead: false, tutorialMode: false, HasWon: false } runner) return;
        var help = pet.randomTypes[Rng.Run.Next(0, pet.randomTypes.Count)];
        if (ItemEffectManager.Instance?.CheckStateValid(help) == false) return;
        if (runner.customization.GetPetTransform(pet.petSkillModel) is { } place) GameElementSplineMove.Instance?.OnPetCreateEffect(place.WorldPosition);
        runner.customization.PlayPetEffect(pet.petSkillModel);
        var effect = ItemEffectManager.Instance?.AddEffect(help, EffectDisplayType.Collected, false);
        pet.currentEffect = new(effect);
        if (effect is null || pet.petSkillModel.IsApplyDragonRunes) return;
        effect.ModifyDuration(pet.effectDuration);
        if (!pet.petSkillModel.IsReviveSkill && effect.HasValue) effect.ModifyValue(pet.petSkillModel.SkillPara);
    }

    private void Show(PetSkill pet)
    {
        var left = (int)MathF.Ceiling(pet.timer.RemainTime);
        if (left == RestSeconds) return;
        (RestSeconds, RestRatio) = (left, pet.timer.NormalizedTime);
    }

    private void FindPets()
    {
        Add(BagManager.Instance.CurrentPetItem);
        Add(BagManager.Instance.CurrentSecondPetItem);
        HasHelper = petList.Count > 0;
        if (HasHelper) HelperIcon = petList[0].petSkillModel.SkillIconName;

        void Add(PetItemModel? pet)
        {
            if (pet?.PetSkillModel is { IsReviveSkill: false } skill) petList.Add(new(skill));
        }
    }

    /// <summary>What a pet can do, and when it did it last.</summary>
    public sealed class PetSkill(PetSkillModel model)
    {
        public readonly PetSkillModel petSkillModel = model;

        /// <summary>Seconds that it helps, and then rests.</summary>
        public readonly float effectDuration = model.CoolDownTime;

        public readonly List<string> randomTypes = [.. model.EffectNames];
        public Timer timer = new(model.CoolDownTime);
        public Ref<BaseEffect> currentEffect;
    }
}

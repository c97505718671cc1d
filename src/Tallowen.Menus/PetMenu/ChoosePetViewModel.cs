using Tallowen.Server;

namespace Tallowen.Menus.PetMenu;

/// <summary>The pets: looked at, adopted for footprints or money, and fed.</summary>
[BindingName("PetViewModel")]
public sealed partial class ChoosePetViewModel : TurntableModel<PetItemModel>, ISelectCondition, IViewTestHandler
{
    private static readonly Log Log = new(typeof(ChoosePetViewModel));

    private readonly BagManager bag = BagManager.Instance;
    /// <summary>
    /// Null before the first OnEnter and after OnExit; the properties then read a pet from the bag
    /// through Shown, while the commands that pay refuse.
    /// </summary>
    private PetItemModel? currentSelectPet;
    /// <summary>
    /// False while OnEnter makes its own choice, so that the menu doesn't open with a click sound.
    /// </summary>
    private bool canPlaySelectAudio;

    /// <summary>A request that costs something is on its way.</summary>
    private bool isPaying;

    public ChoosePetViewModel()
    {
        SortPetCommand = new RelayCommand(SortPets);
        UpgradeCommond = new RelayCommand(Upgrade);
        BuyCommond = new RelayCommand(Exchange);
        DirectBuyCommand = new RelayCommand(Buy);
        LuckGrawCommand = new RelayCommand(static () =>
        {
            Play(AudioName.Confirm_Click);
            ScreenManagerEx.Instance?.PushState(ScreenStates.LuckDrawPanel);
        });
        BackCommand = new RelayCommand(LeaveScreen);
        // The same condition stands at the top of AutoSelect, because Upgrade calls that method
        // without going through the command.
        AutoSelectCommand = new RelayCommand(AutoSelect, () => currentSelectPet is { IsOwnItem: true, IsMaxLevel: false });
    }

    public ICommand SortPetCommand { get; }

    public ICommand UpgradeCommond { get; }

    /// <summary>Pays with footprints.</summary>
    public ICommand BuyCommond { get; }

    public ICommand DirectBuyCommand { get; }

    public ICommand LuckGrawCommand { get; }

    public ICommand BackCommand { get; }

    public ICommand AutoSelectCommand { get; }

    /// <summary>
    /// From OnBegin on this is the bag's own list and not a copy, so a change to either is a change
    /// to both.
    /// </summary>
    public ObservableList<PetItemModel> PetItemList { get; private set => SetProperty(ref field, value); } = [];

    public PetItemModel? CurrentSelectPet => currentSelectPet;

    public RoleViewModel.SelectCommandState SelectCommandState { get; private set => SetProperty(ref field, value); }

    // Each goes up by one and back to 0 with a click.
    public int ClickEquipButton { get; private set => SetProperty(ref field, value); }

    public int ClickBuyButton { get; private set => SetProperty(ref field, value); }

    public string AvatarName => Shown.AssetName;

    public int IdlePets => bag.IdlePets;

    public string Name => Shown.Name;

    public string IconName => Shown.IconName;

    public string GradeImageName => Shown.GradeImageName;

    public bool IsLock => Shown.IsLock;

    /// <summary>A pet that lives elsewhere shows what it will be able to do in the end.</summary>
    public int Level => IsLock ? MaxLevel : Shown.Level;

    /// <summary>
    /// The top level of the shown pet; Level reports the same number for a pet that isn't owned.
    /// </summary>
    public int MaxLevel => Shown.MaxLevel;

    /// <summary>
    /// True for a pet that isn't owned as well, so code that has to tell the two apart must ask
    /// IsLock first, as UpdateState does.
    /// </summary>
    public bool IsMaxLevel => IsLock || Shown.IsMaxLevel;

    public bool IsShowPetFood => Shown.IsMaxLevel;

    /// <summary>
    /// Stays at the top: at level 10 of 10 the next level is 10, so the growth columns aren't read
    /// beyond their end.
    /// </summary>
    public int NextLevel => Math.Min(MaxLevel, Level + 1);

    public string LevelInfo => $"{Level}/{MaxLevel}";

    /// <summary>
    /// Cast before dividing, or every level below the top would give 0.
    /// </summary>
    public float LevelShare => (float)Level / MaxLevel;

    public string BuyPetIconName => Shown.BuyPetIconName;

    public string DirectBuyCostString => Shown.BuyCostPrice == 0 ? "免费" : ItemTexts.Price(BuyPetIconName, Shown.BuyCostPrice);

    /// <summary>
    /// A pet counts as the companion only if it is owned and its ID is the one in the player's
    /// data; without player data none is.
    /// </summary>
    public bool IsEquiped => Shown.IsOwnItem && Shown.ItemID == PlayerCharacter.Instance.PlayerMsg?.SelectedPet;

    public string UpgradeCostType => PlayerCharacter.ConvertMoneyTypeToIconName(CurrencyType.Gold);

    public string FragmentBuyPetIconName => Shown.NestBuyFragmentItemData?.IconName ?? "";

    public string FragmentBuyPetIconBgName => Shown.NestBuyFragmentItemData?.IconBGName ?? "";

    /// <summary>
    /// The number in hand turns red as long as it is short of what is needed.
    /// </summary>
    public string FragmentBuyPetCountDesc => HasFootprints ? $"{Footprints}/{FootprintsNeeded}" : $"<color=#FF7970FF>{Footprints}</color>/{FootprintsNeeded}";

    public int Footprints => bag.GetFragmentItemCount(Shown.NestPetItemData.FragmentPayment.ItemID);

    /// <summary>
    /// A pet that needs 0 counts as paid for: HasFootprints is true and FootprintSteps is 10. With
    /// 7 of 30 there are 70 / 30, so 2 steps.
    /// </summary>
    public int FootprintsNeeded => Shown.NestPetItemData.FragmentPayment.Prices;

    public bool HasFootprints => Footprints >= FootprintsNeeded;

    /// <summary>Of ten on the way to its door.</summary>
    public int FootprintSteps => FootprintsNeeded == 0 ? 10 : Math.Min(10, Footprints * 10 / FootprintsNeeded);

    /// <summary>
    /// A pet not owned shows its value at the highest level, to match what Level says; an owned one
    /// shows today's.
    /// </summary>
    public float ScoreScale => IsLock ? Growth.ScoreScaleColumn.GetValue(MaxLevel) : Shown.ScoreScale;

    public float CoinScale => IsLock ? Growth.CoinScaleColumn.GetValue(MaxLevel) : Shown.CoinScale;

    public bool IsHaveFaction => Shown.NestPetItemData.FactionItem is not null;

    public string FactionIconName => Shown.NestPetItemData.FactionItem?.IconName ?? "";

    public string FactionName => Shown.NestPetItemData.FactionItem?.Name ?? "";

    public string SkillIconName => Skill.SkillIconName;

    public string SkillName => Skill.SkillDescName;

    /// <summary>What it does today: as soon as it lives here, when it doesn't yet.</summary>
    public string SkillDesc => Skill.SkillDescInfo.Replace(" ", "");

    public string TitleA => Skill.TitleA;

    public bool EnableTitleA => Skill.EnableTitleA;

    public string TitleB => Skill.TitleB;

    public bool EnableTitleB => Skill.EnableTitleB;

    /// <summary>
    /// Without ownership the cooldown at the highest level is shown, as with the other figures.
    /// </summary>
    public string SkillCurrentValue => Format.Safe(Skill.SkillCoolDownFormat, IsLock ? Skill.MaxCoolDownTime : Skill.CoolDownTime);

    /// <summary>
    /// With food on the tray this is the value at the level after the meal, otherwise the one at
    /// the next level.
    /// </summary>
    public string SkillNextValue => Format.Safe(Skill.SkillCoolDownFormat, IsPreviewState ? Skill.GetTargetCoolDown(TargetLevel) : Skill.NextCoolDownTime);

    /// <summary>
    /// A skill without a second figure has an empty format, and the text is then empty too.
    /// </summary>
    public string SkillCurrentPara =>
        Skill.SkillParaFormat.Length == 0 ? "" : Format.Safe(Skill.SkillParaFormat, IsLock ? Skill.MaxSkillPara : Skill.SkillPara);

    public string SkillNextPara =>
        Skill.SkillParaFormat.Length == 0 ? "" : Format.Safe(Skill.SkillParaFormat, IsPreviewState ? Skill.GetTargetPara(TargetLevel) : Skill.NextSkillPara);

    public bool IsCoolDownTimeMax => IsLock || Skill.IsCoolDownTimeMax;

    public bool IsParaMax => IsLock || Skill.IsParaMax;

    // The same figures as the tiles write them; what comes next shows only while food is chosen.
    public string About => IsLock ? Shown.NestPetItemData.BagDescription + "，还没搬来住。" : Shown.NestPetItemData.BagDescription;

    public string ScoreCaption => Caption("得分");

    public string CoinCaption => Caption("赏钱");

    public string ScoreText => $"+{ScoreScale * 100:0.#}%";

    public string CoinText => $"+{CoinScale * 100:0.#}%";

    /// <summary>
    /// Empty without food on the tray, and also when the meal doesn't change the value, so no arrow
    /// leads to the same figure.
    /// </summary>
    public string NextScoreText => IsPreviewState && TargetScoreScale != ScoreScale ? $"{TargetScoreScale * 100:0.#}%" : "";

    public string NextCoinText => IsPreviewState && TargetCoinScale != CoinScale ? $"{TargetCoinScale * 100:0.#}%" : "";

    /// <summary>
    /// Empty when the skill has no first title; the next value is left out on the same terms as in
    /// NextScoreText.
    /// </summary>
    public string SkillValueText => !EnableTitleA ? "" : ItemTexts.Growth(
        Caption(TitleA), SkillCurrentValue, IsPreviewState && SkillNextValue != SkillCurrentValue ? SkillNextValue : "");

    public string SkillParaText => !EnableTitleB ? "" : ItemTexts.Growth(
        Caption(TitleB), SkillCurrentPara, IsPreviewState && SkillNextPara != SkillCurrentPara ? SkillNextPara : "");

    /// <summary>Whoever runs along when none is chosen.</summary>
    private PetItemModel Shown => currentSelectPet ?? bag.CurrentPetItem ?? bag.PetItemList[0];

    /// <summary>It costs nothing and still sits at the door: the guide leads to it, whoever lives here already.</summary>
    private PetItemModel? Waiting => bag.PetItemList.FirstOrDefault(static pet => pet is { IsOwnItem: false, BuyCostPrice: 0 });

    /// <summary>
    /// Skill and Growth go through Shown on each read, so they need no update when another pet is
    /// chosen.
    /// </summary>
    private PetSkillModel Skill => Shown.PetSkillModel;

    private PetItemUpgradeData Growth => Shown.NestPetItemUpgradeData;

    protected override IReadOnlyCollection<PetItemModel> Listed => PetItemList;

    protected override PetItemModel? Chosen => currentSelectPet;

    /// <summary>
    /// Null when there is no service; Exchange and Buy test it before they set isPaying, so a
    /// request that can't be sent doesn't lock them.
    /// </summary>
    private static IServerService? Server => ClientService.Instance.ServerService;

    public bool CheckIsOwn() => currentSelectPet is { IsOwnItem: true };

    /// <summary>
    /// Says whether more food may be put on the tray: no, if the meal already leads to the top or
    /// the pet is there. As IsMaxLevel covers pets that aren't owned, those are refused too.
    /// </summary>
    public bool CheckCanSelect() => !(IsPreviewState && TargetLevel == MaxLevel) && !IsMaxLevel;

    protected override void OnBegin()
    {
        // Comes first, since Select and UpdateState walk through the foods and would meet null
        // without it.
        MakeFoods();
        PetItemList = bag.PetItemList;
        foreach (var pet in PetItemList)
        {
            // The pets belong to the bag and may still carry a mark from another screen; a clean
            // start keeps one pet marked at a time.
            pet.IsSelect = false;
            // The loop variable is new in each round, so each command chooses its own pet.
            pet.SelectCommand = new RelayCommand(() => Select(pet));
        }

        // Gold and diamonds change the colour of the price; without player data there is nothing
        // to follow.
        if (PlayerCharacter.Instance.PlayerMsg is { } player) Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
        Follow(bag.FragmentItemList, nameof(bag.FragmentItemList.CollectionChanged), OnFragmentsChanged);
    }

    protected override void OnEnd()
    {
        // The pets stay in the bag after the menu is gone, and a command left on them would keep
        // this model alive and act on it.
        foreach (var pet in PetItemList) pet.SelectCommand = null;
        ReleaseFoods();
    }

    protected override void OnEnter()
    {
        // A request from an earlier visit whose answer was not heard must not keep the buttons
        // locked.
        isPaying = false;
        // In order of preference: a free pet still to be fetched, the current companion, the first
        // owned pet, and the first of all.
        Select(Waiting ?? bag.CurrentPetItem ?? bag.OwnedPetItemList.FirstOrDefault() ?? bag.PetItemList.FirstOrDefault());
        UpdateState();
        Follow(nameof(ClientService.ReplyBuyItemEvent), OnAdopted);
        Follow(nameof(ClientService.ReplyExchangeItemEvent), OnAdopted);
        Follow(nameof(ClientService.ReplyUpgradePetEvent), OnFed);
        // Set after the first Select, so clicks by the player are the ones that sound.
        canPlaySelectAudio = true;
        StartRoutine(RefreshLater());
    }

    protected override void OnExit()
    {
        Play(AudioName.Exit_Click);
        // Comes while the pet is still chosen, so the preview is reckoned for the same pet whose
        // food is put back.
        ClearPreview();
        if (currentSelectPet is not null) currentSelectPet.IsSelect = false;
        currentSelectPet = null;
        canPlaySelectAudio = false;
        Stage?.ResetCurrentPetRotation();
    }

    protected override void Rotate(float angle) => Stage?.RotateCurrentPetModel(Vector3.UnitY, angle);

    private string Caption(string name) => IsLock ? "满级" + name : name;

    private void Select(PetItemModel? pet)
    {
        // Choosing the same pet again changes nothing, so food already on the tray stays there.
        if (pet is null || pet == currentSelectPet) return;
        if (currentSelectPet is not null) currentSelectPet.IsSelect = false;
        currentSelectPet = pet;
        pet.IsSelect = true;
        // Must follow the assignment: the preview is reckoned from Shown, which now is the new
        // pet.
        ClearPreview();
        // The server is told that the pet has been seen; without a service the mark stays.
        if (pet.IsNew) Server?.RemoveItemNewFlag(pet.ModelItemType, pet.ItemID);
        if (pet.AssetName.Length > 0) Stage?.ChangeSelectedPet(pet.AssetName);
        UpdateState();
        if (canPlaySelectAudio) Play(AudioName.Confirm_Click);
    }

    private void UpdateState()
    {
        // IsLock is tested first, because IsMaxLevel is true for a pet not owned and would hide
        // the way to adopt it.
        SelectCommandState = IsLock ? RoleViewModel.SelectCommandState.Buy
            : IsMaxLevel ? RoleViewModel.SelectCommandState.MaxLevel
            : RoleViewModel.SelectCommandState.Upgrade;
        // Locks the food for a pet at the top and for one that isn't owned.
        foreach (var food in Foods) food.IsLock = IsMaxLevel;
        NotifyAllPropertiesChanged();
    }

    private void SortPets()
    {
        InstanceManager.Instance?.SortPet?.OpenSortPet();
        ClickEquipButton++;
        ClickEquipButton = 0;
    }

    private void Exchange()
    {
        Play(AudioName.Confirm_Click);
        if (currentSelectPet is not { } pet)
        {
            Log.Error("SelectedPetItem is null");
            return;
        }

        // Says where more footprints are to be found.
        if (!HasFootprints) IFragmentBox.Instance?.ShowFragment(pet.NestPetItemData.FragmentPayment.ItemID);
        else if (!isPaying && Server is { } server)
        {
            // Set before sending and cleared in OnAdopted, so a double click can't ask for the
            // exchange twice.
            isPaying = true;
            server.ExchangeItem(pet.ModelItemType, pet.ItemID);
        }
    }

    private void Buy()
    {
        if (!isPaying && currentSelectPet is { } pet && Server is { } server)
        {
            isPaying = true;
            server.BuyItem(pet.ModelItemType, pet.ItemID, payment: 0);
        }

        // Goes up and back with each click, even if nothing was sent because a request is running
        // or no pet is chosen.
        ClickBuyButton++;
        ClickBuyButton = 0;
    }

    private void OnAdopted(InventoryResult result)
    {
        // Cleared before the result is looked at, so a refused request can be tried again.
        isPaying = false;

        // A box offers what is missing.
        if (result is not (InventoryResult.NotEnoughRuble or InventoryResult.NotEnoughFragment)) ItemTexts.Tell(result);
        if (result != InventoryResult.Success || currentSelectPet is not { } pet) return;
        // The pet is owned from now on, so IsLock and all that hangs on it has to be read again
        // before the reward is shown.
        UpdateState();
        GeneralRewardPopViewModel.Instance?.ClaimNewPet(pet);
        CollectionView?.Refresh();
    }

    private void OnPlayerChanged(object player, string? property)
    {
        // Other changes to the player leave the price as it is. The three properties below are
        // built one upon the other and have no setter, so each has to be raised by name.
        if (property is not (nameof(PlayerMessage.Gold) or nameof(PlayerMessage.Diamond))) return;
        NotifyPropertyChanged(nameof(GoldCostDesc));
        NotifyPropertyChanged(nameof(UpgradeCostDesc));
        NotifyPropertyChanged(nameof(FeedCaption));
    }

    private IEnumerator<Wait> RefreshLater()
    {
        // Footprints may have come in while the menu was closed, so they are counted before the
        // list is refreshed two frames later.
        foreach (var pet in PetItemList) pet.UpdateFootprints();
        yield return Wait.Frame;
        yield return Wait.Frame;
        CollectionView?.Refresh();
    }
}

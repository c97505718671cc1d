namespace Tallowen.Menus.WeaponMenu;

/// <summary>Takes the hero's weapon to its next stage, for materials and money.</summary>
public sealed class WeaponEvolveViewModel : ScreenModel, IViewTestHandler
{
    /// <summary>Seconds until the pieces have reached the weapon, and until the new one has been seen.</summary>
    public float flyTime = 0.9f;
    public float landTime = 0.9f;

    private WeaponItemModel? weapon;

    public WeaponEvolveViewModel()
    {
        EvolveCommand = new RelayCommand(Evolve);
        CloseEvolutionCommand = new RelayCommand(static () =>
        {
            PlayExit();
            ScreenManagerEx.Instance?.PopState();
        });
        CurrentAttackPreview = new RelayCommand(() => Preview(static weapon => (weapon.StarLevel, weapon.AssetName)));
        NextAttackPreview = new RelayCommand(() =>
        {
            PreviewNextButton++;
            PreviewNextButton = 0;
            Preview(static weapon => (weapon.NextStarLevel, weapon.NextAssetName));
        });
    }

    public ICommand EvolveCommand { get; }

    public ICommand CloseEvolutionCommand { get; }

    public ICommand CurrentAttackPreview { get; }

    public ICommand NextAttackPreview { get; }

    /// <summary>The materials for the next stage; none at the last one.</summary>
    public ObservableList<EvolveFragmentItemModel> FragmentsContainer { get; set => SetProperty(ref field, value); } = [];

    /// <summary>The weapon has changed.</summary>
    public AnimatorTrigger UpgradeFxEvent { get; } = new();

    /// <summary>The materials leave their case.</summary>
    public AnimatorTrigger PiecesFlyEvent { get; } = new();

    // Each goes to 1 and back with a click, so that whoever watches sees it.
    public int UpgradeButton { get; private set => SetProperty(ref field, value); }

    public int PreviewNextButton { get; private set => SetProperty(ref field, value); }

    public int ExitButton { get; private set => SetProperty(ref field, value); }

    public string WeaponName => weapon?.WeaponName ?? "";

    public string WeaponDesc => weapon?.NestWeaponItemData.Description ?? "";

    public string GradeImageName => weapon?.GradeImageName ?? "";

    public int StarLevelIndex => weapon is null ? 0 : Math.Clamp(weapon.StarLevel, 0, weapon.MaxStarLevel);

    public int NextStarLevelIndex => weapon is null ? 0 : Math.Clamp(weapon.StarLevel + 1, 0, weapon.MaxStarLevel);

    public bool IsMaxStarLevel => weapon?.IsMaxStarLevel ?? false;

    public float EvolveAttack => weapon?.EvolveAttack ?? 0;

    public float NextEvolveAttack => weapon?.NextEvolveAttack ?? 0;

    /// <summary>With what its level gives, or the first stage would say 0.</summary>
    public float WholeAttack => EvolveAttack + (weapon?.Attack ?? 0);

    public float NextWholeAttack => NextEvolveAttack + (weapon?.Attack ?? 0);

    public string EvolveGrade => weapon?.EvolveGrade ?? "";

    public string NextEvolveGrade => weapon?.NextEvolveGrade ?? "";

    public string CurrentAttackName => weapon?.AttackName ?? "";

    public string AttackIconName => weapon?.AttackIconName ?? "";

    public string AttackDesc => weapon?.AttackDesc ?? "";

    public string NextAttackName => weapon?.NextAttackName ?? "";

    public string NextAttackIconName => weapon?.NextAttackIconName ?? "";

    public string NextAttackDesc => weapon?.NextAttackDesc ?? "";

    public string EvolveBtnCostIconName => weapon?.CostEvolveIconName ?? "";

    public int EvolveCost => weapon?.EvolveCurrencyCostPrice ?? 0;

    public string EvolveBtnDesc => WeaponViewModel.PriceText(EvolveBtnCostIconName, EvolveCost);

    /// <summary>A request or the change itself is on its way: a double click pays once.</summary>
    public bool IsEvolving
    {
        get;
        private set
        {
            if (!SetProperty(ref field, value)) return;
            foreach (var piece in FragmentsContainer) piece.IsPaid = value;
        }
    }

    /// <summary>How many pieces are missing, of all materials together.</summary>
    public int MissingPieces => FragmentsContainer.Sum(static piece => piece.Missing);

    protected override void OnEnter()
    {
        weapon = BagManager.Instance.CurrentWeaponItem;
        IsEvolving = false;
        UpdateEvolveFragmentData();
        Follow(nameof(ClientService.ReplyUpgradeWeaponStarLevelEvent), OnEvolved);
        ShowOnStage();
        NotifyAllPropertiesChanged();
    }

    protected override void OnExit()
    {
        StopRoutines();
        weapon = null;
        ClearFragments();
        CharacterCustomManager.GetInstance()?.ResumeWeaponEvolveModels();
        ExitButton++;
        ExitButton = 0;
    }

    private static void PlayExit() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);

    private void ShowOnStage()
    {
        if (weapon is not null)
            CharacterCustomManager.GetInstance()?.ActiveWeaponEvolveModel(weapon.AssetName, weapon.NextAssetName, weapon.IsMaxStarLevel, weapon.IsDoubleHand);
    }

    private void UpdateEvolveFragmentData()
    {
        ClearFragments();
        if (weapon is null or { IsMaxStarLevel: true }) return;
        foreach (var cost in weapon.EvolveCostFragments?.Costs ?? [])
        {
            if (GameDataSet.Instance.GetFragmentItemData(cost.ItemID) is not { } row) continue;
            var piece = new EvolveFragmentItemModel(row, cost.Price);
            piece.SetFragmentItemMsg(BagManager.Instance.GetFragmentMessage(cost.ItemID));
            piece.PropertyChanged += OnPieceChanged;
            FragmentsContainer.Add(piece);
        }
    }

    private void ClearFragments()
    {
        foreach (var piece in FragmentsContainer)
        {
            piece.PropertyChanged -= OnPieceChanged;
            piece.ResetFragmentItemMsg();
        }

        FragmentsContainer.Clear();
    }

    private void OnPieceChanged(object sender, string? property) => NotifyPropertyChanged(nameof(MissingPieces));

    private void Evolve()
    {
        if (weapon is not { IsOwnItem: true } || IsEvolving) return;
        UpgradeButton++;
        UpgradeButton = 0;
        IsEvolving = true;
        ClientService.Instance.ServerService.UpgradeWeaponStarLevel(weapon.ItemID, isFinalUpgrade: false);
    }

    private void Preview(Func<WeaponItemModel, (int Stars, string Asset)> choose)
    {
        if (weapon is null) return;
        var (stars, asset) = choose(weapon);
        SkillPreviewController.Instance?.PreviewNormalAttack(stars, asset, flag: true, stars, weapon.IsDoubleHand, PlayExit);
    }

    private void OnEvolved(InventoryResult result)
    {
        if (result != InventoryResult.Success || weapon is null)
        {
            IsEvolving = false;
            return;
        }

        BagManager.Instance.UpdateFighting();
        StartRoutine(Change(weapon));
    }

    private IEnumerator<Wait> Change(WeaponItemModel evolved)
    {
        PiecesFlyEvent.SetTrigger();
        yield return Wait.Seconds(flyTime);
        UpdateEvolveFragmentData();
        NotifyAllPropertiesChanged();
        UpgradeFxEvent.SetTrigger();
        ShowOnStage();
        StageWeapon.Show(evolved);
        GameAudioManager.GetInstance()?.PlayeInterruptSingleAudio(AudioName.Upgrade);
        yield return Wait.Seconds(landTime);
        IsEvolving = false;
        GeneralRewardPopViewModel.Instance?.ClaimNewWeapon(evolved);
    }
}

/*
 * Handles the feeding of the chosen pet: three foods with a count each, a preview of the level
 * they lead to, and the request that serves them. A changed count comes through OnFoodChanged to
 * UpdatePreview, which adds up experience and gold and raises all properties. Upgrade fills the
 * tray through AutoSelect when it is empty and otherwise sends the meal, and OnFed takes the
 * answer, renews the stock and clears the tray. The foods exist from MakeFoods to ReleaseFoods,
 * and the rest must run between the two.
 */
namespace Tallowen.Menus.PetMenu;

// Food is put on a tray; the menu shows what the pet will be after the meal.
public sealed partial class ChoosePetViewModel
{
    private PetFoodItemModel smallPetFood = null!;
    private PetFoodItemModel normalPetFood = null!;
    private PetFoodItemModel bigPetFood = null!;
    private CommandState commandState;

    /// <summary>Several counts are being set: the preview follows once they all are.</summary>
    private bool isClearingPreviewData;

    /// <summary>Whether any food lies on the tray.</summary>
    public enum CommandState
    {
        Normal,
        Preview,
    }

    public AnimatorTrigger UpgradeFxEvent { get; } = new();

    public AnimatorTrigger UpgradeAniamtorEvent { get; } = new();

    public AnimatorTrigger LevelChangeEvent { get; } = new();

    public int TargetLevel { get; private set => SetProperty(ref field, value); }

    public int ExpProvided { get; private set => SetProperty(ref field, value); }

    public int GoldCost { get; private set => SetProperty(ref field, value); }

    public int PreviewExp { get; private set => SetProperty(ref field, value); }

    public int PreviewExpMax { get; private set => SetProperty(ref field, value); }

    /// <summary>After the meal; without one, at the next level.</summary>
    public float TargetScoreScale => Growth.ScoreScaleColumn.GetValue(AfterMeal);

    public float TargetCoinScale => Growth.CoinScaleColumn.GetValue(AfterMeal);

    public bool IsPreviewState => commandState == CommandState.Preview;

    /// <summary>
    /// Without player data the purse counts as empty. Red is a warning: Upgrade still sends the
    /// meal, and the result comes to OnFed.
    /// </summary>
    public string GoldCostDesc => (PlayerCharacter.Instance.PlayerMsg?.Gold ?? 0) < GoldCost ? $"<color=red>{GoldCost}</color>" : $"{GoldCost}";

    public string UpgradeCostDesc => IsPreviewState ? Format.Safe(GameDataSet.GetHintText("UpgradeEmojiText"), UpgradeCostType, GoldCostDesc) : "选择材料";

    public string FeedCaption => IsPreviewState ? $"喂它 {UpgradeCostDesc}" : UpgradeCostDesc;

    /// <summary>
    /// Four cases in order of weight: a pet not owned, a meal on the tray, the highest level
    /// reached, and plain progress. A meal that leads to the last level shows words instead of
    /// figures.
    /// </summary>
    public string ExpDesc => IsLock
        ? "满级"
        : IsPreviewState
            ? TargetLevel == MaxLevel ? "<color=#32FF00FF>已达满级</color>" : $"<color=#32FF00FF>{PreviewExp}/{PreviewExpMax}</color>"
            : IsMaxLevel ? "已达满级" : $"{Shown.Exp}/{Shown.ExpNeeded(Shown.Level)}";

    /// <summary>
    /// A pet not owned has an empty bar although IsMaxLevel is true for it, so IsLock has to be
    /// asked first.
    /// </summary>
    public float ExpFillAmount => IsLock
        ? 0
        : IsMaxLevel ? 1 : IsPreviewState ? Share(PreviewExp, PreviewExpMax) : Share(Shown.Exp, Shown.ExpNeeded(Shown.Level));

    public string LevelDesc => !IsLock && IsPreviewState ? $"等级：<color=#32FF00FF>{TargetLevel}</color>/{MaxLevel}" : $"等级：{Level}/{MaxLevel}";

    // The same on paper, where bright green can't be read.
    public string ExpOnPaper => ExpDesc.Replace("#32FF00FF", "#178A3C");

    public string FeedToDesc => IsPreviewState ? $"喂到 <color=#178A3C>{TargetLevel}级</color>" : $"{Level}级";

    private int AfterMeal => IsPreviewState ? TargetLevel : NextLevel;

    private PetFoodItemModel[] Foods => [smallPetFood, normalPetFood, bigPetFood];

    /// <summary>
    /// The cast comes before the division, or 30 of 120 would give 0 instead of 0.25; a need of 0
    /// gives an empty bar instead of a division by zero.
    /// </summary>
    private static float Share(int exp, int needed) => needed <= 0 ? 0 : Math.Clamp((float)exp / needed, 0, 1);

    /// <summary>
    /// A food without experience data counts as 0, which keeps it out of the preview and out of
    /// AutoSelect.
    /// </summary>
    private static int ExpOf(PetFoodItemModel food) => food.ExpData?.Exp ?? 0;

    private void MakeFoods()
    {
        smallPetFood = Make("PetFood_Small", "SmallPetFood");
        normalPetFood = Make("PetFood_Medium", "NormalPetFood");
        bigPetFood = Make("PetFood_Big", "BigPetFood");

        PetFoodItemModel Make(string itemID, string name)
        {
            // An item missing from the data still gets a row with its ID, so all three foods exist
            // and Foods holds no null.
            var food = new PetFoodItemModel(GameDataSet.Instance.GetFragmentItemData(itemID) ?? new() { ItemID = itemID }, this);
            // Stock is taken before the handler is attached; a count change reported here would
            // send UpdatePreview through foods that aren't made yet.
            TakeStock(food);
            food.PropertyChanged += OnFoodChanged;
            BindUtility.AddSource(food, name);
            return food;
        }
    }

    private void ReleaseFoods()
    {
        foreach (var food in Foods)
        {
            // The handler goes first, so that the reset below can't start another preview.
            food.PropertyChanged -= OnFoodChanged;
            food.ResetFragmentItemMsg();
            BindUtility.RemoveSource(food);
        }
    }

    /// <summary>The bag has a new record for what was used up, or for what has come.</summary>
    private void TakeStock(PetFoodItemModel food)
    {
        var record = bag.GetFragmentMessage(food.ItemID);
        // The record is swapped only when it is another one; where the bag has none, a blank
        // record takes its place.
        if (record != food.NestFragmentMsg) food.SetFragmentItemMsg(record ?? new());
    }

    private void OnFragmentsChanged(object list, NotifyCollectionChangedEventArgs change)
    {
        foreach (var food in Foods) TakeStock(food);
        foreach (var pet in PetItemList) pet.UpdateFootprints();
    }

    private void OnFoodChanged(object food, string? property)
    {
        // While several counts are being set, the single changes are passed over and whoever sets
        // them calls UpdatePreview once.
        if (property == nameof(PetFoodItemModel.CurrentSelectCount) && !isClearingPreviewData) UpdatePreview();
    }

    private void UpdatePreview()
    {
        var (exp, gold) = (0, 0);
        foreach (var food in Foods)
        {
            exp += ExpOf(food) * food.CurrentSelectCount;
            gold += (food.ExpData?.Price ?? 0) * food.CurrentSelectCount;
        }

        // Experience decides, not the number of pieces, so food that gives none leaves the tray
        // looking empty.
        commandState = exp > 0 ? CommandState.Preview : CommandState.Normal;
        (ExpProvided, GoldCost) = (exp, gold);
        (TargetLevel, PreviewExp, PreviewExpMax) = AfterEating(Shown, exp);
        NotifyAllPropertiesChanged();
    }

    /// <summary>The rules count in the same way when the meal is served.</summary>
    private static (int Level, int Exp, int Needed) AfterEating(PetItemModel pet, int food)
    {
        // Counts from the pet's progress within its level. At level 3 with 20 experience, needs of
        // 100 and then 150, and food worth 200, the total of 220 pays 100 for level 4 and leaves
        // 120 of 150.
        var total = food + pet.Exp;
        for (var level = pet.Level; ;)
        {
            var needed = pet.ExpNeeded(level);
            if (total < needed) return (level, total, needed);
            level++;
            // At the last level the bar is returned full and the surplus is dropped: a total of
            // 400 against a need of 150 gives 150 of 150.
            if (level >= pet.MaxLevel) return (pet.MaxLevel, needed, needed);
            total -= needed;
            if (total == 0) return (level, 0, needed);
        }
    }

    private void ClearPreview()
    {
        isClearingPreviewData = true;
        foreach (var food in Foods) food.CurrentSelectCount = 0;
        // Runs even if all counts were 0 before, because after a change of pet the preview has to
        // be reckoned for the new one.
        UpdatePreview();
        isClearingPreviewData = false;
    }

    /// <summary>The largest pieces first, and never more than the pet can still use.</summary>
    private void AutoSelect()
    {
        if (currentSelectPet is not { IsOwnItem: true, IsMaxLevel: false } pet) return;
        Play(AudioName.Confirm_Click);
        ClearPreview();
        // With no food in the bag at all, the box for the big food is opened instead of leaving an
        // empty tray unexplained.
        if (Foods.All(static food => food.Count < 1))
        {
            IFragmentBox.Instance?.ShowFragment(bigPetFood.ItemID);
            return;
        }

        // What is missing up to the last level. With 730 missing, enough stock and foods worth
        // 500, 100 and 10, the loop takes 1, 2 and 3 pieces.
        var rest = pet.NestPetItemUpgradeData.MaxExp - pet.NestPetItemMsg.TotalExp;
        isClearingPreviewData = true;
        foreach (var food in new[] { bigPetFood, normalPetFood, smallPetFood })
        {
            // Keeps the division below from a divisor of 0.
            if (ExpOf(food) <= 0) continue;
            // Division rounds down, so a remainder smaller than a piece passes to the next smaller
            // food; the bag's count is the upper limit.
            food.CurrentSelectCount = Math.Clamp(rest / ExpOf(food), 0, food.Count);
            rest -= food.CurrentSelectCount * ExpOf(food);
        }

        isClearingPreviewData = false;
        UpdatePreview();
    }

    /// <summary>A good meal shows for a moment.</summary>
    private static IEnumerator<Wait> Swell()
    {
        const int Frames = 36;
        // The scale follows half a sine wave, up to 1.1 at frame 18 and back to 1 at frame 36. The
        // stage is asked for anew in each frame, and the loop ends if it has gone.
        for (var frame = 1; frame <= Frames && Stage is { } stage; frame++)
        {
            stage.petModelPoint.Scale = new(1 + (0.1f * MathF.Sin(frame * MathF.PI / Frames)));
            yield return Wait.Frame;
        }

        // Sets exactly 1, since the rounded sine may end a hair beside it.
        if (Stage is { } after) after.petModelPoint.Scale = Vector3.One;
    }

    private void Upgrade()
    {
        if (currentSelectPet is not { } pet)
        {
            Log.Error("SelectedPetItem is null");
            return;
        }

        // The first click with an empty tray only fills it; a second one pays.
        if (!IsPreviewState)
        {
            AutoSelect();
            return;
        }

        if (isPaying || Server is not { } server) return;
        // Shared with Buy and Exchange, so one paid request runs at a time until its answer comes.
        isPaying = true;
        var meal = new PetFoodMessage();
        foreach (var food in new[] { bigPetFood, normalPetFood, smallPetFood })
            if (food.CurrentSelectCount > 0) meal.FoodDataList.Add(new() { ItemID = food.ItemID, Amount = food.CurrentSelectCount });
        server.UpgradePetLevel(pet.ItemID, meal, finalUpgrade: false);
    }

    private void OnFed(InventoryResult result)
    {
        isPaying = false;
        ItemTexts.Tell(result);
        // After a failure the tray stays as it was and the player can try again.
        if (result != InventoryResult.Success) return;
        foreach (var food in Foods)
        {
            // Must come before ClearPreview, which sets the counts to 0 that tell which foods were
            // eaten.
            if (food.CurrentSelectCount > 0) food.FxEvent.SetTrigger();
            TakeStock(food);
        }

        UpgradeFxEvent.SetTrigger();
        GameAudioManager.GetInstance()?.PlayeInterruptSingleAudio(AudioName.Upgrade);
        MainMenuEffectManager.GetInstance()?.SetEffectActive(MainMenuEffectManager.PetStarUp, true);
        LevelChangeEvent.SetTrigger();
        StartRoutine(Swell());
        // Comes after the reply, when the pet's new level is there to reckon from; UpdateState
        // then locks the foods if it has reached the top.
        ClearPreview();
        UpdateState();
        bag.UpdateFighting();
    }
}

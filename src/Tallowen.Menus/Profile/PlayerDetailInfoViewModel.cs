/*
 * Feeds the player's profile card with his records, the story progress and four collection tabs.
 * Entering announces the computed values, opens the role tab through its command and starts a
 * routine that runs two figures up to their totals. The tab commands go through SetTab, which sets
 * the four tab flags together and then announces OwnedText, the line worded for the open tab. The
 * equipment and pet commands also work out whether their list is empty. The collections come from
 * the shared BagManager, the records from PlayerCharacter and GameStateManager.
 */
namespace Tallowen.Menus.Profile;

/// <summary>How far the player has come, and what he has collected.</summary>
[BindingName("GamePlayerDetailViewModel")]
public sealed class PlayerDetailInfoViewModel : ScreenModel
{
    /// <summary>
    /// In the equipment and pet commands IsEmpty runs first and clears all four empty flags; only
    /// then is its result assigned. So opening an empty pet tab after an empty weapon tab leaves
    /// IsEmptyForPet alone set. Pets are counted by the owned list, since that is what their rail
    /// shows.
    /// </summary>
    public PlayerDetailInfoViewModel()
    {
        EnterCommand = new RelayCommand(static () => { });
        ChangeNameCommand = new RelayCommand(static () => { });
        ChangeAvaterCommand = new RelayCommand(static () => { });
        ExistCommand = new RelayCommand(LeaveScreen);
        EnableStampTabCommand = new RelayCommand(() => SetTab(stamps: true));
        EnableRoleTabCommand = new RelayCommand(() => SetTab(roles: true));
        EnableEquipmentTabCommand = new RelayCommand(() =>
        {
            SetTab(equipment: true);
            IsEmptyForEquipment = IsEmpty(Bag.WeaponItemList.Count);
        });
        EnablePetTabCommand = new RelayCommand(() =>
        {
            SetTab(pets: true);
            IsEmptyForPet = IsEmpty(Bag.OwnedPetItemList.Count);
        });
    }

    public ICommand EnterCommand { get; }

    public ICommand ExistCommand { get; }

    public ICommand EnableStampTabCommand { get; }

    public ICommand EnableRoleTabCommand { get; }

    public ICommand EnableEquipmentTabCommand { get; }

    public ICommand EnablePetTabCommand { get; }

    public ICommand ChangeNameCommand { get; }

    public ICommand ChangeAvaterCommand { get; }

    public string Rank => PlayerCharacter.Instance.ladderRank;

    public long BestScore => PlayerCharacter.Instance.BestScore;

    /// <summary>Episodes that were told to their end.</summary>
    public int GameLevelCount => GameStateManager.Instance.ToldEpisodes;

    // On their way up to the two figures.
    public long CountedScore { get; private set => SetProperty(ref field, value); }

    public int CountedLevels { get; private set => SetProperty(ref field, value); }

    public bool EnableStampTab { get; set => SetProperty(ref field, value); }

    public bool EnableRoleTab { get; set => SetProperty(ref field, value); }

    public bool EnableEquipmentTab { get; set => SetProperty(ref field, value); }

    public bool EnablePetTab { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForStamp { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForRole { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForEquipment { get; set => SetProperty(ref field, value); }

    public bool IsEmptyForPet { get; set => SetProperty(ref field, value); }

    /// <summary>How much of the story the player has heard.</summary>
    public float ExprienceProgress => GameLevelCount / (float)Math.Max(1, GameDataSet.Instance.levelDataDictionary.Count);

    /// <summary>How many of the things on the rail are the player's.</summary>
    public string OwnedText
    {
        // The flags are tested in turn, with stamps as the fallback when none of the other three
        // is set. The text has no setter, so whoever changes a flag must announce it, as SetTab
        // does.
        get
        {
            if (EnableRoleTab) return $"{Bag.CharacterItemList.Count}位伙计，到了{Bag.OwnedCharacterItemList.Count}位。";
            if (EnableEquipmentTab) return $"{Bag.WeaponItemList.Count}件兵器，到手{Bag.OwnWeaponItemList.Count}件。";
            return EnablePetTab ? $"{Bag.PetItemList.Count}只宠物，搬来了{Bag.OwnedPetItemList.Count}只。" : "路上捡的，盖了章就多用一会儿。";
        }
    }

    private static BagManager Bag => BagManager.Instance;

    public void EnterAction() => EnterPlayerDetailPanel();

    public void ExistAction() => ExistPlayerDetailPanel();

    public void EnterPlayerDetailPanel() => EnableRoleTabCommand.Execute();

    public void ExistPlayerDetailPanel()
    {
    }

    /// <summary>
    /// Without a player message nothing is followed, and the progress is then announced by OnEnter
    /// alone.
    /// </summary>
    protected override void OnBegin()
    {
        if (PlayerCharacter.Instance.PlayerMsg is { } player) Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
    }

    protected override void OnEnter()
    {
        NotifyAllPropertiesChanged();
        EnterAction();
        StartRoutine(CountUp());
    }

    protected override void OnExit() => ExistAction();

    private void SetTab(bool stamps = false, bool roles = false, bool equipment = false, bool pets = false)
    {
        (EnableStampTab, EnableRoleTab, EnableEquipmentTab, EnablePetTab) = (stamps, roles, equipment, pets);
        // Announced last because the flags change one after another: going from pets to roles,
        // both are briefly on.
        NotifyPropertyChanged(nameof(OwnedText));
    }

    private bool IsEmpty(int count)
    {
        IsEmptyForStamp = IsEmptyForRole = IsEmptyForEquipment = IsEmptyForPet = false;
        return count == 0;
    }

    private IEnumerator<Wait> CountUp()
    {
        // Multiplying before dividing keeps the whole-number steps fine and makes the last one
        // exact: a score of 1000 shows 27 on frame 1, 500 on frame 18 and 1000 on frame 36.
        const int frames = 36;
        for (var frame = 1; frame <= frames; frame++)
        {
            (CountedScore, CountedLevels) = (BestScore * frame / frames, GameLevelCount * frame / frames);
            yield return Wait.Frame;
        }
    }

    private void OnPlayerChanged(object sender, string? property)
    {
        if (property is nameof(PlayerMessage.Experience) or nameof(PlayerMessage.Level)) NotifyPropertyChanged(nameof(ExprienceProgress));
    }
}

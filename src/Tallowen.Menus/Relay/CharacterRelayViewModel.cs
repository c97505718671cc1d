/*
 * Runs the box in which the player picks a second hero to take over from the first. Entering lists
 * every hero but the current one and picks one through Pick, which also decides what the main
 * button offers. Check, Uncheck and Buy only send requests to the server; the button's state
 * changes when the matching reply event arrives. BagManager holds who is first and who stands
 * ready, while this class keeps just the picked hero and whether a purchase is pending. Leaving
 * takes back what entering put on the shared hero models.
 */
namespace Tallowen.Menus.Relay;

/// <summary>Chooses the hero who runs on when the first one has fallen.</summary>
public sealed class CharacterRelayViewModel : ScreenModel, IRelayBox
{
    private readonly BagManager bag = BagManager.Instance;
    private CharacterItemModel? selectedItem;

    /// <summary>A purchase is on its way.</summary>
    private bool isPaying;

    public CharacterRelayViewModel()
    {
        ExitCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Close(ScreenStates.RelayMessageBox, isCallback: true));
        CheckCommand = new RelayCommand(Check);
        UncheckCommand = new RelayCommand(Uncheck);
        BuyCommand = new RelayCommand(Buy);
    }

    /// <summary>What the main button does.</summary>
    public enum CommandState
    {
        Buy,
        Equip,
        Equiped,
    }

    public ICommand ExitCommand { get; }

    public ICommand CheckCommand { get; }

    public ICommand UncheckCommand { get; }

    public ICommand BuyCommand { get; }

    /// <summary>All but the first hero.</summary>
    public ObservableList<CharacterItemModel> PendingItemList { get; } = [];

    public CommandState CurrentCommandState { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// This text and the names and icons below are worked out from the picked hero and the bag on
    /// each read, so they need an announcement when either changes.
    /// </summary>
    public string BuyCharacterCost => selectedItem is { } hero ? ItemTexts.Price(hero.BuyCharacterIconName, hero.BuyCostPrice) : "";

    public string FirstIconName => bag.CurrentCharacterItem?.IconName ?? "";

    public string FirstFalls => $"{bag.CurrentCharacterItem?.Name}倒下";

    public string SecondIconName => selectedItem?.IconName ?? "";

    public string SecondRunsOn => selectedItem is { } hero ? $"{hero.Name}接着跑" : "";

    /// <summary>Who stands ready now; empty for nobody.</summary>
    public string StandbyIconName => bag.SecondaryCharacterItem?.IconName ?? "";

    public void OpenCharacterRelay() => MessageBoxManager.Instance?.Open(ScreenStates.RelayMessageBox, new());

    /// <summary>Who becomes the first hero no longer stands ready.</summary>
    protected override void OnBegin() => Follow(nameof(ClientService.ReplySelectCharacterEvent), OnFirstSelected);

    protected override void OnEnter()
    {
        // A purchase left unanswered when the box was last closed must not block buying now.
        isPaying = false;
        Follow(nameof(ClientService.ReplySelectCharacterEvent), OnSelected);
        Follow(nameof(ClientService.ReplyUnselectCharacterEvent), OnUnselected);
        Follow(nameof(ClientService.ReplyBuyItemEvent), OnBought);
        PendingItemList.Clear();
        foreach (var hero in bag.CharacterItemList)
        {
            if (hero == bag.CurrentCharacterItem) continue;
            // Each hero gets a command that picks him; the loop variable is new in every round, so
            // the command keeps its own hero.
            hero.RelayCommand = new RelayCommand(() => Pick(hero));
            PendingItemList.Add(hero);
        }

        // Starts with the hero who already stands ready, otherwise with the first in the list. If
        // the list is empty too, Pick gets null and nothing is selected.
        Pick(bag.SecondaryCharacterItem ?? PendingItemList.FirstOrDefault());
    }

    protected override void OnExit()
    {
        // The hero models belong to the bag and outlive this box, so the mark and the command are
        // taken off before the list is emptied.
        foreach (var hero in PendingItemList)
        {
            hero.IsSelect = false;
            hero.RelayCommand = null;
        }

        PendingItemList.Clear();
        // Pick ignores the hero already selected, so a leftover here would keep the next opening
        // from marking him and setting the button.
        selectedItem = null;
    }

    private void Pick(CharacterItemModel? hero)
    {
        if (hero is null || hero == selectedItem) return;
        if (selectedItem is not null) selectedItem.IsSelect = false;
        selectedItem = hero;
        hero.IsSelect = true;
        // The lock is tested first: a locked hero can only be bought, the one standing ready shows
        // as equipped, and any other can be equipped.
        CurrentCommandState = hero.IsLock ? CommandState.Buy : hero == bag.SecondaryCharacterItem ? CommandState.Equiped : CommandState.Equip;
        NotifyAllPropertiesChanged();
    }

    /// <summary>
    /// Asking for the hero who already stands ready sends nothing. Otherwise the button waits for
    /// OnSelected.
    /// </summary>
    private void Check()
    {
        if (selectedItem is { } hero && hero != bag.SecondaryCharacterItem)
            ClientService.Instance.ServerService?.SelectCharacter(hero.ItemID, isSecondCharacter: true);
    }

    private void Uncheck()
    {
        if (bag.SecondaryCharacterItem is { } hero) ClientService.Instance.ServerService?.UnselectCharacter(hero.ItemID, SelectPetPosition.SecondPosition);
    }

    private void Buy()
    {
        // The flag is raised only once a hero and a server are at hand; raised earlier, it would
        // stay up with no reply to lower it.
        if (isPaying || selectedItem is not { } hero || ClientService.Instance.ServerService is not { } server) return;
        isPaying = true;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        server.BuyItem(hero.ModelItemType, hero.ItemID, payment: 0);
    }

    private void OnSelected(SelectionResult result, SelectPetPosition slot)
    {
        // Replies for the main position concern the first hero and leave the button alone;
        // OnFirstSelected still refreshes the standby icon for them.
        if (result == SelectionResult.Success && slot != SelectPetPosition.MainPosition) Show(CommandState.Equiped);
    }

    private void OnFirstSelected(SelectionResult result, SelectPetPosition slot) => NotifyPropertyChanged(nameof(StandbyIconName));

    private void OnUnselected(SelectionResult result, SelectPetPosition slot)
    {
        if (result == SelectionResult.Success && slot != SelectPetPosition.MainPosition) Show(CommandState.Equip);
    }

    private void Show(CommandState state)
    {
        CurrentCommandState = state;
        NotifyPropertyChanged(nameof(StandbyIconName));
    }

    private void OnBought(InventoryResult result)
    {
        // Lowered before the result is looked at, so that a refused purchase can be tried again.
        isPaying = false;
        ItemTexts.TellRefusal(result);
        if (result != InventoryResult.Success || selectedItem is not { } hero) return;
        // Buying does not make the hero stand ready; that takes a separate Check.
        CurrentCommandState = CommandState.Equip;
        GeneralRewardPopViewModel.Instance?.ClaimNewCharacter(hero);
    }
}

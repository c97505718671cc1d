/*
 * Backs a screen with two tabs, a list of pick-up items and five fragment counts read from the bag
 * on demand. Entering refreshes the items' extra values, hooks a listener for the fragment of each
 * listed item and shows the first tab; leaving takes the same listeners off. When a fragment's
 * count changes, its item is refreshed and all properties are announced, because the counts are
 * computed and have no setters to announce them.
 */
namespace Tallowen.Menus.Imprint;

/// <summary>The seal box: each stamp lets a thing met on the road last longer.</summary>
public sealed class ImprintViewModel : ScreenModel
{
    private readonly BagManager bag = BagManager.Instance;
    /// <summary>
    /// Keeps the very delegates handed to the bag. The lambdas capture their item, so one written
    /// anew in OnExit would not equal the one that was added and would remove nothing.
    /// </summary>
    private readonly List<(string FragmentID, Action<int> Listener)> listeners = [];
    private bool canPlayTabAudio;

    public ImprintViewModel()
    {
        BackCommand = new RelayCommand(LeaveScreen);
        InitiativeCommand = new RelayCommand(OpenInitiative);
        PassivityCommand = new RelayCommand(OpenPassivity);
        GetInitiativeCommand = new RelayCommand(EnterTimeDrop);
    }

    public ICommand BackCommand { get; }

    public ICommand InitiativeCommand { get; }

    public ICommand PassivityCommand { get; }

    public ICommand GetInitiativeCommand { get; }

    public bool IsInitiative { get; private set => SetProperty(ref field, value); }

    public bool IsPassivity { get; private set => SetProperty(ref field, value); }

    /// <summary>Empty: there are no seals that work by themselves.</summary>
    public ObservableList<GamePackageItemModel> PassivityItemList { get; } = [];

    public ObservableList<GamePickUpItemModel> ItemList => bag.ShopPickUpItemList;

    public int GoldCount => Count("FI_Metal");

    public int WoodCount => Count("FI_Wood");

    public int WaterCount => Count("FI_Water");

    public int FireCount => Count("FI_Fire");

    public int SoilCount => Count("FI_Soil");

    public void OpenPanel()
    {
        // The tab is set while canPlayTabAudio is still false, so entering makes no click; only
        // later tab changes are heard.
        OpenInitiative();
        canPlayTabAudio = true;
    }

    public void ExitPanel() => canPlayTabAudio = false;

    public void OpenInitiative() => ShowTab(isInitiative: true);

    public void OpenPassivity() => ShowTab(isInitiative: false);

    public void FragmentCountChange(string fragmentID, GamePickUpItemModel item)
    {
        // The item goes first, so that whoever answers the notification reads values already
        // brought up to date.
        item.ForceUpdateInfo();
        NotifyAllPropertiesChanged();
    }

    protected override void OnEnter()
    {
        bag.UpdatePickUpCurrentExtraValue();
        foreach (var item in ItemList) Hear(item.FragmentID, _ => FragmentCountChange(item.FragmentID, item));
        OpenPanel();
        NotifyAllPropertiesChanged();
    }

    protected override void OnExit()
    {
        // Must undo what Hear did, or a second visit would add a second listener for the same
        // fragment.
        foreach (var (fragment, listener) in listeners) bag.RemoveFragmentEventInvoke(fragment, listener);
        listeners.Clear();
        ExitPanel();
    }

    private static void Play(AudioName sound) => GameAudioManager.GetInstance()?.PlaySingleAudio(sound);

    private static void EnterTimeDrop()
    {
        Play(AudioName.Confirm_Click);
        ScreenManagerEx.Instance?.PushState(ScreenStates.TimerDropsPanel);
    }

    private void Hear(string fragmentID, Action<int> listener)
    {
        listeners.Add((fragmentID, listener));
        bag.AddFragmentEventInvoke(fragmentID, listener);
    }

    private int Count(string fragmentID) => bag.GetFragmentItemCount(fragmentID);

    private void ShowTab(bool isInitiative)
    {
        if (canPlayTabAudio) Play(AudioName.Confirm_Click);
        (IsInitiative, IsPassivity) = (isInitiative, !isInitiative);
    }
}

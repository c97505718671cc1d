namespace Tallowen.Menus.Bag;

/// <summary>Tells where a material can be found, when somebody asks or when the rules miss some.</summary>
public sealed class CollectFragmentViewModel : ScreenModel, IFragmentBox
{
    public CollectFragmentViewModel() => ExitCommand = new RelayCommand(ExitCollectFragment);

    public ICommand ExitCommand { get; }

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public string FragmentName { get; private set => SetProperty(ref field, value); } = "";

    public string Description { get; private set => SetProperty(ref field, value); } = "";

    public string FrameName { get; private set => SetProperty(ref field, value); } = "";

    public ObservableList<CollectWayItemModel> ItemCollectList { get; private set => SetProperty(ref field, value); } = [];

    public void ShowFragment(string itemID) => OpenCollectFragmentMessageBox(itemID);

    /// <summary>Nothing for a material that no table knows: the box would show the one before.</summary>
    public void OpenCollectFragmentMessageBox(string? fragmentID)
    {
        if (string.IsNullOrEmpty(fragmentID) || !SetDataWithFragmentItemID(fragmentID)) return;
        MessageBoxManager.Instance?.Open(ScreenStates.CollectFragmentMessageBox, new());
    }

    protected override void OnBegin() => Follow(nameof(ClientService.NotifyUseFragmentErrorEvent), OnNotifyUseFragmentErrorEvent);

    private static void ExitCollectFragment()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.CollectFragmentMessageBox, isCallback: true);
    }

    private void OnNotifyUseFragmentErrorEvent(string fragmentID, int amount) => OpenCollectFragmentMessageBox(fragmentID);

    private bool SetDataWithFragmentItemID(string fragmentID)
    {
        if (GameDataSet.Instance.GetFragmentItemData(fragmentID) is not { } row) return false;
        (IconName, FragmentName, Description, FrameName) = (row.IconName, row.Name, row.Description, RewardItemModel.FrameOf(row.Grade));
        ItemCollectList.Clear();
        foreach (var way in row.Ways.Select(static id => new CollectWayItemModel(id)).Order())
            ItemCollectList.Add(way);
        return true;
    }
}

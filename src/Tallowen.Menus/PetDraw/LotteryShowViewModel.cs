namespace Tallowen.Menus.PetDraw;

/// <summary>Room for a show of what a box may hold; so far nobody fills it.</summary>
public sealed class LotteryShowViewModel : ScreenModel
{
    public string BannerName { get; set => SetProperty(ref field, value); } = "";

    public ObservableList<RewardItemModel> RewardItemListA { get; } = [];

    public ObservableList<RewardItemModel> RewardItemListB { get; } = [];

    public ObservableList<RewardItemModel> RewardItemListC { get; } = [];

    public ICommand ExitCommand { get; } = new RelayCommand(static () => { });

    public void Show(GachaboxType type)
    {
        RewardItemListA.Clear();
        RewardItemListB.Clear();
        RewardItemListC.Clear();
    }

    /// <summary>Stands in the menu scene.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build() => [new(nameof(LotteryShowViewModel)) { Components = [new LotteryShowViewModel()] }];
    }
}

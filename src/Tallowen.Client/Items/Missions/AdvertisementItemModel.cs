/*
 * Joins the row of a clip with the player's count of views. The constructor finds the row by its
 * ID and sums the rewards; SetItemState attaches the record, whose ViewCount decides whether
 * another clip may be watched. Countdown and ClaimCommand are set from outside.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>A clip that is watched for a reward.</summary>
public sealed class AdvertisementItemModel : BindableObject
{
    public AdvertisementItemModel(string itemID)
    {
        // An unknown ID gives an otherwise default row, so the properties need no null test.
        NestData = GameDataSet.Instance.GetAdvertisementItemData(itemID) ?? new() { ItemID = itemID };
        // Sums all rewards, while RewardCount takes the first: amounts of 10 and 5 give 15 here
        // and 10 there.
        SellAmount = NestData.RewardItems.Sum(reward => reward.Amount);
    }

    public AdvertisementItem NestData { get; }

    public AdvertisementItemState NestState { get; private set; } = new();

    public string IconName => NestData.IconName;

    public string TitleName => NestData.Title;

    public string Description => NestData.Desc;

    public int SellAmount { get; }

    public int RewardCount => NestData.RewardItems.FirstOrDefault()?.Amount ?? 0;

    /// <summary>The clips of today aren't used up.</summary>
    public bool CanViewAdItem => !NestData.EnableDailyCount || NestState.ViewCount < NestData.DailyCount;

    public string AdsUnitID => NestData.AdsUnitId;

    public AdCategory Category => NestData.Category;

    public string Countdown { get; set => SetProperty(ref field, value); } = "";

    public bool EnableCountDown { get; set => SetProperty(ref field, value); }

    public ICommand? ClaimCommand { get; set => SetProperty(ref field, value); }

    public void SetItemState(AdvertisementItemState state)
    {
        NestState.PropertyChanged -= OnRecordChanged;
        NestState = state;
        state.PropertyChanged += OnRecordChanged;
        NotifyAllPropertiesChanged();
    }

    private void OnRecordChanged(object sender, string? property)
    {
        // The daily limit is tested against ViewCount, so other changes of the record don't matter
        // for it.
        if (property == nameof(AdvertisementItemState.ViewCount)) NotifyPropertyChanged(nameof(CanViewAdItem));
    }
}

namespace Tallowen.Run.Panels;

/// <summary>One help on the strip beside the run.</summary>
public sealed class InGamePowerUpModel : BindableObject
{
    private readonly InGamePowerUpShop strip;
    private readonly GameShopPowerUpItemModel? row;
    private readonly GamePackageItemModel? package;

    /// <summary>The use is on its way: the count shown is still the old one.</summary>
    private bool isWaiting;

    public InGamePowerUpModel(InGamePowerUpShop strip, GameShopPowerUpItemModel row)
        : this(strip)
    {
        this.row = row;
        row.PropertyChanged += PassOnCount;
    }

    /// <summary>Stands for a whole package.</summary>
    public InGamePowerUpModel(InGamePowerUpShop strip, GamePackageItemModel package)
        : this(strip)
    {
        this.package = package;
        EnableFx = true;
    }

    private InGamePowerUpModel(InGamePowerUpShop strip)
    {
        this.strip = strip;
        SelectCommand = new RelayCommand(SelectItem);
    }

    /// <summary>The key that uses it.</summary>
    public int Number => strip.ItemList.IndexOf(this) + 1;

    public int OwnCount => row?.OwnCount ?? 0;

    public bool EnableCount => OwnCount > 0;

    /// <summary>Nothing is left of it, but more can be bought here.</summary>
    public bool CanBuy => OwnCount < 1 && strip.HasOffer;

    public string IconName => row?.IconName ?? package?.IconName ?? "";

    public string Name => row?.Name ?? "";

    /// <summary>A hand points at it.</summary>
    public bool EnableHand { get; set => SetProperty(ref field, value); }

    public bool EnableFx { get; set => SetProperty(ref field, value); }

    /// <summary>Given when it is used.</summary>
    public AnimatorTrigger FlyEvent { get; } = new();

    public ICommand SelectCommand { get; }

    /// <summary>The answer has come.</summary>
    public void EndWaiting() => isWaiting = false;

    public void UpdateOffer() => NotifyPropertyChanged(nameof(CanBuy));

    public void Release()
    {
        if (row is not null) row.PropertyChanged -= PassOnCount;
    }

    private void SelectItem()
    {
        strip.HideHands();
        if (isWaiting) return;
        if (row is null || OwnCount < 1)
        {
            if (strip.HasOffer) strip.Offer();
            else IToast.Instance?.ShowGeneralText(Format.Safe(GameDataSet.GetHintText("HelpUsedUp"), Name));
            return;
        }

        if (ItemEffectManager.Instance?.CheckStateValid(row.NestPowerUpItemData.AbilityType) != true) return;
        isWaiting = true;
        BagManager.Instance.UsePowerUpItem(row, 1);
        GamePropManager.Instance?.UseProp(row);
        FlyEvent.SetTrigger();
    }

    private void PassOnCount(object sender, string? name)
    {
        if (name != nameof(OwnCount)) return;
        NotifyPropertyChanged(nameof(OwnCount));
        NotifyPropertyChanged(nameof(EnableCount));
        UpdateOffer();
    }
}

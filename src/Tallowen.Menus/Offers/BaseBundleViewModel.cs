namespace Tallowen.Menus.Offers;

/// <summary>The offer of one package: what is in it, what it costs, and who waits for the answer.</summary>
public sealed class BaseBundleViewModel : BindableObject
{
    private Action? enterCallback;
    private Action<bool>? exitCallback;

    public BaseBundleViewModel(GamePackageItemModel package)
    {
        Package = package;
        ExitCommand = new RelayCommand(ExitGiftMessagebox);
        ClaimCommand = new RelayCommand(ClaimGiftItem);
    }

    public GamePackageItemModel Package { get; }

    public PackageCategoryFlag PackageCategory => Package.ItemCategory;

    public ICommand ExitCommand { get; }

    public ICommand ClaimCommand { get; }

    public string BuyBtnText { get; private set => SetProperty(ref field, value); } = "";

    public bool EnableFinger { get; private set => SetProperty(ref field, value); }

    public string PriceDescription => Format.Safe(GameDataSet.GetHintText("PackagePriceDesc"), Package.NestedShopItemData.Price);

    public ObservableList<RewardItemModel> RewardItemList => Package.RewardList;

    /// <summary>The second row of three is empty.</summary>
    public bool HasFreeRow => RewardItemList.Count <= 3;

    /// <summary>The second row has room beside the last thing.</summary>
    public bool HasFreePlace => RewardItemList.Count is 4 or 5;

    public bool IsFull => RewardItemList.Count > 5;

    public bool IsOwnPackage => Package.IsOwnPackage;

    public int CloseStateIndex { get; private set => SetProperty(ref field, value); }

    public int BuyStateIndex { get; private set => SetProperty(ref field, value); }

    /// <summary>1 when the button says "take it" and no price.</summary>
    public int PriceStateIndex { get; private set => SetProperty(ref field, value); }

    public bool EnableCheat { get; private set => SetProperty(ref field, value); }

    public void SetCallback(Action? enter, Action<bool>? exit) => (enterCallback, exitCallback) = (enter, exit);

    /// <summary>Prepares the offer; false when the player has it already, and whoever waits is told so.</summary>
    public bool Pop(PopupBuyButtonType buyBtn, PopupBuyButtonText buyBtnText, PopupCloseButtonType closeBtn, bool enableFinger)
    {
        EnableCheat = false;
        var enter = enterCallback;
        enterCallback = null;
        enter?.Invoke();
        if (IsOwnPackage)
        {
            Finish(isBought: false);
            return false;
        }

        (CloseStateIndex, BuyStateIndex, EnableFinger, EnableCheat) = ((int)closeBtn, (int)buyBtn, enableFinger, buyBtn == PopupBuyButtonType.Cheat);
        PriceStateIndex = buyBtnText == PopupBuyButtonText.Claim ? 1 : 0;
        BuyBtnText = PriceStateIndex == 1 ? GameDataSet.GetHintText("ClaimBuyButton_Text") : Package.PaymentFormat;
        return true;
    }

    /// <summary>Tells whoever asked for the offer, once.</summary>
    public void Finish(bool isBought)
    {
        var exit = exitCallback;
        exitCallback = null;
        exit?.Invoke(isBought);
    }

    private void ClaimGiftItem()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        Package.BuyCommand?.Execute();
    }

    private void ExitGiftMessagebox()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(OfferBox.BoxName, isCallback: true);
    }
}

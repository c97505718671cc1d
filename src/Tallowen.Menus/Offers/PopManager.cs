/*
 * Keeps one offer per package category and shows the chosen one in the shared box. Requests from
 * the game and popup replies from the service both end in Pop; a dismissal or a purchase ends in
 * the offer's Finish, which answers whoever waits. The offers are filled in OnBegin, and before
 * that a request finds none and does nothing.
 */
namespace Tallowen.Menus.Offers;

/// <summary>Knows the offer of each package and opens it when somebody asks, or when the game's rules think it is time.</summary>
public sealed class PopManager : ScreenModel, IOffers
{
    private readonly Dictionary<PackageCategoryFlag, BaseBundleViewModel> offers = [];

    /// <summary>The offer that the box shows.</summary>
    public BaseBundleViewModel? Current { get; private set => SetProperty(ref field, value); }

    public GamePackageItemModel? HeroPackage => GetBaseBundleViewModel(PackageCategoryFlag.FEXCharacterBundle)?.Package;

    public GamePackageItemModel? PetPackage => GetBaseBundleViewModel(PackageCategoryFlag.SPetBundle)?.Package;

    public BaseBundleViewModel? GetBaseBundleViewModel(PackageCategoryFlag category) => offers.GetValueOrDefault(category);

    public void PopItemWithNoramlState(PackageCategoryFlag category) =>
        Pop(category, PopupBuyButtonType.Normal, PopupBuyButtonText.Normal, PopupCloseButtonType.Normal, enableFinger: false);

    public void PopItemWithNoramlState(PackageCategoryFlag category, Action enter, Action<bool> exit)
    {
        // Callbacks must be set before the offer pops, because that runs enter at once and, for an
        // owned package, exit with false. For an unknown category neither is called.
        GetBaseBundleViewModel(category)?.SetCallback(enter, exit);
        PopItemWithNoramlState(category);
    }

    protected override void OnBegin()
    {
        // TryAdd keeps the first package of a category and passes over later ones.
        foreach (var package in BagManager.Instance.PackageItemList) offers.TryAdd(package.ItemCategory, new(package));
        Current = offers.Values.FirstOrDefault();
        // HeroPackage and PetPackage are looked up in the offers just filled and cannot announce
        // themselves.
        NotifyAllPropertiesChanged();
        Follow(nameof(ClientService.ReplyPopupEvent), OnPopup);
        Follow(nameof(ClientService.ReplyBuyShopItemEvent), OnBought);
    }

    private void Pop(PackageCategoryFlag category, PopupBuyButtonType buy, PopupBuyButtonText text, PopupCloseButtonType close, bool enableFinger)
    {
        if (GetBaseBundleViewModel(category) is not { } offer || !offer.Pop(buy, text, close, enableFinger)) return;
        Current = offer;
        // The callback holds this offer and not Current, so a dismissal reaches the right caller
        // even if Current has changed since.
        MessageBoxManager.Instance?.Open(OfferBox.BoxName, new() { resultCallback = _ => offer.Finish(isBought: false) });
    }

    private void OnPopup(ReplyPopupResult result, PopupReplyMessage? reply)
    {
        if (result != ReplyPopupResult.Success || reply is null) return;
        Pop(reply.PackageType, reply.BuyBtnState, reply.BuyBtnText, reply.CloseBtnState, reply.EnableFinger);
        ClickGuard.Instance.Startle();
    }

    private void OnBought(InventoryResult result, int shopItemID, string error)
    {
        if (result != InventoryResult.Success || offers.Values.FirstOrDefault(offer => offer.Package.ShopItemID == shopItemID) is not { } bought) return;
        // Closes without the callback, since that would call Finish with false and use up the one
        // answer before the purchase is reported below.
        MessageBoxManager.Instance?.Close(OfferBox.BoxName, isCallback: false);
        InstanceManager.Instance?.Shop?.DropOwnedPackages();
        if (IRewardPopup.Instance is { } popup)
            popup.CollectRewardItems(bought.Package.NestPackageItemData.Data, () => bought.Finish(isBought: true), isBought: true);
        else bought.Finish(isBought: true);
    }
}

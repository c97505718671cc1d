/*
 * Keeps the lists and dictionaries that the menus bind to in step with the player's inventory
 * record. CreateInstance builds the models from the tables, ties them to a new InventoryMsg and
 * then listens to the client service; ClearInstance ends the listening. A push arrives in Read,
 * which deserializes it into InventoryMsg, and the handlers given to Follow pass the records on to
 * the models and move these in and out of the owned lists. Purchases, upgrades and uses go out as
 * requests to the server service, and the answers to purchases and upgrades come back through
 * reply events.
 */
using Tallowen.Server;

namespace Tallowen.Client.Mirrors;

/// <summary>
/// The player's belongings as the menus show them. There is one model for each row of the tables, made once;
/// pushes only hand the models their records.
/// </summary>
public sealed partial class BagManager : BindableObject, IDataModifier
{
    /// <summary>The name under which screens bind to it.</summary>
    public const string GameBagManagerString = "GameBagManager";

    /// <summary>
    /// Holds one package for each category, the first that CreateShop meets; PackageItemList has
    /// them all.
    /// </summary>
    public Dictionary<PackageCategoryFlag, GamePackageItemModel> packageItemDic = [];

    private static readonly Log Log = new(typeof(BagManager));

    /// <summary>
    /// One combined delegate for each material ID. An ID whose last callback is taken away loses
    /// its entry, so no null delegates are stored.
    /// </summary>
    private readonly Dictionary<string, Action<int>> fragmentEventDic = [];

    /// <summary>A purchase is on its way: a double click pays once.</summary>
    private bool isBuying;

    public static BagManager Instance => RunningGame.Get<BagManager>();

    /// <summary>
    /// CreateInstance replaces this object, so a reference kept from before no longer hears of
    /// pushes.
    /// </summary>
    public InventoryMessage InventoryMsg { get; private set; } = new();

    public ObservableList<CharacterItemModel> CharacterItemList { get; private set; } = [];

    /// <summary>
    /// Holds the same model objects as CharacterItemList, but only those whose record has come in.
    /// </summary>
    public ObservableList<CharacterItemModel> OwnedCharacterItemList { get; private set; } = [];

    public Dictionary<string, CharacterItemModel> CharacterItemDic { get; private set; } = [];

    public ObservableList<WeaponItemModel> WeaponItemList { get; private set; } = [];

    public ObservableList<WeaponItemModel> OwnWeaponItemList { get; private set; } = [];

    public Dictionary<string, WeaponItemModel> WeaponItemDic { get; private set; } = [];

    public ObservableList<PetItemModel> PetItemList { get; private set; } = [];

    public ObservableList<PetItemModel> OwnedPetItemList { get; private set; } = [];

    public Dictionary<string, PetItemModel> PetItemDic { get; private set; } = [];

    public ObservableList<AccessoryItemModel> OwnedAccessoryItemList { get; private set; } = [];

    public Dictionary<string, AccessoryItemModel> AccessoryItemDic { get; private set; } = [];

    /// <summary>Materials the player holds.</summary>
    public ObservableList<FragmentItemModel> FragmentItemList { get; private set; } = [];

    public Dictionary<string, FragmentItemModel> FragmentItemDic { get; private set; } = [];

    public ObservableList<GamePickUpItemModel> ShopPickUpItemList { get; private set; } = [];

    public Dictionary<string, GamePickUpItemModel> ShopPickUpItemDic { get; private set; } = [];

    public ObservableList<GameShopPowerUpItemModel> PowerUpItemList { get; private set; } = [];

    /// <summary>
    /// Keyed by the item, not by the shop offer, because inventory records know only the item ID.
    /// </summary>
    public Dictionary<string, GameShopPowerUpItemModel> PowerUpItemDic { get; private set; } = [];

    /// <summary>Power-ups of which the player has any.</summary>
    public ObservableList<GameShopPowerUpItemModel> PowerUpAlreadHaveItemList { get; private set; } = [];

    public ObservableList<GamePackageItemModel> PackageItemList { get; private set; } = [];

    /// <summary>What lies in the bag: materials and power-ups.</summary>
    public ObservableList<IBagItemCollect> BagItemCollectList { get; private set; } = [];

    /// <summary>Power-ups that go along on the next run.</summary>
    public List<GameShopPowerUpItemModel> ConsumePropList { get; set; } = [];

    /// <summary>The kind that the wardrobe shows.</summary>
    public AccessoryType CurrentAccessoryType { get; set; }

    public void CreateInstance()
    {
        GameDataManager.Instance?.AddModifier(this);
        InventoryMsg = new InventoryMessage();
        // The models have to exist before the calls to Follow below, which look them up by the ID
        // of each record.
        CreateModels(GameDataSet.Instance);
        CreateShop(GameDataSet.Instance);

        // The dictionary and the list are handed over as objects, and the handlers keep hold of
        // them. If either property were replaced after this point, the handlers would go on
        // filling the old one.
        Follow(InventoryMsg.CharacterItems, CharacterItemDic, OwnedCharacterItemList);
        Follow(InventoryMsg.WeaponItems, WeaponItemDic, OwnWeaponItemList);
        Follow(InventoryMsg.PetItems, PetItemDic, OwnedPetItemList);
        Follow(InventoryMsg.AccessoryItems, AccessoryItemDic, OwnedAccessoryItemList);
        // Materials have handlers of their own because they also enter the bag list and call the
        // callbacks for their ID.
        InventoryMsg.FragmentItems.Follow(OnFragmentAdded, OnFragmentRemoved);
        InventoryMsg.PickUpItems.Follow((id, record) => ShopPickUpItemDic.GetValueOrDefault(id)?.SetPickUpItemMessage(record));
        InventoryMsg.PowerUpItems.Follow(OnPowerUpAdded);

        // Each call adds the handlers once more, so a second CreateInstance needs a ClearInstance
        // before it; otherwise every reply would be handled twice.
        ClientService.Instance.PushInventoryDataEvent += Read;
        ClientService.Instance.ReplyBuyShopItemEvent += OnShopItemBought;
        ClientService.Instance.ReplyUpgradePickUpItemEvent += OnPickUpUpgraded;
        BindingManager.Instance.AddSource(this, GameBagManagerString);
    }

    public void ClearInstance()
    {
        // OnShopItemBought is detached below and can then no longer reset the flag, so a purchase
        // still under way would block buying after the next CreateInstance.
        isBuying = false;
        GameDataManager.Instance?.RemoveModifier(this);
        ClientService.Instance.PushInventoryDataEvent -= Read;
        ClientService.Instance.ReplyBuyShopItemEvent -= OnShopItemBought;
        ClientService.Instance.ReplyUpgradePickUpItemEvent -= OnPickUpUpgraded;
        BindingManager.Instance.RemoveSource(this);
        SkillOwnerList.Clear();
    }

    /// <summary>The bag itself changes no figure: what is worn does.</summary>
    public void Modify(GameDataSourceModel sourceModel)
    {
    }

    /// <summary>
    /// Gives 0 for an ID that has no row in the tables, just as for a material that the player
    /// lacks.
    /// </summary>
    public int GetFragmentItemCount(string itemID) => FragmentItemDic.GetValueOrDefault(itemID)?.Count ?? 0;

    /// <summary>Null for a material the player has never had.</summary>
    public FragmentItem? GetFragmentMessage(string itemID) => FragmentItemDic.GetValueOrDefault(itemID)?.NestFragmentMsg;

    /// <summary>Copies that nobody wears.</summary>
    public int GetAccessoryItemCount(string itemID) => AccessoryItemDic.GetValueOrDefault(itemID)?.CurrentCount ?? 0;

    /// <summary>Hears the new count whenever a material comes or goes.</summary>
    public void AddFragmentEventInvoke(string fragmentID, Action<int> callback) =>
        fragmentEventDic[fragmentID] = fragmentEventDic.GetValueOrDefault(fragmentID) + callback;

    /// <summary>
    /// Subtracting the last callback from a delegate yields null, and so does subtracting from a
    /// missing entry; both end in the else branch, where removing an absent key does nothing. With
    /// callbacks A and B, removing A stores B, and removing B then drops the entry.
    /// </summary>
    public void RemoveFragmentEventInvoke(string fragmentID, Action<int> callback)
    {
        if (fragmentEventDic.GetValueOrDefault(fragmentID) - callback is { } left) fragmentEventDic[fragmentID] = left;
        else fragmentEventDic.Remove(fragmentID);
    }

    /// <summary>
    /// Drops the callbacks of all listeners to this material, not just those of the caller.
    /// </summary>
    public void RemoveFragmentEventInvoke(string fragmentID) => fragmentEventDic.Remove(fragmentID);

    /// <summary>
    /// The count is read at the moment of the call, so the model has to be up to date before this
    /// runs.
    /// </summary>
    public void FragmentEventInvoke(string fragmentID) => fragmentEventDic.GetValueOrDefault(fragmentID)?.Invoke(GetFragmentItemCount(fragmentID));

    public void BuyShopItem(GameShopItemModel? shopItemModel)
    {
        if (shopItemModel is not null) BuyShopItem(shopItemModel.ShopItemID);
    }

    public void BuyShopItem(int id)
    {
        Play(AudioName.Confirm_Click);
        // An unknown offer is turned away before the flag and the mask are set, since no reply
        // would come to undo them. The click is heard in either case.
        if (isBuying || GameDataSet.Instance.GetShopItemData(id) is null) return;
        // Stays set until OnShopItemBought hears the reply, whether the purchase worked or not.
        isBuying = true;
        ClientService.Instance.ServerService.BuyShopItem(id);
        IWaitingMask.Instance?.StartMask();
    }

    /// <summary>
    /// A null model becomes a null ID here, which the private overload ignores.
    /// </summary>
    public void UsePowerUpItem(GameShopPowerUpItemModel? powerUpItem, int amount) => UsePowerUpItem(powerUpItem?.ItemID, amount);

    public void UsePowerUpItem(GamePickUpItemModel? pickUpItem, int amount) => UsePowerUpItem(pickUpItem?.NestPickUpItemMessage.ItemID, amount);

    /// <summary>A power-up is in the bag as long as there is any.</summary>
    public void UpdateOwned(GameShopPowerUpItemModel model)
    {
        var isListed = PowerUpAlreadHaveItemList.Contains(model);
        // The comparison with 0 binds tighter than the equality, so this asks whether the list
        // already agrees with the count. With a count of 3 and no entry, true differs from false
        // and the model is added; with a count of 0 and an entry, it is removed. From 3 to 2
        // nothing happens, so the entry keeps its place.
        if (model.Count > 0 == isListed) return;
        if (isListed)
        {
            PowerUpAlreadHaveItemList.Remove(model);
            BagItemCollectList.Remove(model);
        }
        else
        {
            PowerUpAlreadHaveItemList.Add(model);
            BagItemCollectList.Add(model);
        }
    }

    private static void Play(AudioName audio) => GameAudioManager.GetInstance()?.PlaySingleAudio(audio);

    /// <summary>Records come and go; a record without a row in the tables has no model.</summary>
    private static void Follow<TRecord, TModel>(ObservableDictionary<string, TRecord> records, Dictionary<string, TModel> models, ObservableList<TModel> owned)
        where TRecord : Message<TRecord>
        where TModel : OwnableItemModel<TRecord>
    {
        // Add and Remove are local functions that capture models and owned, so each call of this
        // method serves one kind of item.
        records.Follow(Add, Remove);

        void Add(string id, TRecord record)
        {
            if (!models.TryGetValue(id, out var model)) return;
            // The model gets its record before it enters the list, so that whoever watches the
            // list finds it filled.
            model.Hold(record);
            // The check keeps a model from being listed twice when a further record comes for the
            // same ID.
            if (!owned.Contains(model)) owned.Add(model);
        }

        void Remove(string id)
        {
            if (!models.TryGetValue(id, out var model)) return;
            model.LetGo();
            owned.Remove(model);
        }
    }

    private static void UsePowerUpItem(string? itemID, int amount)
    {
        // A null ID or an amount of zero or less sends no request. The bag is not changed here; it
        // follows the records.
        if (itemID is not null && amount > 0) ClientService.Instance.ServerService.UsePowerUpItem(itemID, amount);
    }

    private void CreateModels(GameDataSet data)
    {
        // The list is built first and the dictionary from it, so both share the same objects;
        // building each from the rows would give two models for one item, and records would reach
        // only one. ToDictionary throws if two rows have the same ItemID.
        CharacterItemList = [.. data.characterItemDataDictionary.Values.Select(row => new CharacterItemModel(row))];
        CharacterItemDic = CharacterItemList.ToDictionary(model => model.ItemID);
        OwnedCharacterItemList = [];
        WeaponItemList = [.. data.WeaponItemDataDictionary.Values.Select(row => new WeaponItemModel(row))];
        WeaponItemDic = WeaponItemList.ToDictionary(model => model.ItemID);
        OwnWeaponItemList = [];
        PetItemList = [.. data.petItemDataDictionary.Values.Select(row => new PetItemModel(row))];
        PetItemDic = PetItemList.ToDictionary(model => model.ItemID);
        OwnedPetItemList = [];
        AccessoryItemDic = data.accessoryDictionary.Values.ToDictionary(row => row.ItemID, row => new AccessoryItemModel(row));
        OwnedAccessoryItemList = [];
        // Materials have no list of all models: the dictionary holds one for each row, while
        // FragmentItemList starts empty and takes in only what the player holds.
        FragmentItemDic = data.fragmentItemDataDictionary.Values.ToDictionary(row => row.ItemID, row => new FragmentItemModel(row));
        FragmentItemList = [];
        BagItemCollectList = [];
        ShopPickUpItemList = [.. data.pickUpItemDataDictionary.Values.Select(CreatePickUp)];
        ShopPickUpItemDic = ShopPickUpItemList.ToDictionary(model => model.NestPickUpItemData.ItemID);
    }

    private static GamePickUpItemModel CreatePickUp(PickUpItemData row)
    {
        var model = new GamePickUpItemModel(row);
        // The command captures the model and judges its state at the time of the click, not when
        // it is made.
        model.BuyCommand = new RelayCommand(() =>
        {
            // Only a pick-up that can still rise but costs too much leads to the sources of its
            // material, and only if that box exists. Everything else is sent to the server, even
            // at the highest level, and OnPickUpUpgraded shows the hint if the answer is not a
            // success.
            if (model is { IsMaxLevel: false, IsAffordable: false } && IFragmentBox.Instance is { } sources) sources.ShowFragment(model.FragmentID);
            else ClientService.Instance.ServerService.UpgradePickUpItem(model.NestPickUpItemMessage.ItemID);
        });
        model.ClickEnableDetail = new RelayCommand(() => model.EnableDetail = !model.EnableDetail);
        return model;
    }

    private void CreateShop(GameDataSet data)
    {
        PowerUpItemList = [];
        PowerUpItemDic = [];
        PowerUpAlreadHaveItemList = [];
        PackageItemList = [];
        packageItemDic = [];
        // Power-ups are taken from the normal shop only, packages from any type of shop. An offer
        // whose item has no row in its table is passed over, as are all other categories.
        foreach (var (id, offer) in data.shopItemDataDictionary)
        {
            if (offer is { Category: ShopCategory.PowerUp, Type: ShopType.NormalShop } && data.GetPowerUpItemData(offer.ItemRef.ItemID) is { } powerUp)
                AddPowerUp(new(id, offer, powerUp));
            else if (offer.Category == ShopCategory.Package && data.GetPackageItemData(offer.ItemRef.ItemID) is { } package)
                AddPackage(new(id, offer, package));
        }
    }

    private void AddPowerUp(GameShopPowerUpItemModel model)
    {
        model.BuyCommand = new RelayCommand(() => BuyShopItem(model));
        model.ClickEnableDetail = new RelayCommand(() => model.EnableDetail = !model.EnableDetail);
        PowerUpItemList.Add(model);
        // A second offer of the same item stays in the list and can be bought, but the dictionary
        // keeps the first, so records reach only that one.
        if (!PowerUpItemDic.TryAdd(model.ItemID, model)) Log.Warning($"{model.ItemID} is for sale twice");
    }

    private void AddPackage(GamePackageItemModel model)
    {
        model.BuyCommand = new RelayCommand(() => BuyShopItem(model));
        PackageItemList.Add(model);
        if (!packageItemDic.TryAdd(model.ItemCategory, model)) Log.Warning($"There are two packages of the category {model.ItemCategory}");
    }

    private void Read(BitBuffer buffer)
    {
        InventoryMsg.Deserialize(buffer);
        // Runs after the whole buffer is read, so that it works on the complete new inventory and
        // not on half of it.
        FollowEquipment();
    }

    private void OnFragmentRemoved(string id)
    {
        if (FragmentItemDic.TryGetValue(id, out var model))
        {
            // Whoever hears of it reads the count.
            model.ResetFragmentItemMsg();
            FragmentItemList.Remove(model);
            BagItemCollectList.Remove(model);
        }

        // Called even when there is no model; listeners then get 0.
        FragmentEventInvoke(id);
    }

    private void OnFragmentAdded(string id, FragmentItem record)
    {
        if (FragmentItemDic.TryGetValue(id, out var model))
        {
            // The record goes in first, because FragmentEventInvoke below reads the count from the
            // model.
            model.SetFragmentItemMsg(record);
            FragmentItemList.Add(model);
            BagItemCollectList.Add(model);
        }

        FragmentEventInvoke(id);
    }

    /// <summary>
    /// Power-ups are followed without a handler for removal; UpdateOwned lists or unlists them by
    /// their count. The record has to be set before it, as the count is what it checks.
    /// </summary>
    private void OnPowerUpAdded(string id, PowerUpItem record)
    {
        if (!PowerUpItemDic.TryGetValue(id, out var model)) return;
        model.SetPowerUpItemMessage(record);
        UpdateOwned(model);
    }

    private void OnPickUpUpgraded(InventoryResult result)
    {
        if (result != InventoryResult.Success)
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetInventoryResultHintText(result));
            return;
        }

        Play(AudioName.Upgrade);
        UpdatePickUpCurrentExtraValue();
    }

    private void OnShopItemBought(InventoryResult result, int id, string error)
    {
        // Reset before the result is looked at, so that a refused purchase does not block the next
        // one.
        isBuying = false;
        IWaitingMask.Instance?.StopMaskTask();
        // Reporting needs success, an analytics object in the scene and a known offer; if one is
        // missing, the purchase still stands but goes unreported.
        if (result == InventoryResult.Success && Scene.Find<IGameAnalytics>() is { } analytics && GameDataSet.Instance.GetShopItemData(id) is { } offer)
            Report(offer, analytics);
    }

    /// <summary>The balances are those after the purchase.</summary>
    private static void Report(ShopItemData offer, IGameAnalytics analytics)
    {
        if (offer.Category == ShopCategory.Package)
        {
            // Without the row of the package its contents are unknown, and the price below is then
            // not reported either.
            if (GameDataSet.Instance.GetPackageItemData(offer.ItemRef.ItemID) is not { } package) return;
            foreach (var reward in package.Data)
            {
                // A reward counts units of a currency item, each worth its own amount: 2 units of
                // an item worth 500 are reported as 1000. The cast applies before the
                // multiplication, so the product is worked out as a double and not as an integer
                // that might overflow.
                if (reward.ItemType == ItemType.Currency && GameDataSet.Instance.GetCurrencyItemData(reward.ItemID) is { } money)
                    Report(analytics, money.CurrencyType, (double)reward.Amount * money.Amount, isAdd: true);
            }
        }

        // Reached for packages too, so one purchase can report several gains and then its cost.
        Report(analytics, offer.Currency, offer.IntPrice, isAdd: false);
    }

    private static void Report(IGameAnalytics analytics, CurrencyType currency, double amount, bool isAdd)
    {
        if (currency == CurrencyType.Diamond) analytics.SetCurrencyReward("BuyShopItem", amount, "BuyShopItemSuccess", PlayerCharacter.Instance.Diamond);
        // Only diamonds and gold are recorded; an offer priced in anything else leaves no entry
        // for its cost. The amount is passed without a minus sign, and isAdd alone tells gain from
        // cost.
        if (currency is not (CurrencyType.Diamond or CurrencyType.Gold)) return;
        analytics.CurrencyRecord($"{currency}", amount, PlayerCharacter.Instance.AmountOf(currency), isAdd);
    }
}

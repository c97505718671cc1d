namespace Tallowen.Menus.Rewards;

/// <summary>A new hero, pet, weapon or piece of clothing comes on stage, or a new art is announced.</summary>
public sealed class GeneralRewardPopViewModel : ScreenModel
{
    public GeneralRewardPopViewModel() => ConfirmCommand = new RelayCommand(FinishClaim);

    /// <summary>What the box shows.</summary>
    public enum ItemState
    {
        UnlockNewCharacter,
        UnlockNewPet,
        UnlockNewWeapon,
        UnlockEnchant,
        UnlockEvolve,
        UnlockWeaponRunes,
        UnlockAccessory,
    }

    public static GeneralRewardPopViewModel? Instance => Scene.Find<GeneralRewardPopViewModel>();

    public ICommand ConfirmCommand { get; }

    public ItemState EnableItemState
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(Title));
        }
    }

    public string Title => EnableItemState switch
    {
        ItemState.UnlockNewCharacter => "新伙计登台",
        ItemState.UnlockNewPet => "新宠物登台",
        ItemState.UnlockNewWeapon => "新兵器登台",
        ItemState.UnlockAccessory => "新行头登台",
        ItemState.UnlockEnchant => "手艺见长",
        ItemState.UnlockEvolve => "兵器能升星了",
        _ => "兵器能刻字了",
    };

    public string Name { get; private set => SetProperty(ref field, value); } = "";

    public string GradeIconName { get; private set => SetProperty(ref field, value); } = "";

    public string IconName { get; private set => SetProperty(ref field, value); } = "";

    public string Description { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>It stands on the podium itself, not just its picture.</summary>
    public bool HasModel { get; private set => SetProperty(ref field, value); }

    public bool IsWomanModel { get; private set => SetProperty(ref field, value); }

    public bool IsShowAccessoryManager { get; private set => SetProperty(ref field, value); }

    public int ConfirmButton { get; private set => SetProperty(ref field, value); }

    public void ClaimNewCharacter(CharacterItemModel item)
    {
        EnableItemState = ItemState.UnlockNewCharacter;
        IsWomanModel = IsWoman(item.NestCharacterItemData);
        Description = item.Phrase;
        Show(item, item.Name, item.IconName);
    }

    public void ClaimNewPet(PetItemModel item)
    {
        EnableItemState = ItemState.UnlockNewPet;
        Description = "";
        Show(item, item.Name, item.IconName);
    }

    public void ClaimNewWeapon(WeaponItemModel item)
    {
        EnableItemState = ItemState.UnlockNewWeapon;

        // Else he would look for it in vain among those of the hero who has won it.
        Description = (BagManager.Instance.CurrentCharacterItem is not { } winner || !item.Suits(winner))
            && BagManager.Instance.CharacterItemList.FirstOrDefault(hero => hero.CharacterType == item.CharacterItemEnum) is { } owner
            ? $"我只认{owner.Name}！"
            : "";
        Show(item, item.WeaponName, item.IconName);
    }

    public void ClaimNewAccessory(AccessoryItemModel item)
    {
        EnableItemState = ItemState.UnlockAccessory;
        var owner = item.NestAccessoryData.OwnerItemID;
        IsWomanModel = !string.IsNullOrEmpty(owner) && IsWoman(GameDataSet.Instance.GetCharacterItemData(owner));
        IsShowAccessoryManager = item.AccessoryType == AccessoryType.Shoes;
        Description = "";
        Show(item, item.Name, item.IconName);
    }

    /// <summary>A hero on the podium, or a pet's picture.</summary>
    public void ClaimNewModel(IGrowthUpItemModel item)
    {
        EnableItemState = ItemState.UnlockNewCharacter;
        Description = "";
        if (item is CharacterItemModel hero)
        {
            Show(hero, hero.Name, hero.IconName);
        }
        else if (item is PetItemModel pet)
        {
            (Name, IconName, GradeIconName, HasModel) = (pet.Name, pet.IconName, pet.GradeImageName, false);
            Open();
        }
    }

    public void EnchantSuccess(string iconName, string desc) => Announce(ItemState.UnlockEnchant, iconName, desc);

    public void UnlockEvolveSystem() => Announce(ItemState.UnlockEvolve, "Icon_WP_Bow", "");

    public void UnlockWeaponSkillRunes() => Announce(ItemState.UnlockWeaponRunes, "icon_seal_water", "");

    private static bool IsWoman(CharacterItemData? row) => row is { Character: CharacterEnum.MC_MIL };

    private static void Open() => MessageBoxManager.Instance?.Open(ScreenStates.CollectionMessageBox, new());

    /// <summary>Shows a picture instead of a model, and nothing of whom was shown before.</summary>
    private void Announce(ItemState state, string icon, string text)
    {
        (IconName, Description, Name, HasModel) = (icon, text, "", false);
        EnableItemState = state;
        Open();
    }

    private void Show(OwnableItemModel item, string name, string icon)
    {
        (Name, IconName, GradeIconName) = (name, icon, item.GradeImageName);
        HasModel = IItemShowcase.Instance?.CreateModel(item) == true;
        Open();
    }

    private void FinishClaim()
    {
        MessageBoxManager.Instance?.Close(ScreenStates.CollectionMessageBox, isCallback: true);
        ConfirmButton++;
        ConfirmButton = 0;
        if (EnableItemState == ItemState.UnlockEvolve) ScreenManagerEx.Instance?.PushState(ScreenStates.WeaponEvolvePanel);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Acquire);
    }
}

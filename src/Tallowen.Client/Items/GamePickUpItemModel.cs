namespace Tallowen.Client.Items;

/// <summary>A thing met on the road whose effect the player can strengthen, with what he wears already and what he would gain.</summary>
public sealed class GamePickUpItemModel : BindableObject
{
    private readonly PickUpItemUpgradeData nestPickUpItemUpgradeData;

    public GamePickUpItemModel(PickUpItemData data)
        : this(new PickUpItem { Level = 1 }, data, GameDataSet.Instance.GetPickUpItemUpgradeData(data.ItemID) ?? new() { ItemID = data.ItemID })
    {
    }

    public GamePickUpItemModel(PickUpItem msg, PickUpItemData data, PickUpItemUpgradeData upgradeData)
    {
        NestPickUpItemData = data;
        nestPickUpItemUpgradeData = upgradeData;
        NestPickUpItemMessage = msg;
        msg.PropertyChanged += OnRecordChanged;
    }

    public PickUpItemData NestPickUpItemData { get; }

    public PickUpItem NestPickUpItemMessage { get; private set; }

    public string Name => NestPickUpItemData.Name;

    public string IconName => NestPickUpItemData.IconName;

    public string AbilityType => NestPickUpItemData.AbilityType;

    public string Description => Format.Safe(NestPickUpItemData.Description, CurrentValue);

    public string FragmentID => nestPickUpItemUpgradeData.FragmentID;

    public int OwnFragmentCount => BagManager.Instance.GetFragmentItemCount(FragmentID);

    public string UpGradeCostName => GameDataSet.Instance.GetFragmentItemData(FragmentID)?.IconName ?? "";

    /// <summary>Materials for the next level; 0 at the last.</summary>
    public int UpGradeCost => NestPickUpItemMessage.Level >= MaxLevel ? 0 : nestPickUpItemUpgradeData.CostColumn.GetValue(Level);

    /// <summary>From 0.</summary>
    public int Level => NestPickUpItemMessage.Level - 1;

    public int NextLevel => Math.Min(Level + 1, MaxLevel);

    public int MaxLevel => nestPickUpItemUpgradeData.MaxLevel;

    public int MaxLevelPoint => MaxLevel - 1;

    public bool IsMaxLevel => NestPickUpItemMessage.Level == MaxLevel;

    /// <summary>Enough material for the next level.</summary>
    public bool IsAffordable => !IsMaxLevel && OwnFragmentCount >= UpGradeCost;

    /// <summary>What its own level adds.</summary>
    public float LevelValue => nestPickUpItemUpgradeData.ValueColumn.GetValue(NestPickUpItemMessage.Level);

    /// <summary>What its level, accessories and hero add now.</summary>
    public float CurrentValue { get; set => SetProperty(ref field, value); }

    public float EquipValue => CurrentValue;

    public float CharacterEquipValue => CurrentValue;

    /// <summary>What they would add after the change that the menu shows.</summary>
    public float NextValue { get; set => SetProperty(ref field, value); }

    public float SelectValue => NextValue;

    public float CharacterSelectValue => NextValue;

    public float DiffrentValue => MathF.Abs(CharacterDiffrentValue);

    public float CharacterDiffrentValue => NextValue - CurrentValue;

    public CompareState CompareValueState => (CompareState)(1 + NextValue.CompareTo(CurrentValue));

    public CompareState CharacterCompareState => CompareValueState;

    public AnimatorTrigger UpgradeFxEvent { get; set => SetProperty(ref field, value); } = new();

    public bool EnableDetail { get; set => SetProperty(ref field, value); }

    public bool UseDetailExtend { get; set => SetProperty(ref field, value); }

    public ICommand? ClickEnableDetail { get; set => SetProperty(ref field, value); }

    public ICommand? BuyCommand { get; set => SetProperty(ref field, value); }

    public void SetPickUpItemMessage(PickUpItem? msg)
    {
        if (msg is null) return;
        NestPickUpItemMessage.PropertyChanged -= OnRecordChanged;
        NestPickUpItemMessage = msg;
        msg.PropertyChanged += OnRecordChanged;
    }

    /// <summary>Its owner has set new values.</summary>
    public void UpdateCurrentValue()
    {
        NotifyPropertyChanged(nameof(DiffrentValue));
        NotifyPropertyChanged(nameof(CompareValueState));
        NotifyPropertyChanged(nameof(CurrentValue));
    }

    /// <summary>The player has more or fewer of its material.</summary>
    public void ForceUpdateInfo()
    {
        NotifyPropertyChanged(nameof(OwnFragmentCount));
        NotifyPropertyChanged(nameof(IsAffordable));
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property != nameof(PickUpItem.Level)) return;
        NotifyPropertyChanged(nameof(Level));
        NotifyPropertyChanged(nameof(Description));
        NotifyPropertyChanged(nameof(UpGradeCostName));
        NotifyPropertyChanged(nameof(UpGradeCost));
        NotifyPropertyChanged(nameof(IsMaxLevel));
        NotifyPropertyChanged(nameof(IsAffordable));
        NotifyPropertyChanged(nameof(NextLevel));
        UpgradeFxEvent.SetTrigger();
    }
}

namespace Tallowen.Client.Items;

/// <summary>One kind of pet food, and how much of it lies on the tray.</summary>
public sealed class PetFoodItemModel : FragmentItemModel
{
    private const string LockedHint = "PetIsLockForAddFragment";

    private readonly ISelectCondition? selectCondition;
    private int currentSelectCount;

    public PetFoodItemModel(FragmentItemData data, ISelectCondition? conditionOwner)
        : base(data)
    {
        selectCondition = conditionOwner;
        AddCountCommand = new RelayCommand(AddCount);
        DecreaseCountCommand = new RelayCommand(DecreaseCount);
    }

    public ICommand AddCountCommand { get; }

    public ICommand DecreaseCountCommand { get; }

    public int CurrentSelectCount
    {
        get => currentSelectCount;
        set
        {
            if (!SetProperty(ref currentSelectCount, value)) return;
            NotifyPropertyChanged(nameof(DisableMask));
            NotifyPropertyChanged(nameof(ItemIsMaxLevel));
            if (value > 0) SelectedSuccessEvent.SetTrigger();
        }
    }

    public bool DisableMask => currentSelectCount > 0;

    public bool ItemIsMaxLevel => currentSelectCount > 0;

    /// <summary>All there is lies on the tray.</summary>
    public bool IsAddState => currentSelectCount >= Count;

    public ExpProvideData? ExpData => NestFragmentItemData.ExpProvideData;

    public bool IsLock { get; set => SetProperty(ref field, value); }

    public AnimatorTrigger FxEvent { get; set => SetProperty(ref field, value); } = new();

    public AnimatorTrigger SelectedSuccessEvent { get; set => SetProperty(ref field, value); } = new();

    private void AddCount()
    {
        if (Refusal() is { } hint)
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText(hint));
        }
        else if (Count < 1)
        {
            IFragmentBox.Instance?.ShowFragment(ItemID);
        }
        else
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            CurrentSelectCount = Math.Min(Count, currentSelectCount + 1);
        }
    }

    private string? Refusal()
    {
        if (selectCondition?.CheckIsOwn() == false) return LockedHint;
        if (selectCondition?.CheckCanSelect() == false) return "PetMaxLevel";
        return IsLock ? LockedHint : null;
    }

    private void DecreaseCount()
    {
        if (IsLock) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        CurrentSelectCount = Math.Max(0, currentSelectCount - 1);
    }
}

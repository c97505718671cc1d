namespace Tallowen.Run.Panels;

/// <summary>A card of the riddle, face down until it is turned over.</summary>
public sealed class QuestionRewardModel : RewardItemModel
{
    public QuestionRewardModel(Reward reward, int index, Action<QuestionRewardModel> claim, Action<QuestionRewardModel> land)
        : base(reward)
    {
        Index = index;
        ClickCommand = new RelayCommand(() => claim(this));
        FlyFinishCommand = new RelayCommand(() => land(this));
    }

    public enum RewardState
    {
        Normal,

        /// <summary>It is his.</summary>
        FreeSelected,
    }

    public int Index { get; }

    /// <summary>Its front.</summary>
    public string CardName => Count switch { >= 400 => "Card_S", >= 200 => "Card_A", >= 100 => "Card_B", _ => "Card_C" };

    /// <summary>Money lies in heaps.</summary>
    public string HeapIcon => ItemType != ItemType.Currency ? IconName : Count >= 400 ? "icon_item_gold" : "Icon_PG_CoinA";

    /// <summary>Its face is up.</summary>
    public bool IsHiddeMask { get; set => SetProperty(ref field, value); }

    public RewardState RewardItemState { get; set => SetProperty(ref field, value); }

    public ICommand ClickCommand { get; }
}

/*
 * Groups the game's texts into one dictionary by string key and others by enum, with the same key
 * and row types as the hint dictionaries of GameDataSet. A dictionary that isn't set stays empty
 * rather than null, so a missing group shows only when a text is looked up.
 */
namespace Tallowen.Data.Tables;

/// <summary>All texts of the game, by key or by the outcome they tell.</summary>
public sealed class HintTextItemContainer
{
    public Dictionary<string, HintTextItemData> HintTextItems { get; init; } = [];

    /// <summary>
    /// The enum type of the key keeps outcomes apart: equal numbers in two result enums still lead
    /// to separate texts.
    /// </summary>
    public Dictionary<InventoryResult, HintTextItemData> InventoryResultHintItems { get; init; } = [];

    public Dictionary<PurchaseResult, HintTextItemData> PurchaseResultHintItems { get; init; } = [];

    public Dictionary<DailyRewardResult, HintTextItemData> DailyRewardResultHintItems { get; init; } = [];

    public Dictionary<GachaboxResult, HintTextItemData> GachaboxResultHintItems { get; init; } = [];

    public Dictionary<HeartResult, HintTextItemData> HeartResultHintItems { get; init; } = [];

    public Dictionary<SelectionResult, HintTextItemData> SelectionResultHintItems { get; init; } = [];

    public Dictionary<MissionResult, HintTextItemData> MissionResultHintItems { get; init; } = [];

    public Dictionary<LevelResult, HintTextItemData> LevelResultHintItems { get; init; } = [];

    public Dictionary<RankResult, HintTextItemData> RankResultHintItems { get; init; } = [];

    public Dictionary<AccountResult, HintTextItemData> AccountResultHintItems { get; init; } = [];

    public Dictionary<FriendResult, HintTextItemData> FriendResultItems { get; init; } = [];

    /// <summary>
    /// Keyed by platform, not by an outcome.
    /// </summary>
    public Dictionary<PlatformType, HintTextItemData> PlatformTypeItems { get; init; } = [];
}

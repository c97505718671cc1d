using Tallowen.Data.Documents;

namespace Tallowen.Data.Tables.Checks;

/// <summary>What a new player must begin with so that the game can be played at all.</summary>
internal sealed class NewPlayerRules : IContentCheck
{
    private const int StaminaOfAnEndlessRun = 30;

    public IEnumerable<ContentProblem> Problems(GameDataSet data)
    {
        if (DataManager.Instance.Load<NewUserData>("Local/NewUserData") is not { } start) return ["New players have no template"];

        var problems = new List<ContentProblem>();
        var (player, pays) = (start.player, start.player.PaymentState);
        Must(pays is { DailyRewardFactor: 1, CoinSaleDiscount: 1, HeartSaleDiscount: 1 }, "Discounts and the daily factor must be 1: 0 gives things away");
        Must(player.Heart.Capacity >= StaminaOfAnEndlessRun, "The stamina must be enough for an endless run");
        Must(player.TutorialState == 1, "TutorialState must be 1, or the greetings never appear");
        Must(WearsHisThings(start), "The first hero must be owned and have a weapon and an outfit that are owned, the outfit in use");
        Must(
            Match(data.pickUpItemDataDictionary.Keys, start.inventory.PickUpItems.Where(item => item.Value.Level == 1).Select(item => item.Key)),
            "All things met on the road must be owned at level 1, or they can never be raised");
        Must(
            Match(Enum.GetValues<TimeGachaboxSlot>(), start.state.GachaboxSlotStates.Values.Select(slot => slot.Slot)),
            "Each slot for treasure boxes needs one record");
        Must(
            start.state.GachaboxSlotStates.Values.Any(slot => slot is { Slot: TimeGachaboxSlot.FreeSlot, State: GachaboxOpenState.Complete }),
            "The free box must be Complete");
        Must(Match(data.vipDataDictionary.Keys, start.state.VipMissions.Keys), "Each VIP level needs one record");
        Must(start.state.GetVipMission(0)?.State == MissionState.Completed, "VIP level 0 must be Completed");
        return problems;

        void Must(bool rule, string otherwise)
        {
            if (!rule) problems.Add(new(player, otherwise));
        }
    }

    private static bool WearsHisThings(NewUserData start) =>
        start.inventory.GetCharacterItem(start.player.SelectedCharacter) is { } hero
        && start.inventory.GetWeaponItem(hero.SelectedWeapon) is not null
        && start.inventory.GetAccessoryItem(hero.SelectedFashion)?.UseCount == 1;

    private static bool Match<T>(IEnumerable<T> needed, IEnumerable<T> given) => needed.Order().SequenceEqual(given.Order());
}

namespace Tallowen.Server.Tests;

public sealed class BoxTests : ServerTest
{
    [Fact]
    public void The_first_draw_is_a_gift_and_every_tenth_is_from_the_good_list()
    {
        var box = Tables.GetGachabox(GachaboxType.NormalPet)!;
        var good = box.SpecialEntryList.Select(entry => entry.ItemID).ToHashSet();
        var first = (GachaboxReplyMessage)Game.Ask(s => s.OpenGachabox(GachaboxType.NormalPet)).Last().Arguments[1]!;
        Assert.Equal((Tables.GetGachabox(GachaboxType.TutorialPet)!.EntryList[0].ItemID, true), (first.ItemID, first.IsNewItem));

        Game.Player.Gold = 1_000_000;
        for (var series = 0; series < 20; series++)
        {
            var reply = (SequenceGachaBoxReplyMessage)Game.Ask(s => s.OpenSequenceGachaBox(GachaboxType.NormalPet)).Last().Arguments[1]!;
            Assert.Contains(reply.RewardList[box.Config.SpecialCount - 1].ItemID, good);
        }
    }

    [Fact]
    public void A_free_draw_comes_back_after_its_time()
    {
        var config = Tables.GetGachabox(GachaboxType.NormalPet)!.Config;
        Game.Player.Gold = 0;
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.OpenGachabox(GachaboxType.NormalPet)));
        Game.Now += config.FreeInterval - TimeSpan.FromMinutes(1);
        Assert.Equal(GachaboxResult.NotEnoughGold, Game.ResultOf(s => s.OpenGachabox(GachaboxType.NormalPet)));
        var countdown = (FreeGachaboxCountdownMessage)Game.Ask(s => s.GetFreeGachaboxCountdown(GachaboxType.NormalPet)).Last().Arguments[1]!;
        Assert.Equal((true, TimeSpan.FromMinutes(1)), (countdown.HasCountdown, countdown.Countdown));
        Game.Now += countdown.Countdown;
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.OpenGachabox(GachaboxType.NormalPet)));
    }

    [Fact]
    public void A_box_found_on_the_road_waits_counts_down_and_makes_room()
    {
        var config = Tables.GetTimeGachaboxConfig(TimeGachaboxType.CollectGachabox)!;
        Game.Ask(s => s.StartEndlessLevel());
        Game.Ask(s => s.EndEndlessLevel(new() { treasureboxCount = 2 }));
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.StartTimeGachaboxCountdown(2)));
        Assert.Equal(GachaboxResult.OtherItemCountdown, Game.ResultOf(s => s.StartTimeGachaboxCountdown(3)));

        Game.Now += config.countDown / 2;
        Assert.Equal([true, config.countDown / 2], Game.Ask(s => s.GetNormalSlotGachaboxCountDown(2)).Last().Arguments);
        Game.Player.Diamond = (int)MathF.Ceiling((float)config.countDown.TotalMinutes / 2 * config.unitPayment.Price);
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.PayTimeGachabox(2)));
        Assert.Equal(0, Game.Player.Diamond);

        var reply = (TimeGachaboxReplyMessage)Game.Ask(s => s.ClaimTimeGachabox(2)).Last().Arguments[1]!;
        Assert.Equal(config.normalRandom + config.specialRandom, reply.EntryList.Count);
        Assert.False(Game.State.GachaboxSlotStates[2].IsOccupy);
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.StartTimeGachaboxCountdown(3)));
        Game.Now += config.countDown;
        Game.Restart();
        Assert.Equal(GachaboxResult.Success, Game.ResultOf(s => s.ClaimTimeGachabox(3)));
    }

    [Fact]
    public void A_weapon_that_is_owned_comes_as_its_parts()
    {
        var (box, level) = (Game.State.GachaboxSlotStates.Values.First(slot => slot.Slot == TimeGachaboxSlot.PurchaseBSlot), Tables.GetLevelData(12)!);
        Game.State.UnlockedLevels = level.LevelID;
        var prizes = new List<Reward>();
        while (!prizes.Exists(prize => prize.ItemType == ItemType.Weapon)) Open();
        var weapon = prizes.First(prize => prize.ItemType == ItemType.Weapon).ItemID;

        prizes.Clear();
        while (!prizes.Exists(prize => prize.Amount == Tables.GetWeaponParts(weapon)!.Amount)) Open();
        Assert.DoesNotContain(prizes, prize => prize.ItemType == ItemType.Weapon);

        var promised = level.FirstClearRewards.Single(reward => reward.ItemType == ItemType.Weapon).ItemID;
        Game.Inventory.AddWeapon(Tables.GetWeaponItemData(promised)!);
        var parts = Tables.GetWeaponParts(promised)!;
        var before = Game.Inventory.GetFragmentItem(parts.ItemID)?.Count ?? 0;
        var won = ((LevelEndReplyMessage)Win(level.LevelID).Single(answer => answer.Name == "ReplyEndStoryLevel").Arguments[1]!).FixedRewards;
        Assert.DoesNotContain(won, reward => reward.ItemType == ItemType.Weapon);
        Assert.Contains(won, reward => (reward.ItemID, reward.Amount) == (parts.ItemID, parts.Amount));
        Assert.Equal(
            before + won.Where(reward => reward.ItemID == parts.ItemID).Sum(reward => reward.Amount),
            Game.Inventory.GetFragmentItem(parts.ItemID)!.Count);

        void Open()
        {
            box.State = GachaboxOpenState.Complete;
            prizes.AddRange(((TimeGachaboxReplyMessage)Game.Ask(s => s.ClaimTimeGachabox(box.ItemID)).Last().Arguments[1]!).EntryList);
        }
    }
}

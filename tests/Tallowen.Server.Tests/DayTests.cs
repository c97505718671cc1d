namespace Tallowen.Server.Tests;

public sealed class DayTests : ServerTest
{
    [Fact]
    public void Midnight_begins_a_new_day_once_also_for_a_game_that_is_restarted()
    {
        Win(1);
        Game.Player.ActivityValue = 60;
        Game.Now = Noon.Date.AddHours(23.999);
        var answers = Game.Advance(TimeSpan.FromMinutes(1));
        Assert.Single(answers, answer => answer.Name == "PushInventoryData");
        Assert.Equal(0, Game.Player.ActivityValue);
        Assert.Equal(Tables.GetLevelData(1)!.ChallengeCount, Game.State.GetLevelState(1)!.ChallengeCount);

        Win(1);
        var missions = Game.State.DailyMissions.Keys.ToArray();
        Game.Restart();
        Assert.Equal(Tables.GetLevelData(1)!.ChallengeCount - 1, Game.State.GetLevelState(1)!.ChallengeCount);
        Assert.Equal(missions, Game.State.DailyMissions.Keys);
    }

    [Fact]
    public void A_missed_midnight_is_made_up_for_at_the_next_start()
    {
        Win(1);
        Game.Now += TimeSpan.FromDays(3);
        Game.Restart();
        Assert.Equal(Tables.GetLevelData(1)!.ChallengeCount, Game.State.GetLevelState(1)!.ChallengeCount);
    }

    [Fact]
    public void A_clock_that_is_set_back_begins_no_new_day_and_stops_no_refill()
    {
        Game.Ask(s => s.UseHeart(5));
        var missions = Game.State.DailyMissions;
        Game.Now -= TimeSpan.FromHours(20);
        Game.Advance(TimeSpan.FromMinutes(7));
        Assert.Same(missions, Game.State.DailyMissions);
        Assert.Equal(56, Game.Player.Heart.Amount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_calendar_pays_a_week_and_begins_again_with_a_draw_at_its_end(bool restarts)
    {
        var paid = new List<string>();
        for (var day = 1; day <= 15; day++)
        {
            var reply = Game.Ask(s => s.ClaimDailyReward()).Last();
            Assert.Equal(DailyRewardResult.Success, reply.Result);
            paid.Add(((RewardReplyMessage)reply.Arguments[1]!).Rewards.Single().ItemID);
            Assert.Equal(DailyRewardResult.AlreadyClaimed, Game.ResultOf(s => s.ClaimDailyReward()));
            Game.Now += TimeSpan.FromDays(1);
            if (restarts) Game.Restart();
        }

        var week = Enumerable.Range(1, 7).Select(day => Tables.GetDailyRewardData(day)!.Rewards.Single().ItemID).ToArray();
        Assert.Equal([.. week, .. week[..6]], paid[..13]);
        Assert.Contains(paid[13], Tables.dailyRewardGachaBox!.EntryList.Select(entry => entry.ItemID));
        Assert.Equal(week[0], paid[14]);
    }

    [Fact]
    public void Who_has_the_pet_of_the_seventh_day_is_told_of_the_footprints_that_he_gets()
    {
        var pet = Tables.GetPetItemData(Tables.GetDailyRewardData(7)!.Rewards.Single().ItemID)!;
        Game.Inventory.AddPet(pet);
        (Game.Player.SignDays, Game.Player.LastSignTime) = (6, Game.Now - TimeSpan.FromDays(1));
        var reward = ((RewardReplyMessage)Game.Ask(s => s.ClaimDailyReward()).Last().Arguments[1]!).Rewards.Single();
        Assert.Equal((pet.ConvertFragmentID, pet.ConvertFragmentAmount), (reward.ItemID, reward.Amount));
        Assert.Equal(reward.Amount, Game.Inventory.GetFragmentItem(reward.ItemID)!.Count);
    }

    [Theory]
    [InlineData(33, 2)]
    [InlineData(49, 1)]
    public void A_gap_of_two_days_begins_the_week_again(int hours, int day)
    {
        Game.Ask(s => s.ClaimDailyReward());
        Game.Now += TimeSpan.FromHours(hours);
        Game.Restart();
        Game.Ask(s => s.ClaimDailyReward());
        Assert.Equal(day, Game.Player.SignDays);
    }
}

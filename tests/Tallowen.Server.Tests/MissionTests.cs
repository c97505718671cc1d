namespace Tallowen.Server.Tests;

public sealed class MissionTests : ServerTest
{
    [Fact]
    public void Daily_missions_fill_the_chests_of_the_day_and_of_the_next()
    {
        Assert.Equal(5, Game.State.DailyMissions.Count);
        foreach (var _ in new[] { "today", "tomorrow" })
        {
            foreach (var mission in Game.State.DailyMissions.Values) mission.State = MissionState.Completed;
            var gold = Game.Player.Gold;
            var reply = (RewardReplyMessage)Game.Ask(s => s.ClaimAllDailyMission()).Last().Arguments[1]!;
            Assert.Equal(gold + reply.Rewards.Single(reward => reward.ItemID == "GoldOne").Amount, Game.Player.Gold);
            Assert.All(Game.State.ActivityMissions.Values, chest => Assert.Equal(MissionState.Completed, chest.State));
            Assert.Equal(MissionResult.Success, Game.ResultOf(s => s.ClaimActivityMission(1)));
            Assert.Equal(MissionResult.AlreadyClaimed, Game.ResultOf(s => s.ClaimActivityMission(1)));
            Game.Advance(TimeSpan.FromHours(13));
        }
    }

    [Fact]
    public void An_achievement_is_claimed_step_by_step()
    {
        var row = Tables.achievementMissionDataDictionary.Values.First(mission => mission.Type == KPIType.AccumulativeKillEnemy);
        var record = Game.State.GetAchievementMission(row.MissionID)!;
        var beyondSecond = (int)row.TargetValues.GetValue(1) + 1;
        Game.Ask(s => s.StartStoryLevel(1));
        Game.Ask(s => s.EndStoryLevel(new() { valueDictionary = new() { [KPIType.KillEnemy] = beyondSecond } }));

        Assert.Equal(MissionResult.Success, Game.ResultOf(s => s.ClaimArrestMission(row.MissionID)));
        Assert.Equal((1, MissionState.Completed), (record.Level, record.State));
        Assert.Equal(MissionResult.Success, Game.ResultOf(s => s.ClaimArrestMission(row.MissionID)));
        Assert.Equal((2, MissionState.Uncompleted), (record.Level, record.State));
        Assert.Equal(row.ActivityScores.GetValue(0) + row.ActivityScores.GetValue(1), Game.Player.AchievementValue);

        Game.Restart();
        Game.Ask(s => s.StartStoryLevel(1));
        Game.Ask(s => s.EndStoryLevel(new() { valueDictionary = new() { [KPIType.KillEnemy] = (int)row.TargetValues.GetValue(2) - beyondSecond } }));
        Assert.Equal(MissionState.Completed, Game.State.GetAchievementMission(row.MissionID)!.State);
    }

    [Fact]
    public void Diamonds_that_were_bought_raise_the_VIP_level_which_pays_once_a_day()
    {
        Game.Player.Gold = 1_000_000;
        while (Game.Player.VipLevel < 2) Assert.Equal(InventoryResult.Success, Game.ResultOf(s => s.BuyShopItem(404)));
        Assert.True(Game.Player.PaymentState.HeartSaleDiscount < 1, "The lasting gift of level 2 is missing");
        Assert.Equal(MissionResult.InvalidMissionID, Game.ResultOf(s => s.ClaimVipReward(1)));
        Assert.Equal(MissionResult.Success, Game.ResultOf(s => s.ClaimVipReward(2)));
        Assert.Equal(MissionResult.AlreadyClaimed, Game.ResultOf(s => s.ClaimVipReward(2)));
        Game.Advance(TimeSpan.FromHours(13));
        Assert.Equal(MissionResult.Success, Game.ResultOf(s => s.ClaimVipReward(2)));
    }
}

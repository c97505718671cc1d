/*
 * Plays story and endless runs against a new player's game and compares what the server pays,
 * counts and unlocks with the rows of the tables. Ask sends a request and returns the answers,
 * ResultOf reads the result out of them, and Win plays a whole level with a chosen number of
 * stars. Win fills the hearts to 99 first, so a test that counts hearts must set them itself
 * afterwards. Expected amounts are computed from the tables, so they follow when a row is changed.
 */
namespace Tallowen.Server.Tests;

public sealed class StoryTests : ServerTest
{
    [Fact]
    public void A_chapter_counts_the_best_of_each_level_and_a_first_win_pays_once()
    {
        var firstClear = Tables.GetLevelData(1)!.FirstClearRewards.Single();
        var diamonds = Game.Player.Diamond;
        // The order matters: the best result comes second and a worse one follows it. A sum would
        // give 9 stars and the latest result would pass through 1, while the best stays at 3.
        foreach (var stars in new[] { 2, 3, 1, 3 }) Win(1, stars);

        Assert.Equal(3, Game.State.GetLevelChapterState(1)!.LevelChapterStarNumber);
        Assert.Equal(3, Game.State.LevelStarAmount);
        Assert.Equal(diamonds + firstClear.Amount, Game.Player.Diamond);
    }

    [Fact]
    public void The_reply_lists_what_was_paid_and_leaves_the_tables_alone()
    {
        var gold = Game.Player.Gold;
        var reply = (LevelEndReplyMessage)Win(1, 3, (KPIType.Coin, 100)).Single(answer => answer.Name == "ReplyEndStoryLevel").Arguments[1]!;
        Assert.Equal(gold + 100 + reply.FixedRewards.Where(reward => reward.ItemID == "GoldOne").Sum(reward => reward.Amount), Game.Player.Gold);

        // The amounts are copied to an array before the reply is changed. A query left lazy would
        // be read only afterwards, and would match the table even if the reply shared its reward
        // objects.
        var listed = Tables.GetLevelData(1)!.FixedRewards.Select(reward => reward.Amount).ToArray();
        reply.FixedRewards.ForEach(reward => reward.Amount = 0);
        Assert.Equal(listed, Tables.GetLevelData(1)!.FixedRewards.Select(reward => reward.Amount));
    }

    [Fact]
    public void A_lost_run_costs_hearts_but_no_challenge_and_still_counts_for_missions()
    {
        var level = Game.State.GetLevelState(1)!;
        // Both numbers are copied before the start, so that the comparison covers the whole run
        // and not only its end.
        var before = (level.ChallengeCount, Game.Player.Gold);
        Game.Ask(s => s.StartStoryLevel(1));
        Game.Ask(s => s.EndStoryLevel(new()
        {
            isClearLevel = false,
            valueDictionary = new() { [KPIType.KillEnemy] = 40, [KPIType.Coin] = 500, [KPIType.Distance] = -5, [KPIType.LevelStarCount] = 99 },
        }));

        Assert.Equal(before, (level.ChallengeCount, Game.Player.Gold));
        // A new player has 60 hearts, and the level's price stays paid although the run is lost.
        Assert.Equal(60 - Tables.GetLevelData(1)!.HeartCount, Game.Player.Heart.Amount);
        // The 40 kills of the report are added to the accumulating counter. The 99 stars it claims
        // leave their counter at 0, since a report cannot set that one.
        Assert.Equal(40, CounterOf(KPIType.AccumulativeKillEnemy));
        Assert.Equal(0, CounterOf(KPIType.LevelStarCount));
    }

    /// <summary>
    /// Twelve levels with 3 stars give 36, enough for level 13 and the second chapter. With 1 star
    /// each they give 12, too few, so both counts stay where they are.
    /// </summary>
    [Theory]
    [InlineData(3, 13, 2)]
    [InlineData(1, 12, 1)]
    public void The_next_chapter_opens_when_the_last_level_is_won_and_the_stars_suffice(int stars, int levels, int chapters)
    {
        for (var level = 1; level <= 12; level++) Win(level, stars);
        Assert.Equal((levels, chapters), (Game.State.UnlockedLevels, Game.State.UnlockedLevelChapters));
    }

    [Fact]
    public void Missing_stars_can_be_won_later_or_bought()
    {
        for (var level = 1; level <= 12; level++) Win(level, stars: 1);
        var row = Tables.GetLevelChapterData(2)!;
        var price = (row.UnlockStarNumber - 12) * row.UnlockPayment.Price;
        // One diamond short must be refused and must take nothing. The exact price is then
        // accepted and leaves 0, so both sides of the limit are tried.
        Game.Player.Diamond = price - 1;
        Assert.Equal(LevelResult.NotEnoughRuble, Game.ResultOf(s => s.UnlockLevelChapter(2)));
        Game.Player.Diamond = price;
        Assert.Equal(LevelResult.Success, Game.ResultOf(s => s.UnlockLevelChapter(2)));
        Assert.Equal((0, 13), (Game.Player.Diamond, Game.State.UnlockedLevels));
    }

    [Fact]
    public void Stars_won_in_an_earlier_level_open_the_next_chapter_too()
    {
        for (var level = 1; level <= 12; level++) Win(level, stars: 1);
        // Eight levels rise from 1 star to 3, which lifts the total from 12 to 28. Level 12 is not
        // won again, so the unlock has to be checked after a win in an earlier level as well.
        for (var level = 1; level <= 8; level++) Win(level);
        Assert.Equal((13, 2), (Game.State.UnlockedLevels, Game.State.UnlockedLevelChapters));
    }

    [Fact]
    public void A_level_that_was_added_to_a_chapter_is_open_for_who_had_won_all_before_it()
    {
        Win(1);
        // Sets the count back behind a level that is already won, the state a player is in when
        // level 2 has only just been appended. Restart has to notice this and open it.
        Game.State.UnlockedLevels = 1;
        Game.Restart();
        Assert.Equal(2, Game.State.UnlockedLevels);
    }

    [Fact]
    public void A_story_run_that_was_left_lends_its_free_revivals_to_no_other()
    {
        Game.Ask(s => s.StartStoryLevel(1));
        Assert.Equal(ReviveResult.Success, Game.ResultOf(s => s.ReviveCharacter()));
        // Without diamonds a revival can succeed only if it is free, so the refusal shows that the
        // endless run took over nothing from the story run, which was never ended.
        Game.Player.Diamond = 0;
        Game.Ask(s => s.StartEndlessLevel());
        Assert.Equal(ReviveResult.NotEnoughRuble, Game.ResultOf(s => s.ReviveCharacter()));
    }

    [Fact]
    public void A_sweep_pays_the_random_rewards_of_each_run()
    {
        Win(1);
        // Win leaves 99 hearts less the price of its run, so the amount is set again to make the
        // cost of the sweep countable.
        SetHearts(60);
        var reply = (CrushLevelReplyMessage)Game.Ask(s => s.CrushStoryLevel(1, 3)).Last().Arguments[1]!;
        Assert.Equal([0, 1, 2], reply.RewardDic.Keys);
        Assert.Equal(60 - (3 * Tables.GetLevelData(1)!.HeartCount), Game.Player.Heart.Amount);
        // One run won and three swept use four challenges.
        Assert.Equal(Tables.GetLevelData(1)!.ChallengeCount - 4, Game.State.GetLevelState(1)!.ChallengeCount);
    }

    [Fact]
    public void An_endless_run_pays_its_finds_and_keeps_the_best_score()
    {
        var gold = Game.Player.Gold;
        foreach (var score in new[] { 500, 800, 400 })
        {
            SetHearts(30);
            Assert.Equal(LevelResult.Success, Game.ResultOf(s => s.StartEndlessLevel()));
            Game.Ask(s => s.EndEndlessLevel(new() { treasureboxCount = 2, valueDictionary = new() { [KPIType.Score] = score, [KPIType.Coin] = 50 } }));
        }

        // Three runs with 50 coins each pay 150. The score stays at 800 although the last run made
        // only 400.
        Assert.Equal((800, gold + 150), (Game.Player.EndlessScore, Game.Player.Gold));
        // Three runs report two boxes each, six in all, but no more than four slots are filled.
        Assert.Equal(4, Game.State.GachaboxSlotStates.Values.Count(slot => slot is { IsOccupy: true, GachaboxType: TimeGachaboxType.CollectGachabox }));
    }

    /// <summary>
    /// The first mission of the type stands for the others. First throws when there is none, so a 0
    /// means a counter that has not moved and not a missing one.
    /// </summary>
    private int CounterOf(KPIType type) =>
        Game.State.AchievementMissions.Values.First(record => Tables.GetAchievementMissionData(record.MissionID)!.Type == type).CurrentValue;
}

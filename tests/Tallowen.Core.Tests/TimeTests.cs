/*
 * Checks the calendar rules of TimeUtility and the countdown of Timer. The calendar tests work
 * from a fixed Wednesday noon, so the real date plays no part, and the constructor starts a fresh
 * game before each test, because the length of a day and the clock are shared static state.
 */
namespace Tallowen.Core.Tests;

public class TimeTests
{
    private static readonly DateTime Noon = new(2026, 3, 4, 12, 0, 0, DateTimeKind.Local);

    public TimeTests() => RunningGame.Start();

    [Fact]
    public void A_day_ends_at_midnight()
    {
        // One second before midnight, so a single second more is a new day although hardly any
        // time has passed.
        var late = Noon.Date.AddDays(1).AddSeconds(-1);

        Assert.True(TimeUtility.IsSameDay(late, Noon));
        Assert.False(TimeUtility.IsSameDay(late, late.AddSeconds(1)));
        Assert.True(TimeUtility.IsNextDay(late, late.AddSeconds(1)));
        Assert.False(TimeUtility.IsNextDay(late, late.AddDays(2)));
        Assert.Equal(1, TimeUtility.DaysSpan(late, late.AddSeconds(1)));
        Assert.Equal(Noon.Date, TimeUtility.CeilToMidNight(Noon.Date));
        // An exact midnight stays as it is; one tick later rounds up to the next.
        Assert.Equal(Noon.Date.AddDays(1), TimeUtility.CeilToMidNight(Noon.Date.AddTicks(1)));
        Assert.Equal(DateTimeKind.Local, TimeUtility.CeilToMidNight(Noon).Kind);
    }

    [Fact]
    public void A_week_day_begins_at_its_next_midnight()
    {
        var wednesday = Noon.Date;

        Assert.Equal(wednesday, TimeUtility.CeilToDayOfWeek(wednesday, DayOfWeek.Wednesday));
        // Wednesday's midnight is already over at noon, so the answer lies a full week after it.
        Assert.Equal(wednesday.AddDays(7), TimeUtility.CeilToDayOfWeek(Noon, DayOfWeek.Wednesday));
        Assert.Equal(wednesday.AddDays(1), TimeUtility.CeilToDayOfWeek(Noon, DayOfWeek.Thursday));
    }

    [Fact]
    public void A_shorter_day_counts_for_this_game_only()
    {
        TimeUtility.OneDay = TimeSpan.FromHours(1);
        Assert.True(TimeUtility.IsNextDay(Noon, Noon.AddMinutes(60)));

        // A new start restores the usual length, and the same hour no longer crosses into another
        // day.
        RunningGame.Start();
        Assert.True(TimeUtility.IsSameDay(Noon, Noon.AddMinutes(60)));
    }

    [Fact]
    public void A_paused_game_holds_only_scaled_timers()
    {
        Clock.SetFactor("Pause", 0);
        // This frame passes with a factor of 0: scaled time stands still while real time moves on
        // by more than 0.01 seconds.
        Clock.Advance();
        var scaled = new Timer(0.01f);
        var real = new Timer(0.01f, ignoreScale: true);
        scaled.Update();
        real.Update();

        Assert.Equal((false, true), (scaled.IsEnd, real.IsEnd));
        Assert.Equal((0f, 1f), (scaled.NormalizedTime, real.NormalizedTime));
        // The remaining time may fall below zero although NormalizedTime stops at 1.
        // NormalizedExceed asks for strictly more, so 1 doesn't exceed 1.
        Assert.True(real.RemainTime < 0);
        Assert.False(real.NormalizedExceed(1));
        Assert.True(new Timer(0).IsEnd);
    }
}

namespace Tallowen.Core;

/// <summary>Days and midnights in local time, for the daily rewards, hearts and timed boxes.</summary>
public static class TimeUtility
{
    /// <summary>The length of one day slot; shortened to try out the daily rules quickly.</summary>
    public static TimeSpan OneDay
    {
        get => RunningGame.Get<DaySlot>().Length;
        set => RunningGame.Get<DaySlot>().Length = value;
    }

    public static void ResetOneDay() => OneDay = TimeSpan.FromDays(1);

    public static DateTime Now() => Clock.Now;

    public static bool IsSameDay(DateTime lhs, DateTime rhs) => SlotsBetween(lhs, rhs) == 0;

    public static bool IsNextDay(DateTime lhs, DateTime rhs) => SlotsBetween(lhs, rhs) == 1;

    /// <summary>Whether a day has begun since the last one that counted; a last day that lies ahead isn't over yet.</summary>
    public static bool IsNewDay(DateTime last, DateTime now) => SlotsBetween(last, now) > 0;

    /// <summary>The same date of the calendar, however long a day slot is.</summary>
    public static bool IsSameDayTimeSpan(DateTime lhs, DateTime rhs) => lhs.Date == rhs.Date;

    /// <summary>Whole days of the calendar from one date to the other.</summary>
    public static int DaysSpan(DateTime start, DateTime end) => (int)((end.Ticks / TimeSpan.TicksPerDay) - (start.Ticks / TimeSpan.TicksPerDay));

    /// <summary>The next end of a day slot; a date exactly on it stays.</summary>
    public static DateTime CeilToMidNight(DateTime date)
    {
        var slot = OneDay.Ticks;
        var last = date.Ticks + slot - 1;
        return new DateTime(last - (last % slot), date.Kind);
    }

    /// <summary>The next midnight at which that day of the week begins.</summary>
    public static DateTime CeilToDayOfWeek(DateTime date, DayOfWeek dayOfWeek)
    {
        var midnight = CeilToMidNight(date);
        var days = ((int)dayOfWeek - (int)midnight.DayOfWeek + 7) % 7;
        return midnight.AddMinutes(OneDay.TotalMinutes * days);
    }

    public static DateTime TruncateMillisecond(DateTime date) => new(date.Ticks - (date.Ticks % TimeSpan.TicksPerSecond), date.Kind);

    /// <summary>Whole seconds since 1970 in universal time.</summary>
    public static uint UnixNow() => (uint)((Clock.Now.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond);

    private static long SlotsBetween(DateTime lhs, DateTime rhs)
    {
        var slot = OneDay.Ticks;
        return (rhs.Ticks / slot) - (lhs.Ticks / slot);
    }
}

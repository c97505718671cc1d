namespace Tallowen.Server;

// The player's clock may be wrong, be set right, or travel with him.
public sealed partial class LocalServerService
{
    /// <summary>What the clock said in the last frame.</summary>
    private DateTime lastLook;

    /// <summary>What is left of a wait.</summary>
    private static TimeSpan RemainingTime(DateTime start, TimeSpan duration)
    {
        var remaining = duration - (Now - start);
        return remaining > TimeSpan.Zero ? remaining : TimeSpan.Zero;
    }

    /// <summary>Notices a clock that was set back.</summary>
    private void FollowClock(DateTime now)
    {
        var isSetBack = now < lastLook;
        lastLook = now;
        if (!isSetBack) return;
        ForgetFuture(now);
        SaveAndPush(DocumentKind.Player, DocumentKind.State);
    }

    /// <summary>
    /// What has begun in the future begins now, so that nobody waits longer than the whole time. A last day may lie one day ahead,
    /// as after a journey: it counts until it is over, and pays nothing twice. One further ahead becomes today.
    /// </summary>
    private void ForgetFuture(DateTime now)
    {
        Heart.RefillStartTime = Begun(Heart.RefillStartTime);
        player.FreeNormalPetDateTime = Begun(player.FreeNormalPetDateTime);
        player.FreeAdvancePetDateTime = Begun(player.FreeAdvancePetDateTime);
        foreach (var slot in state.GachaboxSlotStates.Values) slot.StartTime = Begun(slot.StartTime);
        foreach (var ad in state.AdItemStates.Values) ad.StartTime = Begun(ad.StartTime);
        player.LastLogin = LastDay(player.LastLogin);
        player.LastSignTime = LastDay(player.LastSignTime);

        DateTime Begun(DateTime start) => start > now ? now : start;

        DateTime LastDay(DateTime day) => TimeUtility.IsNewDay(now, day) && !TimeUtility.IsNextDay(now, day) ? now : day;
    }
}

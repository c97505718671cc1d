namespace Tallowen.Server;

// Hearts are what runs cost. One comes back every few minutes, also while the game is closed, until there is no room.
public sealed partial class LocalServerService
{
    private PlayerHeart Heart => player.Heart;

    private bool IsHeartFull => Heart.Amount >= Heart.Capacity;

    public void UseHeart(int amount)
    {
        if (amount < 1)
        {
            Client.RaiseReplyUseHeartEvent(HeartResult.InvalidAmount);
        }
        else if (!CanAffordHeart(amount))
        {
            Client.RaiseReplyUseHeartEvent(HeartResult.NotEnoughHeart);
        }
        else
        {
            DoUseHeart(amount);
            SaveAndPush(DocumentKind.Player);
            Client.RaiseReplyUseHeartEvent(HeartResult.Success);
        }
    }

    public void GetHeartRefillCountdown()
    {
        RefillHearts(Now);
        Client.RaiseReplyHeartRefillCountdownEvent(!IsHeartFull, IsHeartFull ? TimeSpan.Zero : RemainingTime(Heart.RefillStartTime, Config.HeartRefillTime));
    }

    /// <summary>Hearts are sold by the shop.</summary>
    public void BuyHeart()
    {
    }

    /// <summary>The room for hearts doesn't grow.</summary>
    public void BuyHeartContainer()
    {
    }

    /// <summary>Takes friends, whom only the online service knows.</summary>
    public void SendHeart(string uid) => Log.Warning("Hearts can't be sent to friends");

    /// <summary>Does what the last frames or a long break have left to do.</summary>
    private void RefillHearts(DateTime now)
    {
        if (IsHeartFull || now - Heart.RefillStartTime < Config.HeartRefillTime) return;
        if (RestoreHearts(now) == 0) return;
        SaveAndPush(DocumentKind.Player);
        Client.RaiseNotifyHeartRefillDoneEvent();
    }

    /// <summary>Gives back a heart for each whole period that has passed; the rest of the time counts for the next one.</summary>
    private int RestoreHearts(DateTime now)
    {
        if (IsHeartFull) return 0;
        var passed = now - Heart.RefillStartTime;
        var restored = (int)Math.Min(passed.Ticks / Config.HeartRefillTime.Ticks, Heart.Capacity - Heart.Amount);
        Logger.Debug("Restore Heart {0}", restored);
        AddHeart(restored);
        if (!IsHeartFull) StartRefillHeartTask(now, TimeSpan.FromTicks(passed.Ticks % Config.HeartRefillTime.Ticks));
        return restored;
    }

    /// <summary>Begins to wait for the next heart, of which some time may have passed already.</summary>
    private void StartRefillHeartTask(DateTime now, TimeSpan elapsedTime)
    {
        Logger.Debug("Start refill heart task, elapsedTime={0}", elapsedTime);
        Heart.RefillStartTime = now - elapsedTime;
    }

    private void AddHeart(int amount) => Heart.Amount = (int)Math.Clamp((long)Heart.Amount + amount, 0, int.MaxValue);

    private bool CanAffordHeart(long amount) => Heart.Amount >= amount;

    /// <summary>A period begins with the first heart that is missing; spending more doesn't begin it again.</summary>
    private void DoUseHeart(int amount)
    {
        var wasFull = IsHeartFull;
        AddHeart(-amount);
        if (wasFull && !IsHeartFull) StartRefillHeartTask(Now, TimeSpan.Zero);
    }
}

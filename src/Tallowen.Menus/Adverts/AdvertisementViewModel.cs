/*
 * Drives the advert screen: it registers a row model per slot, refreshes countdowns, and guards
 * each request with a mask and a timeout. A command leads to StartMask, which opens the mask and
 * schedules its end; a reply or the timeout leads to StopMask. While the screen lives, a timer
 * asks the server for countdowns, and the answer arrives in OnCountdown. The timeoutTask field
 * says whether a request is pending, so both mask methods check it first.
 */
namespace Tallowen.Menus.Adverts;

/// <summary>Small rewards for watching clips. Nobody provides clips: a request only waits a while for one.</summary>
public sealed class AdvertisementViewModel : ScreenModel, IAdverts
{
    /// <summary>Seconds to wait for a clip.</summary>
    public float waitTime = 10;

    /// <summary>
    /// The slots whose rows are registered, removed and counted down; other categories may still
    /// arrive in OnViewed.
    /// </summary>
    private static readonly AdCategory[] Slots = [AdCategory.FreeGold, AdCategory.FreeHeart, AdCategory.FreeAdvancedGachabox];

    private readonly GameStateManager state = GameStateManager.Instance;
    private Timer timer = new(1);
    /// <summary>
    /// Not null exactly while this model's own mask is waiting.
    /// </summary>
    private ScheduledAction? timeoutTask;

    public AdvertisementViewModel()
    {
        // The lambda reads the property anew at each check; passing its value would freeze the
        // answer from construction.
        FreeHeartCommand = View(AdCategory.FreeHeart, () => EnableFreeHeart);
        FreeGoldCommand = View(AdCategory.FreeGold, () => EnableFreeGold);
        FreeAdvancedGachaboxCommand = View(AdCategory.FreeAdvancedGachabox, () => EnableViewAdGachabox);
        CloseCommand = new RelayCommand(static () =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
            MessageBoxManager.Instance?.Close(ScreenStates.AdvertisementPanel, isCallback: true);
        });
    }

    public ICommand FreeHeartCommand { get; }

    public ICommand FreeGoldCommand { get; }

    public ICommand FreeAdvancedGachaboxCommand { get; }

    public ICommand CloseCommand { get; }

    public bool EnableAdBtns => false;

    public bool EnableFreeHeart { get; private set => SetProperty(ref field, value); }

    public bool EnableFreeGold { get; private set => SetProperty(ref field, value); }

    public bool EnableViewAdGachabox { get; private set => SetProperty(ref field, value); }

    public void ViewAd(AdCategory category) => StartMask();

    protected override void OnBegin()
    {
        // A slot without a row model is skipped, so nothing is registered under its name.
        foreach (var slot in Slots)
            if (state.GetAdvertisementItemModel(slot) is { } row) BindUtility.AddSource(row, SourceOf(slot));
        Follow(nameof(ClientService.ReplyViewAdEvent), OnViewed);
        Follow(nameof(ClientService.ReplyGetViewAdCountDownEvent), OnCountdown);
    }

    protected override void OnEnd()
    {
        StopMask(closes: false);
        foreach (var slot in Slots)
            if (state.GetAdvertisementItemModel(slot) is { } row) BindUtility.RemoveSource(row);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        // The timer must be updated before its end is tested, and reset before the next round, or
        // the request would go out on each later frame.
        timer.Update();
        if (!timer.IsEnd) return;
        timer.Reset();
        ClientService.Instance.ServerService?.GetViewAdCountDown();
        CheckSlots();
    }

    /// <summary>
    /// The one place that forms the name, shared by registration and by the tickets.
    /// </summary>
    internal static string SourceOf(AdCategory slot) => $"ViewAds{slot}";

    private static bool CanViewAd() => false;

    private RelayCommand View(AdCategory category, Func<bool> canView) => new(() => ViewAd(category), canView);

    /// <summary>
    /// CanViewAd is asked once and its answer goes to the three flags.
    /// </summary>
    private void CheckSlots() => EnableFreeHeart = EnableFreeGold = EnableViewAdGachabox = CanViewAd();

    private void StartMask()
    {
        // Does nothing while a request is pending, so a second click neither opens another mask
        // nor extends the wait. Without a time service the mask isn't opened, as nothing could end
        // it on time.
        if (timeoutTask is not null || TimeService.Instance is not { } time) return;
        MessageBoxManager.Instance?.Open(ScreenStates.MaskMessageBox, new());
        timeoutTask = TimeService.CreateScheduledAction(() => StopMask(closes: true), TimeSpan.FromSeconds(waitTime));
        time.StartTask(timeoutTask);
    }

    /// <summary>A mask that somebody else has opened stays.</summary>
    private void StopMask(bool closes)
    {
        // No pending task means that this model has no mask to close.
        if (timeoutTask is not { } task) return;
        // Cleared before the calls below, so a call that came back here would stop at the check
        // above.
        timeoutTask = null;
        TimeService.Instance?.StopTask(task);
        if (closes) MessageBoxManager.Instance?.Close(ScreenStates.MaskMessageBox, isCallback: true);
    }

    private void OnCountdown(bool isKnown)
    {
        if (!isKnown) return;
        foreach (var slot in Slots)
        {
            // Rows without an interval are passed over and keep their values.
            if (state.GetAdvertisementItemModel(slot) is not { NestData.EnableInterval: true } row) continue;
            row.EnableCountDown = row.NestState.ItemState == AdsItemSate.CountDown;
            if (!row.EnableCountDown) continue;
            // Waiting time less the time gone by: with 30 minutes to wait and 10 gone, 20 are
            // left. After 40 it would be -10, which the next line lifts to zero.
            var left = row.NestData.CDTime - (Clock.Now - row.NestState.StartTime);
            if (left < TimeSpan.Zero) left = TimeSpan.Zero;
            row.Countdown = Format.Countdown(left);
        }
    }

    private void OnViewed(ViewAdResult result, ViewAdReplyMessage? reply)
    {
        // Comes before the result is looked at, so a failed or empty reply also frees the screen.
        StopMask(closes: true);
        if (result != ViewAdResult.Finished || reply is null) return;
        // This category only clears the count of failures. Hearts and gold hand out the row's
        // rewards, but only when the list has entries.
        if (reply.Category == AdCategory.ClearLevelFailed) state.ClearLevelFailedCount = 0;
        else if (reply.Category is AdCategory.FreeHeart or AdCategory.FreeGold
            && state.GetAdvertisementItemModel(reply.Category) is { NestData.RewardItems: { Count: > 0 } rewards })
            IRewardPopup.Instance?.CollectRewardItems(rewards, exit: null);
        CheckSlots();
        NotifyAllPropertiesChanged();
    }
}

/*
 * Runs the adoption corner from a paid or free look to the closing of the box. A claim command on
 * one of the two PetGachaboxModel objects asks the server, and the reply reaches OnOneLook or
 * OnTenLooks, which frees both boxes and lets Prepare fill the lists and open the message box.
 * Open then starts the lid, and Opened, 0.35 seconds later, shows the find and starts the effect
 * timer that OnUpdate runs down before the buttons appear. Confirm and Again both leave through
 * Reset, which does nothing until CanAgain holds.
 */
namespace Tallowen.Menus.PetDraw;

/// <summary>The adoption corner: who looks back from the box comes home with the player.</summary>
public sealed class LuckDrawViewModel : ScreenModel
{
    /// <summary>Seconds after the opening in which nobody confirms by accident.</summary>
    public float againWaitTime = 1.5f;

    private const float OpenBoxFxDuration = 0.5f;

    private PetGachaboxModel? curGachabox;
    /// <summary>
    /// One second between two requests for the free countdown.
    /// </summary>
    private Timer timer = new(1);
    /// <summary>
    /// Open puts a fresh timer here, so the wait is counted from the click on the box and not from
    /// the moment the find appears.
    /// </summary>
    private Timer againTimer;
    private Timer fxTimer = new(OpenBoxFxDuration);
    private bool fxEnabled;
    /// <summary>
    /// True from Open until Opened, while the lid moves; it holds back a second Open and, through
    /// CanAgain, the closing.
    /// </summary>
    private bool isWaiting;
    private double shownAt;

    public LuckDrawViewModel()
    {
        BackCommand = new RelayCommand(() =>
        {
            // The count goes to 1 and straight back to 0, so a watcher gets a change with each
            // click and the next click starts from 0 again.
            ClickBackButton++;
            ClickBackButton = 0;
            LeaveScreen();
        });
        ConfirmCommand = new RelayCommand(Confirm);
        AgainCommand = new RelayCommand(Again);
        OpenCommand = new RelayCommand(Open);
        OpenCallBackCommand = new RelayCommand(Opened);
    }

    public ICommand BackCommand { get; }

    public ICommand ConfirmCommand { get; }

    public ICommand AgainCommand { get; }

    public ICommand OpenCommand { get; }

    public ICommand OpenCallBackCommand { get; }

    public PetGachaboxModel NormalBox { get; } = new(GachaboxType.NormalPet);

    public PetGachaboxModel AdvanceBox { get; } = new(GachaboxType.AdvancePet);

    public RewardItemModel OnceItem { get; } = new();

    public ObservableList<RewardItemModel> MultipleItemList { get; } = [];

    public ObservableList<RewardItemModel> ExchangeItemList { get; } = [];

    public ObservableList<RewardItemModel> FixedRewardList { get; } = [];

    public bool EnableConfirmButton { get; private set => SetProperty(ref field, value); }

    public int ClickConfirmButton { get; private set => SetProperty(ref field, value); }

    public int TutorialCondition { get; private set => SetProperty(ref field, value); }

    public int ClickBackButton { get; private set => SetProperty(ref field, value); }

    public bool IsMultiple { get; private set => SetProperty(ref field, value); }

    /// <summary>The pet that was found, if it is one.</summary>
    public PetItemModel? Pet { get; private set => SetProperty(ref field, value); }

    /// <summary>The one that was found stands on the showcase; if not, its picture has to do.</summary>
    public bool HasModel { get; private set => SetProperty(ref field, value); }

    public bool IsExchange => ExchangeItemList.Count > 0;

    public string FixedRewardFormat { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>0 while the box is closed, 1 once one has looked.</summary>
    public int OpenState { get; private set => SetProperty(ref field, value); }

    /// <summary>The dearer box has been opened.</summary>
    public bool IsAdvance => curGachabox == AdvanceBox;

    /// <summary>
    /// The price is 0 until a first look has come; after that it follows the box and the kind of
    /// look that Prepare stored last.
    /// </summary>
    public int AgainPrice => curGachabox is null ? 0 : IsMultiple ? curGachabox.MultiplePrice : curGachabox.OncePrice;

    public string AgainCurrencyIcon => curGachabox is null ? "" : IsMultiple ? curGachabox.MultipleCurrencyIcon : curGachabox.OnceCurrencyIcon;

    /// <summary>
    /// The buttons appear about 0.85 seconds after Open (0.35 for the lid, 0.5 for the effect), but
    /// with the default againWaitTime they do nothing until 1.5 seconds have passed.
    /// </summary>
    private bool CanAgain => againTimer.IsEnd && !isWaiting;

    protected override void OnBegin()
    {
        // PetGachaboxBox binds to the single find by this name, so the string must be the same in
        // both places.
        BindUtility.AddSource(OnceItem, "OnceRewardItem");
        BindUtility.AddSource(NormalBox, "NormalPetGachabox");
        BindUtility.AddSource(AdvanceBox, "AdvancePetGachabox");
        Follow(nameof(ClientService.ReplyGetFreeGachaboxCountdownEvent), OnCountdown);
        Follow(nameof(ClientService.ReplyOpenGachaboxEvent), OnOneLook);
        Follow(nameof(ClientService.ReplyOpenSequenceGachaBoxEvent), OnTenLooks);
        NormalBox.UpdateCountDown();
        AdvanceBox.UpdateCountDown();
    }

    protected override void OnEnd()
    {
        BindUtility.RemoveSource(OnceItem);
        BindUtility.RemoveSource(NormalBox);
        BindUtility.RemoveSource(AdvanceBox);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        timer.Update();
        if (timer.IsEnd)
        {
            timer.Reset();
            NormalBox.UpdateCountDown();
            AdvanceBox.UpdateCountDown();
        }

        againTimer.Update();
        if (!fxEnabled) return;
        fxTimer.Update();
        if (!fxTimer.IsEnd) return;
        fxEnabled = false;
        EnableConfirmButton = true;
    }

    private void OnCountdown(GachaboxResult result, FreeGachaboxCountdownMessage? reply)
    {
        if (result != GachaboxResult.Success || reply is null) return;
        if (reply.FreeType == GachaboxType.NormalPet) NormalBox.FormatCountDown(reply.HasCountdown, reply.Countdown);
        else if (reply.FreeType == GachaboxType.AdvancePet) AdvanceBox.FormatCountDown(reply.HasCountdown, reply.Countdown);
    }

    private void Answer()
    {
        // A failed reply may carry no message and so no box type; both boxes are freed, whichever
        // of them asked.
        NormalBox.Answer();
        AdvanceBox.Answer();
    }

    private void OnOneLook(GachaboxResult result, GachaboxReplyMessage? reply)
    {
        Answer();
        if (result != GachaboxResult.Success || reply is null) return;
        // Asks the server directly, because UpdateCountDown sends nothing while IsFree is still
        // true, and a free look just used would go on being offered.
        ClientService.Instance.ServerService.GetFreeGachaboxCountdown(reply.Type);
        Prepare(reply.Type, [reply], isMultiple: false);
    }

    private void OnTenLooks(GachaboxResult result, SequenceGachaBoxReplyMessage? reply)
    {
        Answer();
        if (result == GachaboxResult.Success && reply is not null) Prepare(reply.Type, reply.RewardList, isMultiple: true);
    }

    private void Prepare(GachaboxType type, List<GachaboxReplyMessage> looks, bool isMultiple)
    {
        // An unknown type keeps the box of the last look, or the normal one at first, so
        // curGachabox is not null from here on.
        curGachabox = type switch
        {
            GachaboxType.NormalPet => NormalBox,
            GachaboxType.AdvancePet => AdvanceBox,
            _ => curGachabox ?? NormalBox,
        };
        IsMultiple = isMultiple;
        OpenState = 0;
        EnableConfirmButton = false;
        ExchangeItemList.Clear();
        MultipleItemList.Clear();
        foreach (var look in looks)
        {
            if (isMultiple) MultipleItemList.Add(new LookItemModel(look));
            // A look with an exchange adds its replacement here; ten looks with three exchanges
            // give ten cells and three entries in this list.
            if (look.ExchangeItemType != ItemType.None)
                ExchangeItemList.Add(new RewardItemModel(new Reward(look.ExchangeItemType, look.ExchangeItemID ?? "", look.ExchangeAmount)));
        }

        if (!isMultiple && looks.Count > 0)
        {
            OnceItem.SetRewardItemBaseInfo(looks[0].ItemType, looks[0].ItemID, looks[0].Amount);
            OnceItem.ForceRefreshItemInfo();
        }

        var extra = curGachabox.NestConfig.FixedReward;
        // The fixed gift comes with every look, so it is multiplied: 3 pieces for one look make 30
        // for ten.
        var gift = new RewardItemModel(new Reward(extra.ItemType, extra.ItemID, extra.Amount * looks.Count));
        FixedRewardList.Clear();
        FixedRewardList.Add(gift);
        FixedRewardFormat = $"{gift.Name}x{gift.CollectCount}";
        // IsExchange, IsAdvance and the Again properties are computed and have no setter to report
        // a change, so they are raised here, before the screen opens.
        NotifyAllPropertiesChanged();
        // Open measures its quarter of a second from here.
        shownAt = Clock.RealTime;
        MessageBoxManager.Instance?.Open(ScreenStates.PetGachaboxMessageBox, new());
    }

    private void Open()
    {
        // The second half of a double click would spoil the surprise.
        if (OpenState != 0 || isWaiting || Clock.RealTime - shownAt < 0.25) return;
        isWaiting = true;
        againTimer = new(againWaitTime);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Chest);
        curGachabox?.OpenGachaboxEvent.SetTrigger();
        StartRoutine(WaitForLid());
    }

    private IEnumerator<Wait> WaitForLid()
    {
        yield return Wait.Seconds(0.35f);
        // Goes through the command and ends in Opened, which clears isWaiting; without this step
        // the box could be neither opened nor closed again.
        OpenCallBackCommand.Execute();
    }

    private void Opened()
    {
        isWaiting = false;
        EnableConfirmButton = false;
        // The timer is reset before it is enabled, or OnUpdate could find it run out from the last
        // look and show the buttons at once.
        fxTimer.Reset();
        fxEnabled = true;
        // Ten looks have no single pet to show, so Pet stays null for them, as it does for a thing
        // or for a pet that the bag's list doesn't hold.
        Pet = IsMultiple || OnceItem.ItemType != ItemType.Pet ? null : BagManager.Instance.PetItemList.FirstOrDefault(pet => pet.ItemID == OnceItem.ItemID);
        HasModel = Pet is not null && IItemShowcase.Instance?.CreateModel(Pet) == true;
        // Comes after Pet and HasModel, since the screen turns to the find on this change and
        // reads both.
        OpenState = 1;
        NotifyPropertyChanged(nameof(AgainCurrencyIcon));
        NotifyPropertyChanged(nameof(AgainPrice));
    }

    private void Confirm()
    {
        // Both counts move even when Reset below refuses to close because it is too early.
        TutorialCondition++;
        ClickConfirmButton++;
        ClickConfirmButton = 0;
        Reset();
    }

    private void Again()
    {
        if (!CanAgain || curGachabox is not { } box) return;
        // The kind of look is read before the screen closes, so whatever the closing callback sets
        // off can't change which claim follows.
        var isMultiple = IsMultiple;
        Reset();
        (isMultiple ? box.ClaimMultipleCommand : box.ClaimCommnad).Execute();
    }

    private void Reset()
    {
        // Again has passed this test already; for Confirm it is the one thing that stops an early
        // click.
        if (!CanAgain) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        OpenState = 0;
        MessageBoxManager.Instance?.Close(ScreenStates.PetGachaboxMessageBox, isCallback: true);
    }
}

/*
 * Runs the riddle from the request to the payment, as a state machine driven by clicks, replies of
 * the service and a timer. EnterQuestionBoard asks for a riddle, ShowQuestion lays it out and
 * opens the board, and Choose judges the answer. A wrong one ends in Close; a right one leads to
 * ClaimItem, where Claim and ShowCard alternate until flips or cards run out. ShowAll then
 * uncovers the rest, which BuyOthers and TakeOthers may add before Close runs the exit action.
 * OnUpdate makes the timed steps, and EnableMask refuses clicks during them.
 */
namespace Tallowen.Run.Panels;

/// <summary>The riddle in the middle of a run: who knows the answer turns over cards, and may buy the others.</summary>
public sealed class PutQuestionViewModel : BindableComponent
{
    public const string SourceName = nameof(PutQuestionViewModel);

    private const int Swaps = 5;

    /// <summary>Seconds in which the answer is shown, and then each card.</summary>
    public float waitRewardTime = 1;
    public float flipItemTime = 1;

    /// <summary>
    /// Cards not yet claimed. Claim takes one out before the service has answered, and ShowCard
    /// puts it back on failure; TakeOthers hands over what is left.
    /// </summary>
    private readonly List<QuestionRewardModel> remainRewardItems = [];
    /// <summary>
    /// Turned over but not yet flying: ShowAll sends them off together.
    /// </summary>
    private readonly List<QuestionRewardModel> claimedItems = [];
    private State state;
    private Timer timer;
    private QuestionItemData? itemData;
    private QuestionRewardModel? selectedItem;
    private Action? exitQuestion;
    /// <summary>
    /// True from the request until Close, so a question or a card that arrives after closing is
    /// dropped.
    /// </summary>
    private bool isOpen;
    private bool isBuying;

    public PutQuestionViewModel()
    {
        ExitCommand = new RelayCommand(Leave);
        GetAllCommand = new RelayCommand(BuyOthers);
    }

    /// <summary>How far it has got.</summary>
    public enum State
    {
        None,
        Correct,
        /// <summary>
        /// Waits for a click, as Finish does: OnUpdate has no case for either.
        /// </summary>
        ClaimItem,
        ClaimSuccess,
        ClaimOther,
        Finish,
        Error,
        ClaimExtra,
    }

    public static PutQuestionViewModel? Instance => Scene.Find<PutQuestionViewModel>();

    /// <summary>Over the board.</summary>
    public string HeadLine => AnswerSuccess && !SelectFinish ? "答对了！" : "灯谜拦路";

    public string Description { get; private set => SetProperty(ref field, value); } = "";

    public Answer? RightAnswer => itemData?.RightAnswer;

    public ObservableList<AnswerItemModel> AnswerItems { get; } = [];

    public ObservableList<QuestionRewardModel> RewardItemList { get; } = [];

    /// <summary>Cards that he may still turn over.</summary>
    public int FlipRemainCount
    {
        get;
        private set
        {
            SetProperty(ref field, value);
            NotifyPropertyChanged(nameof(RemainCountDesc));
        }
    }

    public string RemainCountDesc => $"可抽次数:<color={(FlipRemainCount < 1 ? "red" : "#FFF58A")}>{FlipRemainCount}</color>";

    /// <summary>The answer was right: the cards are on the table.</summary>
    public bool AnswerSuccess
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(HeadLine));
        }
    }

    /// <summary>He has had his cards, and sees the others.</summary>
    public bool SelectFinish
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(HeadLine));
        }
    }

    /// <summary>What the others cost.</summary>
    public string PaymentFormat { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>His purse holds as much.</summary>
    public bool CanGetAll { get; private set => SetProperty(ref field, value); }

    /// <summary>Nothing on the board can be clicked now.</summary>
    public bool EnableMask { get; private set => SetProperty(ref field, value); } = true;

    public ICommand ExitCommand { get; }

    public ICommand GetAllCommand { get; }

    /// <summary>Asks for a riddle; the action follows when the board is gone, or at once when there is none.</summary>
    public void EnterQuestionBoard(Action exit)
    {
        (exitQuestion, isOpen, isBuying, state) = (exit, true, false, State.None);
        // One card is granted in any case and the rounded parameter adds to it: 2 makes 3 cards, 0
        // or no GameData makes 1. Halves go to the even number, so 0.5 adds nothing.
        FlipRemainCount = 1 + (int)MathF.Round(GameData.Instance?.DataSource.GetFloatParameter(ModifyDataType.ExtraCardCount) ?? 0);
        EnableMask = true;
        ClientService.Instance.ServerService.GetQuestionItem();
    }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, SourceName);
        var service = ClientService.Instance;
        service.ReplyGetQuestionItemEvent += ShowQuestion;
        service.ReplyClaimQuestionRewardEvent += ShowCard;
        service.ReplyGetQuestionOtherRewardsEvent += TakeOthers;
    }

    protected override void OnDestroy()
    {
        var service = ClientService.Instance;
        service.ReplyGetQuestionItemEvent -= ShowQuestion;
        service.ReplyClaimQuestionRewardEvent -= ShowCard;
        service.ReplyGetQuestionOtherRewardsEvent -= TakeOthers;
        BindingManager.Instance.RemoveSource(this);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (state == State.None) return;
        timer.Update();
        if (!timer.IsEnd) return;
        switch (state)
        {
            case State.Correct:
                (state, AnswerSuccess, EnableMask) = (State.ClaimItem, true, false);
                break;
            case State.ClaimExtra:
                (state, EnableMask) = (State.ClaimItem, false);
                break;
            case State.ClaimSuccess:
                ShowAll();
                // No new timer is set here; the mask stays up until the ClaimOther case has run in
                // a later update.
                state = State.ClaimOther;
                break;
            case State.ClaimOther:
                (state, EnableMask) = (State.Finish, false);
                break;
            case State.Error:
                Close();
                break;
        }
    }

    /// <summary>A copy in another order.</summary>
    private static List<T> Shuffle<T>(IEnumerable<T> items)
    {
        List<T> mixed = [.. items];
        // Swaps random pairs in the copy, so the source keeps its order. Both picks may be the
        // same place, which changes nothing; an empty list skips the loop, so no index is drawn
        // for it.
        for (var i = 0; i < Swaps && mixed.Count > 0; i++)
        {
            var (a, b) = (Rng.Run.Next(0, mixed.Count), Rng.Run.Next(0, mixed.Count));
            (mixed[a], mixed[b]) = (mixed[b], mixed[a]);
        }

        return mixed;
    }

    /// <summary>
    /// Each card runs this through its FlyFinishCommand, so the count is added when the flight
    /// ends, not when the card is turned over. Fragments go to DogFoodCount and currency to
    /// GoldNumber; other types add nothing.
    /// </summary>
    private static void Pay(QuestionRewardModel card)
    {
        if (GameData.Instance is not { } run) return;
        if (card.ItemType == ItemType.Fragment) run.DogFoodCount += card.Count;
        else if (card.ItemType == ItemType.Currency) run.GoldNumber += card.Count;
    }

    private void ShowQuestion(PutQuestionResult result, QuestionRewardReplyMessage? reply)
    {
        if (!isOpen) return;
        // A failed result or a reply without an ID gives null, and then Close runs the exit
        // action, so the caller isn't left waiting.
        itemData = result == PutQuestionResult.Success && reply?.QuestionItemID is { } id ? GameDataSet.Instance.GetQuestionItemData(reply.Group, id) : null;
        if (itemData is null)
        {
            Close();
            return;
        }

        // Not before: the last board is seen while it fades.
        (SelectFinish, AnswerSuccess) = (false, false);
        Description = itemData.QuestionDescription;
        AnswerItems.Clear();
        // Count is read before Add, so the second argument is the place after shuffling: 0 for the
        // first answer, 1 for the next.
        foreach (var answer in Shuffle(itemData.AnswerItems)) AnswerItems.Add(new(answer, (Answer)AnswerItems.Count, Choose));
        RewardItemList.Clear();
        remainRewardItems.Clear();
        claimedItems.Clear();
        foreach (var reward in Shuffle(itemData.RewardItems))
        {
            var card = new QuestionRewardModel(reward, RewardItemList.Count, Claim, Pay);
            RewardItemList.Add(card);
            remainRewardItems.Add(card);
        }

        IMessageBoxes.Instance?.Open(ScreenStates.QuestionMessagebox, new());
        ClickGuard.Instance.Startle();
        EnableMask = false;
    }

    private void Choose(AnswerItemModel chosen)
    {
        if (!isOpen || EnableMask || state != State.None) return;
        var isRight = chosen.ItemAnswer == itemData!.RightAnswer;
        // Marks the chosen answer alone; after a mistake the right one isn't given away.
        foreach (var answer in AnswerItems) answer.ItemState = answer != chosen ? AnswerState.None : isRight ? AnswerState.Correct : AnswerState.Error;
        Wait(isRight ? State.Correct : State.Error, waitRewardTime);
    }

    private void Claim(QuestionRewardModel card)
    {
        // Remove comes last because it changes the list: it runs only when the other tests have
        // let the click through, and its false refuses a card that is already taken.
        if (EnableMask || state != State.ClaimItem || FlipRemainCount < 1 || !remainRewardItems.Remove(card)) return;
        FlipRemainCount--;
        // Set before the request, because ShowCard drops a reply that finds no selected card.
        selectedItem = card;
        EnableMask = true;
        ClientService.Instance.ServerService.ClaimQuestionReward(card);
    }

    private void ShowCard(PutQuestionResult result, QuestionRewardReplyMessage? reply)
    {
        if (!isOpen || selectedItem is not { } card) return;
        selectedItem = null;
        PaymentFormat = "";
        if (result != PutQuestionResult.Success)
        {
            // Undoes what Claim took in advance; the state is still ClaimItem, so he can click
            // again.
            FlipRemainCount++;
            remainRewardItems.Add(card);
            EnableMask = false;
            return;
        }

        claimedItems.Add(card);
        (card.IsHiddeMask, card.RewardItemState) = (true, QuestionRewardModel.RewardState.FreeSelected);
        // With 2 flips, the first claim leaves 1 and leads through ClaimExtra back to choosing;
        // the second leaves 0 and leads to ClaimSuccess, as does running out of cards.
        Wait(FlipRemainCount < 1 || remainRewardItems.Count == 0 ? State.ClaimSuccess : State.ClaimExtra, flipItemTime);
    }

    private void ShowAll()
    {
        foreach (var card in claimedItems) card.FlyEvent.SetTrigger();
        claimedItems.Clear();
        SelectFinish = true;
        // Turns the unclaimed cards too, but leaves their RewardItemState alone, by which the
        // panel tells them from his own.
        foreach (var card in RewardItemList) card.IsHiddeMask = true;
        var price = itemData!.GetAllPayment;
        CanGetAll = price.Price <= PlayerCharacter.Instance.AmountOf(price.Currency);
        PaymentFormat = Format.Safe(GameDataSet.GetHintText("Question_Btn_Get"), PlayerCharacter.ConvertMoneyTypeToIconName(price.Currency), price.Price);
    }

    private void BuyOthers()
    {
        if (EnableMask || isBuying || state != State.Finish || remainRewardItems.Count == 0) return;
        // Holds off a second purchase, and Leave, until the reply has come; a failed one leaves
        // the board open in Finish.
        isBuying = true;
        ClientService.Instance.ServerService.GetQuestionOtherRewards();
    }

    private void TakeOthers(PutQuestionResult result, QuestionRewardReplyMessage? reply)
    {
        if (!isBuying) return;
        isBuying = false;
        if (result != PutQuestionResult.Success) return;
        foreach (var card in remainRewardItems)
        {
            card.FlyEvent.SetTrigger();
            card.RewardItemState = QuestionRewardModel.RewardState.FreeSelected;
        }

        remainRewardItems.Clear();
        Close();
    }

    /// <summary>Not while something that was paid is on its way.</summary>
    private void Leave()
    {
        if (!EnableMask && !isBuying) Close();
    }

    /// <summary>
    /// Begins a timed step, which OnUpdate ends. The timer ignores the time scale, so it runs on
    /// even while the game's time stands still.
    /// </summary>
    private void Wait(State next, float seconds)
    {
        (state, timer) = (next, new(seconds, ignoreScale: true));
        EnableMask = true;
    }

    private void Close()
    {
        // Taken out before the fields are cleared and run after that: an exit that leads back into
        // Close finds null and isn't run twice.
        var exit = exitQuestion;
        (exitQuestion, isOpen, state) = (null, false, State.None);
        exit?.Invoke();
        IMessageBoxes.Instance?.Close(ScreenStates.QuestionMessagebox, isCallback: false);
    }
}

namespace Tallowen.Menus.Settings;

/// <summary>Redeems a gift code. Only the online service knows them.</summary>
public sealed class ExchangeCodeViewModel : ScreenModel
{
    /// <summary>Letters that are sent at most.</summary>
    public const int LongestCode = 64;

    /// <summary>Seconds in which the player sees that a code was refused.</summary>
    private const float RefusalSeconds = 0.4f;

    private bool isWaiting;

    public ExchangeCodeViewModel()
    {
        ConfrimCommand = new RelayCommand(Confirm);
        ExitCommand = new RelayCommand(Exit);
        PasteCommand = new RelayCommand(Paste);
    }

    public ICommand ConfrimCommand { get; }

    public ICommand ExitCommand { get; }

    public ICommand PasteCommand { get; }

    /// <summary>The cue that the code was no good.</summary>
    public AnimatorTrigger RefusedEvent { get; } = new();

    public string ExchangeCodeString { get; set => SetProperty(ref field, value); } = "";

    protected override void OnBegin() => Follow(nameof(ClientService.ReplyRedeemGiftEvent), OnRedeemed);

    protected override void OnEnter() => isWaiting = false;

    private void Confirm()
    {
        if (string.IsNullOrWhiteSpace(ExchangeCodeString))
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("ExchangeCodeNotEmpty"));
            return;
        }

        if (isWaiting) return;
        isWaiting = true;
        ClientService.Instance.ServerService?.RedeemGift(ExchangeCodeString);
    }

    private void Exit()
    {
        ExchangeCodeString = "";
        MessageBoxManager.Instance?.Close(ScreenStates.ExchangeCodeMessageBox, isCallback: true);
    }

    private void Paste() => SystemUtility.Instance.GetClipboard(text =>
    {
        text = text.Trim();
        if (text.Length > 0) ExchangeCodeString = text.Length > LongestCode ? text[..LongestCode] : text;
        else IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("ClipboardEmpty"));
    });

    private void OnRedeemed(GiftResult result, RewardReplyMessage? reply)
    {
        isWaiting = false;
        if (result == GiftResult.NeedOnline)
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));
        }
        else if (result == GiftResult.Success && reply is not null)
        {
            IRewardPopup.Instance?.CollectRewardItems(reply.Rewards, exit: null);
            Exit();
        }
        else
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("ExchangeFailDesc"));
            RefusedEvent.SetTrigger();
            StartRoutine(ExitSoon());
        }
    }

    private IEnumerator<Wait> ExitSoon()
    {
        yield return Wait.Seconds(RefusalSeconds);
        Exit();
    }
}

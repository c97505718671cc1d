namespace Tallowen.Menus.Settings;

/// <summary>Redeems a gift code. Only the online service knows them.</summary>
public sealed class ExchangeCodeViewModel : ScreenModel
{
    /// <summary>Letters that are sent at most.</summary>
    public const int LongestCode = 64;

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

    private void Paste()
    {
        if (Application.Clipboard.Trim() is { Length: > 0 } text) ExchangeCodeString = text.Length > LongestCode ? text[..LongestCode] : text;
    }

    private void OnRedeemed(GiftResult result, RewardReplyMessage? reply)
    {
        if (result == GiftResult.Success && reply is not null) IRewardPopup.Instance?.CollectRewardItems(reply.Rewards, exit: null);
        else IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("ExchangeFailDesc"));
        Exit();
    }
}

namespace Tallowen.Menus.Settings;

/// <summary>Sends the player's words to those who look after the game.</summary>
public sealed class FeedbackViewModel : ScreenModel
{
    public FeedbackViewModel()
    {
        SubmitCommand = new RelayCommand(Submit);
        ExitCommand = new RelayCommand(Exit);
    }

    public ICommand SubmitCommand { get; }

    public ICommand ExitCommand { get; }

    public string MessageText { get; set => SetProperty(ref field, value); } = "";

    public string ContactText { get; set => SetProperty(ref field, value); } = "";

    public string PhoneNumber => GameDataSet.GetHintText("ServicePhoneNumber");

    protected override void OnBegin()
    {
        var online = ClientNetworkService.Instance;
        Follow(online, nameof(online.ReplySendServiceMailEvent), OnSent);
    }

    private void Submit()
    {
        if (string.IsNullOrWhiteSpace(MessageText))
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("FeedbackMessage_Text"));
            return;
        }

        if (!Server.LocalServerService.Instance.IsOnline)
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));
            return;
        }

        ClientNetworkService.Instance.ServerService?.SendServiceMail(new() { content = MessageText, contact = ContactText });
    }

    private void Exit()
    {
        MessageText = ContactText = "";
        MessageBoxManager.Instance?.Close(ScreenStates.FeedbackMessageBox, isCallback: true);
    }

    private void OnSent(ServiceMailResult result)
    {
        if (result == ServiceMailResult.Success) MessageText = "";
        IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText(result.ToString()));
    }
}

namespace Tallowen.Menus.Friends;

/// <summary>Copies the player's number and takes a friend's. The online service can't invite anybody yet.</summary>
public sealed class InviteViewModel : ScreenModel
{
    public InviteViewModel()
    {
        InviteCommand = new RelayCommand(SayOffline);
        CopySelfCommand = new RelayCommand(Copy);
        PasteCommand = new RelayCommand(() => SystemUtility.Instance.GetClipboard(text =>
        {
            if (text.Length > 0) UserID = text;
            else IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("ClipboardEmpty"));
        }));
        ExitCommand = new RelayCommand(static () => { });
    }

    public ICommand InviteCommand { get; }

    public ICommand CopySelfCommand { get; }

    public ICommand PasteCommand { get; }

    /// <summary>The box has its own way to close.</summary>
    public ICommand ExitCommand { get; }

    /// <summary>Of the friend.</summary>
    public string UserID { get; set => SetProperty(ref field, value); } = "";

    public string PlayerID => PlayerCharacter.Instance.PlayerId;

    private static void SayOffline() => IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(AccountResult.NeedOnline));

    /// <summary>Only the online service hands numbers out: without one the clipboard stays as it is.</summary>
    private void Copy()
    {
        if (PlayerID.Length == 0) SayOffline();
        else SystemUtility.Instance.SetClipboard(PlayerID);
    }
}

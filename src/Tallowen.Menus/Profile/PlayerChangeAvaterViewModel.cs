/*
 * Holds the state of the player info box: a list of faces with one chosen, an editable name and
 * the user ID. Choices stay local until Confirm sends the changed ones to the server, whose
 * replies arrive in OnIconSet and OnNamed. Opening or closing the box puts back what
 * PlayerCharacter holds, so unconfirmed changes are dropped.
 */
namespace Tallowen.Menus.Profile;

/// <summary>Lets the player choose a face and write a name; the server enters both.</summary>
[BindingName("PlayerInfoViewModel")]
public sealed class PlayerChangeAvaterViewModel : ScreenModel
{
    /// <summary>
    /// The chosen face, kept in step with its IsSelect; null when no face in the list has the
    /// player's icon.
    /// </summary>
    private PlayerAvaterItemModel? current;

    public PlayerChangeAvaterViewModel()
    {
        CloseCommand = new RelayCommand(Close);
        ConfirmCommand = new RelayCommand(Confirm);
        CopyUserIDCommand = new RelayCommand(CopyUserID);
        ChangeNameCommand = new RelayCommand(static () => MessageBoxManager.Instance?.Open(ScreenStates.PlayerChangeNameMessageBox, new()));
        // With no face chosen both arrows are enabled as soon as the list has entries; Step then
        // ignores a move that leads nowhere.
        LeftSelectedCommand = new RelayCommand(() => Step(-1), () => ItemModelList.Count > 0 && current != ItemModelList[0]);
        RightSelectedCommand = new RelayCommand(() => Step(1), () => ItemModelList.Count > 0 && current != ItemModelList[^1]);
    }

    public ICommand CloseCommand { get; }

    public ICommand ConfirmCommand { get; }

    public ICommand CopyUserIDCommand { get; }

    /// <summary>Opens the box that proposes names.</summary>
    public ICommand ChangeNameCommand { get; }

    public ICommand LeftSelectedCommand { get; }

    public ICommand RightSelectedCommand { get; }

    public string NewName { get; set => SetProperty(ref field, value); } = "";

    public ObservableList<PlayerAvaterItemModel> ItemModelList { get; private set => SetProperty(ref field, value); } = [];

    public string UserID => Player?.UserID ?? "";

    public string UseIcon => Player?.UserIcon ?? "";

    /// <summary>The face that is chosen now, entered or not.</summary>
    public string ChosenIcon => current?.IconName ?? PlayerCharacter.Instance.PlayerIcon;

    /// <summary>Says for a moment that the number was copied.</summary>
    public string CopyText { get; private set => SetProperty(ref field, value); } = "抄下";

    private static PlayerMessage? Player => PlayerCharacter.Instance.PlayerMsg;

    protected override void OnBegin()
    {
        // The list has to be filled before ShowEntered, which looks in it for the player's face.
        foreach (var row in GameDataSet.Instance.playerAvaterItemList)
        {
            var face = new PlayerAvaterItemModel(row);
            face.SelectCommand = new RelayCommand(() => Select(face));
            ItemModelList.Add(face);
        }

        ShowEntered();
        Follow(nameof(ClientService.ReplySetUserIconEvent), OnIconSet);
        Follow(nameof(ClientService.ReplySetUsernameEvent), OnNamed);
    }

    protected override void OnEnter()
    {
        ShowEntered();
        // UserID is computed and has no setter to report a change, so the view is told here.
        NotifyPropertyChanged(nameof(UserID));
    }

    private static void Toast(AccountResult result) => IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetAccountResultHintItems(result));

    /// <summary>What the server knows.</summary>
    private void ShowEntered()
    {
        NewName = PlayerCharacter.Instance.PlayerName;
        MarkEntered();
    }

    /// <summary>
    /// Separate from ShowEntered so that OnIconSet can mark the new face without overwriting a name
    /// the player is still typing.
    /// </summary>
    private void MarkEntered()
    {
        current = null;
        foreach (var face in ItemModelList)
        {
            face.IsSelect = face.IconName == PlayerCharacter.Instance.PlayerIcon;
            if (face.IsSelect) current = face;
        }

        NotifyPropertyChanged(nameof(ChosenIcon));
    }

    private void Select(PlayerAvaterItemModel face)
    {
        // A face without an icon name cannot be chosen, and choosing the present one again changes
        // nothing.
        if (face.IconName.Length == 0 || face.IsSelect) return;
        if (current is not null) current.IsSelect = false;
        current = face;
        face.IsSelect = true;
        NotifyPropertyChanged(nameof(ChosenIcon));
    }

    private void Step(int step)
    {
        // No choice counts as index -1: a step right gives 0, the first face, and a step left
        // gives -2, which is ignored. There is no wrapping at either end.
        var next = (current is null ? -1 : ItemModelList.IndexOf(current)) + step;
        if (next >= 0 && next < ItemModelList.Count) ItemModelList[next].SelectCommand?.Execute();
    }

    private void Confirm()
    {
        // Nothing has changed, so there is nothing to send and the box just closes.
        if (ChosenIcon == PlayerCharacter.Instance.PlayerIcon && NewName == PlayerCharacter.Instance.PlayerName)
        {
            Close();
            return;
        }

        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        // Without a server connection nothing is sent, and the box stays open with the choices
        // kept.
        if (ClientService.Instance.ServerService is not { } server) return;
        // Face and name are sent separately, so one can succeed while the other fails. An empty
        // name is refused here without asking the server, even if a new face has just been sent.
        if (current is not null && current.IconName != UseIcon) server.SetUserIcon(current.IconName);
        if (string.IsNullOrEmpty(NewName)) Toast(AccountResult.InvalidUsername);
        else if (NewName != PlayerCharacter.Instance.PlayerName) server.SetUsername(NewName);
    }

    private void Close()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        // Resets the fields before closing, so the abandoned face and name are not found there
        // next time.
        ShowEntered();
        MessageBoxManager.Instance?.Close(ScreenStates.PlayerInfoMessageBox, isCallback: true);
    }

    private void CopyUserID()
    {
        if (UserID.Length == 0) return;
        Application.Clipboard = UserID;
        StartRoutine(TellCopied());
    }

    private IEnumerator<Wait> TellCopied()
    {
        CopyText = "抄好了";
        yield return Wait.RealSeconds(1);
        CopyText = "抄下";
    }

    private void OnIconSet(AccountResult result)
    {
        // A refused face stays chosen, so the player can confirm again or pick another.
        if (result != AccountResult.Success)
        {
            Toast(result);
            return;
        }

        MarkEntered();
        NotifyPropertyChanged(nameof(UseIcon));
    }

    private void OnNamed(AccountResult result)
    {
        // Runs on failure too: a refused name is replaced by the one the player still has. The
        // hint is shown just while this box is open.
        NewName = PlayerCharacter.Instance.PlayerName;
        if (result != AccountResult.Success && IsOpen) Toast(result);
    }
}

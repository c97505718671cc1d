namespace Tallowen.Menus.Settings;

/// <summary>Proposes a name, lets the player write another one, and has it entered.</summary>
public sealed class ChangeNameViewModel : ScreenModel
{
    /// <summary>Letters that are sent at most: the online service decides which names it likes.</summary>
    public const int LongestName = 12;

    public ChangeNameViewModel()
    {
        ConfirmCommand = new RelayCommand(Confirm);
        CancelCommand = new RelayCommand(Cancel);
        RandomNameCommand = new RelayCommand(ProposeName);
    }

    public ICommand ConfirmCommand { get; }

    public ICommand CancelCommand { get; }

    public ICommand RandomNameCommand { get; }

    /// <summary>The cue that there is no name yet.</summary>
    public AnimatorTrigger RefusedEvent { get; } = new();

    public string NewName { get; set => SetProperty(ref field, value); } = "";

    public bool IsNameError { get; private set => SetProperty(ref field, value); }

    protected override void OnBegin()
    {
        ProposeName();
        Follow(nameof(ClientService.ReplySetUsernameEvent), OnNamed);
    }

    private void ProposeName()
    {
        var words = GameDataSet.Instance.playerNameItems;
        if (words.AdjectiveItems is { Count: > 0 } first && words.NounItems is { Count: > 0 } second)
            NewName = Rng.Looks.Pick(first).ItemText + Rng.Looks.Pick(second).ItemText;
    }

    private void Confirm()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        IsNameError = string.IsNullOrWhiteSpace(NewName);
        if (IsNameError) RefusedEvent.SetTrigger();
        else ClientService.Instance.ServerService?.SetUsername(NewName);
    }

    private void Cancel()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        IsNameError = false;
        MessageBoxManager.Instance?.Close(ScreenStates.PlayerChangeNameMessageBox, isCallback: true);
    }

    private void OnNamed(AccountResult result)
    {
        if (result == AccountResult.Success) Cancel();
        IToast.Instance?.ShowGeneralText(result == AccountResult.Success
            ? GameDataSet.GetHintText("Changename_success")
            : GameDataSet.Instance.GetAccountResultHintItems(result));
    }
}

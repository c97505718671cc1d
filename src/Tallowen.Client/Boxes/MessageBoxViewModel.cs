namespace Tallowen.Client.Boxes;

/// <summary>What a message box shows: texts, perhaps a thing, and up to two buttons.</summary>
public sealed class MessageBoxViewModel : BindableObject
{
    public MessageBoxViewModel()
    {
        NoCommand = new RelayCommand(ClickNo);
        YesCommand = new RelayCommand(ClickYes);
    }

    /// <summary>Is given the owner and the answer.</summary>
    public Action<object?, MessageBoxResult>? ClosingCallback { get; set; }

    public object? Owner { get; set; }

    public string? TitleText { get; set => SetProperty(ref field, value); }

    public string? MessageText { get; set => SetProperty(ref field, value); }

    public string? YesText { get; set => SetProperty(ref field, value); }

    public string? NoText { get; set => SetProperty(ref field, value); }

    public string? FrameBgName { get; set => SetProperty(ref field, value); }

    public string? IconBgName { get; set => SetProperty(ref field, value); }

    public string? IconName { get; set => SetProperty(ref field, value); }

    public string? Level { get; set => SetProperty(ref field, value); }

    public string? Count { get; set => SetProperty(ref field, value); }

    public string? IconObjectName { get; set => SetProperty(ref field, value); }

    public string? IconObjectDesc { get; set => SetProperty(ref field, value); }

    /// <summary>Above 0 for the moment of a press.</summary>
    public int ClickYesButton { get; set => SetProperty(ref field, value); }

    public ICommand YesCommand { get; }

    public ICommand NoCommand { get; }

    public void ClickYes()
    {
        ClickYesButton++;
        ClickYesButton = 0;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        ClosingCallback?.Invoke(Owner, MessageBoxResult.Yes);
    }

    public void ClickNo()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        ClosingCallback?.Invoke(Owner, MessageBoxResult.No);
    }
}

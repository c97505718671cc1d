namespace Tallowen.Menus.TimeBoxes;

/// <summary>Explains the rules of something, and if there are any, its rewards.</summary>
public sealed class RuleViewModel : ScreenModel
{
    public RuleViewModel() => ExitCommnad = new RelayCommand(static () =>
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.RuleMessageBox, isCallback: true);
    });

    public static RuleViewModel? Instance => Scene.Find<RuleViewModel>();

    public ICommand ExitCommnad { get; }

    public bool IsDoubleDesc { get; private set => SetProperty(ref field, value); }

    public string RuleDescription { get; private set => SetProperty(ref field, value); } = "";

    public string RewardDescription { get; private set => SetProperty(ref field, value); } = "";

    public void PopRuleMessageBox(string ruleText) => Open(ruleText, "", isDouble: false);

    public void PopRuleMessageBox(string ruleText, string rewardText) => Open(ruleText, rewardText, isDouble: true);

    private void Open(string ruleText, string rewardText, bool isDouble)
    {
        (RuleDescription, RewardDescription, IsDoubleDesc) = (ruleText, rewardText, isDouble);
        MessageBoxManager.Instance?.Open(ScreenStates.RuleMessageBox, new());
    }
}

namespace Tallowen.Menus.Startup;

/// <summary>The opening cartoon: it can be skipped, and who taps often enough has no need of a guide.</summary>
public sealed class StartCartoonViewModel : ScreenModel
{
    public int targetTapCount = 20;

    private int skipTutorialCount;

    public StartCartoonViewModel()
    {
        SkipCommand = new RelayCommand(static () => SceneLoaderManager.LoadScene(ScreenStack.MainMenu));
        SkipTutorialCommand = new RelayCommand(CountTap, () => skipTutorialCount < targetTapCount);
    }

    public ICommand SkipCommand { get; }

    public ICommand SkipTutorialCommand { get; }

    protected override void OnStart() => IMenuGuide.Instance?.SaveConditonTutorialState(ConditionTutorialStage.PlayCartoon);

    private void CountTap()
    {
        if (++skipTutorialCount != targetTapCount) return;
        var rules = ClientService.Instance.ServerService;
        rules.SetTutorialState(int.MaxValue);
        rules.SetTriggerTutorialState(uint.MaxValue);
        if (IMenuGuide.Instance is { } guide) guide.DisableForceTutorial = true;
    }
}

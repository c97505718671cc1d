namespace Tallowen.Menus.Startup;

/// <summary>The opening cartoon: it can be skipped, and who taps the storyteller's fan often enough has no need of a guide.</summary>
public sealed class StartCartoonViewModel : ScreenModel
{
    public int targetTapCount = 20;

    /// <summary>Pictures of the story, which appear one after another.</summary>
    public int pictureCount = 3;

    /// <summary>Seconds until the next one comes by itself.</summary>
    public float pictureTime = 4;

    private int skipTutorialCount;
    private float shownFor;

    public StartCartoonViewModel()
    {
        SkipCommand = new RelayCommand(Leave);
        SkipTutorialCommand = new RelayCommand(CountTap, () => skipTutorialCount < targetTapCount);
        NextCommand = new RelayCommand(GoOn);
    }

    public ICommand SkipCommand { get; }

    public ICommand SkipTutorialCommand { get; }

    /// <summary>A tap on the pictures.</summary>
    public ICommand NextCommand { get; }

    /// <summary>How many pictures are seen.</summary>
    public int Shown { get; private set => SetProperty(ref field, value); } = 1;

    protected override void OnStart() => IMenuGuide.Instance?.SaveConditonTutorialState(ConditionTutorialStage.PlayCartoon);

    protected override void OnUpdate(in FrameTime time)
    {
        shownFor += time.Delta;
        if (shownFor >= pictureTime && Shown < pictureCount) GoOn();
        if (Input.WasReleased(Key.Escape)) Leave();
    }

    private static void Leave() => SceneLoaderManager.LoadScene(ScreenStack.MainMenu);

    private void GoOn()
    {
        shownFor = 0;
        if (Shown < pictureCount) Shown++;
        else Leave();
    }

    private void CountTap()
    {
        // Whoever holds a key only wants to go on.
        if (Input.Touches.Count == 0)
        {
            GoOn();
            return;
        }

        if (++skipTutorialCount != targetTapCount) return;
        var rules = ClientService.Instance.ServerService;
        rules.SetTutorialState(int.MaxValue);
        rules.SetTriggerTutorialState(uint.MaxValue);
        if (IMenuGuide.Instance is { } guide) guide.DisableForceTutorial = true;
    }
}

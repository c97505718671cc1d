namespace Tallowen.Run.Panels;

/// <summary>The pause, and the count before the run goes on; it also counts for the offer to go on after a death.</summary>
public sealed class GameResumeViewModel : BindableComponent
{
    public const string bindName = nameof(GameResumeViewModel);

    /// <summary>The first number of the count.</summary>
    public int countTimes = 3;

    /// <summary>Seconds that the last beat is still seen.</summary>
    public float delayTime = 0.5f;

    /// <summary>Something is shown that must not be interrupted.</summary>
    public bool lockPause;

    /// <summary>The count stands still until it is started anew.</summary>
    public bool pauseTimer;

    private bool resumeButtonClicked;
    private bool pauseCanExcute = true;

    /// <summary>Something else had stopped the level before.</summary>
    private bool enterWithPauseState;
    private double lastFrameTime;
    private bool wasAway;
    private bool pausesSoon;
    private float timer;
    private int downCount;

    public GameResumeViewModel()
    {
        PauseCommand = new RelayCommand(PauseGame);
        ResumeCommand = new RelayCommand(ResumeButtonClick);
        RestartCommand = new RelayCommand(RestartGame);
        ExitCommand = new RelayCommand(ExitGame);
    }

    public static GameResumeViewModel? Instance => Scene.Find<GameResumeViewModel>();

    /// <summary>The number shown.</summary>
    public int DownCount
    {
        get => downCount;
        private set
        {
            if (!SetProperty(ref downCount, value)) return;
            if (value < 1) GoOn();
            CountEvent.SetTrigger();
        }
    }

    /// <summary>The same number, when the run doesn't go on at its end.</summary>
    public int DownCountWithoutGO
    {
        get => downCount;
        set
        {
            if (!SetProperty(ref downCount, Math.Max(0, value), nameof(DownCount))) return;
            if (downCount == 0) timer = 0;
            CountEvent.SetTrigger();
        }
    }

    public bool EnableDownCount
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) PanelSwitch.Show(nameof(ResumeCountPanel), value);
        }
    }

    /// <summary>From 1 to 0 after the last beat.</summary>
    public float Fading { get; private set => SetProperty(ref field, value); } = 1;

    public bool EnableDownCountWithoutGO { get; set => SetProperty(ref field, value); }

    /// <summary>Nothing below the count can be clicked.</summary>
    public bool EnableInputMask { get; private set => SetProperty(ref field, value); }

    public bool PausePanelEnable
    {
        get;
        private set
        {
            if (SetProperty(ref field, value)) PanelSwitch.Show(nameof(PausePanel), value);
        }
    }

    /// <summary>Given with each beat.</summary>
    public AnimatorTrigger CountEvent { get; } = new();

    public ICommand PauseCommand { get; }

    public ICommand ResumeCommand { get; }

    public ICommand RestartCommand { get; }

    public ICommand ExitCommand { get; }

    /// <summary>The window is minimised, or a player has turned to another program.</summary>
    public bool IsAway => Application.Paused || (!Application.HasFocus && !Application.IsRepeatable);

    private bool CanPause => GamePropManager.Instance is not { OverPropPanelEnable: true } && GameGUIInstance.Instance is { pauseButton.ActiveInScene: true }
        && SequenceSimulator.Instance is null && LevelStateMachine.GetInstance() is { CurrentStateName: not LevelStateMachine.Init };

    /// <summary>Counts so many seconds; what happens then is up to the caller.</summary>
    public void EnableDownCountWithouGO(int seconds)
    {
        // He has fallen while the last beat of a pause is still seen: counted on, it would set the street going.
        if (resumeButtonClicked) EndCount();
        EnableDownCountWithoutGO = true;
        pauseTimer = false;
        DownCountWithoutGO = seconds;
        lastFrameTime = Clock.RealTime;
    }

    public void DisableDownCountWithoutGo() => EnableDownCountWithoutGO = false;

    protected override void OnCreate() => BindingManager.Instance.AddSource(this, bindName);

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (Input.WasPressed(Key.Escape)) UpdateQuitButton();

        // Who goes away in a moment that can't be paused finds the pause that follows it.
        if (IsAway != wasAway) pausesSoon = wasAway = IsAway;
        if (pausesSoon && !PausePanelEnable && CanPause) PauseGame();
        pausesSoon &= !PausePanelEnable;

        // Whoever presses "go on" is there, whatever the desktop says of the focus.
        if (Application.Paused || (IsAway && EnableDownCountWithoutGO)) lastFrameTime = Clock.RealTime;
        if (EnableDownCountWithoutGO && !pauseTimer && GamePropManager.Instance is not { IsWaiting: true })
        {
            if (IsBeat()) DownCountWithoutGO--;
            if (downCount < 1 && HasFaded(time.RealDelta)) EnableDownCountWithoutGO = false;
        }

        if (!resumeButtonClicked) return;
        if (IsBeat()) DownCount--;
        if (downCount < 1 && EnableDownCount) HasFaded(time.RealDelta);
    }

    /// <summary>The key of the pause button; in the pause it goes on, and a box that lies over the run it closes.</summary>
    private void UpdateQuitButton()
    {
        if (MessageBoxManager.Instance is { TopBox: { Length: > 0 } box } boxes)
        {
            // A riddle wants an answer.
            if (box != ScreenStates.QuestionMessagebox) boxes.ClosePending(box, isCallback: true);
            return;
        }

        if (PausePanelEnable) ResumeButtonClick();
        else if (CanPause) PauseGame();
    }

    private void PauseGame()
    {
        // Whoever lies on the road is asked whether he goes on: two windows would fight for the count.
        if (lockPause || !pauseCanExcute || PlayerController.Instance is { IsDead: true } || LevelStateMachine.GetInstance() is not { } level) return;
        GameAudioManager.GetInstance()?.PlayAudioIgnorePause(AudioName.Confirm_Click);
        enterWithPauseState = level.IsPaused;
        if (!enterWithPauseState) level.ChangeState(LevelStateMachine.Pause);
        (resumeButtonClicked, pauseCanExcute) = (false, false);
        PausePanelEnable = EnableInputMask = true;
    }

    private void ResumeButtonClick()
    {
        if (!PausePanelEnable) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        resumeButtonClicked = true;
        lastFrameTime = Clock.RealTime;
        Fading = 1;
        DownCount = countTimes;
        PausePanelEnable = false;
        EnableDownCount = true;
    }

    private bool IsBeat()
    {
        if (Clock.RealTime - lastFrameTime <= 1) return false;
        lastFrameTime = Clock.RealTime;
        return true;
    }

    /// <summary>The last beat: the level runs again, unless it stood still for another reason.</summary>
    private void GoOn()
    {
        if (!enterWithPauseState) LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        if (PlayerController.Instance is { IsDead: true }) EndCount();
        else timer = delayTime;
    }

    private bool HasFaded(float seconds)
    {
        timer -= seconds;
        Fading = Maths.Clamp01(timer / delayTime);
        if (timer >= 0) return false;
        EndCount();
        return true;
    }

    private void EndCount()
    {
        timer = 0;
        (resumeButtonClicked, pauseCanExcute, enterWithPauseState) = (false, true, false);
        EnableDownCount = EnableInputMask = false;
    }

    private void RestartGame()
    {
        if (!PausePanelEnable) return;
        GameAudioManager.GetInstance()?.PlayAudioIgnorePause(AudioName.Exit_Click);
        Leave();
        RunExit.Restart();
    }

    private void ExitGame()
    {
        if (!PausePanelEnable) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        Leave();
        RunExit.Quit();
    }

    /// <summary>Ends the pause with all that it holds; nothing here can be clicked again.</summary>
    private void Leave()
    {
        PausePanelEnable = false;
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        Clock.ClearFactors();
    }
}

using Tallowen.Core.States;
using Tallowen.Engine.Sound;

namespace Tallowen.Run.Track.Flow;

/// <summary>Leads a level from its preparation over the intro into play, and holds it while it is paused.</summary>
[Order(FrameOrder.LevelManager)]
public sealed class LevelStateMachine : Component, ILevelFlow
{
    public const string Init = nameof(InitState);
    public const string Normal = nameof(NormalState);
    public const string Pause = nameof(PauseState);
    public const string Intro = nameof(IntroState);

    /// <summary>The time factor of the pause.</summary>
    public const string TimeFactor = nameof(LevelStateMachine);

    /// <summary>Seconds before play begins.</summary>
    public float preloadDuration = 0.5f;
    public bool enableGameIntro;
    public bool enableDebug;

    /// <summary>Made once when the level begins.</summary>
    public List<Template> preloadResourceList = [];

    /// <summary>Set by an intro that is over.</summary>
    public bool isIntroEnd;

    private static readonly Log Log = new(typeof(LevelStateMachine));
    private HierarchicalStateMachine hsm = null!;

    /// <summary>The level is prepared.</summary>
    public event Action? GameInitialized;

    /// <summary>The intro is over; a level without one doesn't tell.</summary>
    public event Action? GameStarted;

    public event Action? GamePaused;

    public event Action? GameResumed;

    public string CurrentStateName => hsm.CurrentStateName;

    public bool IsPaused => hsm.In(Pause);

    /// <summary>The flow of the level that is played, or null.</summary>
    public static LevelStateMachine? GetInstance() => Scene.Find<LevelStateMachine>(Log, "Can not find LevelStateMachine instance");

    /// <summary>Changes at once.</summary>
    public void ChangeState(string state) => hsm.ForceChangeState(state);

    protected override void OnCreate()
    {
        hsm = new HierarchicalStateMachine(enableDebug, Owner);
        foreach (var template in preloadResourceList) template.Make();
        hsm.Init([new InitState(this, hsm), new NormalState(this, hsm), new PauseState(this, hsm), new IntroState(this, hsm)], Init);
    }

    // A level can be left while it is paused.
    protected override void OnDeactivate()
    {
        if (IsPaused) Audio.Paused = false;
    }

    protected override void OnUpdate(in FrameTime time) => hsm.Update();

    private static void SetFactor(float factor) => TimeController.GetInstance()?.SetTimeScale(TimeFactor, factor);

    private sealed class InitState(LevelStateMachine owner, HierarchicalStateMachine hsm) : State<LevelStateMachine>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter() => timer = new Timer(owner.preloadDuration);

        public override void Update()
        {
            timer.Update();
            if (!timer.IsEnd) return;
            owner.GameInitialized?.Invoke();
            hsm.ChangeState(owner.enableGameIntro ? Intro : Normal);
        }
    }

    private sealed class NormalState(LevelStateMachine owner, HierarchicalStateMachine hsm) : State<LevelStateMachine>(owner, hsm);

    private sealed class IntroState(LevelStateMachine owner, HierarchicalStateMachine hsm) : State<LevelStateMachine>(owner, hsm)
    {
        public override void OnEnter() => GameInput.SetEnable(false);

        public override void Update()
        {
            if (!owner.isIntroEnd) return;
            owner.isIntroEnd = false;
            owner.GameStarted?.Invoke();
        }

        public override void OnExit() => GameInput.SetEnable(true);
    }

    private sealed class PauseState(LevelStateMachine owner, HierarchicalStateMachine hsm) : State<LevelStateMachine>(owner, hsm)
    {
        public override void OnEnter()
        {
            GameInput.SetEnable(false);
            SetFactor(0);
            Audio.Paused = true;
            owner.GamePaused?.Invoke();
        }

        public override void OnExit()
        {
            GameInput.SetEnable(IBossBattle.Instance is not { IsMakingEntrance: true });
            SetFactor(1);
            Audio.Paused = false;
            owner.GameResumed?.Invoke();
        }
    }
}

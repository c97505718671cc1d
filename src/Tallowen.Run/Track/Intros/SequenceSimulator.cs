using Tallowen.Core.States;

namespace Tallowen.Run.Track.Intros;

/// <summary>Opens a level: the hero greets the audience, turns round and runs onto the track. Any key cuts his greeting short.</summary>
public sealed class SequenceSimulator : Component
{
    /// <summary>The pose of the camera in its rig while this plays.</summary>
    public required SceneObject pointCamera;

    /// <summary>Where he stands first.</summary>
    public required SceneObject startPoint;

    /// <summary>Play begins as soon as he has come so far; null leaves that to <see cref="EndIntroSequence"/>.</summary>
    public SceneObject? endPoint;

    /// <summary>The door that he runs through, and the one behind it that leads onto the track.</summary>
    public PortalController? portalController;
    public PortalController? portalBController;

    /// <summary>Lets the door appear while he stands, after so many seconds.</summary>
    public Animator? enterDoorEffect;
    public float portalChangePoint;

    public float passagewayMoveSpeed = 7;

    /// <summary>Speed gained in each second of running.</summary>
    public float acceleration = 6;
    public float standDuration = 1.5f;
    public float turnBackDuration = 0.35f;

    /// <summary>Seconds after which he waves.</summary>
    public float actionPoint = 0.1f;

    /// <summary>Begins with the level.</summary>
    public bool playOnStart = true;
    public bool enableDebug;

    /// <summary>Hidden while this plays.</summary>
    public SceneObject? gameGUI;

    /// <summary>The screen effect of the place: none of it falls inside, before the door.</summary>
    public string weather = "";

    /// <summary>Seconds that everybody sees: the click that began the level may come twice.</summary>
    internal const float LeastSeen = 0.3f;

    private HierarchicalStateMachine hsm = null!;
    private PlayerController player = null!;
    private bool waitPlayerInit = true;

    public static SequenceSimulator? Instance => Scene.Find<SequenceSimulator>();

    private CharacterAnimatorController Animator => player.customization.animatorController;

    public void StartIntroSequence() => hsm.ChangeState(nameof(StandState));

    /// <summary>Hands the hero over to the player.</summary>
    public void EndIntroSequence()
    {
        player.OnSignal(PlayerController.IntroMessage.GameStartIntroEnd);
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        SetWeather(true);
        hsm.ChangeState(nameof(IdleState));
        if (playOnStart && LevelStateMachine.GetInstance() is { } level) level.isIntroEnd = true;
        if (gameGUI is not null) gameGUI.Active = true;
        LevelManager.BeginSteering();
        Owner.Destroy();
    }

    protected override void OnCreate()
    {
        hsm = new HierarchicalStateMachine(enableDebug, Owner);
        hsm.Init([new IdleState(this, hsm), new StandState(this, hsm), new TurnBackState(this, hsm), new MoveState(this, hsm)], nameof(IdleState));
    }

    protected override void OnStart()
    {
        player = PlayerController.Instance ?? throw new InvalidOperationException("There is no runner for the intro");
        if (playOnStart && LevelStateMachine.GetInstance() is { } level) level.GameInitialized += StartIntroSequence;
        if (gameGUI is not null) gameGUI.Active = false;
        LevelManager.HoldSteering();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (waitPlayerInit) PreparePlayer();
        waitPlayerInit = false;
        hsm.Update();
    }

    private void SetWeather(bool isShown)
    {
        if (weather.Length > 0) CameraEffectManager.GetInstance()?.StartScreenEffect(weather, isShown);
    }

    private void PreparePlayer()
    {
        player.OnSignal(PlayerController.IntroMessage.GameStartIntroStart);
        player.Owner.WorldPosition = startPoint.WorldPosition;
        player.Owner.Angles = new(0, 180, 0);
        Animator.Play(Poses.Idle, Poses.Legs);
        if (RunnerCamera.Instance is not { PivotNode: { } pivot } camera) return;
        (pivot.Position, pivot.Rotation) = (pointCamera.Position, pointCamera.Rotation);
        camera.Owner.WorldPosition = startPoint.WorldPosition;
        if (portalBController is not null && ChunkManager.Instance?.portalEnterNode is { } entry) portalBController.portalB = entry;
        if (portalController is null) return;
        SetWeather(false);
        portalController.portalA = player.Owner;
        portalController.BeginPortal();
    }

    private sealed class IdleState(SequenceSimulator owner, HierarchicalStateMachine hsm) : State<SequenceSimulator>(owner, hsm);

    private sealed class StandState(SequenceSimulator owner, HierarchicalStateMachine hsm) : State<SequenceSimulator>(owner, hsm)
    {
        private Timer timer, action, door;
        private bool hasActed, hasOpened;

        public override void OnEnter()
        {
            (timer, action, door) = (new Timer(owner.standDuration), new Timer(owner.actionPoint), new Timer(owner.portalChangePoint));
            hasActed = hasOpened = false;
        }

        public override void Update()
        {
            timer.Update();
            action.Update();
            if (timer.IsEnd || (timer.Exceed(LeastSeen) && Input.WasAnythingPressed)) hsm.ChangeState(nameof(TurnBackState));
            door.Update();
            if (!hasActed && action.IsEnd) owner.player.TurnAround();
            if (!hasOpened && door.IsEnd) owner.enterDoorEffect?.Play("ScaleIn");
            (hasActed, hasOpened) = (action.IsEnd, door.IsEnd);
        }
    }

    private sealed class TurnBackState(SequenceSimulator owner, HierarchicalStateMachine hsm) : State<SequenceSimulator>(owner, hsm)
    {
        private float passed;

        public override void OnEnter() => passed = 0;

        public override void Update()
        {
            passed += Clock.Delta;
            var share = Maths.Clamp01(passed / owner.turnBackDuration);
            owner.player.Owner.Angles = new(0, 180 * (1 - share), 0);
            if (share >= 1) hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit() => owner.player.Owner.Rotation = Quaternion.Identity;
    }

    private sealed class MoveState(SequenceSimulator owner, HierarchicalStateMachine hsm) : State<SequenceSimulator>(owner, hsm)
    {
        private float moveSpeed;

        public override void OnEnter()
        {
            owner.Animator.Play(Poses.Null, Poses.Air);
            owner.Animator.Play(Poses.Run, Poses.Legs);
            moveSpeed = owner.passagewayMoveSpeed;
        }

        public override void Update()
        {
            moveSpeed += owner.acceleration * Clock.Delta;
            owner.player.MoveSpeed = moveSpeed;
            var runner = owner.player.Owner;
            owner.player.characterController.Move((runner.Forward * (moveSpeed * Clock.Delta)) with { Y = owner.player.moveConfig.fallSpeed * Clock.Delta });
            if (owner.endPoint is { } end && Vector3.Dot(end.WorldPosition - runner.WorldPosition, runner.Forward) <= 0) owner.EndIntroSequence();
        }
    }
}

/*
 * Stages the intro as a small state machine: PlayFirstAnimation starts the first scene,
 * OnLateUpdate times it and passes on to the second scene or to ExitAnimation, and a camera fade
 * follows until the component destroys its owner. Meanwhile the real runner is invisible and
 * pinned to the stage, and a double made by ChangeCharacterModel acts for him. OnStart must hook
 * up the runner and his camera first, since their events drive the fade. Steering is held from the
 * start and given back as the fade begins.
 */
namespace Tallowen.Run.Track.Intros;

/// <summary>Plays one or two short scenes with the hero and leads the camera over into the run. Any key ends the scene that plays.</summary>
[Order(FrameOrder.Followers)]
public sealed class SequenceAnimatorController : Component
{
    public const string CharacterTemplatePath = "Intro/";

    /// <summary>The camera of the run; the main one if none is named.</summary>
    public Camera? mainCamera;
    /// <summary>
    /// The fade ends at this angle instead of reading one from mainCamera, so the two must agree or
    /// the view jumps when the cameras change over.
    /// </summary>
    public float mainCameraFov = 60;

    /// <summary>The outfit of the hero who acts.</summary>
    public string characterName = Art.Figures.Heroes.BodyPav.Name;

    /// <summary>Where he stands in the first scene, and in the second.</summary>
    public required SceneObject firstModelPoint;
    public required SceneObject modelPoint;
    public required Camera firstIntroCamera;
    public required Camera introCamera;
    public required Animator firstAnimator;
    public Animator? secondAnimator;

    /// <summary>Seconds of the two scenes.</summary>
    public float firstAnimationDuration = 2;
    public float maxDuration = 2;

    /// <summary>Begins with the level; else when the runner comes to the sensor.</summary>
    public bool playOnStart = true;
    public SensorController? sensor;

    /// <summary>Seconds of real time.</summary>
    public float cameraCrossFadeDuration = 1;

    // Moved by what the scenes tell.
    public Animator? leftEnemy;
    public Animator? rightEnemy;
    public Animator? lateCar;
    public Animator[] cars = [];
    public ParticleEffect[] fxs = [];

    /// <summary>Seen only while this plays, and only while it doesn't.</summary>
    public SceneObject[] enableTargets = [];
    public SceneObject[] disableTargets = [];
    public SceneObject? gameGUI;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(SequenceAnimatorController));
    private readonly List<Renderer> hidden = [];
    private readonly List<Renderer> found = [];
    private PlayerController player = null!;
    private SceneObject? currentCharacter;
    private Animator? characterAnimator;
    private CharacterConfig? recipe;
    private PlayAnimationState playAnimationState;
    /// <summary>
    /// Counts down the rest of a scene, then counts up the time of the fade.
    /// </summary>
    private float timer;
    /// <summary>
    /// Time since the first scene began. It isn't reset for the second, so the least time to watch
    /// is counted once for both.
    /// </summary>
    private float seen;
    private bool enableCameraCrossFade;

    /// <summary>The level isn't ready yet: he must not run off into what begins on the road.</summary>
    private bool isWaiting;
    /// <summary>
    /// Pose and angle at which the fade sets out, stored because introCamera itself moves on the
    /// way and can't serve as the fixed start.
    /// </summary>
    private (Vector3 Position, Quaternion Rotation, float Fov) crossFade;
    private int characteristicLevel = 1;

    private enum PlayAnimationState
    {
        None,
        First,
        Second,
    }

    public static Template? GetCharaterTemplate(string name) => Resources.Load<Template>(CharacterTemplatePath + name);

    /// <summary>Puts the hero on the stage.</summary>
    public void ChangeCharacterModel()
    {
        // Without a name there is no double, even with a recipe, and the later calls on him are
        // skipped by their null checks.
        if (characterName.Length == 0) return;
        var template = GetCharaterTemplate(characterName);
        // A recipe is enough without a template, so only the lack of both ends here; a null recipe
        // further down means that a template was found.
        if (recipe is null && template is null)
        {
            if (enableDebug) Log.Error($"There is no {characterName} for the intro");
            return;
        }

        currentCharacter?.Destroy();
        currentCharacter = recipe is null ? template!.Make(parent: firstModelPoint) : IntroHeroes.Dressed(recipe, firstModelPoint);
        characterAnimator = currentCharacter.GetBelow<Animator>();
        characterAnimator?.Play(Poses.Idle, Poses.Legs);
        currentCharacter.GetBelow<CharacteristicsController>()?.SetEnableCharacteristics(characteristicLevel);
    }

    public void PlayFirstAnimation()
    {
        // The sensor can be entered again while the scenes or the fade still run, and that must
        // not start them over.
        if (playAnimationState != PlayAnimationState.None || enableCameraCrossFade) return;
        HideRunner();
        LevelManager.HoldSteering();
        player.OnSignal(PlayerController.IntroMessage.GameStartIntroStart);
        Show(firstIntroCamera);
        firstModelPoint.Active = true;
        SetStage(true);
        if (gameGUI is not null) gameGUI.Active = false;
        (timer, seen, playAnimationState, isWaiting) = (firstAnimationDuration, 0, PlayAnimationState.First, false);
        firstAnimator.Play("Intro");
        if (secondAnimator is not null) secondAnimator.Owner.Active = false;
    }

    public void TriggerEnter(Collider other) => PlayFirstAnimation();

    [Message]
    public void OnCharacterAnimationEvent(string message) => characterAnimator?.SetTrigger(message);

    [Message]
    public void OnLeftEnemyAnimationEvent(string message) => leftEnemy?.SetTrigger(message);

    [Message]
    public void OnRightEnemyAnimationEvent(string message) => rightEnemy?.SetTrigger(message);

    [Message]
    public void OnLateCarAnimationEvent(string message) => lateCar?.SetTrigger(message);

    [Message]
    public void OnCarAniamtionEvent(string message)
    {
        foreach (var car in cars) car.SetTrigger(message);
    }

    /// <summary>
    /// The message is compared with the name of the effect's owner and the first match plays; an
    /// unknown name does nothing. That is why Problems reports double names: the later effect would
    /// not be reached from here.
    /// </summary>
    [Message]
    public void OnPlayFxEvent(string message) => Array.Find(fxs, fx => fx.Owner.Name == message)?.Play();

    public override IEnumerable<string> Problems()
    {
        if (!playOnStart && sensor is null) yield return "Nothing begins this intro";
        if (fxs.DistinctBy(static fx => fx.Owner.Name).Count() < fxs.Length) yield return "Two effects have the same name";
    }

    protected override void OnStart()
    {
        player = PlayerController.Instance ?? throw new InvalidOperationException("There is no runner for the intro");
        mainCamera ??= Camera.Main;
        introCamera.Enabled = firstIntroCamera.Enabled = false;
        // Hero and star level from the bag replace the fields set on the component, and must do so
        // before ChangeCharacterModel reads them. Without a weapon the level is 1.
        if (GameData.Instance is { UseExternalData: true } && BagManager.Instance is { CurrentCharacterItem: { } hero } bag)
            (characterName, characteristicLevel, recipe) = (hero.AssetName, bag.CurrentWeaponItem?.StarLevel ?? 1, bag.CreateCurrentConfig());
        ChangeCharacterModel();
        if (RunnerCamera.Instance is { } camera) camera.OnCameraUpdated += UpdateCameraCrossFade;
        player.OnPositionUpdate += UpdateModelCrossFade;
        isWaiting = playOnStart;
        if (playOnStart)
        {
            if (gameGUI is not null) gameGUI.Active = false;
            LevelManager.HoldSteering();
            if (LevelStateMachine.GetInstance() is { } level) level.GameInitialized += PlayFirstAnimation;

            // Until then the stage is already seen, not the road behind it.
            Show(firstIntroCamera);
            HideRunner();
        }
        else if (sensor is not null)
        {
            sensor.TriggerEnter += TriggerEnter;
        }
    }

    protected override void OnDestroy()
    {
        if (RunnerCamera.Instance is { } camera) camera.OnCameraUpdated -= UpdateCameraCrossFade;
        // The runner is still null if OnStart threw before it found him. Handlers are removed
        // without asking which were added, since removing an absent one does nothing.
        if (player is not null) player.OnPositionUpdate -= UpdateModelCrossFade;
        if (sensor is not null) sensor.TriggerEnter -= TriggerEnter;
        if (LevelStateMachine.GetInstance() is { } level) level.GameInitialized -= PlayFirstAnimation;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (isWaiting) player.Owner.WorldPosition = firstModelPoint.WorldPosition;
        if (playAnimationState == PlayAnimationState.None) return;
        timer -= time.Delta;
        seen += time.Delta;
        // A key counts only after 0.3 seconds in view: a press at 0.2 is ignored, one at 0.5 cuts
        // the scene.
        var isCut = seen > SequenceSimulator.LeastSeen && Input.WasAnythingPressed;
        if (timer < 0 || isCut)
        {
            if (playAnimationState == PlayAnimationState.First && secondAnimator is not null)
            {
                PlaySecondAnimation(secondAnimator);
            }
            else
            {
                ExitAnimation(isCut);
                // ExitAnimation has just signalled the runner onto his lane; going on would pull
                // him back to the stage.
                return;
            }
        }

        // If the scene has just changed, Stage already gives modelPoint, so the runner moves
        // across in the same frame.
        player.Owner.WorldPosition = Stage.WorldPosition;
    }

    private SceneObject Stage => playAnimationState == PlayAnimationState.First ? firstModelPoint : modelPoint;

    private void PlaySecondAnimation(Animator second)
    {
        (timer, playAnimationState) = (maxDuration, PlayAnimationState.Second);
        second.Owner.Active = true;
        Show(introCamera);
        Move();
        second.Play("Intro");
        firstAnimator.Owner.Active = false;
    }

    /// <param name="isCut">From the middle of a scene there is no way for the camera that looks like one.</param>
    private void ExitAnimation(bool isCut)
    {
        playAnimationState = PlayAnimationState.None;
        var eye = introCamera.Owner;
        // Without a second scene introCamera hasn't been shown yet, so it takes over pose and
        // angle of the first camera and the fade sets out from the picture just seen.
        if (secondAnimator is null)
        {
            var first = firstIntroCamera.Owner;
            (eye.WorldPosition, eye.WorldRotation, introCamera.fieldOfView) = (first.WorldPosition, first.WorldRotation, firstIntroCamera.fieldOfView);
        }

        Show(introCamera);
        Move();

        // Before the signal, which sets him on his lane.
        player.Owner.WorldPosition = modelPoint.WorldPosition;
        player.OnSignal(PlayerController.IntroMessage.GameStartIntroEnd);
        SetStage(false);
        if (playOnStart && LevelStateMachine.GetInstance() is { } level) level.isIntroEnd = true;
        (enableCameraCrossFade, timer, crossFade) = (
            true, isCut ? cameraCrossFadeDuration : 0, (eye.WorldPosition, eye.WorldRotation, introCamera.fieldOfView));
        LevelManager.BeginSteering();
        characterAnimator?.CrossFade(Poses.Run, 0.1f, Poses.Legs);
    }

    private void UpdateModelCrossFade()
    {
        // The double hangs below modelPoint during the fade, so this keeps him running where the
        // hidden runner really is.
        if (enableCameraCrossFade) modelPoint.WorldPosition = player.Owner.WorldPosition;
    }

    private void UpdateCameraCrossFade()
    {
        if (!enableCameraCrossFade || mainCamera is null) return;
        if (gameGUI is not null) gameGUI.Active = true;
        timer += Clock.RealDelta;
        // With a duration of 1, a quarter of a second gives 0.25. After a cut the timer starts at
        // the full duration, so the share is 1 at once and the view jumps to its goal.
        var share = Maths.Clamp01(timer / cameraCrossFadeDuration);
        SceneObject eye = introCamera.Owner, goal = mainCamera.Owner;
        eye.WorldRotation = Maths.Slerp(crossFade.Rotation, goal.WorldRotation, share);
        eye.WorldPosition = Maths.Lerp(crossFade.Position, goal.WorldPosition, share);
        introCamera.fieldOfView = Maths.Lerp(crossFade.Fov, mainCameraFov, share);
        if (timer <= cameraCrossFadeDuration) return;
        enableCameraCrossFade = false;
        Show(mainCamera);
        foreach (var renderer in hidden) renderer.Enabled = true;
        player.EnableModel();
        // Destroying the owner leads to OnDestroy, which takes the handlers off the camera and the
        // runner.
        Owner.Destroy();
    }

    /// <summary>His double acts for him.</summary>
    private void HideRunner()
    {
        player.customization.Body.GetAllBelow(found, activeOnly: true);
        // Renderers that are already off are left out, so a second call lists none twice, and the
        // end of the fade doesn't show parts that were off before the intro.
        found.RemoveAll(static renderer => !renderer.Enabled);
        foreach (var renderer in found) renderer.Enabled = false;
        hidden.AddRange(found);
    }

    private void Move()
    {
        modelPoint.Active = true;
        currentCharacter?.SetParent(modelPoint, keepWorldPose: false);
    }

    private void Show(Camera shown)
    {
        foreach (var camera in (ReadOnlySpan<Camera?>)[mainCamera, firstIntroCamera, introCamera])
            if (camera is not null) camera.Enabled = camera == shown;
    }

    private void SetStage(bool isPlaying)
    {
        foreach (var thing in enableTargets) thing.Active = isPlaying;
        foreach (var thing in disableTargets) thing.Active = !isPlaying;
    }
}

namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Runs the named camera effects of a scene and brings the camera home again.</summary>
[Order(FrameOrder.CameraEffects)]
public sealed class CameraEffectManager : Component
{
    public const string FocusTargetEffect = "FocusTargetEffect";
    public const string ShakeEffect = "ShakeCameraEffect";
    public const string GaintShake = "GaintShake";
    public const string RotateEffect = "RotateCameraEffect";
    public const string MoveToTargetEffect = "MoveToTargetEffect";
    public const string FovEffect = "FovEffect";
    public const string RotateAround = "RotateAround";
    public const string SpeedLine = "Speedline";

    /// <summary>Effects stand still while the level is paused.</summary>
    public bool checkPause;

    /// <summary>Seconds of the way home.</summary>
    public float resumeTime = 0.5f;

    /// <summary>The view that effects return to, in degrees.</summary>
    public float originalFov = 60;

    /// <summary>Effects move this; the camera hangs below it.</summary>
    public required SceneObject cameraPivot;
    public required Camera mainCamera;

    /// <summary>One inactive object an effect, found by its name.</summary>
    public List<SceneObject> effectItems = [];

    /// <summary>What covers the whole picture, found by the names of the objects.</summary>
    public List<ParticleEffect> screenEffects = [];

    /// <summary>Moves the camera in the close-up of a skill.</summary>
    public Animator? skillCamera;

    /// <summary>Effects count game time instead of real time.</summary>
    public bool useScaledTime;

    private readonly Dictionary<string, BaseCameraEffect> effectDic = [];
    private readonly Dictionary<string, ParticleEffect> screenEffectDictionary = [];
    private readonly MissingNames missing = new(new Log(typeof(CameraEffectManager)), "camera effect");
    private (Vector3 Position, Quaternion Rotation, float Fov)? usualSeat;
    private bool isResumingCamera;
    private float timer;
    private Vector3 origianalPosition;
    private Quaternion originalRotation = Quaternion.Identity;
    private Vector3 resumeStartPosition;
    private Quaternion resumeStartRotation;

    /// <summary>The manager of the scene, or null.</summary>
    public static CameraEffectManager? GetInstance() => Scene.Find<CameraEffectManager>();

    /// <summary>Starts the effect, or starts it again from where the camera is.</summary>
    public void StartEffect(string name, CameraEffectArgs? args = null)
    {
        if (args is { disabled: true }) return;
        if (effectDic.TryGetValue(name, out var effect)) effect.Begin(cameraPivot, args);
        else missing.Tell(name);
    }

    /// <summary>Tells a running effect something new without starting it again.</summary>
    public void ReApplyEffectArgs(string name, CameraEffectArgs args)
    {
        if (effectDic.TryGetValue(name, out var effect)) effect.ApplyCameraEffectArgs(args);
    }

    public void StopEffect(string name)
    {
        if (effectDic.TryGetValue(name, out var effect)) effect.Owner.Active = false;
    }

    public void StopAllEffect()
    {
        foreach (var item in effectItems) item.Active = false;
    }

    public bool CheckEffectEnd(string name) => !effectDic.TryGetValue(name, out var effect) || !effect.Owner.Active;

    /// <summary>Eases the camera back to where it was when the scene began.</summary>
    public void StartResumeCamera()
    {
        (resumeStartPosition, resumeStartRotation) = (cameraPivot.Position, cameraPivot.Rotation);
        timer = 0;
        isResumingCamera = true;
    }

    public void CancelResumeCamera() => isResumingCamera = false;

    /// <summary>Eases the camera to another place above the rig, where it is at home until it leaves the seat.</summary>
    public void TakeSeat(Vector3 position, float pitch, float fieldOfView)
    {
        usualSeat ??= (origianalPosition, originalRotation, originalFov);
        Settle((position, Maths.Rotation(pitch, 0, 0), fieldOfView));
    }

    public void LeaveSeat()
    {
        if (usualSeat is not { } seat) return;
        usualSeat = null;
        Settle(seat);
    }

    /// <summary>Puts the whole rig back at once and ends every effect.</summary>
    public void ResumeCameraImmediately()
    {
        // Ending effects leave a last pose behind, so they go first.
        StopAllEffect();
        if (cameraPivot.Parent is { } rig) rig.Rotation = Quaternion.Identity;
        (cameraPivot.Position, cameraPivot.Rotation) = (origianalPosition, originalRotation);
        mainCamera.fieldOfView = originalFov;
        (mainCamera.Owner.Position, mainCamera.Owner.Rotation) = (Vector3.Zero, Quaternion.Identity);

        // A way home that has begun has no way left.
        (resumeStartPosition, resumeStartRotation) = (origianalPosition, originalRotation);
    }

    public void ForceApplyRotation(float x, float y, float z) => cameraPivot.Rotation = Maths.Rotation(x, y, z);

    public ParticleEffect? GetSpeedLine() => screenEffectDictionary.GetValueOrDefault(SpeedLine);

    public void StartScreenEffect(string name, bool enable)
    {
        if (!screenEffectDictionary.TryGetValue(name, out var effect))
        {
            missing.Tell(name);
            return;
        }

        effect.Owner.Get<AutoReleaseObject>()?.Cancel();
        ParticleSystemPlayHelper.PlayFx(effect, enable);
    }

    /// <summary>The close-up of a skill; what flies to the counters isn't drawn meanwhile.</summary>
    public void StartSkillCamera(bool enable)
    {
        if (skillCamera is not null)
        {
            skillCamera.Enabled = enable;
            if (enable) skillCamera.Play("SkillCamera");
        }

        if (!enable) ResumeCameraImmediately();
        if (Scene.Find<IHudFlights>()?.TrailCamera is { } trails) trails.Enabled = !enable;
    }

    public override IEnumerable<string> Problems()
    {
        foreach (var item in effectItems)
            if (item.Get<BaseCameraEffect>() is null) yield return $"{item.Name} is no camera effect";
        foreach (var name in effectItems.Select(item => item.Name).Concat(screenEffects.Select(effect => effect.Owner.Name)).GroupBy(name => name))
            if (name.Count() > 1) yield return $"two effects are called {name.Key}";
    }

    protected override void OnCreate()
    {
        foreach (var item in effectItems)
        {
            if (item.Get<BaseCameraEffect>() is not { } effect) continue;
            effect.Manager = this;
            effectDic[item.Name] = effect;
        }

        foreach (var effect in screenEffects) screenEffectDictionary[effect.Owner.Name] = effect;
    }

    protected override void OnStart() => (origianalPosition, originalRotation) = (cameraPivot.Position, cameraPivot.Rotation);

    private void Settle((Vector3 Position, Quaternion Rotation, float Fov) seat)
    {
        (origianalPosition, originalRotation, originalFov) = seat;
        StartResumeCamera();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!isResumingCamera) return;
        timer += time.Delta;
        var share = resumeTime > 0 ? timer / resumeTime : 1;
        cameraPivot.Position = Maths.Slerp(resumeStartPosition, origianalPosition, share);
        cameraPivot.Rotation = Maths.Slerp(resumeStartRotation, originalRotation, share);
        if (timer <= resumeTime) return;
        mainCamera.fieldOfView = originalFov;
        timer = 0;
        isResumingCamera = false;
    }
}

namespace Tallowen.Run.Powers;

/// <summary>Puts the runner into a special state; what he does in it is his own affair.</summary>
public sealed class PlayerStateEffect : CombinableEffect
{
    public StateEffectType effectType;

    /// <summary>Seconds in which a giant grows, and shrinks again.</summary>
    public float gaintScaleFadeTime = 1;

    /// <summary>What a giant gains over his own size.</summary>
    public float gaintScale = 1.2f;

    /// <summary>His pace while he grows.</summary>
    public float gaintMoveSpeed = 8;
    public Curve fadeCurve = Curve.EaseInOut(0, 0, 1, 1);
    public ParticleEffect? fx;
    public CameraRotateAroundEffect.RotateAroundArgs args = new() { disabled = true };
    public CameraRotateEffect.RotateCameraArgs rotateArgs = new() { disabled = true };
    public CameraFovEffect.FovEffectArgs fovArgs = new() { disabled = true };

    private string effectName = "";
    private float originalPlayerSpeed;
    private float fadeTimer;
    private Ref<MagnetEffect> magnetEffect;
    private bool cameraEffectEnabled;
    private FadeState fadeState;

    /// <summary>How far a giant has grown.</summary>
    public enum FadeState
    {
        None,
        FadeIn,
        Hold,
        FadeOut,
        Exit,
    }

    public override string EffectName => effectName.Length > 0 ? effectName : effectName = $"{effectType}PlayerStateEffect";

    public override bool WillCancelOnSpecailState => effectType is not (StateEffectType.Perfect or StateEffectType.DeadBoost);

    public override ModifyDataType ExtraDurationType => effectType switch
    {
        StateEffectType.Boost => ModifyDataType.BoostExtraDuration,
        StateEffectType.Perfect => ModifyDataType.PerfectExtraDuration,
        _ => ModifyDataType.None,
    };

    public FadeState FadeStateProperty
    {
        get => fadeState;
        private set
        {
            if (fadeState == value) return;
            fadeState = value;
            switch (value)
            {
                case FadeState.FadeIn when PlayerController.Instance is { } runner:
                    originalPlayerSpeed = runner.MoveSpeed;
                    runner.MoveSpeed = gaintMoveSpeed;
                    GameInput.SetEnable(false);
                    break;
                case FadeState.Hold:
                    GameInput.SetEnable(true);
                    if (PlayerController.Instance is { } grown) grown.MoveSpeed = originalPlayerSpeed;
                    break;
                case FadeState.FadeOut:
                    GameInput.SetEnable(false);

                    // The shaking of his last step would hold the camera, which then jumped after its way home.
                    CameraEffectManager.GetInstance()?.StopEffect(CameraEffectManager.GaintShake);
                    EndCameraEffect();
                    break;
            }
        }
    }

    /// <summary>Others, such as a glide, keep the camera when this one ends.</summary>
    private bool UsesCamera => !args.disabled || !rotateArgs.disabled || !fovArgs.disabled;

    public override void ResetData()
    {
        base.ResetData();
        fadeState = FadeState.None;
        fadeTimer = 0;
        args.revert = cameraEffectEnabled = false;
        magnetEffect = default;
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        fovArgs.duration = EffectDuration;
        AddExtraTime();
        PlayerController.Instance?.EffectStartNotify(this, effectType);
        if (effectType == StateEffectType.Gaint) FadeStateProperty = FadeState.FadeIn;
        BeginCameraEffect();
        ParticleSystemPlayHelper.PlayFx(fx, true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!flickerEnabled && CurrentTimer < flickerTime)
        {
            flickerEnabled = true;
            PlayerController.Instance?.flickerController.StartFlicker(flickerTime);
        }

        if (effectType == StateEffectType.Gaint) Grow();
        else if (cameraEffectEnabled && EffectDuration != 0 && CurrentTimer < (CameraEffectManager.GetInstance()?.resumeTime ?? 0)) EndCameraEffect();
    }

    public override bool CombineEffect(BaseEffect other)
    {
        base.CombineEffect(other);
        fovArgs.duration = EffectDuration;
        if (cameraEffectEnabled || !UsesCamera) ReApplyView();
        else BeginCameraEffect();

        // It had begun to end: he flickers again later, and a giant grows once more.
        flickerEnabled = false;
        if (fadeState is FadeState.FadeOut or FadeState.Exit)
        {
            fadeTimer = fadeState == FadeState.FadeOut ? MathF.Max(0, gaintScaleFadeTime - fadeTimer) : 0;
            FadeStateProperty = FadeState.FadeIn;
        }

        return true;
    }

    public override void ModifyDuration(float newDuration)
    {
        base.ModifyDuration(newDuration);
        fovArgs.duration = IsCombinedEffect() ? EffectDuration : EffectDuration - fovArgs.fadeInDuration - fovArgs.fadeOutDuration;
        ReApplyView();
    }

    public override void OnRemoveEffect()
    {
        base.OnRemoveEffect();
        GameAudioManager.GetInstance()?.StopSingleAudio(AudioName.Shoose);
        var runner = PlayerController.Instance;
        runner?.EffectEndNotify(this, effectType);
        ParticleSystemPlayHelper.PlayFx(fx, false);
        if (!WillCancelOnSpecailState) return;

        if (runner is not null) runner.Owner.Scale = Vector3.One;
        if (fadeState is FadeState.FadeIn or FadeState.FadeOut or FadeState.Exit) GameInput.SetEnable(true);
        if (effectType == StateEffectType.Boost)
        {
            TaskViewModel.Instance?.AddData(EffectDuration - CurrentTimer, KPIType.BoostDuration);

            // One that was picked up meanwhile keeps on pulling.
            if (magnetEffect.Value is { } magnet && !magnet.IsCombinedEffect()) ItemEffectManager.Instance?.RemoveEffect(magnet);
        }

        if (UsesCamera && runner?.hunt.TakeView() != true) CameraEffectManager.GetInstance()?.ResumeCameraImmediately();
    }

    private void AddExtraTime()
    {
        switch (effectType)
        {
            case StateEffectType.Invincible:
                AddExtraDuration(ModifyDataType.InvincibleExtraDuration);
                break;
            case StateEffectType.Boost when EffectDuration != 0:
                AddExtraDuration(ModifyDataType.BoostExtraDuration);
                StartMagnet();
                GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Shoose);
                break;
            case StateEffectType.Perfect:
                AddExtraDuration(ModifyDataType.PerfectExtraDuration);
                break;
        }
    }

    /// <summary>Nobody can collect at that pace; it works unseen.</summary>
    private void StartMagnet()
    {
        if (ItemEffectManager.Instance?.AddEffect(nameof(EffectType.MagnetEffect), EffectDisplayType.None, force: false) is not MagnetEffect magnet) return;
        magnetEffect = new(magnet);
        ParticleSystemPlayHelper.PlayFx(magnet.effectFx, false);
        magnet.ModifyDuration(EffectDuration);
    }

    private void Grow()
    {
        if (CurrentTimer < gaintScaleFadeTime && fadeState != FadeState.Exit) FadeStateProperty = FadeState.FadeOut;
        if (fadeState is not (FadeState.FadeIn or FadeState.FadeOut) || PlayerController.Instance is not { } runner) return;
        fadeTimer += Clock.Delta;
        var share = fadeTimer / gaintScaleFadeTime;
        var isGrowing = fadeState == FadeState.FadeIn;
        runner.Owner.Scale = new(1 + (fadeCurve.At(isGrowing ? share : 1 - share) * gaintScale));
        runner.SetMoveAnimationSpeed(isGrowing ? -share : share - 1);
        if (fadeTimer <= gaintScaleFadeTime) return;
        fadeTimer = 0;
        FadeStateProperty = isGrowing ? FadeState.Hold : FadeState.Exit;
    }

    private void BeginCameraEffect()
    {
        args.revert = false;
        cameraEffectEnabled = UsesCamera;
        if (CameraEffectManager.GetInstance() is not { } effects) return;
        effects.StartEffect(CameraEffectManager.RotateAround, args);
        effects.StartEffect(CameraEffectManager.RotateEffect, rotateArgs);
        effects.StartEffect(CameraEffectManager.FovEffect, fovArgs);
    }

    private void EndCameraEffect()
    {
        cameraEffectEnabled = false;
        if (!UsesCamera || CameraEffectManager.GetInstance() is not { } effects) return;
        args.revert = true;
        effects.StartEffect(CameraEffectManager.RotateAround, args);
        if (effectType != StateEffectType.Perfect && PlayerController.Instance?.hunt.TakeView() != true) effects.StartResumeCamera();
    }

    private void ReApplyView()
    {
        if (!fovArgs.disabled) CameraEffectManager.GetInstance()?.ReApplyEffectArgs(CameraEffectManager.FovEffect, fovArgs);
    }
}

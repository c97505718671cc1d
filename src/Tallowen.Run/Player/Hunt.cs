namespace Tallowen.Run.Player;

/// <summary>Lets the runner flee from a car: the camera looks back at it, so left and right change places.</summary>
public sealed class Hunt : Component
{
    internal bool isHuntingState;

    private PlayerController runner = null!;
    private Ref<IHunter> huntingCar;

    internal void Begin(SceneObject hunter)
    {
        isHuntingState = true;
        huntingCar = new(hunter.Get<IHunter>());
        if (CameraEffectManager.GetInstance() is { } effects)
        {
            effects.StartEffect(CameraEffectManager.RotateEffect, runner.huntingCameraArgs);
            runner.rotateAroundArgs.revert = false;
            effects.StartEffect(CameraEffectManager.RotateAround, runner.rotateAroundArgs);
        }

        EnableHuntingState(true);
    }

    internal void End()
    {
        if (!isHuntingState) return;
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        LookAhead();
        EnableHuntingState(false);
        isHuntingState = false;
    }

    /// <summary>Brings the camera back from another view: he goes on looking at the car, for his keys are turned. False when none hunts him.</summary>
    internal bool TakeView()
    {
        if (isHuntingState) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.RotateEffect, runner.huntingCameraArgs);
        return isHuntingState;
    }

    /// <summary>The car has got him: his death has a view of its own, and the hunt is over when the car has gone.</summary>
    internal void Lose()
    {
        if (isHuntingState) EnableHuntingState(false);
    }

    /// <summary>A mistake brings the car closer; false when none hunts him.</summary>
    internal bool LetCarCatchUp()
    {
        if (!isHuntingState || huntingCar.Value is not { } car) return false;
        car.EnableFastMove();
        return true;
    }

    /// <summary>Turns the camera back, if it still looks at what has hunted him: a death on the way may have done that already.</summary>
    internal void LookAhead()
    {
        const float quarterTurn = 0.7f;
        if (CameraEffectManager.GetInstance() is not { cameraPivot.Parent: { } rig } effects || MathF.Abs(rig.Rotation.W) > quarterTurn) return;
        runner.rotateAroundArgs.revert = true;
        effects.StartEffect(CameraEffectManager.RotateAround, runner.rotateAroundArgs);
    }

    protected override void OnCreate() => runner = Owner.Get<PlayerController>()!;

    private void EnableHuntingState(bool flag)
    {
        runner.revertInput = flag;
        runner.boostController?.EnableCanSmallBoost(flag, BoostController.OwnerType.Player);
        if (flag) runner.HintViewModel.AnimationEvent.SetTrigger();
        else runner.InputExtention.DisableDoubleTap(PlayerController.DisableDoubleTapDuration);
        runner.HintViewModel.EnableHuntHint = flag;
        GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(!flag);
    }
}

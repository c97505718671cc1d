/*
 * Lets him run on with input off while camera and music change, and goes to ShowState when he has
 * arrived. Four things must hold for that: the timer is over, the goal is reached, no lane switch
 * is under way and the change hasn't been made yet.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Runs through the goal and comes to a stop.</summary>
internal sealed class VictoryState(PlayerController owner, HierarchicalStateMachine hsm) : WonState(owner, hsm)
{
    private Timer timer;
    private bool animationPlayed;
    private bool reachGoal;

    public override void OnEnter()
    {
        owner.disableLocomotion = false;
        if (CameraEffectManager.GetInstance() is { } effects)
        {
            effects.ResumeCameraImmediately();
            effects.StartEffect(CameraEffectManager.RotateEffect, owner.victoryCameraArgs);
            effects.StartEffect(CameraEffectManager.RotateAround, owner.victoryAroundArgs);
        }

        // Ignores the time scale, which goalZoneScaleController may change just below; otherwise
        // the wait would stretch with it.
        timer = new Timer(owner.victoryDuration, ignoreScale: true);
        animationPlayed = false;
        owner.goalZoneScaleController?.EnableTimeScale(true);
        owner.AutoSnapToCenter();
        GameInput.SetEnable(false);
        GameAudioManager.GetInstance()?.FadeAudio(owner.victoryAudioFade, AudioName.Level_BGM, AudioName.Victory);
        GameGUIInstance.Instance?.SetEnableBattleTargets(false);
        GameGUIInstance.Instance?.HideButtons();
        owner.MoveSpeed = owner.moveSpeedBackup;
        // Without a goal effect there is no line to cross, so the timer and the lane switch alone
        // decide.
        reachGoal = owner.victoryFx is null;
    }

    public override void Update()
    {
        timer.Update();
        // Compared along Z: with the goal at 100 he runs on at 99.5 and stops from 100 on, even if
        // the timer still runs.
        if (owner.victoryFx is { } goal && goal.Owner.WorldPosition.Z <= owner.Owner.WorldPosition.Z)
        {
            reachGoal = true;
            owner.MoveSpeed = 0;
        }

        if (!timer.IsEnd || animationPlayed || owner.locomotion.IsSwitching || !reachGoal) return;
        owner.disableLocomotion = animationPlayed = true;

        // Into the camera, which has gone round, as he does.
        owner.customization.InversePetForward(ahead: true);
        hsm.ChangeState(PlayerControllerStateName.ShowState);
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        GameInput.SetEnable(true);
    }
}

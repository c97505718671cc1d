namespace Tallowen.Run.Player.States;

/// <summary>The way of a jump through the air; a skill that begins in the middle of one carries it on.</summary>
internal sealed class JumpArc(PlayerController owner)
{
    private Timer timer;
    private bool fallFlag;
    private float lastHeight;

    /// <summary>The curve has come to its end, wherever the ground is.</summary>
    public bool IsOver => timer.IsEnd;

    public bool HasLanded => fallFlag && owner.IsGrounded;

    public void Begin()
    {
        var config = owner.jumpConfig;
        timer = new Timer(config.jumpTime);
        (config.jumpMovement, config.jumpStartHeight) = (0, owner.Owner.WorldPosition.Y);
        (fallFlag, lastHeight) = (false, 0);
        owner.footSensor.SetEnable(false);
        owner.animator.Play(Poses.Null, Poses.Side);
        owner.animator.Play(Poses.Jump, Poses.Air);
        owner.animator.ResetTrigger(Cues.StartFall);
        owner.animator.ResetTrigger(Cues.ExitFall);
        owner.applyJumpMovement = true;
        owner.Burst(owner.jumpFx, 0);
        owner.voice?.Play(RunnerVoice.Move.Jump);
    }

    public void Update()
    {
        var config = owner.jumpConfig;
        timer.Update();
        owner.RiseTo(config.curve.At(timer.NormalizedTime) * config.height, ref lastHeight);
        if (fallFlag || !timer.NormalizedExceed(config.upPercentage)) return;
        owner.FeelForGround();
        fallFlag = true;
        owner.animator.SetTrigger(Cues.StartFall);
    }

    public void End()
    {
        owner.footSensor.SetEnable(false);
        owner.animator.ResetTrigger(Cues.StartFall);
        owner.animator.SetTrigger(Cues.ExitFall);
        owner.applyJumpMovement = false;
        owner.ShowLanding();
    }
}

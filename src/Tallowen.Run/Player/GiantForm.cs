namespace Tallowen.Run.Player;

/// <summary>Lets the runner be a giant: he tramples down what stands in his way, and left is right.</summary>
public sealed class GiantForm : Component
{
    internal bool inGaint;

    private PlayerController runner = null!;
    private Ref<PlayerStateEffect> gaintStateEffect;

    internal void Begin(PlayerStateEffect? effect)
    {
        gaintStateEffect = new(effect);
        Set(true);
        runner.StartBoost(BoostController.AttackType.Gaint, GenericAttackType.PlayerSpecialSkill);
        runner.HintViewModel.AnimationEvent.SetTrigger();
        runner.HintViewModel.EnableGaintHint = true;
    }

    internal void End()
    {
        Set(false);
        runner.boostController?.EndBoost(BoostController.AttackType.Gaint);
        if (!runner.locomotion.IsSwitching) runner.OnSwitchEnd();

        // While he shrank he could neither jump nor step aside.
        runner.BeginMercy();
    }

    /// <summary>At the end of a flight or a rope: a giant neither slows down nor gathers speed by himself.</summary>
    internal void ResumePace()
    {
        if (inGaint) runner.MoveSpeed = runner.baseMoveSpeed;
    }

    /// <summary>The ground shakes under each step of one who is fully grown.</summary>
    internal void Trample()
    {
        if (gaintStateEffect.Value is { FadeStateProperty: PlayerStateEffect.FadeState.Hold })
            CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.GaintShake);
    }

    protected override void OnCreate() => runner = Owner.Get<PlayerController>()!;

    private void Set(bool enable)
    {
        inGaint = enable;
        runner.revertInput = enable || runner.hunt.isHuntingState;
        runner.blockSensor.SetEnable(!enable);
        runner.characterController.center = enable ? runner.gaintCenter : runner.rollingConfig.srcCenter;
        runner.MoveType = enable ? PlayerController.PlayerMoveType.Boost : PlayerController.PlayerMoveType.Normal;
        runner.MoveSpeed = enable ? runner.baseMoveSpeed : runner.moveSpeedBackup;
        runner.customization.SetEnablePet(!enable);
        ItemEffectManager.Instance?.SetEffectFxEnable(!enable);
    }
}

using Tallowen.Core.States;

namespace Tallowen.Run.Bow;

/// <content>The parts of an episode, one after the other.</content>
public sealed partial class FPSModeController
{
    private sealed class IdleState(FPSModeController owner, HierarchicalStateMachine hsm) : State<FPSModeController>(owner, hsm);

    private sealed class PrepareState(FPSModeController owner, HierarchicalStateMachine hsm) : State<FPSModeController>(owner, hsm)
    {
        private bool hasStand;

        public override void OnEnter()
        {
            After(owner.prepareDuration, nameof(PauseAttackState));
            owner.EnableEnterView = true;
            hasStand = false;
        }

        public override void Update()
        {
            if (hasStand || PlayerController.Instance is not { MoveSpeed: 0 }) return;
            hasStand = true;
            owner.PlaceStand();
        }

        public override void OnExit()
        {
            if (!hasStand) owner.PlaceStand();
            owner.EnableEnterView = false;
        }
    }

    /// <summary>Targets come, and he shoots.</summary>
    private sealed class PauseAttackState(FPSModeController owner, HierarchicalStateMachine hsm) : State<FPSModeController>(owner, hsm)
    {
        public Timer episode = new(owner.duration);
        public Timer reload = new(owner.reloadSpeed);
        private Timer waveCheck = new(owner.spawnSpan);

        public override void OnEnter()
        {
            episode.Reset();
            waveCheck.Reset();
            owner.CheckWaves(0);

            // The first arrow lies ready.
            reload.IncreaseTimer(owner.reloadSpeed);
        }

        public override void Update()
        {
            episode.Update();
            reload.Update();
            owner.ReloadProgress = reload.NormalizedTime;
            owner.RemainProgress = 1 - episode.NormalizedTime;
            owner.RemainTime = episode.RemainTime;
            if ((owner.lastWaveEnemy && owner.enemyContainer.Count == 0) || episode.IsEnd) owner.ExitFPSMode();
            waveCheck.Update();
            if (!waveCheck.IsEnd) return;
            waveCheck.Reset();
            owner.CheckWaves(episode.Elapsed);
        }

        public override void OnExit() => owner.SendEnemiesOff();
    }

    private sealed class ExitState(FPSModeController owner, HierarchicalStateMachine hsm) : State<FPSModeController>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            timer = new(owner.exitDuration);
            owner.EnableExitView = true;
        }

        public override void Update()
        {
            timer.Update();
            if (timer.IsEnd) hsm.ChangeState(owner.Stage == TargetStage.None ? nameof(IdleState) : nameof(StatisticState));
        }

        public override void OnExit() => owner.EnableExitView = false;
    }

    /// <summary>Shows what was earned, and lets it fly to the counters.</summary>
    private sealed class StatisticState(FPSModeController owner, HierarchicalStateMachine hsm) : State<FPSModeController>(owner, hsm)
    {
        private Timer timer;
        private bool hasFlown;

        public override void OnEnter()
        {
            timer = new(owner.statisticDuration);
            hasFlown = false;
            owner.EnableStatisticView = true;
        }

        public override void Update()
        {
            timer.Update();
            if (!hasFlown && timer.Exceed(owner.viewOutPoint))
            {
                hasFlown = true;
                owner.FadeOutTrigger.SetTrigger();
                foreach (var reward in owner.RewardModelList) reward.FlyEvent.SetTrigger();
            }

            if (timer.IsEnd) hsm.ChangeState(nameof(IdleState));
        }

        public override void OnExit()
        {
            owner.EnableStatisticView = false;
            owner.PayRewards();
        }
    }
}

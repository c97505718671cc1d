using Tallowen.Core.States;

namespace Tallowen.Run.Boss;

/// <content>The course of a battle: a warning, his entrance, his taunt, the fight, the victory.</content>
public sealed partial class BossBattleController
{
    private abstract class DirectorState(BossBattleController owner) : State<BossBattleController>(owner, owner.Hsm)
    {
        protected IBossBattleElement? Boss => owner.enemy;

        protected float Way => owner.cameraLerpCurve.At(Progress);
    }

    private sealed class IdleState(BossBattleController owner) : DirectorState(owner);

    private sealed class BattleHintState(BossBattleController owner) : DirectorState(owner)
    {
        private readonly float duration = owner.hintDuration;
        private Vector3 start;

        public override void OnEnter()
        {
            After(duration, nameof(PrepareState));
            owner.EnableBossHint = true;
            GameGUIInstance.Instance?.SetEnableBattleTargets(false);
            if (PlayerController.Instance is not { } runner) return;
            runner.HintViewModel.EnableBossBattleHint = true;
            runner.OnSignal(PlayerController.IntroMessage.BossIntroStart);
            owner.mainCamera = CameraEffectManager.GetInstance()?.mainCamera;
            owner.ShowBattleCamera(true);
            start = owner.cameraPivot.WorldPosition = RunnerCamera.Instance?.Owner.WorldPosition ?? runner.Owner.WorldPosition;
            (owner.cameraNode.Position, owner.cameraNode.Rotation) = (owner.battleSeat, Maths.Rotation(owner.battlePitch, 0, 0));
            if (GameAudioManager.GetInstance() is not { } sounds) return;
            sounds.PlaySingleAudio(AudioName.Warning);
            if (HasOwnMusic) sounds.FadeAudio(1, AudioName.Level_BGM, AudioName.BOSS_BGM);
        }

        public override void Update()
        {
            if (Boss is { } boss) owner.cameraPivot.WorldPosition = Maths.Lerp(start, boss.EnemyTransform.WorldPosition + owner.offsetPrepare, Way);
        }

        public override void OnExit() => owner.EnableBossHint = false;
    }

    /// <summary>Boss episodes that lead up to him begin with the music of the road.</summary>
    internal static bool HasOwnMusic => LevelManager.IsEndless || ChunkManager.Instance is { tutorialBossLevel: true };

    private sealed class PrepareState(BossBattleController owner) : DirectorState(owner)
    {
        private readonly float duration = owner.prepareDuration;

        public override void OnEnter()
        {
            After(duration, nameof(SnapToBossState));
            Boss?.MoveIn();
        }

        public override void OnExit() => PlayerController.Instance?.ResetAnimator(resetAttack: false);
    }

    private sealed class SnapToBossState(BossBattleController owner) : DirectorState(owner)
    {
        private readonly float duration = owner.snapToBossDuration;
        private Vector3 pivotStart;
        private Vector3 nodeStart;
        private Quaternion nodeRotation;

        public override void OnEnter()
        {
            After(duration, nameof(FocusEnemyState));
            owner.cameraInstance.Enabled = true;
            (pivotStart, nodeStart, nodeRotation) = (owner.cameraPivot.WorldPosition, owner.cameraNode.Position, owner.cameraNode.Rotation);
        }

        public override void Update()
        {
            if (Boss is not { } boss) return;
            var way = Way;
            owner.cameraPivot.WorldPosition = Maths.Lerp(pivotStart, boss.EnemyTransform.WorldPosition + owner.offsetToEnemy, way);
            owner.cameraNode.Position = Maths.Lerp(nodeStart, owner.targetPivot.Position, way);
            owner.cameraNode.Rotation = Quaternion.Lerp(nodeRotation, owner.targetPivot.Rotation, Maths.Clamp01(way));
        }
    }

    private sealed class FocusEnemyState(BossBattleController owner) : DirectorState(owner)
    {
        public override void OnEnter()
        {
            After(Boss?.TauntDuration ?? 0, nameof(IdleState));
            Boss?.StartTaunt(true);
        }

        /// <summary>The battle begins.</summary>
        public override void OnExit()
        {
            owner.ShowBattleCamera(false);
            if (PlayerController.Instance is not { } runner || Boss is not { } boss) return;
            owner.SetSeat(isBattle: true);
            runner.OnSignal(PlayerController.IntroMessage.BossIntroEnd);
            boss.ChangeToMoveState();
            boss.Attack();
            owner.EnableBossHP = true;
            GameInput.SetEnable(true);
            if (GameGUIInstance.Instance is not null) runner.counterController?.disableBomb = false;
            owner.BossBattleStart = true;
            owner.battleTime = 0;
            owner.IsTargetInvalid = false;
            SkillManager.Instance?.StartUpdateSkill = true;
        }
    }

    private sealed class ExitBossZoneState(BossBattleController owner) : DirectorState(owner)
    {
        private readonly float duration = owner.delayExitDuration;

        public override void OnEnter() => After(duration, nameof(DoVictoryState));
    }

    private sealed class DoVictoryState(BossBattleController owner) : DirectorState(owner)
    {
        private readonly float duration = owner.victoryDuration;
        private bool hasWon;

        public override void OnEnter()
        {
            // Who died after the last blow may come back: the victory waits for him.
            hasWon = PlayerController.Instance is not { IsDead: true };
            if (!hasWon)
            {
                After(0, nameof(ExitBossZoneState));
                return;
            }

            After(duration, nameof(IdleState));
            try
            {
                if (TaskViewModel.Instance is { } tasks)
                {
                    // This state leads to the result, not the goal.
                    tasks.successViewDuration = duration + 1;
                    tasks.EnterGoalZone();
                }
            }
            catch (Exception fault) when (fault is InvalidOperationException or NullReferenceException or KeyNotFoundException)
            {
                Log.Error($"The goal could not be noted: {fault}");
            }

            TimeController.GetInstance()?.SetTimeScale(TimeScaleController.TimeScale, 1);
            PlayerController.Instance?.DoVictory(null);
        }

        public override void OnExit()
        {
            if (hasWon) TaskViewModel.Instance?.LoadStatisticLevel();
        }
    }

    private sealed class FollowEnemyState(BossBattleController owner) : DirectorState(owner)
    {
        public override void OnEnter()
        {
            Follow();
            owner.mainCamera ??= CameraEffectManager.GetInstance()?.mainCamera;
            owner.ShowBattleCamera(true);
            (owner.cameraInstance.Owner.Position, owner.cameraInstance.Owner.Rotation) = (owner.enemyCameraLocalPosition, owner.enemyCameraLocalRotation);
        }

        public void Follow()
        {
            if (Boss is { } boss) CopyTransformTo(boss.CameraFollowPoint, owner.cameraPivot);
        }
    }

    /// <summary>Shows him from all his sides.</summary>
    private sealed class MutipleViewFocusState(BossBattleController owner) : DirectorState(owner)
    {
        private Timer timer;
        private int index;

        public override void OnEnter()
        {
            (timer, index) = (new(Boss?.CameraHoldTime ?? 0), 0);
            Show();
            if (PlayerController.Instance is not { } runner) return;
            runner.OnSignal(PlayerController.IntroMessage.BossIntroStart);
            Boss?.StartTaunt(true);
        }

        public override void Update()
        {
            timer.Update();
            if (!timer.IsEnd) return;
            timer.Reset();
            index++;
            if (!Show()) hsm.ChangeState(nameof(FocusPlayerState));
        }

        private bool Show()
        {
            if (Boss is not { } boss || index >= boss.CameraPoints.Length) return false;
            CopyTransformTo(boss.CameraPoints[index], owner.cameraPivot);
            return true;
        }
    }

    private sealed class SnapToPlayerState(BossBattleController owner) : DirectorState(owner)
    {
        private Vector3 pivot;
        private Vector3 place;
        private Quaternion turn;
        private float view;

        public override void OnEnter()
        {
            After(1, nameof(FocusPlayerState));
            owner.cameraPivot.WorldRotation = Maths.Rotation(0, 180, 0);
            var eye = owner.cameraInstance;
            (pivot, view, turn, place) = (owner.cameraPivot.WorldPosition, eye.fieldOfView, eye.Owner.Rotation, eye.Owner.Position);
        }

        public override void Update()
        {
            if (PlayerController.Instance is not { } runner) return;
            var eye = owner.cameraInstance;
            owner.cameraPivot.WorldPosition = Maths.Lerp(pivot, runner.Owner.WorldPosition + owner.offsetToPlayer, Progress);
            eye.fieldOfView = Maths.Lerp(view, owner.fov, Progress);
            (eye.Owner.Rotation, eye.Owner.Position) = (Quaternion.Lerp(turn, owner.rotation, Progress), Maths.Lerp(place, owner.offset, Progress));
        }
    }

    private sealed class FocusPlayerState(BossBattleController owner) : DirectorState(owner)
    {
        public override void OnEnter()
        {
            After(PlayerController.Instance?.dizzyBattleConfig.tauntDuration ?? 0, nameof(BattleHintState));
            if (PlayerController.Instance is not { } runner) return;
            runner.TauntEnemy();
            owner.cameraPivot.WorldPosition = runner.Owner.WorldPosition + owner.offsetToPlayer;
            owner.cameraPivot.Forward = -runner.Owner.Forward;
            var eye = owner.cameraInstance;
            (eye.fieldOfView, eye.Owner.Rotation, eye.Owner.Position) = (owner.fov, owner.rotation, owner.offset);
        }

        public override void OnExit()
        {
            owner.ShowBattleCamera(false);
            if (PlayerController.Instance is not { } runner) return;
            runner.OnSignal(PlayerController.IntroMessage.BossIntroEnd);
            Boss?.ChangeToMoveState();
        }
    }
}

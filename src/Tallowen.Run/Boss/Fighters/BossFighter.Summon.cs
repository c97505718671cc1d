namespace Tallowen.Run.Boss.Fighters;

/// <content>Calls extras onto the road: signs first, then they stand there.</content>
public abstract partial class BossFighter
{
    private readonly List<SummonPoint> summonPoints = [];
    private readonly List<Spline> lanes = [];
    private readonly List<Ref<AttackEnemy>> called = [];

    /// <summary>Rows of one or two places on different lanes.</summary>
    private void FindSummonPoints()
    {
        summonPoints.Clear();
        var config = summonAttackConfig;
        var last = Rng.Run.Next(1, config.maxSummonCount);
        for (var row = 0; row <= last; row++)
        {
            lanes.Clear();
            if (locomotion.CurrentLane is { } lane)
            {
                if (lane.leftSpline is { } left) lanes.Add(left);
                if (locomotion.CurrentSpline is { } here) lanes.Add(here);
                if (lane.rightSpline is { } right) lanes.Add(right);
            }

            for (var count = Rng.Run.Next(1, MaxVerticalShootCount); count > 0 && lanes.Count > 0; count--)
            {
                var chosen = Rng.Run.Pick(lanes);
                lanes.Remove(chosen);
                var distance = Rng.Run.Between(config.summonDistanceRange.X, config.summonDistanceRange.Y) + (row * config.step);
                if (SummonPoint.Ahead(chosen, Owner.WorldPosition, distance) is { } point) summonPoints.Add(point);
            }
        }
    }

    /// <summary>Those he has called leave at the last blow, so that who is falling then has gone, too, when the battle ends.</summary>
    private void SendOff()
    {
        foreach (var extra in called) extra.Value?.Leave();
        called.Clear();
    }

    private void SummonGameElement(in SummonPoint point, Template template)
    {
        for (var i = 0; i < EnemyKind.All.Count; i++)
        {
            if (EnemyKind.All[i].Template != template) continue;
            var made = EnemySpawner.Instance?.SpawnEnemy(template, point.Spline, point.Position, summonAttackConfig.enemyInfo);
            if (made is null) return;
            if (Scene.Find<ICurrentTrack>()?.GroupAt(point.Position) is { } group) made.SetParent(group, keepWorldPose: true);
            called.Add(new(made.Get<AttackEnemy>()));
            return;
        }

        if (GameElementController.Instance?.GetFreeObject(template) is { } thing)
            (thing.WorldPosition, thing.WorldRotation, thing.Scale) = (point.Position, point.Rotation, Vector3.One);
    }

    protected sealed class SummonState(BossFighter owner) : AttackState<BossFighter>(owner, new DoSummonState(owner), new SummonWaitState(owner))
    {
        internal const string Do = "SummonState::DoSummonState", Wait = "SummonState::SummonWaitState";

        public override void OnEnter()
        {
            var config = owner.summonAttackConfig;
            config.DrawWaves();
            ParticleSystemPlayHelper.PlayFx(config.attackFx, true);
            base.OnEnter();
        }

        public override void OnExit()
        {
            base.OnExit();
            ParticleSystemPlayHelper.PlayFx(owner.summonAttackConfig.attackFx, false);
        }
    }

    private sealed class DoSummonState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            var config = owner.summonAttackConfig;
            Begin(config.doSummonDuration);
            owner.IsWindingUp = true;
            owner.FindSummonPoints();
            foreach (var point in owner.summonPoints)
                if (config.summonPointFx is { } sign)
                    ParticlePool.Instance?.CreateFxWithoutDynamicGroup(sign, point.Position + new Vector3(0, 0.1f, 0), Quaternion.Identity);
            PlaySound(AudioName.BossSkillSummon, this);
            owner.animator.Play("Attack", Body);
        }

        public override void Update()
        {
            if (!Ends()) return;
            var config = owner.summonAttackConfig;
            config.currentWaveCount++;
            if (config.elementPrefabs.Length > 0)
                foreach (var point in owner.summonPoints) owner.SummonGameElement(point, Rng.Run.Pick(config.elementPrefabs));
            if (config.HasMoreWaves) hsm.ChangeState(SummonState.Wait);
            else owner.HandleAttackEnd();
        }

        public override void OnExit()
        {
            owner.summonPoints.Clear();
            owner.IsWindingUp = false;
        }
    }

    private sealed class SummonWaitState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter() => After(owner.summonAttackConfig.summonAttackWaitTime, SummonState.Do);
    }
}

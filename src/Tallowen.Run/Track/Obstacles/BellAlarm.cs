namespace Tallowen.Run.Track.Obstacles;

/// <summary>Beside a crate with a bell: who sneaks past it wakes an extra, who comes onto the road further on.</summary>
public sealed class BellAlarm : Component
{
    /// <summary>Metres from the crate to the place where he appears.</summary>
    public float distance = 26;

    /// <summary>Seconds from the ring until he is there.</summary>
    public float delay = 0.7f;

    private Life life;

    protected override void OnCreate()
    {
        if (Owner.Get<Crate>() is { } crate) crate.TrapAvoided += _ => Ring(crate);
    }

    protected override void OnReuse() => life = default;

    protected override void OnUpdate(in FrameTime time)
    {
        if (life.place is not { } place || (life.timer += time.Delta) < delay) return;
        life.place = null;
        var (kind, figures) = (EnemyKind.Of(EnemyType.NormalAttack), EnemyFigures.Of(EnemyType.NormalAttack));
        if (kind is null || EnemySpawner.Instance?.SpawnEnemy(
            kind.Template, place.Spline, place.Position, new() { hp = figures.EndlessHp, score = 20, feverEnergy = 4 }) is not { } made)
            return;
        if (Scene.Find<ICurrentTrack>()?.GroupAt(place.Position) is { } group) made.SetParent(group, keepWorldPose: true);
    }

    private void Ring(Crate crate)
    {
        if (life.hasRung || crate.Spline is not { } lane) return;
        life.hasRung = true;
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Warning, this);
        life.place = SummonPoint.Ahead(lane, Owner.WorldPosition, distance);
        if (life.place is { } place)
            ParticlePool.Instance?.CreateFxWithoutDynamicGroup(GameEffects.SummonPoint, place.Position + new Vector3(0, 0.1f, 0), Quaternion.Identity);
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool hasRung;
        public float timer;
        public SummonPoint? place;
    }
}

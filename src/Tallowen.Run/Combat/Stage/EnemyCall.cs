namespace Tallowen.Run.Combat.Stage;

/// <summary>Calls an enemy of the chosen kind onto the road as soon as the last one is behind the runner, whom nothing kills.</summary>
public sealed class EnemyCall : Component
{
    private const float Ahead = 46, Pause = 14;

    // None of them steers the hero.
    private static readonly Key[] Keys =
    [
        Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7,
        Key.Digit8, Key.Digit9, Key.Digit0, Key.Q, Key.R, Key.T, Key.Y, Key.U, Key.I, Key.O, Key.P,
        Key.F, Key.G, Key.H, Key.J, Key.K, Key.L, Key.Z, Key.X, Key.C, Key.V, Key.N, Key.M,
    ];

    private SceneObject node = null!;
    private EnemySpawnPoint? place;
    private float next;

    /// <summary>Every key with whom it calls.</summary>
    public static string Help => string.Join('\n', EnemyKind.All.Zip(Keys).Select(static one =>
        $"{one.Second.ToString().Replace("Digit", "")}   {(EnemyFigures.Of(one.First.Type).Name is { Length: > 0 } name ? name : one.First.Type)}"));

    public EnemyKind Kind { get; set; } = EnemyKind.All[(RunningGame.Current.Seed - 1 + EnemyKind.All.Count) % EnemyKind.All.Count];

    /// <summary>Who came last.</summary>
    public SceneObject? Last { get; private set; }

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < Keys.Length && i < EnemyKind.All.Count; i++)
            if (Input.WasPressed(Keys[i])) (Kind, next) = (EnemyKind.All[i], 0);
        if (PlayerController.Instance is not { IsDead: false } runner
            || EnemySpawner.Instance is not { } spawner || Scene.Find<ICurrentTrack>() is not { } track)
            return;
        if (runner.attributeConfig.HP < runner.attributeConfig.HPConfig) runner.attributeConfig.Reset();
        var at = runner.Owner.WorldPosition;
        if (at.Z < next || runner.locomotion.CurrentSpline is not { } lane || runner.locomotion.IsSwitching) return;

        // Where the track would have put him; a rival runs beside the hero.
        var side = (int)MathF.Round(at.X / Landscape.Lane);
        if (Kind.Type == EnemyType.RivalRunner && lane.Owner.Get<Lane>() is { } beside)
            (lane, side) = beside.rightSpline is { } right ? (right, side + 1) : (beside.leftSpline!, side - 1);
        var ahead = Kind.SpawnDistance ?? Ahead;
        next = at.Z + ahead + Pause;
        node?.Destroy();
        node = Scene.Add(new SceneObject("Place") { Position = new(side * Landscape.Lane, 0, at.Z + ahead) });
        var point = new GameElementPoint();
        node.Add(point);
        EnemyPlace.Set(point, Kind.Type, lane, side, isEndless: false);
        place = node.Get<EnemySpawnPoint>()!;
        place.initConfig.position = node.WorldPosition;

        // Bosses don't go with their piece of road.
        if (Last is { IsParked: false } old && old.WorldPosition.Z < at.Z) spawner.RecycleEnemy(old);
        Last = spawner.SpawnEnemy(Kind.Template, place, null);
        if (Last is not null && track.GroupAt(node.WorldPosition) is { } group) Last.SetParent(group, keepWorldPose: true);
    }
}

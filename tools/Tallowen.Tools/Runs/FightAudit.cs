namespace Tallowen.Tools.Runs;

/// <summary>Watches the enemies of a game: each who is beaten is paid once, and all come back to their pool.</summary>
internal sealed class FightAudit(Action<string> note)
{
    /// <summary>Frames in which the states of somebody follow what has happened to him.</summary>
    private const int Patience = 10;

    /// <summary>Metres behind the runner where nobody is left.</summary>
    private const float Behind = 150;

    /// <summary>Metres behind the runner where a gong still reaches somebody.</summary>
    private const float InReach = 3;

    private readonly HashSet<SceneObject> beaten = [];

    /// <summary>Frames that each has lived.</summary>
    private readonly Dictionary<SceneObject, int> ages = [];

    /// <summary>Where each was seen last, in metres along the road.</summary>
    private readonly Dictionary<SceneObject, float> places = [];
    private bool wasRinging;
    private EnemySpawner? spawner;
    private (SceneObject Owner, IEnemy Enemy)[] all = [];
    private int kills;
    private int differs;

    /// <summary>Of all runs of the game.</summary>
    public int Kills { get; private set; }

    public double Score { get; private set; }

    public double Gold { get; private set; }

    public void Check()
    {
        if (Scene.Find<EnemySpawner>() is not { } current || GameData.Instance is not { } run || TaskViewModel.Instance is not { } tasks) return;
        if (current != spawner) Begin(current);

        // While the world stands still nobody changes.
        if (Clock.Delta == 0) return;
        var isRinging = Scene.Find<DangerConvertEffect>() is not null;
        var runner = PlayerController.Instance?.Owner.WorldPosition.Z ?? 0;
        foreach (var (owner, enemy) in all)
        {
            if (owner.IsParked)
            {
                // Who takes his bow for a gong or the cat is paid like one who was beaten.
                if (ages[owner] > 0 && (isRinging || wasRinging) && places[owner] > runner - InReach && CanBow(enemy)) Count(owner);
                else beaten.Remove(owner);
                ages[owner] = 0;
                continue;
            }

            places[owner] = owner.WorldPosition.Z;
            if (++ages[owner] > 2 && IsBeaten(enemy)) Count(owner);
        }

        wasRinging = isRinging;

        // Bosses are paid when they have taken their bow.
        var paid = tasks.DataOf(KPIType.KillEnemy) - tasks.DataOf(KPIType.KillBossEnemy);
        differs = paid == kills ? 0 : differs + 1;
        if (differs == Patience) note($"{kills} enemies beaten, {paid} paid");
        if (Clock.Frame % Clock.FramesPerSecond == 0) CheckPool(current);
        (Score, Gold) = (run.Score, run.GoldNumber);
    }

    private static bool IsBeaten(IEnemy enemy) => enemy switch
    {
        AttackEnemy fighter => fighter.HP <= 0,
        CounterEnemy opponent => opponent.Hsm.In("DeadState"),
        FlyingEnemy => enemy.HP <= 0,
        _ => false,
    };

    private static bool CanBow(IEnemy enemy) => enemy is not (NavagationEnemy or IFpsEnemy or IBossBattleElement);

    private void Count(SceneObject owner)
    {
        if (beaten.Add(owner)) (kills, Kills) = (kills + 1, Kills + 1);
    }

    private void Begin(EnemySpawner current)
    {
        spawner = current;
        beaten.Clear();
        (kills, differs) = (0, 0);
        all = [.. current.enemyPool.Instances.Select(static one => (one, one.Get<IEnemy>()!)).Where(static one => one.Item2 is not null)];
        foreach (var (owner, enemy) in all)
        {
            ages[owner] = 0;
            if (enemy is AttackEnemy { attackType: AttackEnemy.AttackType.Escape } thief) thief.WasHit += (_, _) => Count(owner);
        }
    }

    private void CheckPool(EnemySpawner current)
    {
        if (current.enemyPool.Instances.Count < all.Length) note($"{all.Length - current.enemyPool.Instances.Count} enemies have left their pool");
        var runner = PlayerController.Instance?.Owner.WorldPosition.Z ?? 0;
        foreach (var (owner, _) in all)
        {
            if (owner.IsDestroyed) note($"{owner.Name} was destroyed");
            else if (!owner.IsParked && (!owner.ActiveInScene || owner.WorldPosition.Z < runner - Behind)) note($"{owner.Name} never came back to his pool");
        }
    }
}

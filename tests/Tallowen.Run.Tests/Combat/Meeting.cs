namespace Tallowen.Run.Tests.Combat;

/// <summary>Lets an enemy come onto the road of a run, where the test wants him.</summary>
internal static class Meeting
{
    private static readonly DamageArgs Blow = new() { damagePoint = 10, attackType = GenericAttackType.PlayerSlide };

    /// <summary>The runner keeps his hands to himself.</summary>
    public static void Disarm(this HeadlessRun run)
    {
        if (run.Runner.attackController is { } weapon) weapon.Enabled = false;
    }

    /// <param name="run">Its runner is disarmed.</param>
    /// <param name="type">Who comes.</param>
    /// <param name="ahead">Metres before the runner.</param>
    /// <param name="setUp">Changes his place before he comes.</param>
    public static SceneObject Call(this HeadlessRun run, EnemyType type, float ahead = 40, Action<EnemySpawnPoint>? setUp = null)
    {
        run.Disarm();
        var node = run.Add(new SceneObject("Place") { Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, ahead) });
        var piece = ChunkManager.Instance!.currentChunk!;
        while (piece.endNode.WorldPosition.Z < node.WorldPosition.Z && piece.nextChunk is { } next) piece = next;
        var point = new GameElementPoint { owner = piece };
        node.Add(point);
        EnemyPlace.Set(point, type, piece.StartSpline, 0, isEndless: false);
        var place = node.Get<EnemySpawnPoint>()!;
        setUp?.Invoke(place);
        return EnemySpawner.Instance!.SpawnEnemy(place, point, 1, 0)!;
    }

    /// <summary>Hits him with 10, or as the test says.</summary>
    public static bool Hit(
        this SceneObject enemy, GenericAttackType type = GenericAttackType.PlayerSlide,
        float points = 10, AdditionalEffect effect = AdditionalEffect.None)
    {
        (Blow.attackType, Blow.damagePoint, Blow.additionalEffect) = (type, points, effect);
        return Blow.Strike(enemy.Get<IDamageable>()!);
    }
}

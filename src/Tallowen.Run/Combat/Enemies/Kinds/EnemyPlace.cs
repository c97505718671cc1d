namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>Makes a point of the track the place where somebody of a kind will come from.</summary>
public static class EnemyPlace
{
    /// <summary>What the weakest of a kind bears in an episode, as a share of the strongest: so a slightly better weapon already fells more of them.</summary>
    private const float Weakest = 0.7f;

    /// <param name="point">Lies on the lane already.</param>
    /// <param name="type">Who comes.</param>
    /// <param name="lane">The way that he is on.</param>
    /// <param name="side">-1 left, 0 middle, 1 right.</param>
    /// <param name="isEndless">The run makes him stronger as it goes on.</param>
    public static void Set(GameElementPoint point, EnemyType type, Spline lane, int side, bool isEndless)
    {
        var (kind, figures, node) = (EnemyKind.Of(type), EnemyFigures.Of(type), point.Owner);
        point.pointType = GameElementPoint.PointType.EnemyElement;
        point.spawnDistance = kind?.SpawnDistance;
        var hp = isEndless ? figures.EndlessHp : figures.StoryHp * ShareAt(node.Position.Z, side);
        var place = new EnemySpawnPoint
        {
            enemyType = type, enemyHP = hp, canMove = true, Spline = lane,
            initConfig = new() { moveSpeed = figures.MoveSpeed, shiledHp = hp * figures.Shield, spline = lane },
        };
        node.Add(place);
        BossFigures.Equip(node, type);
        if (kind is null) return;
        node.Position += new Vector3(kind.IsWide ? Landscape.Lane / 2 : 0, kind.Height, 0);
        if (type == EnemyType.BlueDashEnemy) place.switchLane = side > 0 ? EenemySwitchDirection.Left : EenemySwitchDirection.Right;
        if (kind.JumpsInFrom is not { } edgePlace) return;

        // From the nearer edge of the road.
        var edge = side < 0 ? -1 : 1;
        place.initConfig.jumpPoint = node.Hang(new SceneObject("From") { Position = edgePlace with { X = (edgePlace.X * edge) - (side * Landscape.Lane) } });
    }

    /// <summary>Neighbours differ, and each run meets the same ones.</summary>
    private static float ShareAt(float place, int side)
    {
        var spread = (place * 0.618f) + (side * 0.37f);
        return float.Lerp(Weakest, 1, spread - MathF.Floor(spread));
    }
}

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>吊成一串的: three wire actors who got into each other's ropes; there is just room to slide below them.</summary>
public static class Chandelier
{
    /// <summary>Metres above the road where they end, and where a slide still touches them.</summary>
    private const float Room = 1.2f, Reach = 0.85f;

    public static readonly EnemyKind Group = new(EnemyType.EnemyGroup, new($"Enemy/{EnemyType.EnemyGroup}", static () =>
    {
        var actors = new SceneObject("Actors") { Children = [Actor(new(-0.6f, Room, 0)), Actor(new(0.6f, Room, 0.1f)), Actor(new(0, Room + 1.25f, 0.2f))] };
        var group = new SceneObject(nameof(EnemyType.EnemyGroup))
        {
            Tag = Tags.Enemy,
            Layer = Layers.Enemy,
            Components =
            [
                new Body(), new Collider { shape = Volume.Box(2.1f, 2, 0.8f), center = new(0, Reach + 1, 0), isTrigger = true },
                new TimeScaleController { Duration = 0.5f, scaleCurve = new(new(0, 0.3f), new(0.6f, 0.4f), new(1, 1)) },
            ],
            Children = [actors],
        };
        group.Add(new EnemyGroup { attackBox = EnemyParts.Blow("Touch", group, Volume.Box(2, 1.9f, 0.7f), new(0, Room + 1, 0), 1) });
        group.Add(new PulledUp { figure = actors, from = 0.7f });
        return group;
    }), 1);

    private static SceneObject Actor(Vector3 at)
    {
        var body = EnemyParts.Body(EnemyType.EnemyGroup, Extras.WireActor, Wire.Moves, new(0.8f));
        EnemyParts.Fighter(body, EnemyType.EnemyGroup, AttackEnemy.AttackType.None, Volume.Box(1, 1, 1), Vector3.Zero, touches: false);

        // Hits are for the group.
        (body.Position, body.Tag) = (at, "");
        return body;
    }
}

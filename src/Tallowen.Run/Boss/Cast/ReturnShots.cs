using Tallowen.Engine.Art;

namespace Tallowen.Run.Boss.Cast;

/// <summary>Shots that want to go back to who has sent them, and a bomb that lands ahead of the runner.</summary>
public static class ReturnShots
{
    /// <summary>Metres above the road.</summary>
    public const float Height = 1.1f;

    /// <summary>Sent back by a blow.</summary>
    public static readonly Template Struck = new("Boss/StruckShot", static () => Shot(Projectile.RevertPattern.Attack));

    /// <summary>Sent back by three taps.</summary>
    public static readonly Template Tapped = new("Boss/TappedShot", static () => Shot(Projectile.RevertPattern.Click));

    public static readonly Template Bomb = new("Boss/Bomb", static () =>
    {
        var dust = new SceneObject("Dust")
        {
            Components = [(GameEffects.Throw(EffectPictures.Puff, 12, 0.5f, "#FFF4E4D0") with
            {
                Size = new(0.5f, 0.9f), Speed = new(2, 4), Spread = 80, Drag = 4,
            }).Build()],
        };
        var mark = new SceneObject("Place");
        mark.Add(new AttackHint { ring = LandingMark.Build(mark) });
        var bomb = Make(Obstacles.BombCrate, 1, Vector3.Zero);
        (bomb.lifeTime, bomb.bombLandMark, bomb.hitGroundFx) = (3, mark, dust.Get<ParticleEffect>());

        // It flies along with the runner, only slower: so it is in the air for nearly a second, also from near by.
        (bomb.normalVelocity, bomb.velocityRandom, bomb.safeDistance) = (-4, 0.5f, 4);
        bomb.Owner.Hang(mark);
        bomb.Owner.Hang(dust);
        return bomb.Owner;
    });

    private static SceneObject Shot(Projectile.RevertPattern pattern)
    {
        var shot = Make(Extras.Cabbage, 2.6f, new(220, 0, 90));
        (shot.canRevert, shot.revertPattern, shot.reverseVelocity, shot.lifeTime) = (true, pattern, 34, 3.4f);

        // The runner catches up with it: so there is time to answer.
        (shot.velocity, shot.velocityRandom) = (-8, 0.5f);
        shot.revertMark = shot.Owner.Hang(Shots.Ring());
        if (pattern == Projectile.RevertPattern.Attack) return shot.Owner;
        var ring = new SceneObject("Taps")
        {
            Components = [new SpriteRenderer
            {
                sprite = Sprite.Named(EffectPictures.Ring.Name), size = new(3),
                tint = Color.Hex(FightPictures.Yours), facesCamera = true, sorting = 5,
            }],
        };
        shot.clickCount = 3;
        shot.hint = new() { scaleTransform = ring };
        shot.Owner.Hang(new SceneObject("Hint") { Components = [shot.hint], Children = [ring] });
        return shot.Owner;
    }

    private static Projectile Make(Model model, float size, Vector3 spin)
    {
        var (hurts, returns) = (Box("Hurts", Tags.Player), Box("Returns", Tags.Enemy));
        var way = new LaneLocomotion();
        var shot = new Projectile { locomotion = way, attackPlayerBox = hurts, attackEnemyBox = returns, fx = GameEffects.HeavyHit };
        _ = new SceneObject(model.Name)
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy, Components = [new Body(), new Collider { shape = Volume.Sphere(0.9f), isTrigger = true }, shot],
            Children = [Shots.Shown(model, size, spin), new("Way") { Components = [way] }, hurts.Owner, returns.Owner],
        };
        return shot;
    }

    private static AttackBox Box(string name, string tag)
    {
        var box = new AttackBox { targetTags = [tag], effectOnce = true, damage = new() { damagePoint = 1, attackType = GenericAttackType.BossBullet } };
        _ = new SceneObject(name) { Active = false, Layer = Layers.Enemy, Components = [new Collider { shape = Volume.Sphere(0.6f), isTrigger = true }, box] };
        return box;
    }
}

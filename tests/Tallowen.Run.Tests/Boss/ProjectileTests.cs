using Tallowen.Run.Tests.Combat;

namespace Tallowen.Run.Tests.Boss;

public sealed class ProjectileTests
{
    [Theory]
    [InlineData(Projectile.RevertPattern.Attack)]
    [InlineData(Projectile.RevertPattern.Click)]
    public void A_shot_goes_back_to_its_owner_as_it_wants_to_be_answered(Projectile.RevertPattern pattern)
    {
        using var run = HeadlessRun.On();
        run.Disarm();
        var boss = run.Add(new SceneObject("Owner") { Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 40) });
        var shot = Make(run, canRevert: true);
        (shot.revertPattern, shot.clickCount, shot.ownerTransform) = (pattern, 2, boss);
        shot.InitSpline(run.Runner.locomotion.CurrentSpline!, run.Runner.Owner.WorldPosition + new Vector3(0, 0, 30), 1, 30);
        run.Frames(5);

        Assert.Equal(pattern == Projectile.RevertPattern.Attack, shot.Damage(new() { damagePoint = 7 }));
        shot.OnPointerClick(default!);
        shot.OnPointerClick(default!);
        Assert.Equal(Projectile.ProjectileState.RevertedState, shot.State);
        run.Seconds(6);
        Assert.True(shot.Owner.IsDestroyed);
        Assert.Equal(run.FullHp, run.Hp);
    }

    [Fact]
    public void A_bomb_lands_before_the_runner_is_there()
    {
        using var run = HeadlessRun.On();
        run.Disarm();
        var bomb = Make(run, canRevert: false);
        var start = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 50);
        bomb.InitSpline(run.Runner.locomotion.CurrentSpline!, start, 6, 50);

        // He runs at 12, it flies at 8: 35 m between them are gone in 1.75 s.
        run.Seconds(1.8f);
        Assert.Equal(15, bomb.Owner.WorldPosition.Z - run.Runner.Owner.WorldPosition.Z, 1.5f);
        Assert.Equal(0, bomb.Owner.WorldPosition.Y, 0.2f);
    }

    [Fact]
    public void Taps_on_the_sign_send_a_shot_back_to_the_boss()
    {
        using var arena = new Arena("Returns", life: 1e6f);
        while (Scene.Find<Projectile>() is not { revertPattern: Projectile.RevertPattern.Click }) arena.Frames(1);
        arena.Seconds(0.3f);
        Assert.False(Arena.Director.EnableBossHP);
        for (var taps = 0; taps < 3; taps++) arena.Click("TapSign");
        Assert.Equal(Projectile.ProjectileState.RevertedState, Scene.Find<Projectile>()!.State);
        Assert.True(Arena.Director.EnableBossHP);
        var hearts = Arena.Hearts;
        arena.Seconds(2);
        Assert.Null(Scene.Find<Projectile>());
        Assert.Equal(hearts, Arena.Hearts);
    }

    private static Projectile Make(HeadlessRun run, bool canRevert)
    {
        SceneObject way = new("Way") { Components = [new LaneLocomotion()] }, hurts = Box(Tags.Player), returns = Box(Tags.Enemy);
        var shot = new Projectile
        {
            locomotion = way.Get<LaneLocomotion>()!, attackPlayerBox = hurts.Get<AttackBox>()!,
            attackEnemyBox = returns.Get<AttackBox>()!, canRevert = canRevert, velocity = 3, normalVelocity = 8,
            velocityRandom = 0, reverseVelocity = 30, lifeTime = 5,
        };
        run.Add(new SceneObject("Shot") { Components = [shot], Children = [way, hurts, returns] });
        return shot;
    }

    private static SceneObject Box(string tag) => new(tag)
    {
        Components =
        [
            new Tallowen.Engine.Collisions.Collider { shape = Tallowen.Engine.Collisions.Volume.Sphere(0.4f), isTrigger = true },
            new AttackBox { targetTags = [tag] },
        ],
    };
}

namespace Tallowen.Run.Tests.Boss;

public sealed class MissileTests
{
    [Theory]
    [InlineData(0, 45, 28.284f)]
    [InlineData(-4, 30, 26.193f)]

    // A higher target counts as level.
    [InlineData(4, 30, 30.393f)]
    public void A_thrown_spear_leaves_as_fast_as_its_way_needs(float height, float angle, float speed) =>
        Assert.Equal(speed, BossSpear.LaunchVelocity(Vector3.Zero, new(0, height, -20), -40, angle).Length(), 0.01f);

    [Fact]
    public void A_spear_thrown_straight_down_falls() => Assert.Equal(Vector3.Zero, BossSpear.LaunchVelocity(new(1, 5, 1), new(1, 0, 1), -40, 45));

    [Fact]
    public void A_missile_goes_back_once()
    {
        using var scene = new HeadlessScene();
        var home = scene.Add(new SceneObject("Home"));
        var bullets = new BulletQueue(home);
        var owner = new Container(bullets);
        var blade = bullets.Take(BossMissiles.Blade);
        blade.Active = true;
        var bullet = blade.Get<BulletEx>()!;
        bullet.Init(new(0, 1, 20), Quaternion.Identity, owner, BossMissiles.Blade);
        bullet.Damage(new());
        bullet.Kill();
        Assert.Equal((1, 0), (owner.Returned, bullets.LiveCount));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Two_blades_on_one_lane_share_a_mark_until_the_last_is_gone(int hit)
    {
        using var scene = new HeadlessScene();
        var bullets = new BulletQueue(scene.Add(new SceneObject("Home")));
        var owner = new Container(bullets);
        BulletEx[] blades = [Throw(), Throw()];
        AssertMarked(blades[1]);
        blades[hit].Kill();
        scene.Frames(1);
        AssertMarked(blades[1 - hit]);
        blades[1 - hit].Kill();
        Assert.Null(Scene.Find<RoadMark>());

        BulletEx Throw()
        {
            var blade = bullets.Take(BossMissiles.Blade);
            blade.Active = true;
            var bullet = blade.Get<BulletEx>()!;
            bullet.Init(new(0, BossMissiles.Height, 20), Quaternion.Identity, owner, BossMissiles.Blade);
            scene.Seconds(0.35f);
            return bullet;
        }

        static void AssertMarked(BulletEx last)
        {
            List<RoadMark> marks = [];
            Scene.FindAll(marks);
            var shown = Assert.Single(marks, static mark => mark.IsOn && mark.Owner.WorldPosition.Y > 0);
            Assert.InRange(last.Owner.WorldPosition.Z - shown.Reach.Far, 0, 1);
        }
    }

    [Fact]
    public void Two_hundred_missiles_take_no_memory()
    {
        using var arena = new Arena("Barbarian", life: 1e9f);
        var boss = Arena.Boss!;
        Fill();
        arena.Seconds(3);
        Fill();
        arena.Seconds(1);
        Assert.Equal((200, 0L), (boss.LiveCount, Allocations.During(() => arena.Frames(20))));

        void Fill()
        {
            for (var i = 0; i < 100; i++)
            {
                var at = Arena.Runner.Owner.WorldPosition + new Vector3((i % 3 * 2.5f) - 2.5f, 1.2f, 40 + i);
                boss.GetBullet(BossMissiles.Blade, at).Get<BulletEx>()!.Init(at, Quaternion.Identity, boss, BossMissiles.Blade);
                boss.GetBullet(BossMissiles.Spikes, at with { Y = 0 }).Get<BossWaveBullet>()!.Init(at with { Y = 0 }, boss, BossMissiles.Spikes);
            }
        }
    }

    private sealed class Container(BulletQueue bullets) : IBulletContainer
    {
        public int Returned { get; private set; }

        public void RecycleBullet(SceneObject instance, Template template)
        {
            Returned++;
            bullets.Recycle(instance);
        }
    }
}

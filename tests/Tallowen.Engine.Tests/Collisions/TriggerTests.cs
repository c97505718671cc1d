using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Collisions;

public sealed class TriggerTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly List<string> heard = [];

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_fast_mover_meets_each_thin_wall_once_in_the_order_of_its_way()
    {
        scene.Add(Zone("far", 1.7f, new Witness(heard)));
        scene.Add(Zone("near", 1.2f));
        var mover = scene.Add(Ball("ball", new Witness(heard)));
        scene.Frames(1);
        mover.Position = new(0, 0, 2);
        scene.Frames(1);
        mover.Position = new(0, 0, 4);
        scene.Frames(2);
        Heard("2 ball enter near", "2 far enter ball", "2 ball enter far", "3 ball exit near", "3 far exit ball", "3 ball exit far");
    }

    [Fact]
    public void What_is_switched_on_over_something_meets_it_again_and_never_leaves_it()
    {
        var zone = scene.Add(Zone("zone", 0, new Witness(heard)));
        var ball = scene.Add(Ball("ball"));
        scene.Frames(2);
        Heard("1 zone enter ball");

        foreach (var (off, on) in new (Action, Action)[]
        {
            (() => ball.Active = false, () => ball.Active = true),
            (() => zone.Get<Collider>()!.Enabled = false, () => zone.Get<Collider>()!.Enabled = true),
            (() => ball.Get<Body>()!.Enabled = false, () => ball.Get<Body>()!.Enabled = true),
            (ball.Park, () => Revive(ball)),
        })
        {
            off();
            scene.Frames(2);
            Heard();
            on();
            scene.Frames(2);
            Heard($"{Clock.Frame - 1} zone enter ball");
        }

        ball.Destroy();
        scene.Frames(1);
        Heard();
    }

    [Fact]
    public void A_crowd_passes_through_itself_but_feels_its_blows()
    {
        SceneObject Enemy(string name, SceneObject[] parts)
        {
            var enemy = Ball(name, new Witness(heard));
            enemy.Layer = Layers.Enemy;
            enemy.Get<Collider>()!.isTrigger = true;
            foreach (var part in parts) part.SetParent(enemy, keepWorldPose: false);
            return enemy;
        }

        scene.Add(Enemy("one", []));
        scene.Add(Enemy("two", [new("blow") { Layer = Layers.Enemy, Components = [new Collider { shape = Volume.Sphere(0.2f), isTrigger = true }] }]));
        scene.Frames(2);
        Assert.Equal(["1 one enter blow", "1 two enter one"], heard.Order());
    }

    [Fact]
    public void A_callback_that_parks_a_side_is_the_last_one_of_it()
    {
        var ball = Ball("ball");
        scene.Add(Zone("first", 0.5f, new Witness(heard) { OnEnter = ball.Park }, new Witness(heard)));
        scene.Add(Zone("second", 1, new Witness(heard)));
        scene.Add(ball);
        scene.Frames(1);
        ball.Position = new(0, 0, 2);
        scene.Frames(2);
        Heard("2 first enter ball");
    }

    [Fact]
    public void A_jump_touches_only_its_end()
    {
        scene.Add(Zone("passed", 5));
        scene.Add(Zone("end", 9));
        var ball = scene.Add(Ball("ball", new Witness(heard)));
        scene.Frames(1);
        ball.Position = new(0, 0, 9);
        scene.Frames(1);
        Heard("2 ball enter end");
    }

    [Fact]
    public void Each_collider_of_a_body_reports_and_exits_come_first_and_stays_last()
    {
        var hero = new SceneObject("hero")
        {
            Components = [new Body(), new Witness(heard) { HearsStay = true }],
            Children = [Part("hand", 0), Part("foot", -1)],
        };
        scene.Add(hero);
        scene.Add(Zone("a", 0));
        scene.Add(Zone("b", 0.5f));
        scene.Frames(1);
        Heard("1 hero enter a");
        hero.Position = new(0, 0, 0.5f);
        scene.Frames(1);
        Heard("2 hero exit a", "2 hero enter b");
        hero.Position = new(0, 0, 1.5f);
        scene.Frames(1);
        Heard("3 hero exit b", "3 hero enter a", "3 hero enter b");
        scene.Frames(1);
        Heard("4 hero exit a", "4 hero stay b");

        static SceneObject Part(string name, float z) => new(name) { Position = new(0, 0, z), Components = [new Collider { shape = Volume.Sphere(0.1f) }] };
    }

    [Fact]
    public void Nothing_comes_and_goes_while_it_rests_far_from_the_start()
    {
        scene.Add(new SceneObject("road")
        {
            Position = new(0, -0.5f, 20_000),
            Components = [new Collider { shape = Volume.Box(10, 1, 200), isTrigger = true }, new Witness(heard)],
        });
        var ball = scene.Add(Ball("ball"));
        ball.Position = new(0, 0.1f, 19_950);
        for (var i = 0; i < 300; i++)
        {
            ball.Position += new Vector3(0, i % 2 == 0 ? 0.0005f : -0.0005f, 0.2f);
            scene.Frames(1);
        }

        Assert.True(heard.Count <= 1, string.Join(", ", heard));
    }

    [Fact]
    public void Fifty_movers_among_400_volumes_take_no_memory()
    {
        for (var i = 0; i < 400; i++) scene.Add(Zone("zone", i * 0.5f, new Counter()));
        var movers = Enumerable.Range(0, 50).Select(i => scene.Add(Ball("ball", new Drifter()))).ToArray();
        for (var i = 0; i < movers.Length; i++) movers[i].Position = new(i % 3, 0, i * 4);
        scene.Frames(60);
        Assert.Equal(0, Allocations.During(() => scene.Frames(60)));
    }

    private static SceneObject Ball(string name, params Component[] beside) =>
        new(name) { Components = [new Body(), new Collider { shape = Volume.Sphere(0.1f) }, .. beside] };

    private static SceneObject Zone(string name, float z, params Component[] beside) =>
        new(name) { Position = new(0, 0, z), Components = [new Collider { shape = Volume.Box(3, 3, 0.1f), isTrigger = true }, .. beside] };

    private static void Revive(SceneObject parked)
    {
        parked.Reuse();
        parked.Active = true;
    }

    private void Heard(params string[] expected)
    {
        Assert.Equal(expected, heard);
        heard.Clear();
    }

    private sealed class Counter : Component
    {
        private int count;

        protected override void OnTriggerEnter(Collider other) => count++;

        protected override void OnTriggerStay(Collider other) => count++;
    }

    private sealed class Drifter : Component
    {
        protected override void OnUpdate(in FrameTime time) => Owner.Position += new Vector3(0, 0, 0.2f);
    }
}

/*
 * Checks the pool that lends out copies of a template and takes them back. GetFreeObject hands
 * over an inactive copy without a parent, and SetFreeObject resets it and puts it under a holder
 * below the pool's own object. The tests look at the order of lending, the limits on growth and
 * keeping, the slow release of unused copies, objects the pool did not make, and memory use.
 */
using Tallowen.Engine.Pooling;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Pooling;

public sealed class ObjectPoolTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly ObjectPool pool;
    private readonly Template coin = new("Track/Coin", () => new SceneObject("Coin") { Components = [new Spinner()] });

    public ObjectPoolTests() => pool = scene.Add(new ObjectPool());

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// With two copies and no growth, a third request gives null. The second copy is parked first
    /// and so comes out first. Giving the first back twice must not queue it twice, which the last
    /// null shows. Its position was (1, 1, 1) when it was parked and is zero when it is taken
    /// again.
    /// </summary>
    [Fact]
    public void Copies_come_back_in_the_order_they_were_parked()
    {
        pool.RegisterTemplate(coin, 2, willGrow: false, capacity: 0);
        var first = pool.GetFreeObject(coin)!;
        var second = pool.GetFreeObject(coin)!;
        Assert.Null(pool.GetFreeObject(coin));
        Assert.Equal((false, null), (first.Active, first.Parent));

        first.Position = Vector3.One;
        first.Active = true;
        pool.SetFreeObject(second);
        pool.SetFreeObject(first);
        pool.SetFreeObject(first);
        Assert.Equal("Coin", first.Parent?.Name);
        Assert.Same(second, pool.GetFreeObject(coin));
        Assert.Same(first, pool.GetFreeObject(coin));
        Assert.Null(pool.GetFreeObject(coin));
        Assert.Equal(Vector3.Zero, first.WorldPosition);
    }

    /// <summary>
    /// Without registration the pool makes copies as asked, here four. On return it keeps three and
    /// destroys the fourth.
    /// </summary>
    [Fact]
    public void An_unknown_template_grows_and_keeps_three()
    {
        var taken = Enumerable.Range(0, 4).Select(_ => pool.GetFreeObject(coin)!).ToArray();
        foreach (var instance in taken) pool.SetFreeObject(instance);

        Assert.Equal([false, false, false, true], taken.Select(instance => instance.IsDestroyed));
    }

    /// <summary>
    /// One coin goes in each frame, so after two frames one of three is left. The diamonds stay,
    /// although the list names them through a different Template instance with the same path. Their
    /// objects have no name, so the holder's name "Diamond" comes from the end of the path.
    /// </summary>
    [Fact]
    public void Unused_copies_go_one_a_frame()
    {
        var diamond = new Template("Track/Diamond", () => new SceneObject());
        pool.RegisterTemplate(coin, 3, willGrow: true, capacity: 0);
        pool.RegisterTemplate(diamond, 2, willGrow: true, capacity: 0);
        var holder = pool.Owner.Find("Coin")!;
        pool.ReleaseUnusedInstance([new Template("Track/Diamond", () => new SceneObject())]);
        scene.Frames(2);

        Assert.Equal((1, 2), (holder.Children.Count, pool.Owner.Find("Diamond")!.Children.Count));
        Assert.NotNull(pool.GetFreeObject(coin));
    }

    /// <summary>
    /// The crate holds an IRecyclableInstance on an inactive child, so the search must reach
    /// inactive parts too. That part is told once and the object lives on. The plain object has no
    /// such part and is destroyed.
    /// </summary>
    [Fact]
    public void A_foreign_object_is_recycled_by_its_parts()
    {
        var crate = new Crate();
        scene.Add(new SceneObject("Crate") { Children = [new SceneObject { Active = false, Components = [crate] }] });
        var plain = scene.Add(new SceneObject("Plain"));
        pool.SetFreeObject(crate.Owner.Root);
        pool.SetFreeObject(plain);

        Assert.Equal((1, false, true), (crate.Ends, crate.Owner.Root.IsDestroyed, plain.IsDestroyed));
    }

    [Fact]
    public void Taking_and_giving_back_costs_no_memory()
    {
        pool.RegisterTemplate(coin, 5, willGrow: true, capacity: 5);
        void Play()
        {
            var taken = pool.GetFreeObject(coin)!;
            taken.Active = true;
            pool.SetFreeObject(taken);
        }

        // Two rounds with a frame between them run unmeasured, so that first-use allocations are
        // over before counting.
        Play();
        scene.Frames(1);
        Play();
        Assert.Equal(0, Allocations.During(Play));
    }

    private sealed class Spinner : Component
    {
        protected override void OnUpdate(in FrameTime time) => Owner.Angles += Vector3.UnitY;
    }

    private sealed class Crate : Component, IRecyclableInstance
    {
        public int Ends { get; private set; }

        public SceneObject SceneObject => Owner;

        public void ActiveInstance()
        {
        }

        public void DeActiveInstance() => Ends++;
    }
}

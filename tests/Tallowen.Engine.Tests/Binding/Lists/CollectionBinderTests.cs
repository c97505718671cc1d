/*
 * Checks that a collection binder keeps the child objects of a list in step with an observable
 * collection. Open attaches a binder to the list and puts it under a screen whose source is the
 * model; the tests then alter Items and compare the text from Shown. Rows are made from Cell,
 * whose binder copies Gold out of the row's item. The items a, b and c carry 3, 1 and 2, so the
 * text reveals both order and identity.
 */
using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Lists;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Binding.Lists;

public sealed class CollectionBinderTests : IDisposable
{
    private static readonly Template Cell = new("Test/Cell", () => new SceneObject { Components = [new Cellar()] });

    private readonly HeadlessScene scene = new();
    private readonly SceneObject list = new("List");
    private readonly RunModel model = new();
    private readonly RunModel a = new() { Gold = 3 }, b = new() { Gold = 1 }, c = new() { Gold = 2 };

    /// <summary>
    /// Reads the Gold of active rows in child order; rows that a filter has hidden are left out
    /// though they still exist.
    /// </summary>
    private string Shown => string.Join(' ', list.Children.Where(row => row.Active).Select(row => row.Get<Cellar>()!.Gold));

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Rows_follow_the_collection()
    {
        Open();
        model.Items.AddRange([a, b]);
        model.Items.Add(c);
        Assert.Equal("3 1 2", Shown);

        model.Items[1] = new RunModel { Gold = 9 };
        Assert.Equal("3 9 2", Shown);
        model.Items.Sort((x, y) => x.Gold.CompareTo(y.Gold));
        Assert.Equal("2 3 9", Shown);
        model.Items.Remove(a);
        a.Gold = 100;
        Assert.Equal("2 9", Shown);

        var old = model.Items;
        model.Items = [b];
        // The binder must have let go of the replaced collection, or c would appear as an extra 2.
        old.Add(c);
        Assert.Equal("1", Shown);
        model.Items.Clear();
        Assert.Empty(list.Children);
    }

    [Fact]
    public void An_item_that_occurs_again_keeps_one_row_until_its_last_removal()
    {
        Open();
        // Three occurrences share one row, and it goes only with the third removal.
        model.Items.AddRange([a, a, a]);
        Assert.Equal("3", Shown);
        model.Items.Remove(a);
        model.Items.Remove(a);
        Assert.Equal("3", Shown);
        model.Items.Remove(a);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void The_view_model_filters_and_sorts_without_touching_the_list()
    {
        Open(new CollectionBinder { collectionPath = "Items", collectionViewPath = "View", viewTemplate = Cell });
        model.Items.AddRange([a, b, c]);
        // The binder itself puts this view into the model's View property, and takes it out again
        // when the source goes.
        var view = (ICollectionView)model.View!;
        view.Sort = (x, y) => ((RunModel)x).Gold.CompareTo(((RunModel)y).Gold);
        view.Filter = item => item != c;
        view.Refresh();
        // The item filtered out keeps its row, merely inactive: two are shown, three exist.
        Assert.Equal(("1 3", 2, 3), (Shown, view.Count, list.Children.Count));

        list.Parent!.Get<DataContext>()!.Source = null;
        Assert.Null(model.View);
        Assert.Empty(list.Children);
    }

    [Fact]
    public void Pooled_rows_come_back_up_to_the_capacity()
    {
        // The pool and the binder name the same template, and the pool joins the scene before the
        // list opens, so the preloaded row is ready to be the first one used.
        var pool = new ViewPool { itemTemplate = Cell, preloadCount = 1, poolCapacity = 2 };
        scene.Add(new SceneObject("Pools") { Components = [pool, new ViewPoolManager { pools = [pool] }] });
        var first = pool.Owner.Children[0];
        Open(new CollectionBinder { collectionPath = "Items", viewTemplate = Cell, usePool = true });
        model.Items.AddRange([a, b, c]);
        Assert.Same(first, list.Children[0]);
        Assert.Equal("3 1 2", Shown);

        model.Items.Clear();
        // Three rows come back but the capacity is 2, so one is not kept.
        Assert.Equal(2, pool.Owner.Children.Count);
    }

    private void Open(CollectionBinder? binder = null)
    {
        list.Add(binder ?? new CollectionBinder { collectionPath = "Items", viewTemplate = Cell });
        scene.Add(new SceneObject("Screen") { Components = [new DataContext { Source = model }], Children = [list] });
    }

    private sealed class Cellar : Binder
    {
        public int Gold { get; set; }

        protected override void OnBind() => Bind("Gold", this, nameof(Gold));
    }
}

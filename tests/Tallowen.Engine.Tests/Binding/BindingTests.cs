/*
 * Tests how values travel between a model and its widgets, from single bindings up to data
 * contexts, named sources and binders in a scene. Simple cases bind straight to the shared model
 * through Bound; the others build a context with Screen and then set its Source, which binds what
 * the context holds. The model starts with Gold 5, and many expectations are traced from that
 * number. The test framework creates a new instance for each test, so the scene, model and widget
 * are not carried over.
 */
using Tallowen.Core.Binding;
using Tallowen.Engine.Binding;
using Tallowen.Engine.Testing;
using Bind = Tallowen.Engine.Binding.Binding;

namespace Tallowen.Engine.Tests.Binding;

public sealed class BindingTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly RunModel model = new() { Gold = 5 };
    private readonly Widget widget = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_screen_and_its_source_meet_in_any_order()
    {
        var context = new DataContext();
        scene.Add(new SceneObject("Screen") { Components = [context, new DataContextRegister { requiredSource = "Run" }] });
        context.AddBinding(new Bind("Gold", widget, "number"));
        Assert.False(context.IsBound);

        // The first object under a name keeps it: the second one neither replaces the model here
        // nor steps in when the model is removed, since the widget then stays at 6.
        BindUtility.AddSource(model, "Run");
        BindUtility.AddSource(new RunModel(), "Run");
        model.Gold = 6;
        Assert.Equal(6, widget.Number);

        BindUtility.RemoveSource(model);
        model.Gold = 7;
        Assert.Equal(6, widget.Number);

        // With the name free again, a newly added object is taken up and copied at once.
        BindUtility.AddSource(new RunModel { Gold = 8 }, "Run");
        Assert.Equal(8, widget.Number);
    }

    [Fact]
    public void Each_mode_copies_its_way()
    {
        Bound(new Bind("Gold", widget, "Number"));
        // The default mode copies only from source to target, so Gold stays 5.
        widget.Number = 1;
        Assert.Equal(5, model.Gold);

        Bound(new Bind("Gold", widget, "Number", Bind.BindingMode.TwoWay));
        widget.Number = 2;
        Assert.Equal(2, model.Gold);

        // The two-way binding is still bound and carries this 9 into Gold, so the 0 below can only
        // come from the reset that Unbind performs.
        widget.Number = 9;
        Bound(new Bind("Gold", widget, "Number", Bind.BindingMode.OneWayToSource) { Flags = Bind.ControlFlags.ResetSourceValue }).Unbind();
        Assert.Equal(0, model.Gold);
    }

    [Fact]
    public void Values_are_converted_between_numbers_and_texts()
    {
        model.Stage = "2.5";
        Bound(new Bind("Gold", widget, "Text"));
        Assert.Equal("5", widget.Text);
        Bound(new Bind("Gold", widget, "Share"));
        Assert.Equal(5f, widget.Share);
        // Share now has two bindings; the one bound last has written last, and neither source
        // value changes afterwards.
        Bound(new Bind("Stage", widget, "Share"));
        Assert.Equal(2.5f, widget.Share);
    }

    [Fact]
    public void A_plain_binding_holds_the_object_it_found_but_a_widget_follows_the_path()
    {
        model.Selected = new RunModel { Gold = 1 };
        var plain = new Widget();
        Bound(new Bind("Selected.Gold", plain, "Number"));
        var context = Screen(new CustomizedBinder { target = widget, configs = [new("Selected.Gold", "Number")] });
        context.Source = model;
        // The plain binding still listens to the first Selected object and keeps 1, while the
        // binder walks the path again and reads 2.
        model.Selected = new RunModel { Gold = 2 };
        Assert.Equal((1, 2), (plain.Number, widget.Number));

        model.Selected.Gold = 3;
        Assert.Equal(3, widget.Number);
        // A break in the path writes the default of the target type instead of leaving the old 3
        // standing.
        model.Selected = null;
        Assert.Equal(0, widget.Number);
    }

    [Fact]
    public void A_hidden_widget_hears_when_to_show_itself()
    {
        var run = new Source<RunModel>("Run");
        // The object starts inactive, yet its binder must listen, or nothing could ever switch it
        // on. There is no context above it either: the name Run in the path leads to the source.
        var boss = new SceneObject("Boss") { Active = false, Components = [new VisibleBinder { path = run.At(m => m.Stage).Is("Boss") }] };
        scene.Add(new SceneObject("Hud") { Children = [boss] });
        BindUtility.AddSource(model, "Run");
        Assert.False(boss.Active);

        model.Stage = "Boss";
        Assert.True(boss.Active);
    }

    [Fact]
    public void A_box_inside_a_screen_shows_an_object_of_its_model()
    {
        // ItemBinder shares its object with the inner context but has to read Selected from the
        // outer one, because its result becomes the inner context's source. CustomizedBinder reads
        // Gold from the inner context.
        var box = new SceneObject("Box")
        {
            Components = [new DataContext(), new ItemBinder { path = "Selected" }, new CustomizedBinder { target = widget, configs = [new("Gold", "Number")] }],
        };
        scene.Add(new SceneObject("Screen") { Components = [new DataContext { Source = model }], Children = [box] });
        model.Selected = new RunModel { Gold = 2 };
        Assert.Equal(2, widget.Number);
        model.Selected = null;
        Assert.Null(box.Get<DataContext>()!.Source);
    }

    [Fact]
    public void Selectors_show_what_is_chosen()
    {
        SceneObject low = new("Low"), high = new("High"), both = new("Both");
        // Gold 5 satisfies both thresholds, but only the object of the higher one is shown. Stage
        // is not Boss, so the inverted test is true; an object listed on both sides ends up
        // active.
        var context = Screen(
            new IntSelector { path = "Gold", testFunction = IntSelector.TestFunction.GreaterEqual, configs = [new(0, low), new(5, high)] },
            new BoolSelector { path = new Source<RunModel>().At(m => m.Stage).Is("Boss"), inverse = true, targets = [both], inverseTargets = [both] });
        context.Source = model;
        Assert.Equal((false, true, true), (low.Active, high.Active, both.Active));

        model.Gold = 0;
        Assert.True(low.Active);
    }

    [Fact]
    public void Bindings_may_come_and_go_while_others_are_bound()
    {
        var context = Screen();
        var late = new Bind("Gold", widget, "Number");
        // Removes itself and adds another binding while the context is still walking its list. The
        // hook after it must be bound exactly once, neither skipped nor repeated, and the late
        // binding must still get its value.
        var first = new Hook(() =>
        {
            context.RemoveBinding(context.BindingList[0]);
            context.AddBinding(late);
        });
        var last = new Hook(() => { });
        context.AddBinding([first, last]);
        context.Source = model;

        Assert.Equal((1, 5), (last.Binds, widget.Number));
    }

    [Fact]
    public void Changing_numbers_and_reused_rows_cost_no_memory()
    {
        var context = Screen(new CustomizedBinder { target = widget, configs = [new("Gold", "Share"), new("Progress", "Share"), new("Gold", "Number")] });
        RunModel[] rows = [model, new()];
        void Play()
        {
            foreach (var row in rows)
            {
                context.Source = row;
                row.Gold++;
                row.Progress += 0.1f;
            }
        }

        // The first run pays for one-time set-up, so the measured run shows only the lasting cost.
        // The second row's Gold goes from 0 to 1 to 2 over both runs.
        Play();
        Assert.Equal(0, Allocations.During(Play));
        Assert.Equal(2, widget.Number);
    }

    [Fact]
    public void A_path_is_written_as_a_lambda_of_properties()
    {
        var run = new Source<RunModel>("Run");
        Assert.Equal("Run.Selected.Gold", run.At(m => m.Selected!.Gold).ToString());
        Assert.Equal("Gold", new Source<RunModel>().At(static (m) => m.Gold).Path);
        // Only properties reached from the lambda's own parameter form a path: an indexer and a
        // captured object are refused.
        Assert.Throws<ArgumentException>(() => run.At(m => m.Items[0]));
        Assert.Throws<ArgumentException>(() => run.At(m => model.Gold));
    }

    [Fact]
    public void Bits_are_counted_beyond_the_first_word()
    {
        var bits = new BitArraySlim(33);
        // Shifts of a 32-bit value wrap at 32, so a missing word index would set bit 0 instead;
        // bit 0 must stay clear.
        bits[32] = true;
        Assert.Equal((false, true), (bits[0], bits[32]));
        Assert.Throws<ArgumentOutOfRangeException>(() => new BitArraySlim(32)[32]);
    }

    /// <summary>
    /// Binds directly to the model, without context or scene. The binding stays bound unless the
    /// caller uses the returned object to unbind it.
    /// </summary>
    private Bind Bound(Bind binding)
    {
        binding.Bind(model);
        return binding;
    }

    /// <summary>
    /// Leaves Source empty, so a test decides when binding starts.
    /// </summary>
    private DataContext Screen(params Component[] binders)
    {
        var context = new DataContext();
        scene.Add(new SceneObject("Screen") { Components = [context, .. binders] });
        return context;
    }

    private sealed class Hook(Action bound) : IBinding
    {
        public int Binds { get; private set; }

        public bool IsBound { get; private set; }

        public void Bind(object source)
        {
            // Set before the callback, which may remove this very hook; set afterwards, it would
            // overwrite the false from Unbind.
            IsBound = true;
            Binds++;
            bound();
        }

        public void Unbind() => IsBound = false;
    }

    /// <summary>
    /// Only Number reports its changes, so only Number can feed a two-way binding; Share and Text
    /// serve as mere targets.
    /// </summary>
    private sealed class Widget : BindableObject
    {
        private int number;

        public int Number
        {
            get => number;
            set => SetProperty(ref number, value);
        }

        public float Share { get; set; }

        public string? Text { get; set; }
    }
}

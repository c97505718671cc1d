using Tallowen.Core.Binding;

namespace Tallowen.Core.Tests.Binding;

public class BindableTests
{
    private readonly List<string> heard = [];

    [Fact]
    public void Only_a_different_value_is_told_and_after_it_is_stored()
    {
        var model = new Model();
        model.PropertyChanged += (sender, name) => heard.Add($"{name} {((Model)sender).Name} {((Model)sender).Share}");
        model.Name = "Ann";
        model.Name = new string("Ann".AsSpan());
        model.Share = float.NaN;
        model.Share = float.NaN;
        model.Place = new(float.NaN, 1);
        model.Place = new(float.NaN, 1);
        model.ChangeAll();

        Assert.Equal(["Name Ann 0", "Share Ann NaN", "Place Ann NaN", " Ann NaN"], heard);
    }

    [Fact]
    public void A_listener_that_leaves_makes_the_next_one_miss_that_call()
    {
        var model = new Model();
        void Once(object sender, string? name)
        {
            heard.Add("once");
            model.PropertyChanged -= Once;
        }

        void Other(object sender, string? name) => heard.Add("other");
        void Last(object sender, string? name) => heard.Add("last");
        model.PropertyChanged += Once;
        model.PropertyChanged += Other;
        model.PropertyChanged += Last;
        model.Name = "Ann";
        model.Name = "Bob";

        Assert.Equal(["once", "last", "other", "last"], heard);
    }

    [Fact]
    public void An_unchanged_property_costs_no_memory()
    {
        var model = new Model { Name = "Ann", Share = 1, Place = Vector2.One, Day = DayOfWeek.Friday };
        model.PropertyChanged += (_, _) => heard.Add("changed");
        void Set()
        {
            model.Name = "Ann";
            model.Share = 1;
            model.Place = Vector2.One;
            model.Day = DayOfWeek.Friday;
        }

        Set();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Set();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_command_runs_whatever_its_test_says()
    {
        var runs = 0;
        var command = new RelayCommand(() => runs++, () => false);
        command.Execute();

        Assert.False(command.CanExecute());
        Assert.True(new RelayCommand(() => { }).CanExecute());
        Assert.Equal(1, runs);
    }

    private sealed class Model : BindableObject
    {
        private string? name;
        private float share;
        private Vector2 place;
        private DayOfWeek day;

        public string? Name
        {
            get => name;
            set => SetProperty(ref name, value);
        }

        public float Share
        {
            get => share;
            set => SetProperty(ref share, value);
        }

        public Vector2 Place
        {
            get => place;
            set => SetProperty(ref place, value);
        }

        public DayOfWeek Day
        {
            get => day;
            set => SetProperty(ref day, value);
        }

        public void ChangeAll() => NotifyAllPropertiesChanged();
    }
}

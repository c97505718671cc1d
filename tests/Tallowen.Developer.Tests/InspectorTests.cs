/*
 * Checks that ViewModelTester lists the view models in a scene and shows the selected one's
 * properties, commands and lists. Kettle is a model with one of each, and it records in isTried
 * whether it is being tried out. The test changes it directly and reads the rows through Value,
 * with no frame in between, so the rows must follow at once.
 */
namespace Tallowen.Developer.Tests;

public sealed class InspectorTests
{
    [Fact]
    public void Rows_follow_the_model_and_its_list_goes_round()
    {
        using var scene = new HeadlessScene();
        scene.Add(EventSystem.Build());
        scene.Add(new TestViewModel());
        var kettle = scene.Add(new Kettle());
        var tester = scene.Add(new ViewModelTester());
        scene.Frames(2);
        // Kettle is listed first although it was added second. It is also the one selected at the
        // start, so its Init has run.
        Assert.Equal([nameof(Kettle), nameof(TestViewModel)], tester.InstanceNameList);
        Assert.True(kettle.isTried);

        kettle.Degrees = 100;
        Assert.Equal("100", Value(tester.PropertyList, nameof(Kettle.Degrees)));
        Assert.Equal("Null", Value(tester.PropertyList, nameof(Kettle.Tea)));
        // Fill is Kettle's one command, and running it sets Tea, whose setter is private.
        tester.PropertyList.Single(static row => row.IsCommandItem).Command.Execute();
        Assert.Equal("Oolong", Value(tester.PropertyList, nameof(Kettle.Tea)));

        Assert.Equal([nameof(Kettle.Cups)], tester.ContainerPropertyList);
        // The list starts at cup 1, so going back wraps round to cup 3, and going on from there
        // returns to 1.
        tester.PrevCommand.Execute();
        Assert.Equal("3", Value(tester.CollectionModelList, nameof(Cup.Number)));
        tester.NextCommand.Execute();
        Assert.Equal("1", Value(tester.CollectionModelList, nameof(Cup.Number)));

        // Choosing the other model releases Kettle. That model has no lists, which shows as the
        // single entry "None".
        tester.CurrentSelectedInstance = 1;
        Assert.False(kettle.isTried);
        Assert.Equal(["None"], tester.ContainerPropertyList);
        Assert.Empty(tester.CollectionModelList);
    }

    private static string Value(IEnumerable<PropertyModel> rows, string name) => rows.Single(row => row.PropertyName == name).PropertyValue;

    private sealed class Kettle : BindableComponent, IViewTestHandler
    {
        public bool isTried;

        public int Degrees { get; set => SetProperty(ref field, value); }

        public string? Tea { get; private set => SetProperty(ref field, value); }

        public ICommand Fill => new RelayCommand(() => Tea = "Oolong");

        public ObservableList<Cup> Cups { get; } = [new(1), new(2), new(3)];

        public void Init() => isTried = true;

        public void Release() => isTried = false;
    }

    private sealed class Cup(int number) : BindableObject
    {
        public int Number => number;
    }
}

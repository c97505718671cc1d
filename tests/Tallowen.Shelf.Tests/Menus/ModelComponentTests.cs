/*
 * Checks components that dress, link and place a model: a random look, events passed on from a
 * model, and a hero held over a node of a scrolling page. Each test builds its own small scene.
 * Road supplies the nodes for the page, and Listener notes the last event it has received.
 */
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Shelf.Tests.Menus;

public sealed class ModelComponentTests
{
    [Fact]
    public void Looks_are_drawn_by_chance()
    {
        using var scene = new HeadlessScene();
        SceneObject[] things = [new("A"), new("B"), new("C")];
        // A controller whose object has no children must also start without failing.
        scene.Add(new AppearanceController());
        var looks = new AppearanceController();
        scene.Add(new SceneObject("Tree") { Components = [looks], Children = things });
        // Single throws unless exactly one look is active after a draw. If the three are equally
        // likely, the chance that 60 draws miss one of them is below one in ten billion.
        var seen = Enumerable.Range(0, 60).Select(_ =>
        {
            looks.Init();
            return things.Single(static thing => thing.Active);
        });
        Assert.Equal(3, seen.Distinct().Count());
    }

    [Fact]
    public void Events_of_a_model_reach_whoever_is_meant()
    {
        using var scene = new HeadlessScene();
        Listener above = new(), meant = new();
        var passing = new EventRedirector();
        scene.Add(new SceneObject("Above") { Components = [above], Children = [new SceneObject("Model") { Components = [passing] }] });
        // Without a target the event goes up to the parent.
        passing.FootTrample();
        passing.target = scene.Add(meant).Owner;
        // With a target it goes there alone, so the listener above still holds its earlier event.
        passing.PlayFx("Dust");
        // Listener has no method for this event, which must neither raise an error nor change what
        // was heard.
        passing.EnableAttackBox();
        Assert.Equal(("FootTrample", "Dust"), (above.heard, meant.heard));
    }

    [Fact]
    public void A_model_stays_over_its_node_when_the_pages_scroll()
    {
        using var scene = new HeadlessScene();
        scene.Add(new Road());
        var view = new ScrollView("Pages")
        {
            Length = 2000,
            Children = [new Column("Page")
            {
                Items = new Source<Road>(nameof(Road)).At(m => m.Nodes),
                Cell = static () => new Panel("Node") { Place = Place.Center(50, 50) }, CellSize = new(50, 50), Spacing = 200,
            }],
        }.Build();
        scene.Add(new SceneObject("Canvas") { Components = [new Canvas()], Children = [view] });
        var camera = scene.Add(new Camera());
        SceneObject hero = scene.Add(new SceneObject("Hero"));
        var marker = scene.Add(new RoleFollowNode { scrollRect = view.Get<ScrollControl>(), modelObj = hero, modelObjCamera = camera, offset = default });
        scene.Frames(3);
        var nodes = view.GetBelow<CollectionBinder>()!.Owner;
        // Brings the hero's place in the world onto the canvas, where it can be compared with the
        // centre of a node.
        Vector2 Over() => new(camera.ToCanvas(hero.WorldPosition).X, camera.ToCanvas(hero.WorldPosition).Y);
        Assert.Equal(0, Vector2.Distance(Over(), nodes.Children[0].Rect!.Area.Center), 1f);

        marker.CurrentNode = 1;
        // An index of -1 names no node and must leave the hero over node 1.
        marker.CurrentNode = -1;
        Assert.Equal(0, Vector2.Distance(Over(), nodes.Children[1].Rect!.Area.Center), 1f);

        // Kept to prove that the scroll moved the hero at all. The distance alone would also be
        // right if the page had stood still.
        var before = Over();
        view.Get<ScrollControl>()!.Scroll(-1);
        scene.Frames(30);
        Assert.NotEqual(before, Over());
        Assert.Equal(0, Vector2.Distance(Over(), nodes.Children[1].Rect!.Area.Center), 1f);
    }

    private sealed class Road : BindableComponent
    {
        public ObservableList<string> Nodes { get; } = ["First", "Second"];

        /// <summary>
        /// The page looks its source up by this same name, so the two must agree.
        /// </summary>
        protected override void OnCreate() => BindingManager.Instance.AddSource(this, nameof(Road));
    }

    private sealed class Listener : Component
    {
        public string heard = "";

        [Message]
        public void FootTrample() => heard = nameof(FootTrample);

        [Message]
        public void PlayFx(string message) => heard = message;
    }
}

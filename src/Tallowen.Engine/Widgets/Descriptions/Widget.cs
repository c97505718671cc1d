using Tallowen.Engine.Binding;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>The way to write down a widget; <see cref="Build"/> makes it. Built, it is an object like any other.</summary>
public abstract class Widget(string name)
{
    public string Name => name;

    /// <summary>All of the parent unless said otherwise.</summary>
    public Place Place { get; init; } = Place.Fill();

    public IReadOnlyList<Widget> Children { get; init; } = [];

    /// <summary>Components of the game's own, and binders.</summary>
    public IReadOnlyList<Component> Components { get; init; } = [];

    /// <summary>Heard while it is hidden too.</summary>
    public Bound<bool> Visible { get; init; }

    /// <summary>0 fades it out with all below it.</summary>
    public Bound<float> Alpha { get; init; }

    /// <summary>Whether the control can be used.</summary>
    public Bound<bool> Interactable { get; init; }

    /// <summary>What the widgets below show that name no source: <c>Item = Weapons.At(m => m.Selected)</c>.</summary>
    public SourcePath? Item { get; init; }

    /// <summary>Stops clicks and drags; by default controls do, and all that has a taker among its components.</summary>
    public bool? TakesPointer { get; init; }

    /// <summary>Degrees, against the clock.</summary>
    public float Tilt { get; init; }

    /// <summary>Drawn over widgets with less, wherever they stand in the canvas.</summary>
    public int Sorting { get; init; }

    /// <summary>The animator state that <see cref="EndCommand"/> belongs to.</summary>
    public string EndState { get; init; } = "";

    /// <summary>Runs each time the state has ended, or the widget was hidden before.</summary>
    public SourcePath? EndCommand { get; init; }

    public SceneObject Build()
    {
        var owner = new SceneObject(name) { Layer = Layers.Ui, Sorting = Sorting };
        owner.Add(new Rect { Place = Place });
        if (Tilt != 0) owner.Angles = new Vector3(0, 0, Tilt);
        if (Item is not null)
        {
            owner.Add(new DataContext());
            owner.Add(new ItemBinder { path = Item });
        }

        Make(owner);
        foreach (var child in Children) ContentOf(owner).Hang(child.Build());
        AddCommon(owner);
        foreach (var component in Components) owner.Add(component);
        if (owner.Get<Graphic>() is { } graphic) graphic.takesPointer = TakesPointer ?? HasTaker(owner);
        return owner;
    }

    /// <summary>Adds what makes this kind of widget, before its children.</summary>
    protected abstract void Make(SceneObject owner);

    /// <summary>Where the children go.</summary>
    protected virtual SceneObject ContentOf(SceneObject owner) => owner;

    /// <summary>Sets a property, or lets it follow its path.</summary>
    protected static void Set<T>(SceneObject owner, Bound<T> bound, object target, string property, Action<T> set)
    {
        if (bound.IsPath) Follow(owner, bound.Path, target, property);
        else if (bound.IsSet) set(bound.Value!);
    }

    protected static void AddPlate(SceneObject owner, Bound<Skin> skin, float radius)
    {
        var plate = owner.Add(new PlateGraphic { Radius = radius });
        Set(owner, skin, plate, nameof(PlateGraphic.Skin), value => plate.Skin = value);
    }

    private static void Follow(SceneObject owner, SourcePath path, object target, string property) =>
        owner.Add(new CustomizedBinder { target = target, configs = [new CustomizedBinder.Config(path, property)] });

    private static bool HasTaker(SceneObject owner)
    {
        foreach (var component in owner.Components)
            if (component is IPointerDown or IPointerUp or IPointerClick or IDragBegin or IDrag or IDragEnd) return true;
        return false;
    }

    private void AddCommon(SceneObject owner)
    {
        if (Alpha.IsSet)
        {
            var group = owner.Add(new Group());
            Set(owner, Alpha, group, nameof(Group.Alpha), value => group.Alpha = value);
        }

        if (Interactable.IsSet && owner.Get<Selectable>() is { } control)
            Set(owner, Interactable, control, nameof(Selectable.Interactable), value => control.Interactable = value);
        if (Visible.IsPath) owner.Add(new VisibleBinder { path = Visible.Path });
        else if (Visible.IsSet) owner.Active = Visible.Value;
        if (EndCommand is not null) owner.Add(new EndCommandControl { state = EndState, path = EndCommand });
    }
}

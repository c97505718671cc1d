using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>Base of the widgets that place their children, written down one by one or made for each item of a collection.</summary>
public abstract class Arrangement(string name) : Widget(name)
{
    public float Spacing { get; init; }

    /// <summary>The size of every child; 0 leaves it its own.</summary>
    public Vector2 CellSize { get; init; }

    /// <summary>0 begins at the left or top, 0.5 keeps to the middle, 1 to the end.</summary>
    public float Align { get; init; }

    /// <summary>Free room around all children.</summary>
    public float Padding { get; init; }

    /// <summary>Becomes as long as its children need.</summary>
    public bool Hugs { get; init; }

    /// <summary>One child for each item; for long lists use a <see cref="ListView"/>.</summary>
    public SourcePath? Items { get; init; }

    /// <summary>The view model's property that gets the view to filter and sort the items with.</summary>
    public SourcePath? ItemsView { get; init; }

    public Func<Widget>? Cell { get; init; }

    protected abstract ArrangerKind Kind { get; }

    protected override void Make(SceneObject owner)
    {
        owner.Add(new Arranger { kind = Kind, spacing = Spacing, cellSize = CellSize, align = Align, padding = Padding, hugs = Hugs });
        if (Items is not null && Cell is not null)
            owner.Add(new CollectionBinder { collectionPath = Items, collectionViewPath = ItemsView, viewTemplate = CellTemplate.Of(Cell) });
    }
}

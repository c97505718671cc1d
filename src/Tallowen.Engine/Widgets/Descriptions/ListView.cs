using Tallowen.Engine.Binding;
using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Engine.Widgets.Descriptions;

/// <summary>A long list that makes row objects only for what can be seen.</summary>
public sealed class ListView(string name = "ListView") : Widget(name)
{
    public required SourcePath Items { get; init; }

    /// <summary>Makes one row; its paths without a source lead to the row's own item.</summary>
    public required Func<Widget> Cell { get; init; }

    /// <summary>What a row takes along the list.</summary>
    public float CellSize { get; init; } = 120;

    /// <summary>Free room between two rows.</summary>
    public float Spacing { get; init; }

    public bool Horizontal { get; init; }

    public bool HasBar { get; init; }

    protected override void Make(SceneObject owner)
    {
        ScrollView.MakeScroll(owner, Horizontal, 0, HasBar, followsChild: false);
        owner.Add(new ListDynamicBinder
        {
            path = Items,
            itemTemplate = CellTemplate.Of(Cell),
            itemSize = CellSize,
            spacing = Spacing,
            viewType = Horizontal ? ListDynamicBinder.ScrollViewType.Horizontal : ListDynamicBinder.ScrollViewType.Vertical,
        });
    }
}

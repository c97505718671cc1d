namespace Tallowen.Client.Screens;

/// <summary>Brings a whole menu panel, with the models and effects in it, to one place in the drawing order.</summary>
public sealed class SortingGroup : Component
{
    public bool applyToRenderers = true;

    private readonly List<Renderer> renderers = [];
    private readonly List<SortingGroupModifier> modifiers = [];
    private Canvas? canvas;

    public int CurrentSortingOrder { get; private set; }

    public void ApplySortingOrder(int order)
    {
        CurrentSortingOrder = order;
        DrawingOrder.Apply(Owner, canvas, renderers, order);
        foreach (var modifier in modifiers) modifier.ApplySortingOrder(order);
    }

    protected override void OnCreate()
    {
        if (applyToRenderers) Owner.GetAllBelow(renderers);
        Owner.GetAllBelow(modifiers);
        canvas = Owner.Get<Canvas>();
    }
}

namespace Tallowen.Client.Screens;

/// <summary>Puts a part of a panel before or behind the rest of it.</summary>
public sealed class SortingGroupModifier : Component
{
    public bool applyToRenderers = true;
    public ModifyType modifyType;
    public int value;

    private readonly List<Renderer> renderers = [];
    private Canvas? canvas;

    public enum ModifyType
    {
        /// <summary>Counted from the panel.</summary>
        Relative,

        /// <summary>Whatever the panel's place.</summary>
        Override,
    }

    public void ApplySortingOrder(int baseOrder) =>
        DrawingOrder.Apply(Owner, canvas, renderers, modifyType == ModifyType.Relative ? baseOrder + value : value);

    protected override void OnCreate()
    {
        if (applyToRenderers) Owner.GetAllBelow(renderers);
        canvas = Owner.Get<Canvas>();
    }
}

namespace Tallowen.Client.Screens;

/// <summary>Sets the place in the drawing order for all that can be seen of a panel.</summary>
internal static class DrawingOrder
{
    public static void Apply(SceneObject owner, Canvas? canvas, List<Renderer> renderers, int order)
    {
        foreach (var renderer in renderers) renderer.sorting = order;
        if (canvas is not null)
        {
            canvas.depth = order;
            return;
        }

        // In a canvas the places of all parents are added up.
        for (var above = owner.Parent; above is not null && above.Get<Canvas>() is null; above = above.Parent) order -= above.Sorting;
        owner.Sorting = order;
    }
}

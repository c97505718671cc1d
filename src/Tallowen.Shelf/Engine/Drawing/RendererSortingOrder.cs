namespace Tallowen.Engine.Drawing;

/// <summary>Puts a trail or an effect between the layers of a screen.</summary>
public sealed class RendererSortingOrder : Component
{
    /// <summary>The one beside this component when not set.</summary>
    public Renderer? trailRenderer;
    public int sortinglayer;

    protected override void OnStart()
    {
        trailRenderer ??= Owner.Get<Renderer>();
        if (trailRenderer is not null) trailRenderer.sorting = sortinglayer;
    }
}

using Tallowen.Engine;
using Tallowen.Engine.Drawing;

namespace Tallowen.Run.Presentation.Shadows;

/// <summary>Draws one thing before or behind all others of the scene.</summary>
public sealed class RendererSortingOrder : Component
{
    /// <summary>By default what is on the same object.</summary>
    public Renderer? trailRenderer;
    public int sortinglayer;

    protected override void OnStart()
    {
        trailRenderer ??= Owner.Get<Renderer>();
        if (trailRenderer is not null) trailRenderer.sorting = sortinglayer;
    }
}

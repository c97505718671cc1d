namespace Tallowen.Run.Presentation.Shadows;

/// <summary>Puts the thing on its object into a named part of the drawing order.</summary>
public sealed class RenderOrderHelper : Component
{
    /// <summary>From back to front, a thousand places each.</summary>
    public static readonly string[] SortingLayers = ["Background", "Default", "Effects", "Foreground"];

    private static readonly Log Log = new(typeof(RenderOrderHelper));

    public string sortingLayerName = "Default";

    protected override void OnStart()
    {
        if (Owner.Get<Renderer>() is not { } renderer) return;
        var layer = Array.IndexOf(SortingLayers, sortingLayerName);
        if (layer < 0) Log.Error($"{Owner}: no sorting layer {sortingLayerName}");
        else renderer.sorting = (layer - 1) * 1000;
    }
}

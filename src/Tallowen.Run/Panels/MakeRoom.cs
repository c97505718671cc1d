namespace Tallowen.Run.Panels;

/// <summary>Moves a neighbour aside for as long as this one can be seen.</summary>
public sealed class MakeRoom : Component
{
    public required SceneObject neighbour;
    public Vector2 by;

    protected override void OnActivate() => neighbour.Rect!.AnchoredPosition += by;

    protected override void OnDeactivate() => neighbour.Rect!.AnchoredPosition -= by;
}

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>How buttons answer: a little larger under the mouse, pressed down onto their lip, grey when off. Looks only, clicks don't see it.</summary>
internal static class SelectableLook
{
    private const float Larger = 0.04f;
    private const float Seconds = 0.08f;

    // What fills the screen would push its texts over the edge.
    private const float Widest = 1500;
    private static readonly Color Off = new(0.74f, 0.72f, 0.82f, 0.8f);

    /// <summary>Changes the widget's own state and that of all below it; tells whether it is still on its way.</summary>
    public static bool Apply(Selectable selectable, ref CanvasOrder.State own, ref CanvasOrder.State below)
    {
        var plate = selectable.Owner.Get<PlateGraphic>();
        if (!selectable.Interactable || own.IsOff)
        {
            below.Tint *= Off;
            if (plate is null) own.Tint = below.Tint;
            else plate.Show(isPressed: false, isOff: true);
            return false;
        }

        var isDown = selectable.IsPressed;
        plate?.Show(isDown, isOff: false);
        if (selectable is not (ButtonControl or ToggleControl)) return false;

        var share = Maths.Clamp01((float)(Clock.RealTime - selectable.LookChangedAt) / Seconds);
        var size = 1 + (Larger * (selectable.IsHovered ? share : 1 - share) * (selectable.LookChangedAt < 0 ? 0 : 1));
        if (selectable.IsAimedAt) size = 1.08f + (Larger * MathF.Sin((float)(Clock.RealTime % 1) * MathF.Tau));
        if (size != 1 && selectable.Owner.Rect!.Area.Width < Widest) own.Look = Matrix3x2.CreateScale(size, selectable.Owner.Rect!.Area.Center) * own.Look;
        below.Look = isDown && plate is not null ? Matrix3x2.CreateTranslation(0, -plate.Lip * selectable.Owner.WorldScale.Y) * own.Look : own.Look;
        return share < 1 || selectable.IsAimedAt;
    }
}

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>How buttons answer: a little larger under the mouse, pressed down onto their lip, grey when off. Looks only, clicks don't see it.</summary>
internal static class SelectableLook
{
    /// <summary>What fills the screen neither swells, which would push its texts over the edge, nor has a rim.</summary>
    public const float Widest = 1500;

    private const float Larger = 0.04f;
    private const float Seconds = 0.08f;

    // What is longer swells no farther, or it would leave its place.
    private const float LongestToSwell = 200;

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
        var area = selectable.Owner.Rect!.Area;
        if (selectable.IsAimedAt)
        {
            var swelling = 0.08f + (Larger * MathF.Sin((float)(Clock.RealTime % 1) * MathF.Tau));
            size = 1 + (swelling * MathF.Min(1, LongestToSwell / MathF.Max(area.Width, area.Height)));
        }

        if (size != 1 && area.Width < Widest) own.Look = Matrix3x2.CreateScale(size, area.Center) * own.Look;
        below.Look = isDown && plate is not null ? Matrix3x2.CreateTranslation(0, -plate.Lip * selectable.Owner.WorldScale.Y) * own.Look : own.Look;
        return share < 1 || selectable.IsAimedAt;
    }
}

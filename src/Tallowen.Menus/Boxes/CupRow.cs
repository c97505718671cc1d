/*
 * Colours the owner's cups by real time, white up to a moving count and faint beyond it.
 */
namespace Tallowen.Menus.Boxes;

/// <summary>Fills its cups one after another, and begins anew.</summary>
public sealed class CupRow : Component
{
    private const float CupsInSecond = 3;

    private static readonly Color Empty = Color.White with { A = 0.3f };

    protected override void OnUpdate(in FrameTime time)
    {
        // With five cups the count runs from 0 to 6, so the full row stays for two steps.
        var full = (int)(time.RealTime * CupsInSecond % (Owner.Children.Count + 2));
        for (var i = 0; i < Owner.Children.Count; i++)
            if (Owner.Children[i].Get<ImageGraphic>() is { } cup) cup.Color = i < full ? Color.White : Empty;
    }
}

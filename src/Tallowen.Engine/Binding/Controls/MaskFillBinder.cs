/*
 * Sets the width or height of its rectangle between a least size and the size it had when bound,
 * in step with FillAmount.
 */
namespace Tallowen.Engine.Binding.Controls;

/// <summary>A bar made by narrowing a masked rectangle: its picture is cut, not squeezed.</summary>
public sealed class MaskFillBinder : Binder
{
    public required SourcePath fillAmountSourcePath;
    public bool revert;
    public bool isHorizontal = true;

    private Rect? rectTransform;
    private Vector2 full;
    private float fillAmount;

    public float FillAmount
    {
        get => fillAmount;
        set
        {
            fillAmount = value;
            // An empty bar keeps one unit.
            Resize(1);
        }
    }

    protected override void OnBind()
    {
        rectTransform = Require<Rect>("Require RectTransform Component");
        if (rectTransform is null) return;
        // Read before the first Resize, which overwrites it; later sizes are worked out from this
        // one.
        full = rectTransform.SizeDelta;
        Resize(0);
        Bind(fillAmountSourcePath, this, nameof(FillAmount));
    }

    private void Resize(float least)
    {
        // For a full width of 201 and an amount of 0.25 the width is 1 + 200 * 0.25 = 51, or 151
        // with revert.
        var share = revert ? 1 - fillAmount : fillAmount;
        rectTransform!.SizeDelta = isHorizontal ? full with { X = Maths.Lerp(least, full.X, share) } : full with { Y = Maths.Lerp(least, full.Y, share) };
    }
}

namespace Tallowen.Engine.Binding.Controls;

/// <summary>Turns a hand with an effect at its tip: sparks that run around a filling ring.</summary>
public sealed class FxCircleRotateBinder : Binder
{
    public required SourcePath sourcePath;
    public required Rect pivot;
    public ParticleEffect? fx;

    /// <summary>Degrees at 0 and at 1.</summary>
    public Vector2 angleRange;

    private float fillAmount;

    public float FillAmount
    {
        get => fillAmount;
        set
        {
            if (fillAmount == value) return;
            fillAmount = value;
            pivot.Owner.Angles = new Vector3(0, 0, Maths.Lerp(angleRange.X, angleRange.Y, value));
        }
    }

    protected override void OnBind() => Bind(sourcePath, this, nameof(FillAmount));

    protected override void OnActivate()
    {
        base.OnActivate();
        fx?.Clear();
        fx?.Play();
    }
}

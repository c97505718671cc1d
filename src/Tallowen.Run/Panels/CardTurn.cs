namespace Tallowen.Run.Panels;

/// <summary>Turns a card around its middle; its front is seen from half of the turn on.</summary>
public sealed class CardTurn : Binder
{
    public required SourcePath isOpen;

    /// <summary>Real seconds.</summary>
    public float duration = 0.3f;

    private float turned;

    public bool IsOpen { get; set; }

    protected override void OnBind() => Bind(isOpen, this, nameof(IsOpen));

    protected override void OnUpdate(in FrameTime time)
    {
        var wanted = IsOpen ? 1f : 0f;
        if (turned == wanted) return;
        turned = IsOpen ? MathF.Min(1, turned + (time.RealDelta / duration)) : 0;
        Owner.Find("Front")!.Active = turned >= 0.5f;
        Owner.Find("Back")!.Active = turned < 0.5f;
        Owner.Scale = new(MathF.Max(0.02f, MathF.Abs(MathF.Cos(turned * MathF.PI))), 1, 1);
    }
}

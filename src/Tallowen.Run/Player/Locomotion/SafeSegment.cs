namespace Tallowen.Run.Player.Locomotion;

/// <summary>A control point where the runner can stand up again.</summary>
public sealed class SafeSegment : Component
{
    public ControlPoint ControlPoint { get; private set; } = null!;

    public float TF => ControlPoint.Tf;

    public override IEnumerable<string> Problems()
    {
        if (Owner.Get<ControlPoint>() is null) yield return "A safe place needs a control point beside it";
    }

    protected override void OnCreate() => ControlPoint = Owner.Get<ControlPoint>()!;
}

namespace Tallowen.Run.Hud;

/// <summary>Makes a plate see-through while the runner flies up behind it.</summary>
public sealed class FadesInLeap : Component
{
    private const float Faded = 0.25f;
    private const float Speed = 4;

    private Group group = null!;

    protected override void OnCreate() => group = Owner.Get<Group>() ?? Owner.Add(new Group());

    protected override void OnUpdate(in FrameTime time) =>
        group.Alpha = Maths.MoveTowards(group.Alpha, PlayerController.Instance is { IsThrown: true } ? Faded : 1, Speed * time.RealDelta);
}

namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Tells on which lane somebody will come who changes it: he turns there in his bow, and his mark lies there from the start.</summary>
[Order(FrameOrder.Followers)]
public sealed class SideGlance : Component
{
    public required SceneObject figure;
    public required RoadMark mark;

    private const float Degrees = 70, DegreesPerSecond = 420;

    private AttackEnemy fighter = null!;
    private float goal;
    private int side;
    private float turn;

    protected override void OnCreate() => fighter = Owner.Get<AttackEnemy>()!;

    protected override void OnActivate()
    {
        side = fighter.SwitchSide switch { EenemySwitchDirection.Left => -1, EenemySwitchDirection.Right => 1, _ => 0 };
        goal = (MathF.Round(Owner.WorldPosition.X / Landscape.Lane) + side) * Landscape.Lane;
        turn = 0;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (fighter.IsBeaten) return;
        mark.Owner.WorldPosition = mark.Owner.WorldPosition with { X = goal };
        turn = Maths.MoveTowards(turn, fighter.IsWindingUp ? -side * Degrees : 0, DegreesPerSecond * time.Delta);
        figure.Angles = new(0, turn, 0);
    }
}

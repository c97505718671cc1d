namespace Tallowen.Run.Scenes;

/// <summary>Lets the far road lead to the left and to the right as the run goes on.</summary>
public sealed class RoadSwing : Component
{
    private static readonly RenderController.BendDirection[] Turns =
    [
        RenderController.BendDirection.Center, RenderController.BendDirection.Left, RenderController.BendDirection.Center, RenderController.BendDirection.Right,
    ];

    /// <summary>Metres from one turn to the next.</summary>
    public float length = 220;

    private int turn;

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { } runner) return;
        var next = (int)(runner.Distance / length) % Turns.Length;
        if (next == turn) return;
        turn = next;
        RenderController.Instance?.SetBendDirection(Turns[turn]);
    }

    /// <summary>Puts it into every run.</summary>
    public sealed class Part : IRunPart
    {
        public IEnumerable<SceneObject> Build(RunPlan run) => [new("Swing") { Components = [new RoadSwing()] }];
    }
}

using Tallowen.Engine.Art;

namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Builds what lets the far road sink and swing: clips move a handle whose place is the size of the bend.</summary>
public static class RoadBend
{
    private const float SwingSeconds = 1.6f;

    /// <summary>Pieces of track from one turn to the next.</summary>
    private const int TurnLength = 4;

    private static readonly RenderController.BendDirection[] Turns =
    [
        RenderController.BendDirection.Center, RenderController.BendDirection.Left, RenderController.BendDirection.Center, RenderController.BendDirection.Right,
    ];

    private static readonly Clip Straight = new("1 loop\nHandle px 0:0");
    private static readonly Clip ToLeft = new("1 loop\nHandle px 0:-2.6");
    private static readonly Clip ToRight = new("1 loop\nHandle px 0:2.6");

    private static readonly AnimatorController Swings = new(
        new AnimatorLayer("Side", new("Center", Straight), new("Left", ToLeft), new("Right", ToRight))
            .When("Center", "Left", values => values["Horizontal"] < 0, SwingSeconds)
            .When("Center", "Right", values => values["Horizontal"] > 0, SwingSeconds)
            .When("Left", "Center", values => values["Horizontal"] >= 0, SwingSeconds)
            .When("Right", "Center", values => values["Horizontal"] <= 0, SwingSeconds));

    /// <summary>Where the far road leads from the piece on that was laid after so many others.</summary>
    public static RenderController.BendDirection DirectionAt(int piece) => Turns[piece / TurnLength % Turns.Length];

    /// <summary>The bend begins some metres before the pivot, which is the camera's rig.</summary>
    public static SceneObject Build(SceneObject pivot)
    {
        var animator = new Animator { controller = Swings };
        var handle = new SceneObject("Handle") { Position = new Vector3(0, -1.1f, 0) };
        var bend = new BendController { bendSize = new(0, -1.1f), bendBias = new(6, 6), pivotPoint = pivot };
        return new SceneObject("Bend")
        {
            Components = [animator, bend, new RenderController { bendController = bend, bendAnimator = animator, bendHandle = handle }],
            Children = [handle],
        };
    }
}

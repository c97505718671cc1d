/*
 * Puts together a crowd runner from a capsule, a lane locomotion, the Runner that drives both, and
 * an animated figure below. The animator graph is shared by the runners built here and reacts to
 * the triggers that the states of Runner set.
 */
namespace Tallowen.Run.Player.Crowd;

/// <summary>Builds light runners with a figure.</summary>
public static class CrowdRunners
{
    /// <summary>
    /// The trigger names and the tags Left and Right must match the strings in Runner's states.
    /// JumpDown is taken only from Run, so a jump reaches Fall when its own clip ends.
    /// </summary>
    private static readonly AnimatorController Moving = new(
        new AnimatorLayer(
                "Body", new("Run", Moves.Run), new("Idle", Moves.Idle),
                new("Left", Moves.StepLeft) { Tag = "Left" }, new("Right", Moves.StepRight) { Tag = "Right" },
                new("Jump", Moves.Jump), new("Fall", RunnerMoves.Fall), new("Land", RunnerMoves.Land),
                new("Roll", Moves.Slide), new("Hurt", Moves.Stumble), new("Die", Moves.Death))
            .On("StepLeft", "Left", fade: 0.05f).On("StepRight", "Right", fade: 0.05f)
            .On("JumpUp", "Jump", fade: 0.05f).On("JumpDown", "Fall", from: "Run", fade: 0.1f)
            .On("JumpEnd", "Land", from: "Jump", fade: 0.04f).On("JumpEnd", "Land", from: "Fall", fade: 0.04f)
            .On("StartRoll", "Roll", fade: 0.06f).On("StopRoll", "Run", from: "Roll", fade: 0.08f)
            .On("Hurt", "Hurt", fade: 0.04f).On("Die", "Die", fade: 0.05f)
            .AtEnd("Left", "Run", 0.06f).AtEnd("Right", "Run", 0.06f).AtEnd("Land", "Run", 0.06f).AtEnd("Hurt", "Run", 0.08f).AtEnd("Jump", "Fall", 0.1f));

    public static SceneObject Build(Spline lane, float at, float speed)
    {
        // Runner needs the same instance that sits among the components, since it sets its speed
        // and reads its position. No sensors are handed over, so landing is noticed through the
        // capsule alone.
        var locomotion = new LaneLocomotion();
        return new SceneObject("CrowdRunner")
        {
            Layer = Layers.Player,
            Position = new(0, 0, at),
            Components =
            [
                new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.32f }, locomotion,
                new Runner { locomotion = locomotion, moveConfig = new() { spline = lane, moveSpeed = speed } },
            ],
            Children =
            [
                new SceneObject("Figure")
                {
                    Components = [new Skeleton { rig = Person.Bones }, new Animator { controller = Moving }],
                    Children = [.. new[] { Heroes.HeadPav, Heroes.BodyPav, Heroes.FeetPav }.Select(static part => new SceneObject(part.Name)
                    {
                        Components = [new SkinnedPart { model = part, rig = Person.Bones }],
                    })],
                },
            ],
        };
    }
}

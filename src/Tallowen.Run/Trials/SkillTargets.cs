/*
 * Keeps nine targets in use for the whole run by moving each one ahead again once the runner has
 * passed it. OnCreate builds and places them, and OnUpdate calls Place for those left behind. The
 * shared field last makes every new place lie beyond all earlier ones.
 */
namespace Tallowen.Run.Trials;

/// <summary>Keeps some targets standing on the road ahead of the runner.</summary>
public sealed class SkillTargets : Component
{
    private const int Count = 9;
    private const float Gap = 7;

    private static readonly Engine.Art.Model[] Kinds = [Extras.Extra, Extras.SceneStealer, Extras.Heckler];

    private static readonly AnimatorController Moves = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll);

    private readonly SkillTarget[] targets = new SkillTarget[Count];
    /// <summary>
    /// Z of the farthest place given so far. The first target stands at 37, the ninth at 93, the
    /// next one moved goes to 100.
    /// </summary>
    private float last = 30;

    protected override void OnCreate()
    {
        for (var i = 0; i < Count; i++)
        {
            targets[i] = new SkillTarget();
            var figure = EnemyParts.Figure(Kinds[i % Kinds.Length], Moves, Vector3.One);
            Owner.Hang(new SceneObject("Target")
            {
                Tag = Tags.Enemy,
                Layer = Layers.Enemy,
                Components =
                [
                    new Body(), targets[i], new Collider { shape = Volume.Box(1, 1.6f, 0.8f), center = new(0, 0.8f, 0), isTrigger = true },
                    new EnemyLook { figure = figure },
                ],
                Children = [figure],
            });
            // Only after Hang, because StandUp works on the target's Owner.
            Place(i);
        }
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { } runner) return;
        // Position alone decides, so a dead target also waits until it is more than 4 behind: one
        // at 37 moves when the runner is beyond 41.
        for (var i = 0; i < Count; i++)
            if (targets[i].Owner.WorldPosition.Z < runner.Owner.WorldPosition.Z - 4) Place(i);
    }

    private void Place(int i)
    {
        last += Gap;
        // A draw of 0, 1 or 2 gives X = -2.5, 0 or 2.5.
        targets[i].StandUp(new((Rng.Looks.Next(0, 3) - 1) * 2.5f, 0, last));
    }
}

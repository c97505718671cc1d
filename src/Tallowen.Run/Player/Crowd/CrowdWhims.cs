using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Player.Crowd;

/// <summary>Gives each light runner a wish now and then, and the camera the first of them.</summary>
public sealed class CrowdWhims : Component
{
    private readonly List<Runner> runners = [];

    protected override void OnStart()
    {
        Scene.FindAll(runners);
        if (runners.Count > 0) RunnerCamera.Instance?.SetTarget(runners[0].Owner);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        foreach (var runner in runners)
        {
            if (!Rng.Run.Chance(0.02f)) continue;
            runner.debugInput = (VirtualButton)(1 << Rng.Run.Next(4));
            runner.MoveSpeed = Rng.Run.Between(8, 11);
        }
    }
}

using Tallowen.Game.Player;
using Tallowen.Game.Presentation.Ambience;

namespace Tallowen.Game.Scenes;

/// <summary>Lets the far road lead to the left and to the right as the run goes on.</summary>
public sealed class RoadSwing : Component
{
    public required BendController bend;

    /// <summary>Thousandths of the distance squared.</summary>
    public float strength = 0.45f;

    /// <summary>Metres from one side to the other and back.</summary>
    public float period = 900;

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is { } runner) bend.bendSize = bend.bendSize with { X = strength * MathF.Sin(runner.Distance / period * MathF.Tau) };
    }
}

/*
 * Plays the runners that it finds below its owner with random input. On creation each gets a timer
 * of its own; on update an ended timer is replaced, and its runner receives a new direction and
 * speed. Timers and runners are matched by index alone, so the two collections must keep the same
 * length and order.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Developer.Trials;

/// <summary>Lets the runners below it do something at random, each in his own time.</summary>
public sealed class RunnerTest : Component
{
    private static readonly VirtualButton[] Buttons = [VirtualButton.Left, VirtualButton.Right, VirtualButton.Up, VirtualButton.Down];

    /// <summary>Seconds between two inputs, and metres a second.</summary>
    public Vector2 inputInterval = new(1, 2);
    public Vector2 speedRange = new(2, 10);

    private readonly List<Runner> runners = [];
    private Timer[] timers = [];

    protected override void OnCreate()
    {
        Owner.GetAllBelow(runners);
        timers = [.. runners.Select(_ => NextTimer())];
    }

    protected override void OnUpdate(in FrameTime time)
    {
        for (var i = 0; i < timers.Length; i++)
        {
            timers[i].Update();
            if (!timers[i].IsEnd) continue;
            // A new length is drawn for each pause, from 1 to 2 seconds by default.
            timers[i] = NextTimer();
            runners[i].debugInput = Buttons[Rng.Looks.Next(Buttons.Length)];
            runners[i].MoveSpeed = Rng.Looks.Between(speedRange.X, speedRange.Y);
        }
    }

    private Timer NextTimer() => new(Rng.Looks.Between(inputInterval.X, inputInterval.Y));
}

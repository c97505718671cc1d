/*
 * Builds the scene object that reads a run's input: a TouchInput that recognises gestures and a
 * GameInput whose table ties each button to keys and gestures. GameInput joins the entries that
 * name the same button, so two keys and a swipe can each set it.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Player.Controls;

/// <summary>The keys and gestures of a run: arrows or WASD, swipes, taps.</summary>
public static class RunControls
{
    /// <summary>Each direction listens to keys of its own, so that a press counts while the opposite key is still down.</summary>
    public static SceneObject Build()
    {
        // One instance serves both as a component and as the source whose events GameInput
        // subscribes to; with two, the gestures would go unheard.
        var touch = new TouchInput();
        return new SceneObject("Input")
        {
            Components =
            [
                touch,
                new GameInput
                {
                    touchInput = touch,
                    inputConfigs =
                    [
                        .. Keys(VirtualButton.Left, Key.Left, Key.A),
                        .. Keys(VirtualButton.Right, Key.Right, Key.D),
                        .. Keys(VirtualButton.Up, Key.Up, Key.W),
                        .. Keys(VirtualButton.Down, Key.Down, Key.S),
                        .. Keys(VirtualButton.Bomb, Key.B),
                        .. Keys(VirtualButton.Skill, Key.E, Key.Enter),
                        .. Keys(VirtualButton.SingleTap, Key.Space),
                        new() { input = VirtualButton.Left, swipeInput = SwipeInput.SwipeLeft },
                        new() { input = VirtualButton.Right, swipeInput = SwipeInput.SwipeRight },
                        new() { input = VirtualButton.Up, swipeInput = SwipeInput.SwipeUp },
                        new() { input = VirtualButton.Down, swipeInput = SwipeInput.SwipeDown },
                        new() { input = VirtualButton.Bomb, swipeInput = SwipeInput.DoubleTap },
                        new() { input = VirtualButton.SingleTap, swipeInput = SwipeInput.SingleTap },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// Gives one entry per key. The key travels as its name, which GameInput.OnCreate parses back,
    /// and swipeInput stays None, which no gesture matches.
    /// </summary>
    private static IEnumerable<InputConfig> Keys(VirtualButton button, params Key[] keys) =>
        keys.Select(key => new InputConfig { input = button, axisInput = AxisInput.Button, axisName = key.ToString() });
}

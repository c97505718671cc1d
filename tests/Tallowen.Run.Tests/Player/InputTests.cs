/*
 * Checks that drags, taps and keys sent into a headless scene come out of GameInput both as touch
 * events and as button presses. The constructor hooks the four touch events and adds a Listener
 * that polls the buttons in its update. Both write into the one list, events bare and buttons with
 * an exclamation mark. A test therefore makes its gestures and compares the whole list, so order
 * and repeats count as much as content.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class InputTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly List<string> heard = [];
    private readonly GameInput input;

    public InputTests()
    {
        input = scene.Add(RunControls.Build()).Get<GameInput>()!;
        input.touchInput.OnSwipe += direction => heard.Add(direction.ToString());
        input.touchInput.OnSingleTap += () => heard.Add("tap");
        input.touchInput.OnDelayedSingleTap += () => heard.Add("single");
        input.touchInput.OnDoubleTap += () => heard.Add("double");
        input.Owner.Add(new Listener { input = input, heard = heard });
        scene.Seconds(1);
    }

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// The larger part of the movement decides, with y counting upwards: -60, 20 is Left. At 40, 40
    /// neither part is larger, and Up is expected.
    /// </summary>
    [Theory]
    [InlineData(0, 60, "Up")]
    [InlineData(0, -60, "Down")]
    [InlineData(-60, 20, "Left")]
    [InlineData(60, -20, "Right")]
    [InlineData(40, 40, "Up")]
    public void A_swipe_counts_once_while_the_finger_still_moves(float x, float y, string direction)
    {
        scene.Drag(new(900, 500), new(900 + x, 500 + y));
        Assert.Equal([direction, $"{direction}!"], heard);
    }

    [Fact]
    public void Quick_taps_are_single_and_double_in_turn()
    {
        for (var i = 0; i < 4; i++) scene.Tap(900, 500);
        Assert.Equal(
            ["tap", "single", "SingleTap!", "tap", "double", "SingleTap!", "Bomb!", "tap", "SingleTap!", "tap", "double", "SingleTap!", "Bomb!"],
            heard);
    }

    [Fact]
    public void A_key_counts_once_however_long_it_is_held_and_also_beside_its_opposite()
    {
        scene.Press(Key.Left);
        scene.Press(Key.D);
        Assert.Equal(["Left!", "Right!"], heard);
    }

    /// <summary>
    /// With the gate closed the swipe event still arrives, but neither the swipe nor the key may
    /// reach IsButtonDown, so no entry with an exclamation mark is expected.
    /// </summary>
    [Fact]
    public void A_closed_gate_lets_gestures_be_seen_but_not_felt()
    {
        input.EnableInput = false;
        scene.Drag(new(900, 500), new(990, 500));
        scene.Press(Key.Left);
        Assert.Equal(["Right"], heard);
    }

    /// <summary>Reads the buttons as the runner does.</summary>
    private sealed class Listener : Tallowen.Engine.Component
    {
        private static readonly VirtualButton[] Buttons =
        [
            VirtualButton.Left, VirtualButton.Right, VirtualButton.Up, VirtualButton.Down, VirtualButton.SingleTap, VirtualButton.Bomb,
        ];

        public required GameInput input;
        public required List<string> heard;

        /// <summary>
        /// Asks in every update, so a button that stayed down for two updates would be written
        /// twice and break the comparison.
        /// </summary>
        protected override void OnUpdate(in Tallowen.Core.FrameTime time)
        {
            foreach (var button in Buttons)
                if (input.IsButtonDown(button)) heard.Add($"{button}!");
        }
    }
}

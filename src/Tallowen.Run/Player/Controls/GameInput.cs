namespace Tallowen.Run.Player.Controls;

/// <summary>What the player wants in this frame, whether he swipes, taps or presses keys.</summary>
[Order(FrameOrder.Buttons)]
public sealed class GameInput : Component
{
    /// <summary>What sets which buttons.</summary>
    public InputConfig[] inputConfigs = [];
    public required TouchInput touchInput;

    private static readonly Log Log = new(typeof(GameInput));

    private VirtualButton currentButtonState;
    private VirtualButton lastButtonState;
    private VirtualButton currentSwipeState;
    private VirtualButton lastSwipeState;

    [Flags]
    public enum VirtualButton
    {
        None = 0,
        Left = 1,
        Right = 2,
        Up = 4,
        Down = 8,
        Bomb = 16,
        Skill = 32,
        SingleTap = 64,
    }

    /// <summary>How keys are read.</summary>
    public enum AxisInput
    {
        None,
        Negative,
        Positive,
        Button,
    }

    public enum SwipeInput
    {
        None,
        SwipeUp,
        SwipeDown,
        SwipeLeft,
        SwipeRight,
        SingleTap,
        DoubleTap,
    }

    /// <summary>The input of the scene, or null.</summary>
    public static GameInput? Instance => Scene.Find<GameInput>(Log, "Can not find GameInput instance");

    /// <summary>While this is off nobody hears of any button.</summary>
    public bool EnableInput { get; set; } = true;

    /// <summary>Opens or closes the input of the scene, if there is one.</summary>
    public static void SetEnable(bool enable)
    {
        if (Instance is { } input) input.EnableInput = enable;
    }

    /// <summary>Whether a button has gone down, or its gesture was made, in this frame.</summary>
    public bool IsButtonDown(VirtualButton button)
    {
        if (!EnableInput) return false;
        return IsNew(currentButtonState, lastButtonState) || IsNew(currentSwipeState, lastSwipeState);

        bool IsNew(VirtualButton now, VirtualButton before) => (now & button) != 0 && (before & button) == 0;
    }

    public override IEnumerable<string> Problems()
    {
        foreach (var config in inputConfigs)
            if (config.axisInput == AxisInput.Button && !Enum.TryParse<Key>(config.axisName, out _))
                yield return $"{config.input} waits for a key that has no name";
    }

    protected override void OnCreate()
    {
        foreach (var config in inputConfigs)
            if (config.axisInput == AxisInput.Button) config.key = Enum.TryParse<Key>(config.axisName, out var key) ? key : Key.None;
        touchInput.OnSwipe += HandleSwipe;
        touchInput.OnDoubleTap += HandleDoubleTap;
        touchInput.OnSingleTap += HandleSingleTap;
        Owner.Add(new GestureEnd { input = this });
    }

    protected override void OnDestroy()
    {
        touchInput.OnSwipe -= HandleSwipe;
        touchInput.OnDoubleTap -= HandleDoubleTap;
        touchInput.OnSingleTap -= HandleSingleTap;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        lastButtonState = currentButtonState;
        currentButtonState = VirtualButton.None;
        foreach (var config in inputConfigs)
            if (config.IsPressed) currentButtonState |= config.input;

        // Enter and Space press the buttons of boxes too: held until the run goes on, they aren't new to it.
        if (!EnableInput) currentButtonState &= VirtualButton.Skill | VirtualButton.SingleTap;
    }

    private void HandleSwipe(TouchInput.SwipeDirection direction) => Take(ConvertToSwipeInput(direction));

    private void HandleSingleTap() => Take(SwipeInput.SingleTap);

    private void HandleDoubleTap() => Take(SwipeInput.DoubleTap);

    private void Take(SwipeInput gesture)
    {
        if (!EnableInput || gesture == SwipeInput.None) return;
        foreach (var config in inputConfigs)
            if (config.swipeInput == gesture) currentSwipeState |= config.input;
    }

    private static SwipeInput ConvertToSwipeInput(TouchInput.SwipeDirection direction)
    {
        switch (direction)
        {
            case TouchInput.SwipeDirection.Up: return SwipeInput.SwipeUp;
            case TouchInput.SwipeDirection.Down: return SwipeInput.SwipeDown;
            case TouchInput.SwipeDirection.Left: return SwipeInput.SwipeLeft;
            case TouchInput.SwipeDirection.Right: return SwipeInput.SwipeRight;
            case TouchInput.SwipeDirection.None: return SwipeInput.None;
            default:
                Log.Error($"Unhandled swipe direction {direction}");
                return SwipeInput.None;
        }
    }

    private void EndGestures()
    {
        lastSwipeState = currentSwipeState;
        currentSwipeState = VirtualButton.None;
    }

    /// <summary>One key, axis or gesture that sets buttons.</summary>
    public sealed class InputConfig
    {
        public VirtualButton input;
        public AxisInput axisInput;

        /// <summary>An axis of <see cref="Input.Axis"/>, or the name of a key.</summary>
        public string axisName = "";
        public SwipeInput swipeInput;

        internal Key key;

        internal bool IsPressed => axisInput switch
        {
            AxisInput.Negative => Input.Axis(axisName) < 0,
            AxisInput.Positive => Input.Axis(axisName) > 0,
            AxisInput.Button => Input.IsDown(key),
            _ => false,
        };
    }

    /// <summary>Gestures are seen until the end of the frame they were made in.</summary>
    [Order(FrameOrder.ClearGestures)]
    private sealed class GestureEnd : Component
    {
        public required GameInput input;

        protected override void OnLateUpdate(in FrameTime time) => input.EndGestures();
    }
}

namespace Tallowen.Run.Player.Controls;

/// <summary>Recognises swipes, taps and double taps of the first finger.</summary>
[Order(FrameOrder.Gestures)]
public sealed class TouchInput : Component
{
    public InputInfo swipeInfo = new();

    /// <summary>Percent by which a direction wins or loses against the others.</summary>
    public float swipeDownwardsWeight;
    public float swipeHorizontalWeight;
    public float swipeUpwardsWeight;

    private Vector2 start;
    private bool isSwiping;
    private double lastTapTime = double.NegativeInfinity;
    private bool wasDoubleTapped;

    /// <summary>A tap that is not the second of two; told at once.</summary>
    public event Action? OnDelayedSingleTap;

    public event Action? OnDoubleTap;

    /// <summary>Every tap.</summary>
    public event Action? OnSingleTap;

    public event Action<SwipeDirection>? OnSwipe;

    /// <summary>Where the screen was tapped, in canvas units.</summary>
    public event Action<Vector2>? OnTapScreen;

    public enum SwipeDirection
    {
        Up,
        Down,
        Left,
        Right,
        None,
    }

    /// <summary>Whether touches are looked at.</summary>
    public bool AcceptInput { get; set; } = true;

    /// <summary>However far a finger moves, it doesn't swipe: who aims moves while he taps.</summary>
    public bool OnlyTaps { get; set; }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!AcceptInput)
        {
            isSwiping = wasDoubleTapped = false;
            return;
        }

        if (Input.Touches.Count == 0) return;
        var touch = Input.Touches[0];
        if (touch.Phase == TouchPhase.Began) (start, isSwiping) = (touch.Position, true);
        if (!isSwiping || touch.Phase is TouchPhase.Began or TouchPhase.Stationary) return;

        if (!OnlyTaps && AnalyzeSwipe(touch.Position) is var direction and not SwipeDirection.None)
        {
            isSwiping = false;
            OnSwipe?.Invoke(direction);
        }
        else if (touch.Phase == TouchPhase.Ended)
        {
            OnTapScreen?.Invoke(touch.Position);
            HandleTap(time.RealTime);
        }
    }

    private SwipeDirection AnalyzeSwipe(Vector2 end)
    {
        var way = end - start;
        var dpi = Input.Dpi > 1 ? Input.Dpi : 96;
        if (way.Length() / dpi < swipeInfo.minDistance) return SwipeDirection.None;

        // The first of equal ones wins.
        var (best, direction) = (0f, SwipeDirection.None);
        Try(SwipeDirection.Up, way.Y, swipeUpwardsWeight);
        Try(SwipeDirection.Down, -way.Y, swipeDownwardsWeight);
        Try(SwipeDirection.Left, -way.X, swipeHorizontalWeight);
        Try(SwipeDirection.Right, way.X, swipeHorizontalWeight);
        return direction;

        void Try(SwipeDirection tried, float length, float weight)
        {
            var score = length * (1 + (weight * 0.01f));
            if (score > best) (best, direction) = (score, tried);
        }
    }

    private void HandleTap(double now)
    {
        OnSingleTap?.Invoke();
        var isSecond = now < lastTapTime + swipeInfo.doubleTapDuration;
        lastTapTime = now;
        if (!isSecond)
        {
            wasDoubleTapped = false;
            OnDelayedSingleTap?.Invoke();
            return;
        }

        wasDoubleTapped = !wasDoubleTapped;
        if (wasDoubleTapped) OnDoubleTap?.Invoke();
    }

    /// <summary>How far and how fast fingers have to be.</summary>
    public sealed class InputInfo
    {
        /// <summary>The shortest swipe, in inches.</summary>
        public float minDistance = 0.1f;

        /// <summary>Seconds within which a second tap makes a double tap.</summary>
        public float doubleTapDuration = 0.3f;
    }
}

namespace Tallowen.Engine.Widgets.Pages;

/// <summary>A small number as a row of points: grey ones for the most there can be, lit ones for what is reached, and a blinking one for the next.</summary>
public sealed class UIPointProgress : Component
{
    public Rect[] grayBgPoints = [];

    /// <summary>One on each grey point.</summary>
    public Rect[] lighPoints = [];
    public required Rect nextTipPoint;

    /// <summary>Seconds of game time from one blink to the next.</summary>
    public float twinkleDuration = 0.2f;

    private Timer timer;
    private int maxValue;
    private int currentValue;
    private int nextValue;
    private bool isHidden = true;

    /// <summary>More than there are points is ignored, here and below.</summary>
    public int MaxValue
    {
        get => maxValue;
        set
        {
            if (maxValue == value) return;
            maxValue = value;
            Show(grayBgPoints, value);
        }
    }

    public int CurrentValue
    {
        get => currentValue;
        set
        {
            if (currentValue == value) return;
            currentValue = value;
            if (value < 0) return;
            if (currentValue == nextValue) nextTipPoint.Owner.Active = false;
            Show(lighPoints, value);
        }
    }

    public int NextValue
    {
        get => nextValue;
        set
        {
            if (nextValue == value) return;
            nextValue = value;
            PlaceTip();
        }
    }

    protected override void OnCreate()
    {
        timer = new Timer(twinkleDuration);
        Show(lighPoints, 0);
        Show(grayBgPoints, 0);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        var tip = nextTipPoint.Owner;
        if (currentValue == nextValue)
        {
            tip.Active = false;
            return;
        }

        timer.Update();
        if (!timer.IsEnd) return;
        timer.Reset();
        isHidden = !isHidden;
        tip.Active = !isHidden && nextValue > 0;
    }

    private static void Show(Rect[] points, int count)
    {
        if (count > points.Length) return;
        for (var i = 0; i < points.Length; i++) points[i].Owner.Active = i < count;
    }

    /// <summary>Puts the tip where the lit point of the next value would be, with its size.</summary>
    private void PlaceTip()
    {
        if (nextValue > grayBgPoints.Length) return;
        var isShown = nextValue != currentValue && nextValue > 0;
        if (isShown)
        {
            nextTipPoint.Owner.SetParent(grayBgPoints[nextValue - 1].Owner, keepWorldPose: false);
            nextTipPoint.Owner.Index = 0;
            var lit = lighPoints[nextValue - 1];
            (nextTipPoint.OffsetMin, nextTipPoint.OffsetMax) = (lit.OffsetMin, lit.OffsetMax);
        }

        nextTipPoint.Owner.Active = isShown;
    }
}

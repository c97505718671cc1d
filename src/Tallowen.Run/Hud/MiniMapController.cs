namespace Tallowen.Run.Hud;

/// <summary>Shows how far it is to the next marked place of an episode.</summary>
public sealed class MiniMapController : BindableComponent
{
    public const string SourceName = "MiniMapViewModel";

    /// <summary>Seconds in which the marker runs back once a place is reached.</summary>
    public float moveToStartDuration = 1;
    public bool isEndlessLevel;

    /// <summary>Seconds for each metre that the number counts down by itself.</summary>
    public float slerpTime = 0.1f;

    /// <summary>Seconds that the place is announced, once so many metres are left.</summary>
    public float hintDuration = 2.5f;
    public float hintPoint = 60;

    private readonly List<HintPoint> hintPoints = [];
    private HintPoint? currentHintPoint;
    private float totalDistance;
    private bool moveToStart;
    private bool enableSlerp;
    private bool nearGoalZoneLocked;
    private Timer moveTimer;
    private Timer slerpTimer;
    private Timer hintTimer;
    private float ratio;
    private int distanceRemain;
    private string currentIcon = "";
    private string nextIcon = "";
    private bool enableHintView;
    private bool nearGoalZone;

    public static MiniMapController? Instance => Scene.Find<MiniMapController>();

    /// <summary>Share of the way to the next place.</summary>
    public float Ratio
    {
        get => ratio;
        private set => SetProperty(ref ratio, value);
    }

    /// <summary>Metres; it never grows on the way, but counts down until it is true again.</summary>
    public int DistanceRemain
    {
        get => distanceRemain;
        private set
        {
            if (distanceRemain != 0 && distanceRemain < value)
            {
                enableSlerp = true;
                return;
            }

            if (!SetProperty(ref distanceRemain, value)) return;
            enableSlerp = false;
            Ratio = totalDistance == 0 ? 1 : Maths.Clamp01(1 - (value / totalDistance));
            if (value < hintPoint && !nearGoalZoneLocked) NearGoalZone = nearGoalZoneLocked = true;
        }
    }

    public string CurrentIcon
    {
        get => currentIcon;
        private set => SetProperty(ref currentIcon, value);
    }

    public string NextIcon
    {
        get => nextIcon;
        private set => SetProperty(ref nextIcon, value);
    }

    public bool EnableHintView
    {
        get => enableHintView;
        private set => SetProperty(ref enableHintView, value);
    }

    public bool NearGoalZone
    {
        get => nearGoalZone;
        private set => SetProperty(ref nearGoalZone, value);
    }

    public void AddHintPoint(HintPoint? point)
    {
        if (point is not null) hintPoints.Add(point);
    }

    /// <summary>Measures the way once the runner stands at its beginning.</summary>
    public void InitHintPointsDistance()
    {
        if (isEndlessLevel) return;
        foreach (var point in hintPoints) point.InitDistance();
        hintPoints.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }

    protected override void OnCreate()
    {
        (moveTimer, slerpTimer, hintTimer) = (new(moveToStartDuration), new(slerpTime), new(hintDuration));
        EnableHintView = !isEndlessLevel;
        BindingManager.Instance.AddSource(this, SourceName);
    }

    protected override void OnStart()
    {
        if (LevelStateMachine.GetInstance() is not { } level) return;
        if (level.enableGameIntro) level.GameStarted += InitHintPointsDistance;
        else level.GameInitialized += InitHintPointsDistance;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (NearGoalZone && HasEnded(ref hintTimer)) NearGoalZone = false;
        if (!EnableHintView) return;
        if (enableSlerp && distanceRemain > 0 && HasEnded(ref slerpTimer))
        {
            distanceRemain--;
            NotifyPropertyChanged(nameof(DistanceRemain));
        }

        if (moveToStart)
        {
            moveToStart = !HasEnded(ref moveTimer);
            var share = moveToStart ? moveTimer.NormalizedTime : 1;
            Ratio = 1 - (share * share * share);
            return;
        }

        if ((currentHintPoint ?? TakeNext()) is not { } point) return;
        var remaining = point.Remaining;
        DistanceRemain = Math.Max(0, (int)MathF.Round(remaining));
        if (remaining > 0.5f) return;
        hintPoints.Remove(point);
        currentHintPoint = null;
        moveToStart = TakeNext() is not null;
    }

    private static bool HasEnded(ref Timer timer)
    {
        timer.Update();
        if (!timer.IsEnd) return false;
        timer.Reset();
        return true;
    }

    private HintPoint? TakeNext()
    {
        if (hintPoints is not [{ init: true } next, ..]) return null;
        (currentHintPoint, totalDistance, distanceRemain) = (next, next.Distance, 0);
        CurrentIcon = next.Icon;
        NextIcon = hintPoints.Count > 1 ? hintPoints[1].Icon : "";
        return next;
    }
}

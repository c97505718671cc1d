namespace Tallowen.Run.Combat.Enemies;

/// <summary>Floats over an enemy once he has been hit: what is left of him, as a number and a bar.</summary>
public sealed class EnemyInfoItem : Component
{
    /// <summary>Grows and shrinks when his owner asks for it.</summary>
    public required SceneObject root;

    /// <summary>Size over the share of the time.</summary>
    public Curve scaleCurve = new(new(0, 1, 4, 4), new(0.35f, 1.35f), new(1, 1));
    public float scaleDuration = 0.3f;

    /// <summary>Seconds for which a hit shows it.</summary>
    public float shownTime = 1.2f;
    public WorldText? number;
    public SlicedMesh? fillImage;

    private const int MostShown = 9999;

    // Written often during a run, which must not cost memory.
    private static readonly string[] Numbers = [.. Enumerable.Range(0, 1000).Select(static value => value.ToString())];

    private bool scaled;
    private Timer scaleTimer;
    private float left;

    /// <summary>Below 1 and beyond what fits it shows no number.</summary>
    public int HP
    {
        set
        {
            if (number is not null) number.text = value is < 1 or > MostShown ? "" : value < Numbers.Length ? Numbers[value] : value.ToString();
        }
    }

    /// <summary>0 to 1.</summary>
    public float FillAmount
    {
        set
        {
            if (fillImage is not null) fillImage.FillAmount = value;
        }
    }

    /// <summary>Behind the runner numbers would fill the picture.</summary>
    public static bool IsPassed(SceneObject place) => PlayerController.Instance is { } runner && place.WorldPosition.Z < runner.Owner.WorldPosition.Z + 0.4f;

    public void StartScaleAnimation()
    {
        scaled = true;
        scaleTimer.Reset();
    }

    public void Reset()
    {
        scaled = false;
        root.Scale = Vector3.One;
    }

    /// <summary>How its owner tells it of a change; nobody who is beaten has one.</summary>
    public void Show(float hp, float total, bool show)
    {
        if (hp > 0)
        {
            HP = (int)MathF.Round(hp);
            FillAmount = Maths.Clamp01(hp / total);
        }

        Owner.Active = hp > 0 && show;
        left = shownTime;
    }

    protected override void OnCreate() => scaleTimer = new(scaleDuration);

    protected override void OnUpdate(in FrameTime time)
    {
        left -= time.Delta;
        if (left <= 0 || IsPassed(Owner)) Owner.Active = false;
        if (!scaled) return;
        scaleTimer.Update();
        scaled = !scaleTimer.IsEnd;
        root.Scale = new(scaled ? scaleCurve.At(scaleTimer.NormalizedTime) : 1);
    }
}

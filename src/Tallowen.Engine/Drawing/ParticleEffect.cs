namespace Tallowen.Engine.Drawing;

/// <summary>A shower of small pictures. Headless it only keeps the time until the last one is gone.</summary>
public sealed class ParticleEffect : Renderer
{
    /// <summary>Seconds in which particles appear.</summary>
    public float duration = 1;
    public bool loop;
    public bool playOnActivate = true;

    /// <summary>Runs on while the game stands still.</summary>
    public bool useRealTime;

    /// <summary>Particles a second.</summary>
    public float rate;

    /// <summary>Particles at the very start, and at the start of each loop.</summary>
    public int burst;
    public int most = 64;

    /// <summary>Shortest and longest life of a particle in seconds.</summary>
    public Vector2 life = new(0.5f, 0.8f);

    /// <summary>Slowest and fastest start in metres a second.</summary>
    public Vector2 speed = new(1, 2);

    /// <summary>Half the angle, in degrees around the object's up, into which they fly; 180 is everywhere.</summary>
    public float spread = 180;

    /// <summary>They appear within this many metres.</summary>
    public Vector3 reach;

    /// <summary>Smallest and largest width in metres.</summary>
    public Vector2 size = new(0.1f, 0.3f);

    /// <summary>Width at the end of the life, as a share of the first.</summary>
    public float endSize = 1;

    /// <summary>Pull in metres a second squared, up is positive.</summary>
    public Vector3 pull;

    /// <summary>Share of the speed lost in a second.</summary>
    public float drag;

    /// <summary>Turns in degrees a second, either way.</summary>
    public float spin;
    public Color startColor = Color.White;
    public Color endColor = Color.Clear;

    /// <summary>The picture of each particle; null is a soft dot.</summary>
    public Sprite? sprite;

    /// <summary>Adds light instead of covering.</summary>
    public bool adds;

    /// <summary>Metres before the lens within which none is seen; they fade on the way there.</summary>
    public float clearance;

    /// <summary>They stay behind when the object moves on.</summary>
    public bool inWorld = true;

    private readonly List<ParticleEffect> below = new(4);

    /// <summary>Emits, or has particles left.</summary>
    public bool IsPlaying => IsEmitting || Time < EndTime;

    public bool IsEmitting { get; private set; }

    /// <summary>Seconds since the start.</summary>
    public float Time { get; private set; }

    /// <summary>Grows with each start and each clearing, so that the renderer forgets the particles of before.</summary>
    public int Version { get; private set; }

    public override Bounds Bounds => Drawing.Bounds.Around(Owner.WorldPosition, reach.Length() + (speed.Y * life.Y) + size.Y);

    private float EndTime { get; set; }

    /// <summary>Starts this effect and all below it anew.</summary>
    public void Play()
    {
        foreach (var effect in Family()) effect.Begin();
    }

    /// <summary>No new particles; those in the air live on.</summary>
    public void Stop()
    {
        foreach (var effect in Family()) effect.End();
    }

    /// <summary>Removes all particles at once.</summary>
    public void Clear()
    {
        foreach (var effect in Family())
        {
            effect.Version++;
            effect.EndTime = effect.IsEmitting ? effect.EndTime : effect.Time;
        }
    }

    /// <summary>Advances by hand, also while it is switched off.</summary>
    public void Step(float seconds)
    {
        Time += seconds;
        if (IsEmitting && !loop && Time >= duration) End();
    }

    internal override void OnAnimate(in FrameTime time)
    {
        if (IsPlaying) Step(useRealTime ? time.RealDelta : time.Delta);
    }

    protected override void OnActivate()
    {
        if (playOnActivate) Begin();
    }

    protected override void OnDeactivate()
    {
        IsEmitting = false;
        EndTime = Time;
        Version++;
    }

    private void Begin()
    {
        (Time, EndTime, IsEmitting) = (0, duration + life.Y, true);
        Version++;
    }

    private void End()
    {
        if (!IsEmitting) return;
        IsEmitting = false;
        EndTime = MathF.Min(Time, loop ? Time : duration) + life.Y;
    }

    private List<ParticleEffect> Family()
    {
        below.Clear();
        Owner.GetAllBelow(below, activeOnly: false);
        return below;
    }
}

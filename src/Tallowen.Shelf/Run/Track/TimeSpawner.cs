namespace Tallowen.Run.Track;

/// <summary>Makes a thing again and again.</summary>
public sealed class TimeSpawner : Component
{
    public required Template template;
    public SceneObject? parentNode;

    /// <summary>Seconds that count as waited when the scene begins.</summary>
    public float startTime;
    public float interval = 1;

    private float timer;

    protected override void OnStart() => timer = startTime;

    protected override void OnUpdate(in FrameTime time)
    {
        timer += time.Delta;
        if (timer < interval) return;
        timer %= interval;
        var made = template.Make();
        made.WorldPosition = Owner.WorldPosition;
        if (parentNode is not null) made.SetParent(parentNode, keepWorldPose: true);
    }
}

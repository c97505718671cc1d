namespace Tallowen.Run.Skills.Looks;

/// <summary>Rings that set out one after the other, grow and fade: a note that bends windows.</summary>
public sealed class SpreadingRings : Component
{
    public required SceneObject[] rings;

    /// <summary>Seconds from the first size to the last.</summary>
    public float seconds = 1;

    /// <summary>Metres across, from the first to the last.</summary>
    public Vector2 size = new(1, 10);

    /// <summary>How far it moves ahead meanwhile.</summary>
    public float way = 4;

    /// <summary>Stands upright instead of lying on the road.</summary>
    public bool isUpright;

    private Renderer[] renderers = [];
    private Vector3[] starts = [];
    private float time;

    protected override void OnCreate()
    {
        starts = [.. rings.Select(static ring => ring.Position)];
        renderers = [.. rings.Select(static ring => ring.Get<Renderer>()!)];
    }

    protected override void OnActivate() => time = 0;

    protected override void OnUpdate(in FrameTime frame)
    {
        time += frame.Delta;
        for (var i = 0; i < rings.Length; i++)
        {
            var age = (time / seconds) - ((float)i / rings.Length);
            rings[i].Active = age >= 0;
            if (age < 0) continue;
            var share = age % 1;
            var wide = float.Lerp(size.X, size.Y, share);
            rings[i].Scale = isUpright ? new(wide) : new(wide, 1, wide);
            rings[i].Position = starts[i] + new Vector3(0, 0, way * share);
            renderers[i].tint = Color.White with { A = MathF.Min(0.98f, MathF.Min(share * 8, (1 - share) * 2.2f)) };
        }
    }
}

namespace Tallowen.Run.Skills.Looks;

/// <summary>Umbrellas come down all over the road ahead, as long as the skill works.</summary>
public sealed class UmbrellaRain : Component
{
    private const float Lane = 2.5f;

    /// <summary>Each with a circle below it that shows where it lands.</summary>
    public required SceneObject[] umbrellas;
    public required SceneObject[] spots;

    /// <summary>Umbrellas a second.</summary>
    public float rate = 10;

    public float height = 7.5f;
    public float fallTime = 0.6f;

    /// <summary>Nearest and farthest place ahead of the runner.</summary>
    public Vector2 reach = new(5, 13);

    private float[] ages = [];
    private float next;
    private int lane;

    /// <summary>No more set out; those in the air still land.</summary>
    public bool IsOver { get; set; }

    protected override void OnCreate() => ages = new float[umbrellas.Length];

    protected override void OnActivate()
    {
        (next, IsOver) = (0, false);
        for (var i = 0; i < umbrellas.Length; i++) Hide(i);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        next -= time.Delta;
        for (var i = 0; i < umbrellas.Length; i++)
        {
            if (!umbrellas[i].Active)
            {
                if (next > 0 || IsOver) continue;
                next += 1 / rate;
                SendDown(i);
            }

            Fall(i, time.Delta);
        }

        if (next < 0) next = 0;
    }

    private void SendDown(int i)
    {
        lane = (lane + Rng.Looks.Next(1, 3)) % 3;
        var place = new Vector3(
            ((lane - 1) * Lane) + Rng.Looks.Between(-0.7f, 0.7f), 0,
            Owner.WorldPosition.Z + Rng.Looks.Between(reach.X, reach.Y) + (12 * fallTime * 0.6f));
        ages[i] = 0;
        (umbrellas[i].Active, spots[i].Active) = (true, true);
        spots[i].WorldPosition = place + new Vector3(0, 0.06f + (0.012f * i), 0);
    }

    private void Fall(int i, float seconds)
    {
        ages[i] += seconds;
        var share = ages[i] / fallTime;
        var place = spots[i].WorldPosition with { Y = 0 };
        umbrellas[i].WorldPosition = place + new Vector3(0, 0.5f + (height * (1 - (share * share))), 0);
        if (share < 1) return;
        ParticlePool.Instance?.CreateFx(GameEffects.SkillSplash, place + new Vector3(0, 0.6f, 0), Quaternion.Identity);
        Hide(i);
    }

    private void Hide(int i) => (umbrellas[i].Active, spots[i].Active) = (false, false);
}

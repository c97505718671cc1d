namespace Tallowen.Run.Bow;

/// <summary>The crates that he shoots over: they come up before him, and burst when he runs on.</summary>
public sealed class BowCover : Component
{
    public required SceneObject crates;

    private const float Below = -1.6f, RiseSeconds = 0.35f;

    private static readonly float[] Breaks = [-2.6f, 0, 2.6f];

    private float height;
    private float risen = 1;

    public void Rise()
    {
        risen = 0;
        Place();
        crates.Active = true;
    }

    public void Burst()
    {
        crates.Active = false;
        foreach (var x in Breaks) ParticlePool.Instance?.CreateFx(GameEffects.CrateBreak, crates.WorldPosition + new Vector3(x, 0.7f, 0), Quaternion.Identity);
        GameAudioManager.GetInstance()?.PlayMultipleAudio(nameof(AudioName.BrakePot), this);
    }

    protected override void OnCreate() => height = crates.Position.Y;

    protected override void OnUpdate(in FrameTime time)
    {
        if (risen >= 1) return;
        risen = MathF.Min(1, risen + (time.Delta / RiseSeconds));
        Place();
    }

    private void Place() => crates.Position = crates.Position with { Y = height + (Below * (1 - risen) * (1 - risen)) };
}

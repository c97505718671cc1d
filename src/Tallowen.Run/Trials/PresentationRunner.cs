using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>Runs straight on and raises dust, so that there is something to look at.</summary>
public sealed class PresentationRunner : Component, IRunner, IPoseSource
{
    private const float Speed = 9;
    private const float StepSeconds = 0.26f;

    private SlicedMesh? health;
    private float step;

    public void Write(Pose pose) => pose.Mix(Moves.Run, (float)Clock.Time);

    protected override void OnStart()
    {
        health = Owner.Find("Health")!.Get<SlicedMesh>();
        Owner.Find("Back")!.Get<SlicedMesh>()!.FillAmount = 1;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        Owner.Position += new Vector3(0, 0, Speed * time.Delta);
        health!.FillAmount = 0.5f + (0.5f * MathF.Cos((float)time.Time));
        step += time.Delta;
        if (step < StepSeconds) return;
        step -= StepSeconds;
        ParticlePool.Instance?.CreateFx(GameEffects.StepDust, Owner.Position, Quaternion.Identity);
    }
}

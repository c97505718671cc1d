/*
 * Each late frame puts a pulsing sign over a lane beside the road's middle, on the other side from
 * its owner, and hides it once he is dead.
 */
namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Stands over the lane that a wide enemy leaves free, and is heard when he comes.</summary>
public sealed class Whistle : Component
{
    public required SceneObject sign;

    private const float Height = 2.4f, Ahead = -2, BeatsPerSecond = 3;

    private IEnemy enemy = null!;

    protected override void OnCreate() => enemy = Owner.Get<IEnemy>()!;

    protected override void OnActivate() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Whistle);

    protected override void OnLateUpdate(in FrameTime time)
    {
        // An owner at exactly X = 0 sends it to the positive side.
        var free = Owner.WorldPosition.X > 0 ? -Landscape.Lane : Landscape.Lane;
        sign.Active = !enemy.IsDead;
        sign.WorldPosition = new(free, Height, Owner.WorldPosition.Z + Ahead);
        // Swings between 0.88 and 1.12 three times a second.
        sign.Scale = new(1 + (0.12f * MathF.Sin((float)time.Time * BeatsPerSecond * MathF.Tau)));
    }
}

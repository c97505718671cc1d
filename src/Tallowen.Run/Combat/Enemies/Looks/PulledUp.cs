namespace Tallowen.Run.Combat.Enemies.Looks;

/// <summary>Pulls a hanging figure out of the picture when the runner passes below, or it would fill the player's view.</summary>
public sealed class PulledUp : Component
{
    public required SceneObject figure;

    /// <summary>Metres before the runner at which it begins, and its way up.</summary>
    public float from = 2.6f;
    public float height = 4.5f;

    private IEnemy enemy = null!;

    protected override void OnCreate() => enemy = Owner.Get<IEnemy>()!;

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (enemy.IsDead || PlayerController.Instance is not { } runner) return;
        var share = Maths.Clamp01((from - (Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z)) / from);
        figure.Position = new(0, height * share * share, 0);
    }
}

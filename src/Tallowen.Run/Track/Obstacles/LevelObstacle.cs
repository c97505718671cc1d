namespace Tallowen.Run.Track.Obstacles;

/// <summary>A thing of one scene that smashes for good when it strikes or is struck.</summary>
public sealed class LevelObstacle : Component
{
    public Template? wreckTemplate;

    [Message]
    public void Damage(DamageArgs args) => Smash();

    protected override void OnCreate()
    {
        if (Owner.GetBelow<DamageZone>() is { } zone) zone.DamageEvent += _ => Smash();
    }

    private void Smash()
    {
        if (Owner.IsDestroyed) return;
        WreckController.Create(wreckTemplate, Owner);
        Owner.Destroy();
    }
}

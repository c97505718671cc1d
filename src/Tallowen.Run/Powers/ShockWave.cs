namespace Tallowen.Run.Powers;

/// <summary>Runs up the road before the runner and clears all lanes.</summary>
public sealed class ShockWave : Component
{
    public static readonly Template Template = new("Effects/ShockWave", static () => new SceneObject("ShockWave")
    {
        Layer = Layers.Player,
        Components =
        [
            new ShockWave(), new Body(), new Collider { shape = Volume.Box(8, 3, 2), center = new(0, 1, 0), isTrigger = true }, new OwnBlow { strength = 4 },
            new AttackBox { targetTags = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block], damage = new() { attackType = GenericAttackType.PlayerSkill } },
        ],
        Children = [EffectLooks.Wave()],
    });

    /// <summary>Metres a second, and seconds on the way.</summary>
    public float speed = 36;
    public float duration = 0.9f;

    private float timer;

    protected override void OnUpdate(in FrameTime time)
    {
        Owner.WorldPosition += new Vector3(0, 0, speed * time.Delta);
        if ((timer += time.Delta) > duration) Owner.Destroy();
    }
}

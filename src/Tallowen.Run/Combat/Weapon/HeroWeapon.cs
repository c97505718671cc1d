namespace Tallowen.Run.Combat.Weapon;

/// <summary>Builds what belongs to the automatic weapon: its eyes, its two muzzles, its shots in store and the mark on its target.</summary>
public static class HeroWeapon
{
    private static readonly Vector3 Hand = new(0.35f, 1, 0.6f);

    /// <summary>To be hung below the runner who carries the weapon.</summary>
    public static SceneObject Build(AttackController weapon)
    {
        const float reach = 26;
        var sight = new SensorController { targetTags = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block] };
        SceneObject left = new("Left") { Position = Hand with { X = -Hand.X } }, right = new("Right") { Position = Hand };
        var mark = new SpriteRenderer { sprite = Sprite.Named(FightPictures.Aim.Name), facesCamera = true, sorting = 2, Enabled = false };
        (weapon.freeNode, weapon.targetSensor, weapon.shootPoints, weapon.bowShootPoint) = (new("Shots"), sight, [left, right], new("Bow") { Position = new(0, 1.1f, 0.6f) });
        return new SceneObject("Weapon")
        {
            Layer = Layers.Player,
            Children =
            [
                left, right, weapon.bowShootPoint,
                new SceneObject("Sight")
                {
                    Layer = Layers.Player,
                    Components = [new Collider { shape = Volume.Box(8, 5, reach), center = new(0, 2, reach / 2), isTrigger = true }, sight, new SensorEnterHandler(), new SensorExitHandler()],
                },
                weapon.freeNode,
                new SceneObject("Aim") { Layer = Layers.Player, Components = [mark, new AimMark { weapon = weapon, shown = mark }] },
            ],
        };
    }
}

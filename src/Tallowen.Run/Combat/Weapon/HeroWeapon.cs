/*
 * Makes the scene objects and sensors with which the runner aims, and writes them into the
 * components that use them. Build fills an AttackController and returns the tree to be hung;
 * BuildAims does the same for AvailableTargets and CounterController. Build has to run before the
 * weapon's OnCreate, which subscribes to targetSensor and makes its store of shots at freeNode.
 */
namespace Tallowen.Run.Combat.Weapon;

/// <summary>Builds what belongs to the automatic weapon: its eyes, its two muzzles, its shots in store and the mark on its target.</summary>
public static class HeroWeapon
{
    /// <summary>
    /// The right muzzle; the left is its mirror image at X = -0.35.
    /// </summary>
    private static readonly Vector3 Hand = new(0.35f, 1, 0.6f);

    /// <summary>To be hung below the runner who carries the weapon.</summary>
    public static SceneObject Build(AttackController weapon)
    {
        // The box is centred at half its reach, 13, so it spans 0 to 26 metres ahead. That is more
        // than the weapon's default maxDetectDistance, so enemies are listed before they can be
        // seen.
        const float reach = 26;
        var sight = HeroRunner.Sensor("Sight", Volume.Box(8, 5, reach), new(0, 2, reach / 2), Tags.Enemy, Tags.FlyingEnemy, Tags.Block);
        // Left must stay first in shootPoints: the weapon takes index 0 for the left hand and 1
        // for the right.
        SceneObject left = new("Left") { Position = Hand with { X = -Hand.X } }, right = new("Right") { Position = Hand };
        // Starts hidden; AimMark, which gets this same renderer, shows it once there is a target
        // far enough ahead.
        var mark = new SpriteRenderer { sprite = Sprite.Named(FightPictures.Aim.Name), facesCamera = true, sorting = 2, Enabled = false };
        (weapon.freeNode, weapon.targetSensor, weapon.shootPoints, weapon.bowShootPoint) = (
            new("Shots"), sight.Get<SensorController>(), [left, right], new("Bow") { Position = new(0, 1.1f, 0.6f) });
        return new SceneObject("Weapon")
        {
            Layer = Layers.Player,
            Children =
            [
                left, right, weapon.bowShootPoint,
                sight,
                weapon.freeNode,
                new SceneObject("Aim") { Layer = Layers.Player, Components = [mark, new AimMark { weapon = weapon, shown = mark }] },
            ],
        };
    }

    /// <summary>The eyes with which he finds whom to strike, whom to leap at and whom to answer.</summary>
    public static SceneObject BuildAims(AvailableTargets strikes, CounterController counters)
    {
        // Centred at 5 with a length of 9, it reaches from 0.5 to 9.5 metres ahead; by the same
        // sum the one for the air ends at 11.5 and the tutorial's at 17.
        var ground = HeroRunner.Sensor("Ground", Volume.Box(8, 3, 9), new(0, 1, 5), Tags.Enemy);
        var air = HeroRunner.Sensor("Air", Volume.Box(8, 4, 11), new(0, 3.2f, 6), Tags.FlyingEnemy);
        var tutorial = HeroRunner.Sensor("Tutorial", Volume.Box(8, 5, 16), new(0, 2, 9), Tags.Enemy, Tags.FlyingEnemy);
        // Much narrower and shorter than the others: only an enemy within 1.5 metres right before
        // him counts.
        var counter = HeroRunner.Sensor("Counter", Volume.Box(1.2f, 2, 1.5f), new(0, 1, 0.75f), Tags.Enemy);
        counter.Add(new SensorStayHandler());
        strikes.attackSensor = ground.Get<SensorController>();
        strikes.airAttackSensor = air.Get<SensorController>();
        strikes.tutorialModeSliceTargetSensor = tutorial.Get<SensorController>();
        counters.counterTargetSensor = counter.Get<SensorController>();
        counters.furyArgs = new() { damagePoint = 999, attackType = GenericAttackType.PlayerSkill };
        counters.flyingCounterArgs = new()
        {
            targetPosition = new(0, 1.6f, -4.1f), targetRotation = new(5, 0, 0), disableHorizontalAlign = true, duration = 0.35f,
        };
        return new SceneObject("Aims") { Layer = Layers.Player, Children = [ground, air, tutorial, counter] };
    }
}

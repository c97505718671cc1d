/*
 * Fires the bullets of skills that have a bulletPrefab, when the messages Shoot or
 * ShootSingleBullet arrive. The attack pattern of currentConfig decides where a shot starts and
 * what it aims at. Unlike weapon shots, these are made anew from the template and do not pass
 * through the BulletQueue.
 */
using static Tallowen.Run.Skills.TargetLockSkill.AttackPattern;

namespace Tallowen.Menus.Preview;

// Skills that shoot: the movement of the hero says when.
public sealed partial class SkillPreviewController
{
    /// <summary>One shot for each extra.</summary>
    [Message]
    public void Shoot()
    {
        if (currentConfig is not { bulletPrefab: not null } config) return;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.PassivenSkill);
        // Patterns for a single target are left to ShootSingleBullet.
        if (config.attackPattern is not (MultipleTarget or MultipleTargetTop or MultipleTargetLocked)) return;
        // A volley still running is stopped, so two never overlap.
        StopRoutines();
        StartRoutine(Volley(config));
    }

    /// <summary>A shot for one of them, drawn by chance or the last.</summary>
    [Message]
    public void ShootSingleBullet()
    {
        if (currentConfig is not { bulletPrefab: { } template } config) return;
        // The choice is kept in the config, so that UpdateSkill later fells the same extra the
        // shot was sent to.
        var target = config.target = config.attackPattern == ForwardSingleTarget ? enemyPoint[^1] : enemyPoint[Rng.Looks.Next(enemyPoint.Length)];
        var place = target.Owner.WorldPosition;
        var above = new Vector3(0, config.bulletShootHeight, 0);
        switch (config.attackPattern)
        {
            // Falls from bulletShootHeight above the extra, while the forward shot starts at that
            // height above the hero.
            case DownSingleTarget: Send(template, place + above, -Vector3.UnitY, down: true).SetVirtualTarget(place); break;
            case ForwardSingleTarget: Send(template, modelPoint.WorldPosition + above, Vector3.UnitZ, down: false).SetVirtualTarget(place); break;
            case Locked: Send(template, place, Vector3.UnitZ, down: false).touchGround = true; break;
        }
    }

    private IEnumerator<Wait> Volley(SkillPreviewConfig config)
    {
        yield return Wait.Frame;
        foreach (var enemy in enemyPoint)
        {
            var place = enemy.Owner.WorldPosition;
            if (config.attackPattern == MultipleTargetLocked)
            {
                Send(config.bulletPrefab!, place, Vector3.UnitZ, down: false).touchGround = true;
            }
            else
            {
                var from = config.attackPattern == MultipleTargetTop ? place : modelPoint.WorldPosition;
                Send(config.bulletPrefab!, from + new Vector3(0, config.bulletShootHeight, 0), enemy.Owner.Forward, down: true).SetVirtualTarget(place);
            }

            // With 0.15 seconds between them, three extras are shot at after about 0, 0.15 and 0.3
            // seconds.
            yield return Wait.Seconds(bulletDelayTime);
        }
    }

    /// <summary>A shot that nobody takes back.</summary>
    private Bullet Send(Template template, Vector3 from, Vector3 way, bool down)
    {
        // Made asleep and moved before it wakes, so it does not show at the template's place. It
        // gets null as its container, so it is not handed to RecycleBullet.
        var shot = template.Make(active: false);
        shot.WorldPosition = from;
        shot.Active = true;
        var bullet = shot.Get<Bullet>()!;
        bullet.InitBullet(template, currentConfig!.initVelocity, null, default, way, down);
        return bullet;
    }
}

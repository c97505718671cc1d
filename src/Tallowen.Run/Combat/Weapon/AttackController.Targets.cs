/*
 * Holds the enemies in range and picks from them whom the weapon shoots at. TargetEnter and
 * TargetExit fill and empty validTargetList as the sensor reports. OnUpdate calls
 * CheckHasValidTarget first, which drops stale entries and sets inEyeSight, and only then
 * GetClosestTarget, which relies on those flags. GetClosestTargets serves the letters and the
 * multiple patterns of GetValidTargets from the same flags, so it sees what the last check saw. An
 * empty BulletIndicator stands for nobody throughout.
 */
using System.Runtime.InteropServices;

namespace Tallowen.Run.Combat.Weapon;

/// <content>Whom he sees, and whom of them he shoots at.</content>
public sealed partial class AttackController
{
    /// <summary>What ends his sight.</summary>
    public int eyeSightBlockLayer = Layers.Mask(Layers.Default, Layers.Environment);
    /// <summary>
    /// Limits both the cast for walls and the sight itself. The sensor box from HeroWeapon is 26
    /// metres long, so somebody between 20 and 26 is already listed but not yet in sight.
    /// </summary>
    public float maxDetectDistance = 20;

    /// <summary>The ends of the upright capsule with which he looks ahead, from the height of his muzzles.</summary>
    public Vector3[] points = [new(0, -0.1f, 0), new(0, 0.3f, 0)];
    public float radius = 0.2f;

    private static readonly Log Log = new(typeof(AttackController));

    private readonly List<BulletIndicator> validTargetList = new(32);
    private BulletIndicator aimedAt;

    /// <summary>Fills in whom a skill may aim at; empty places are lanes without anybody.</summary>
    public void GetValidTargets(List<BulletIndicator>? targetList, TargetLockSkill.AttackPattern pattern)
    {
        if (targetList is null)
        {
            Log.Error("Container equals null");
            return;
        }

        // These patterns get either three places, one a lane, or nothing; any other pattern gets
        // one entry drawn by chance.
        if (pattern is TargetLockSkill.AttackPattern.MultipleTarget or TargetLockSkill.AttackPattern.MultipleTargetTop
            or TargetLockSkill.AttackPattern.MultipleTargetLocked)
        {
            GetClosestTargets(targetList);
            return;
        }

        // The list isn't emptied beforehand, so entries that the caller left in it would take part
        // in the draw; pass it empty.
        GetSingleTargetList(targetList);
        if (targetList.Count == 0) return;
        var chosen = targetList[Rng.Run.Next(0, targetList.Count)];
        targetList.Clear();
        targetList.Add(chosen);
    }

    /// <summary>
    /// Needs an entry that holds somebody, since obj is null in an empty one; IsFarEnough tests
    /// Target before it asks.
    /// </summary>
    private static bool IsFlying(in BulletIndicator target) => target.obj!.Tag == Tags.FlyingEnemy;

    private void TargetEnter(Collider other)
    {
        if (other.Entity.Get<ISlicableTarget>() is { } target) validTargetList.Add(new BulletIndicator(other.Entity, target));
    }

    private void TargetExit(Collider other)
    {
        // Runs backwards so that a removal shifts only entries already looked at. Each entry of
        // that entity goes, even if several of its colliders had entered.
        for (var i = validTargetList.Count - 1; i >= 0; i--)
            if (validTargetList[i].obj == other.Entity) validTargetList.RemoveAt(i);
    }

    /// <summary>Marks who is in sight; a wall ends it, an enemy doesn't.</summary>
    private bool CheckHasValidTarget()
    {
        if (validTargetList.Count == 0) return false;
        var runner = owner.Owner.WorldPosition;
        // The middle of the capsule: with the default points it lies 0.1 above the muzzles, and
        // the capsule is 0.4 + 2 * 0.2 = 0.8 tall.
        var eye = runner with { Y = shootPoints[0].WorldPosition.Y } + ((points[0] + points[1]) / 2);
        var sight = maxDetectDistance;
        // Only a hit on something that isn't a target shortens the sight. With a wall at 9 metres,
        // an enemy 8 ahead is seen and one 12 ahead isn't; if the cast meets an enemy first, the
        // full distance stays.
        if (Physics.CapsuleCast(
            eye, Vector3.Distance(points[0], points[1]) + (2 * radius), radius, Owner.Forward, maxDetectDistance, eyeSightBlockLayer, out var hit)
            && hit.Collider.Entity.Get<ISlicableTarget>() is null) sight = hit.Distance;

        var seen = 0;
        for (var i = 0; i < validTargetList.Count; i++)
        {
            // By reference, because the entry is a struct and the flag must land in the list
            // itself. The reference must not be used after the list has changed, hence the
            // continue after RemoveAt.
            ref var one = ref CollectionsMarshal.AsSpan(validTargetList)[i];
            // -1 stands for one whose life has ended or who is out of the scene, so he is dropped
            // together with those whom the runner has passed.
            var ahead = one.Target is { } target && one.obj!.ActiveInScene ? target.CurrentPosition.Z - runner.Z : -1;
            if (ahead < 0)
            {
                // Steps back once, or the entry that moves into this place would be skipped.
                validTargetList.RemoveAt(i--);
                continue;
            }

            one.inEyeSight = ahead <= sight;
            if (one.inEyeSight) seen++;
        }

        // A boss is safe until his battle begins.
        return seen > 0 && !(seen == 1 && IBossBattle.Instance is { IsTargetInvalid: true } && validTargetList[0].Target is IBossBattleElement);
    }

    private BulletIndicator GetClosestTarget()
    {
        var runner = owner.Owner.WorldPosition;
        var spline = owner.locomotion.CurrentSpline;
        var next = SplinePathHelper.GetNextSpline(spline);
        // Nearness counts along the road only: of two on his way, 5 and 8 metres ahead, the one at
        // 5 wins. If nobody fits, the empty entry goes back and OnUpdate stops the shooting.
        var (closest, best) = (default(BulletIndicator), float.MaxValue);
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(validTargetList))
        {
            if (!one.inEyeSight || one.Target is not { IsValidTarget: true } target) continue;
            var away = target.CurrentPosition - runner;
            if (away.Z <= 0 || away.Z >= best || !IsOnWay(target, MathF.Abs(away.X))) continue;
            (closest, best) = (one, away.Z);
        }

        return closest;

        bool IsOnWay(ISlicableTarget target, float aside)
        {
            // Three shots cover the neighbouring lanes too, so the spline doesn't matter here,
            // only the distance to the side.
            if (enableMultipleBullet) return aside <= SpreadReach;

            // A rival changes his lane while he runs beside.
            if (target is ICounterZoneSupport) return aside < 0.5f;
            // The next spline counts as well, so that somebody just beyond a joint of the road can
            // be aimed at. One without a spline is never on his way.
            return target.Locomotion?.CurrentSpline is { } on && (on == spline || on == next);
        }
    }

    /// <summary>Adds one a lane, from left to right, or nothing.</summary>
    private void GetClosestTargets(List<BulletIndicator> list)
    {
        const float near = 0.001f;
        BulletIndicator left = default, center = default, right = default;
        var runner = owner.Owner.WorldPosition.Z;
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(validTargetList))
        {
            if (!one.inEyeSight || !IsFarEnough(one, runner)) continue;
            var x = one.Target!.CurrentPosition.X;
            if (MathUtility.Approximately(x, 0, near)) center = one;
            else if (MathUtility.Approximately(x, -Landscape.Lane, near)) left = one;
            else if (MathUtility.Approximately(x, Landscape.Lane, near)) right = one;
        }

        // Otherwise all three places are added, empty or not, so that the index tells the lane: a
        // lone enemy in the middle gives empty, him, empty.
        if (left.Target is null && center.Target is null && right.Target is null) return;
        list.Add(left);
        list.Add(center);
        list.Add(right);
    }

    private void GetSingleTargetList(List<BulletIndicator> list)
    {
        // Unlike the choice by lanes this doesn't ask for inEyeSight, so somebody behind a wall
        // can be drawn.
        var runner = owner.Owner.WorldPosition.Z;
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(validTargetList))
            if (IsFarEnough(one, runner)) list.Add(one);
    }

    /// <summary>
    /// The order matters: Target is tested first because IsFlying reads obj. At the default
    /// minDistance somebody exactly 12 metres ahead is refused and one at 12.5 is taken.
    /// </summary>
    private bool IsFarEnough(in BulletIndicator one, float runner) =>
        one.Target is { IsValidTarget: true } target && !IsFlying(one) && target.CurrentPosition.Z - runner > minDistance;

    /// <summary>Somebody in range, as shots remember him; empty once his life has ended.</summary>
    public record struct BulletIndicator
    {
        public readonly SceneObject? obj;
        public bool inEyeSight;

        private readonly Ref<ISlicableTarget> slicableTarget;

        public BulletIndicator(SceneObject obj, ISlicableTarget target) => (this.obj, slicableTarget) = (obj, new(target));

        public readonly ISlicableTarget? Target => slicableTarget.Value;
    }
}

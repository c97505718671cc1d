namespace Tallowen.Run.Testing;

/// <summary>
/// Plays a run by itself: it looks along the lanes, goes round what blocks, jumps and slides, slides into who winds up for a blow,
/// leaves marked lanes, uses the hero's skill on a crowd, and prefers lanes with coins.
/// </summary>
public sealed class LaneBot : IBot
{
    /// <summary>Metres that it looks ahead.</summary>
    private const float Sight = 26;

    /// <summary>Heights at which it looks: a fence is only seen low, a board only high, a cart at both.</summary>
    private const float Low = 0.45f;
    private const float High = 1.45f;

    /// <summary>Metres before the middle of a thing at which it jumps.</summary>
    private const float JumpAt = 4.6f;

    /// <summary>Onto what is longer than this, in metres, it jumps.</summary>
    private const float LongestJump = 6;

    /// <summary>Metres before a thing at which it slides.</summary>
    private const float SlideAt = 3.6f;

    /// <summary>Free metres that a step to another lane needs there.</summary>
    private const float StepRoom = 6;

    /// <summary>Metres that a lane is worth behind what can be jumped or slid under.</summary>
    private const float Passed = 8;

    /// <summary>Metres that a step and then a jump or slide need.</summary>
    private const float PassRoom = 9;

    /// <summary>Half the road beside him that has to be free too.</summary>
    private const float Beside = 1.2f;

    private static readonly int Dangers = Layers.Mask(Layers.Default, Layers.Enemy, Layers.Bullets);

    /// <summary>A blow is answered by a slide from here on; the last metres are for running on.</summary>
    private const float BlowAt = 7.5f;

    /// <summary>Marks that begin farther away don't count yet.</summary>
    private const float MarkAt = 16;

    /// <summary>Coins that it leaves for one thing that its task counts.</summary>
    private const int TaskWorth = 6;

    /// <summary>Metres beside a lane from which somebody who walks may still get in the way.</summary>
    private const float Strolling = 1.6f;

    /// <summary>Metres ahead that a skill reaches, and how many it should hit.</summary>
    private const float SkillReach = 13;
    private const int SkillWorth = 2;

    /// <summary>Whoever fights is shot at until he is so near.</summary>
    private const float FoeAt = 13;

    /// <summary>Metres before a place on its way at which it steps there.</summary>
    private const float StepAhead = 3;

    private readonly BowBot archer = new();
    private readonly List<CollectableItem> items = [];
    private readonly List<RoadMark> marks = [];
    private readonly List<AttackEnemy> foes = [];
    private readonly List<Crate> crates = [];
    private readonly float[] coins = new float[3];
    private readonly Collider[] beside = new Collider[1];
    private readonly List<IBossThreat> threats = [];
    private bool isFighting;

    /// <summary>The scene that his way leads through.</summary>
    private string? known;
    private BestWay? way;

    /// <summary>Height of the road where he last stood on it.</summary>
    private float ground;

    /// <summary>Has run every episode before, and takes the way on which it meets most of what the task counts.</summary>
    public bool KnowsRoads { get; init; }

    /// <summary>Its last key was for a gain and not against a danger.</summary>
    public bool IsForGain { get; private set; }

    public void Play(InputFrame next)
    {
        IsForGain = false;
        if (GameElementSplineMove.Instance is { IsHintShown: true })
        {
            if (Clock.Frame % 60 == 0) next.Press(Key.Enter);
            return;
        }

        if (FPSModeController.Instance is { EnableFpsMode: true })
        {
            archer.Play(next);
            return;
        }

        if (PlayerController.Instance is not { Hsm: not null, IsDead: false } runner) return;
        if (TutorialManager.Instance is { Wanted: not GameInput.VirtualButton.None and var wanted })
        {
            // As quick as somebody who reads first.
            if (Clock.Frame % 60 == 0) next.Press(KeyOf(wanted));
            return;
        }

        if (runner.locomotion.IsSwitching) return;
        if (runner.counterController is { IsRunning: true } counter)
        {
            // As quick as somebody who has to look first.
            if (Clock.Frame % 20 == 0) next.Press(AnswerTo(counter));
            return;
        }

        if (KnowsRoads && known != Scene.Name)
        {
            known = Scene.Name;
            way = LevelManager.RowOf(known) is { } level ? BestWay.Of(ChunkLibrary.Instance, known, level.TaskType) : null;
        }

        threats.Clear();
        isFighting = IBossBattle.Instance is { IsFighting: true };
        if (isFighting) Scene.FindAll(threats);
        if (runner.IsGrounded) ground = runner.Owner.WorldPosition.Y;
        var lane = LaneOf(runner.locomotion);
        var here = Look(runner, lane);
        var key = Fight(runner, lane, here);
        if (key == Key.None && here.Distance < (way is null ? here.IsFighter ? FoeAt : Sight : StepRoom + 2) && here.NeedsStep)
            key = Aside(runner, lane, here.Distance);
        var middle = here.Distance + (here.Depth > LongestJump ? 0 : here.Depth / 2);
        if (key == Key.None && runner.IsGrounded && middle < JumpAt && here is { IsLow: true, IsHigh: false }) key = Key.Up;
        if (key == Key.None && here.Distance < SlideAt && here is { IsLow: false, IsHigh: true }) key = Key.Down;
        if (isFighting && runner.IsGrounded && IsSweptNow(runner)) key = Key.Up;
        if (key == Key.None && here.Distance > StepRoom && runner.IsGrounded)
        {
            key = isFighting ? TowardsBoss(runner, lane) : way is not null ? AlongWay(runner, lane, way) : TowardsCoins(runner, lane, here.Distance);
            IsForGain = !isFighting && key != Key.None;
        }

        if (key == Key.None && IsSkillWorth(runner)) key = Key.E;

        // Who looks back sees left on his right.
        if (runner.revertInput && key is (Key.Left or Key.Right)) key = key == Key.Left ? Key.Right : Key.Left;

        // A key held down is one press.
        if (key != Key.None && !Input.IsDown(key)) next.Press(key);
    }

    /// <summary>Several stand before him, or somebody whom only a skill moves.</summary>
    private bool IsSkillWorth(PlayerController runner)
    {
        if (Clock.Frame % 15 != 0 || SkillManager.Instance?.CharacterSkill is not { } skill || !skill.SkillCanTake()) return false;
        foes.Clear();
        Scene.FindAll(foes);
        var reached = 0;
        foreach (var foe in foes)
        {
            var away = foe.Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z;
            if (!foe.IsDead && foe.attackType != AttackEnemy.AttackType.None && away is > 2 and < SkillReach)
                reached += foe.attackType == AttackEnemy.AttackType.Tank ? SkillWorth : 1;
        }

        return reached >= SkillWorth;
    }

    private static Key AnswerTo(CounterController counter) => KeyOf(counter.CurrentWantedUserInput);

    private static Key KeyOf(GameInput.VirtualButton button) => button switch
    {
        GameInput.VirtualButton.Left => Key.Left,
        GameInput.VirtualButton.Right => Key.Right,
        GameInput.VirtualButton.Up => Key.Up,
        GameInput.VirtualButton.Down => Key.Down,
        GameInput.VirtualButton.Skill => Key.E,
        _ => Key.Space,
    };

    /// <summary>Under a blow, or off the marked lane.</summary>
    private Key Fight(PlayerController runner, int lane, in Danger here)
    {
        marks.Clear();
        Scene.FindAll(marks);
        if (here.Foe is { IsPreparingAttack: true } && runner.IsGrounded) return here.Distance < BlowAt ? Key.Down : Key.None;
        return threats.Count == 0 && IsMarked(runner, lane) && here.Foe is null ? Aside(runner, lane, StepRoom + 1) : Key.None;
    }

    private bool IsMarked(PlayerController runner, int lane)
    {
        var at = runner.Owner.WorldPosition.Z;
        foreach (var mark in marks)
            if (mark is { IsOn: true, isDanger: true } && mark.Covers(lane * Landscape.Lane)
                && mark.Reach.Far > at && mark.Reach.Near < at + MarkAt) return true;
        return false;
    }

    private static int LaneOf(LaneLocomotion locomotion) =>
        locomotion.CurrentLane is not { } lane ? 0 : lane.leftSpline is null ? -1 : lane.rightSpline is null ? 1 : 0;

    /// <summary>A low jet is about to cross his legs.</summary>
    private bool IsSweptNow(PlayerController runner)
    {
        foreach (var threat in threats)
            if (threat.IsLow && MathF.Abs(threat.Place.X - runner.Owner.WorldPosition.X) < threat.HalfWidth + 1.6f) return true;
        return false;
    }

    /// <summary>Only from the boss's own lane he can be hit.</summary>
    private Key TowardsBoss(PlayerController runner, int lane) => lane == 0 || Room(runner, 0) < StepRoom * 2 ? Key.None : lane < 0 ? Key.Right : Key.Left;

    /// <summary>Metres to the next place on a lane where a boss will hit.</summary>
    private float Threatened(PlayerController runner, float x)
    {
        var nearest = float.MaxValue;
        foreach (var threat in threats)
        {
            if (threat is not { IsLow: false, IsSettled: true }) continue;
            var away = threat.Place - runner.Owner.WorldPosition;
            if (away.Z > -1 && MathF.Abs(threat.Place.X - x) < threat.HalfWidth + 0.6f) nearest = MathF.Min(nearest, MathF.Max(0, away.Z));
        }

        return nearest;
    }

    private Danger Look(PlayerController runner, int lane)
    {
        var from = new Vector3(lane * Landscape.Lane, ground, runner.Owner.WorldPosition.Z);
        var (low, high) = (See(from + new Vector3(0, Low, 0)), See(from + new Vector3(0, High, 0)));
        var nearest = MathF.Min(low.Distance, high.Distance);
        if (threats.Count > 0 && Threatened(runner, from.X) is var blow && blow < nearest + 2)
            return new Danger(blow, IsLow: true, IsHigh: true, Foe: null, Depth: 0);

        // Who walks across the road is seen before he is in the lane.
        if (Scene.Find<PatrolDog>() is { moveModel.WorldPosition: var dog } && dog.Z > from.Z
            && dog.Z - from.Z < nearest && MathF.Abs(dog.X - from.X) < Strolling)
            return new Danger(dog.Z - from.Z, IsLow: true, IsHigh: false, Foe: null, Depth: 0);

        // What stands close together is one thing; crates, and who swings over his lane, are slid into like a high board.
        var (isLow, isHigh) = (low.Distance < nearest + 1, high.Distance < nearest + 1);
        var foe = (isLow ? low.Foe : null) ?? (isHigh ? high.Foe : null);
        var breaks = (isLow && low.Breaks) || (isHigh && high.Breaks);
        return new Danger(nearest, isLow && foe is null && !breaks, isHigh || breaks, foe, isLow ? low.Depth : high.Depth)
        {
            IsFighter = isLow ? low.IsFighter : high.IsFighter,
        };

        Thing See(Vector3 from)
        {
            if (!Physics.RayCast(from, Vector3.UnitZ, Sight, Dangers, out var hit) || hit.Collider?.Entity.Get<IBossBattleElement>() is not null)
                return new(float.MaxValue, null, false, 0);
            var breaks = hit.Collider?.Entity.Get<Crate>() is { crateType: Crate.CrateType.BreakableCrate }
                && TaskViewModel.Instance?.CheckContainsTask(KPIType.JumpOverObstacle) != true;

            // Before a boss there is no time for others.
            var foe = !isFighting && hit.Collider?.Entity.Get<AttackEnemy>() is { attackType: AttackEnemy.AttackType.Normal } found ? found : null;
            return new(hit.Distance, foe, breaks, hit.Collider?.shape.Size.Z ?? 0)
            {
                IsFighter = !isFighting && hit.Collider?.Entity.Get<IEnemy>() is not null,
            };
        }
    }

    /// <summary>The better neighbour, if a step there is safe now.</summary>
    private Key Aside(PlayerController runner, int lane, float distance)
    {
        if (threats.Count > 0) return Flee(runner, lane, distance);
        var (left, right) = (Onward(lane - 1), Onward(lane + 1));
        if (MathF.Max(left, right) < StepRoom) return Key.None;

        // A lane that ends as soon may still lead on to the next one.
        (left, right) = (MathF.Max(left, Beyond(left, -1)), MathF.Max(right, Beyond(right, 1)));

        // Who stands best waits until the others are open.
        if (MathF.Max(left, right) <= distance && distance > StepRoom) return Key.None;

        // With time left it goes where the coins are, if both ways lead on; at the last moment where there is room.
        CountCoins(runner);
        if (MathF.Min(left, right) > distance + StepRoom && distance > StepRoom) return coins[0] >= coins[2] ? Key.Left : Key.Right;
        return left > right ? Key.Left : Key.Right;

        // With time for a jump or slide a lane goes on behind what lies there.
        float Onward(int other)
        {
            var room = Room(runner, other);
            return room is < PassRoom or >= Sight || Look(runner, other).NeedsStep ? room : MathF.Min(room + Passed, Sight);
        }

        float Beyond(float room, int side) => room < StepRoom * 2 ? 0 : Room(runner, lane + (side * 2)) - (StepRoom / 2);
    }

    /// <summary>To the safest lane, also over one that isn't hit yet.</summary>
    private Key Flee(PlayerController runner, int lane, float distance)
    {
        const float passable = 3.5f;
        var (best, most) = (lane, distance);
        for (var other = -1; other <= 1; other++)
        {
            var free = Look(runner, other).Distance;
            if (free > most) (best, most) = (other, free);
        }

        var next = lane + Math.Sign(best - lane);
        return best == lane || Look(runner, next).Distance < passable ? Key.None : best < lane ? Key.Left : Key.Right;
    }

    private float Room(PlayerController runner, int lane)
    {
        if (lane is < -1 or > 1 || IsMarked(runner, lane)) return 0;
        var place = new Vector3(lane * Landscape.Lane, ground + 1, runner.Owner.WorldPosition.Z + (Beside / 2));
        return Physics.Overlap(place, Beside, Dangers, beside) > 0 ? 0 : MathF.Min(Look(runner, lane).Distance, Sight);
    }

    private Key AlongWay(PlayerController runner, int lane, BestWay best)
    {
        var side = Math.Sign(best.LaneAt(runner.Owner.WorldPosition.Z + StepAhead) - lane);
        return side == 0 || Room(runner, lane + side) < StepRoom ? Key.None : side < 0 ? Key.Left : Key.Right;
    }

    private Key TowardsCoins(PlayerController runner, int lane, float free)
    {
        // A look around twice a second is enough.
        if (Clock.Frame % 30 != 0) return Key.None;
        CountCoins(runner);
        var best = lane;
        foreach (var side in (ReadOnlySpan<int>)[lane - 1, lane + 1])
            if (side is >= -1 and <= 1 && coins[side + 1] > coins[best + 1] + 1 && Room(runner, side) > StepRoom * 1.6f) best = side;
        return best < lane ? Key.Left : best > lane ? Key.Right : Key.None;
    }

    private void CountCoins(PlayerController runner)
    {
        items.Clear();
        Array.Clear(coins);
        Scene.FindAll(items);
        var at = runner.Owner.WorldPosition.Z;

        // What lies behind a parked cart is for another lane.
        Span<float> ends = [EndOf(-1), EndOf(0), EndOf(1)];
        foreach (var item in items)
        {
            var place = item.Owner.WorldPosition;
            var lane = Math.Clamp((int)MathF.Round(place.X / Landscape.Lane), -1, 1) + 1;
            if (item.splineMove || place.Z < at + 2 || place.Z > at + ends[lane]) continue;
            coins[lane]++;
        }

        if (TaskViewModel.Instance is not { } tasks) return;
        if (tasks.CheckContainsTask(KPIType.KillEnemy) || tasks.CheckContainsTask(KPIType.PerfectKillEnemy))
            Count(foes, static foe => foe is { IsDead: false, attackType: AttackEnemy.AttackType.Normal or AttackEnemy.AttackType.Shoot });
        if (tasks.CheckContainsTask(KPIType.BrokenCrate)) Count(crates, static crate => crate is { IsDead: false, crateType: Crate.CrateType.BreakableCrate });
        if (tasks.CheckContainsTask(KPIType.CollectRunes)) Count(items, static item => item is Energy);

        float EndOf(int lane) => Look(runner, lane) is { NeedsStep: true } end ? MathF.Min(end.Distance, Sight) : Sight;

        // The task pays more than coins do.
        void Count<T>(List<T> found, Func<T, bool> counts)
            where T : Component
        {
            found.Clear();
            Scene.FindAll(found);
            foreach (var one in found)
            {
                var place = one.Owner.WorldPosition;
                if (place.Z > at + StepRoom && place.Z < at + Sight && counts(one))
                    coins[Math.Clamp((int)MathF.Round(place.X / Landscape.Lane), -1, 1) + 1] += TaskWorth;
            }
        }
    }

    /// <summary>The next thing on a lane.</summary>
    /// <param name="Distance">Metres.</param>
    /// <param name="IsLow">It can't be slid under.</param>
    /// <param name="IsHigh">It can't be jumped.</param>
    /// <param name="Foe">Somebody with a broom.</param>
    /// <param name="Depth">Metres from its front to its back.</param>
    private readonly record struct Danger(float Distance, bool IsLow, bool IsHigh, IEnemy? Foe, float Depth)
    {
        public bool NeedsStep => IsLow && IsHigh;

        /// <summary>Somebody who can be shot before he is reached.</summary>
        public bool IsFighter { get; init; }
    }

    /// <summary>What one look along a lane ends at.</summary>
    private readonly record struct Thing(float Distance, IEnemy? Foe, bool Breaks, float Depth)
    {
        public bool IsFighter { get; init; }
    }
}

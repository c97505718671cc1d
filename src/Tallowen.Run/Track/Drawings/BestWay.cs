namespace Tallowen.Run.Track.Drawings;

/// <summary>The way along a road on which a runner meets most of what a task counts. The stars of a level are measured by it.</summary>
public sealed class BestWay
{
    private const float Cell = ChunkDrawing.Cell;

    /// <summary>Cells of free sight after which somebody has been shot: extras are struck by a slide as well.</summary>
    private const int SightOfExtras = 5, SightOfOthers = 8, ShortSight = 3;

    /// <summary>Cells until the next move after a jump or slide, and after a slide into somebody.</summary>
    private const int AfterMove = 3, AfterStrike = 4;

    /// <summary>So long before his next move he can step aside again.</summary>
    private const int MidAir = 2;

    /// <summary>Cells that a bumper throws him.</summary>
    private const int Flight = 12;

    /// <summary>Metres above the road up to which a jump takes coins.</summary>
    private const float Reached = 2;

    /// <summary>A cart that rolls is met so many cells before its place.</summary>
    private const int Rolled = 9;

    /// <summary>Lets coins, and then the calmer way, decide between ways that are worth the same.</summary>
    private const float CoinShare = 0.001f, Trouble = 0.0003f;

    /// <summary>Nothing is worth a heart.</summary>
    private const float Heart = 10;

    private const int Sights = SightOfOthers + 1, Waits = AfterStrike + 1, Flights = Flight + 1, States = 3 * Sights * Waits * Flights;

    private readonly KPIType task;
    private readonly Place[,] road;
    private readonly int[] lanes;

    /// <param name="pieces">What stands on each piece, and how long it is.</param>
    /// <param name="task">What is counted.</param>
    public BestWay(IReadOnlyCollection<(List<DrawnThing> Things, float Length)> pieces, KPIType task)
    {
        this.task = task;
        road = new Place[3, (int)(pieces.Sum(static piece => piece.Length) / Cell) + 1];
        lanes = new int[road.GetLength(1)];
        var patterns = new List<List<(int Lane, int Cell)>>();
        var from = 0f;
        foreach (var (things, length) in pieces)
        {
            foreach (var thing in things) Set(thing, from, things);
            if (task == KPIType.PerfectCollection) patterns.AddRange(PatternsOf(things, from));
            from += length;
        }

        foreach (var pattern in patterns)
            foreach (var (lane, cell) in pattern) road[lane, cell].Worth += 1f / pattern.Count;
        Worth = Follow();
        if (task == KPIType.PerfectCollection) Worth = patterns.Count(pattern => pattern.TrueForAll(coin => lanes[coin.Cell] == coin.Lane - 1));
    }

    /// <summary>From the place where runs begin.</summary>
    public static BestWay Of(ChunkLibrary library, string scene, KPIType task) =>
        new([([], library.StartLength), .. from drawing in library.Drawings
            where drawing.Group == scene
            select (drawing.Things(library.Legend), drawing.Length)], task);

    /// <summary>How much of it he meets.</summary>
    public int Worth { get; }

    /// <summary>-1 left, 0 middle, 1 right, so many metres behind the start of the first piece.</summary>
    public int LaneAt(float metres) => lanes[Math.Clamp((int)(metres / Cell), 0, lanes.Length - 1)];

    private static IEnumerable<List<(int Lane, int Cell)>> PatternsOf(List<DrawnThing> things, float from)
    {
        var patterns = new List<List<DrawnThing>>();
        foreach (var thing in things.Where(static thing => thing.What.Item is not null))
        {
            if (patterns.Find(pattern => pattern.Exists(member => ChunkBuilder.Belong(thing, member))) is { } found) found.Add(thing);
            else patterns.Add([thing]);
        }

        return patterns.Select(pattern => pattern.ConvertAll(coin => (coin.Lane + 1, (int)((from + coin.At) / Cell))));
    }

    private void Set(DrawnThing thing, float from, List<DrawnThing> things)
    {
        var cell = (int)((from + thing.At) / Cell);
        if (thing.What.Enemy is { } enemy && thing.Element is null)
        {
            SetEnemy(enemy, thing.Lane + 1, cell);
            return;
        }

        if (thing.What.Item is { } item)
        {
            ref var place = ref road[thing.Lane + 1, cell];
            place.IsHigh = thing.What.Height > Reached || things.Exists(thrower => thrower.Element == TrackElements.Bumper
                && thrower.Lane == thing.Lane && thrower.Element.Arc!.HeightAt(thing.At - thrower.At) > 2);
            var isCounted = task switch
            {
                KPIType.CollectCoin => item.ToString().StartsWith("Coin", StringComparison.Ordinal),
                KPIType.CollectRunes => item == CollectableGPEType.Energy,
                _ => false,
            };
            place.Worth += isCounted ? 1 : CoinShare;
            return;
        }

        if (thing.Element is not { } element) return;
        for (var lane = 0; lane < 3; lane++)
        {
            if (lane != thing.Lane + 1 && !element.IsWide) continue;
            if (element == TrackElements.Bumper) road[lane, cell].Throws = true;
            if (element.Passage == Passage.None)
                Close(lane, element.Kind == GameElementPoint.PointType.NormalElement && element.TriggerDistance > 0 ? cell - Rolled : cell, thing.HalfLength);
            if (element.Passage is not (Passage.Jump or Passage.Slide)) continue;
            if (element.Top > 0) Raise(lane, from + thing.JumpAt, from + thing.At + thing.HalfLength);
            ref var place = ref road[lane, (int)((from + thing.JumpAt) / Cell)];
            place.NeedsMove = true;
            if (task == KPIType.JumpOverObstacle && element.Passage == Passage.Jump) place.Worth++;
            if (task == KPIType.BrokenCrate && (element == TrackElements.Crate || element == TrackElements.BombCrate)) place.Worth++;
        }
    }

    private void Close(int lane, int middle, float halfLength)
    {
        var beside = (int)MathF.Ceiling((halfLength - (Cell / 2)) / Cell);
        for (var cell = Math.Max(0, middle - beside); cell <= Math.Min(lanes.Length - 1, middle + beside); cell++) road[lane, cell].IsClosed = true;
    }

    private void Raise(int lane, float from, float to)
    {
        for (var cell = (int)(from / Cell); cell <= (int)(to / Cell) && cell < lanes.Length; cell++) road[lane, cell].IsRaised = true;
    }

    private void SetEnemy(EnemyType enemy, int lane, int cell)
    {
        ref var place = ref road[lane, cell];
        var worth = task == KPIType.KillEnemy ? 1 : task == KPIType.CollectCoin ? EnemyFigures.Of(enemy).Coins : CoinShare;
        switch (enemy)
        {
            case EnemyType.NormalAttack:
                (place.Sight, place.Beaten) = (SightOfExtras, task == KPIType.PerfectKillEnemy ? 1 : worth);
                break;
            case EnemyType.ShootAttack or EnemyType.FlyingEnemy:
                (place.Sight, place.Beaten) = (SightOfOthers, worth);
                break;
            case EnemyType.CounterEnemy:
                // He stops whoever comes, on any lane.
                for (var any = 0; any < 3; any++) road[any, cell].Worth += worth;
                break;
            case EnemyType.EscapeEnemy:
                // His coins lie on his lane, and begin before him.
                road[lane, Math.Max(0, cell - SightOfExtras)].Worth += task == KPIType.CollectCoin ? worth : 0;
                break;
            case EnemyType.EnemyGroup:
                place.NeedsMove = true;
                break;
            default:
                // Whom only a skill moves in time; who rolls or leaps isn't there any more.
                place.IsClosed |= enemy == EnemyType.TankEnemy;
                break;
        }
    }

    /// <summary>Goes through all that he can do, cell by cell, and then back along the best.</summary>
    private int Follow()
    {
        var count = lanes.Length;
        var (best, next) = (new double[States], new double[States]);
        var came = new short[count, States];
        Array.Fill(best, double.NegativeInfinity);
        best[new Runner(1, Sights - 1, 0, 0).Index] = 0;
        for (var cell = 1; cell < count; cell++)
        {
            Array.Fill(next, double.NegativeInfinity);
            for (var state = 0; state < States; state++)
            {
                if (double.IsNegativeInfinity(best[state])) continue;
                var now = Runner.At(state);
                for (var lane = Math.Max(0, now.Lane - 1); lane <= Math.Min(2, now.Lane + 1); lane++)
                {
                    var (then, worth) = Go(now, lane, cell);
                    if (best[state] + worth <= next[then.Index]) continue;
                    next[then.Index] = best[state] + worth;
                    came[cell, then.Index] = (short)state;
                }
            }

            (best, next) = (next, best);
        }

        var last = Array.IndexOf(best, best.Max());
        var total = Math.Max(0, best[last]);
        for (var cell = count - 1; cell >= 0; cell--)
        {
            lanes[cell] = Runner.At(last).Lane - 1;
            last = came[cell, last];
        }

        return (int)Math.Round(total);
    }

    /// <summary>Of two places for a step the earlier one is better.</summary>
    private static double StepAt(int cell) => Trouble * (1 + (cell * 1e-4));

    /// <summary>What he is like on the next cell, and what he meets there.</summary>
    private (Runner Then, double Worth) Go(in Runner now, int lane, int cell)
    {
        ref readonly var place = ref road[lane, cell];
        var isStep = lane != now.Lane;
        if (now.Flight > 0)
            return (
                new(lane, isStep ? 0 : Math.Min(now.Sight + 1, Sights - 1), 0, now.Flight - 1),
                (place.IsHigh == now.Flight > 2 ? place.Worth : 0) - (isStep ? StepAt(cell) : 0));
        var isHurt = place.IsClosed || (isStep && (now.Wait > MidAir || road[lane, cell - 1].IsClosed || place.NeedsMove || place.IsRaised));
        var (sight, wait, worth) = (isStep ? 0 : Math.Min(now.Sight + 1, Sights - 1), isStep ? 1 : Math.Max(0, now.Wait - 1), place.IsHigh ? 0d : place.Worth);
        if (isStep) worth -= StepAt(cell);
        if (place.Sight > 0)
        {
            // There is still time to slide through below a broom.
            isHurt |= sight < (place.Sight == SightOfExtras ? ShortSight : place.Sight);
            var isBeaten = sight >= place.Sight && (task != KPIType.PerfectKillEnemy || wait == 0);
            if (isBeaten) worth += place.Beaten;
            if (isBeaten && task == KPIType.PerfectKillEnemy) wait = AfterStrike;
        }

        if (place.NeedsMove)
        {
            isHurt |= wait > 0;
            (sight, wait, worth) = (0, AfterMove, worth - Trouble);
        }

        return (new(lane, sight, wait, place.Throws ? Flight : 0), isHurt ? worth - Heart : worth);
    }

    /// <summary>What two metres of a lane hold.</summary>
    private struct Place
    {
        public float Worth;
        public bool IsClosed, NeedsMove, Throws;

        /// <summary>He runs there on top of something, and only a jump from before it leads up.</summary>
        public bool IsRaised;

        /// <summary>Only who is thrown up there gets its coins.</summary>
        public bool IsHigh;

        /// <summary>Free cells before somebody who stands here, for whoever wants to beat him.</summary>
        public int Sight;
        public float Beaten;
    }

    /// <param name="Lane">0 to 2.</param>
    /// <param name="Sight">Cells that he has had free sight along it.</param>
    /// <param name="Wait">Cells until he can move again.</param>
    /// <param name="Flight">Cells until he lands.</param>
    private readonly record struct Runner(int Lane, int Sight, int Wait, int Flight)
    {
        public int Index => (((((Lane * Sights) + Sight) * Waits) + Wait) * Flights) + Flight;

        public static Runner At(int index) =>
            new(index / (Sights * Waits * Flights), index / (Waits * Flights) % Sights, index / Flights % Waits, index % Flights);
    }
}

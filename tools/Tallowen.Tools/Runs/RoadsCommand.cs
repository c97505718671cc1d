/*
 * Plays a range of story episodes with the bots of HumanHands.Make and prints one line for each
 * episode and player. Run first prints the episode's task, then collects an Outcome from Play for
 * each seed and player, and groups these by player name. Play follows the runner frame by frame
 * and records lost hearts, where they were lost, and the longest time in which nothing was asked
 * of the player. PlaceOf and Rests both turn the lengths of the episode's pieces into metres along
 * the track, so they must add them up in the same way.
 */
using System.Globalization;

namespace Tallowen.Tools.Runs;

/// <summary>Lets a weak, an average and a sharp player run through the episodes at the attack that the table recommends, and prints how they fare.</summary>
internal sealed class RoadsCommand : IToolCommand
{
    /// <summary>Pieces where somebody may rest.</summary>
    private static readonly string[] Breaths = ["lamp-row", "weave", "bends", "avenue", "riddle", "goal", "curtain"];

    public string Name => "roads";

    public string Usage => "[FIRST] [LAST] [SEEDS] [PERCENT]: play the episodes with three bots, at that much of the recommended attack; "
        + "prints wins, stars, hearts lost, keys a minute and the longest dull stretch";

    public int Run(string[] arguments)
    {
        var episodes = TrialRun.Episodes;
        var (first, last, seeds, percent) = (arguments.Number(0, 1), arguments.Number(1, episodes.Length), arguments.Number(2, 10), arguments.Number(3, 100));
        Console.WriteLine("episode | player  | goal | won | stars | hearts | keys/min | dull s | task | hurt by");
        // FIRST and LAST count from 1 and both are played: 3 and 5 give the range 2..5, which is
        // the third, fourth and fifth episode.
        foreach (var scene in episodes[(first - 1)..last])
        {
            PrintTask(scene);
            var runs = new List<(string Player, Outcome Outcome)>();
            for (var seed = 1; seed <= seeds; seed++)
                foreach (var player in HumanHands.Make(seed)) runs.Add((player.Name, Play(scene, player, seed, percent / 100f)));
            foreach (var group in runs.GroupBy(static run => run.Player, static run => run.Outcome))
            {
                // Reaching the goal and winning are counted apart, since a run can get there with
                // no star. Max compares the Dull pairs by their seconds first, so the seconds and
                // the place printed come from the same run.
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{scene} | {group.Key,-7} "
                    + $"| {group.Average(static run => run.IsAtGoal ? 100 : 0),3:0}% | {group.Average(static run => run.Stars > 0 ? 100 : 0),3:0}% | "
                    + $"{group.Average(static run => run.Stars):0.0} | {group.Average(static run => run.Hearts):0.0} "
                    + $"| {group.Average(static run => run.KeysAMinute):0} | {group.Max(static run => run.Dull).Seconds:0.0} "
                    + $"| {Share(group, 0.25f):0} {group.Average(static run => run.Task):0.0} {Share(group, 0.75f):0} | {Worst(group)}; "
                    + $"dull before {group.Max(static run => run.Dull).EndsAt}"));
            }
        }

        return 0;

        static string Worst(IEnumerable<Outcome> runs) =>
            string.Join(", ", runs.SelectMany(static run => run.Hurts)
                .GroupBy(static hurt => hurt)
                .OrderByDescending(static hurts => hurts.Count())
                .Take(3)
                .Select(static hurts => $"{hurts.Key} ×{hurts.Count()}"));

        // Takes a value from the sorted task results without interpolating: of 10 runs, 0.25 gives
        // index 2, the third smallest, and 0.75 gives index 7, the eighth. The share must stay
        // below 1, or the index falls past the end.
        static float Share(IEnumerable<Outcome> runs, float share) => runs.Select(static run => run.Task).Order().ElementAt((int)(runs.Count() * share));
    }

    /// <summary>What the stars ask for, and how much the best way offers.</summary>
    private static void PrintTask(string scene)
    {
        // This comes before the episode's first run, so the game is started and its tables are
        // loaded here before the row is looked up.
        RunningGame.Start(seed: 1);
        GameDataSet.Instance.InitOnce();
        if (LevelManager.RowOf(scene) is not { } level) return;
        // A task of time has no amount to collect along the road, so only the other kinds show
        // what the best way is worth.
        var offered = level.TaskType == KPIType.TimeTicks ? "" : $" of {BestWay.Of(ChunkLibrary.Instance, scene, level.TaskType).Worth}";
        Console.WriteLine($"{scene} | {level.TaskType} {level.TargetValueA}, {level.TargetValueB}, {level.TargetValueC}{offered}");
    }

    private Outcome Play(string scene, HumanHands player, int seed, float strength)
    {
        var breaths = new List<(float From, float To)>();
        var hurts = new List<string>();
        float hearts = 0, hp = 0, dull = 0;
        var (keys, since, dullAt) = (0, 0d, "");
        foreach (var runner in TrialRun.PlayEpisode(scene, player, seed, strength))
        {
            // The run starts only when its first frame is asked for, so the rests are measured
            // inside the loop, after the scene has loaded. Rests returns at least the starting
            // stretch, so this happens once.
            if (breaths.Count == 0) breaths = Rests(scene);
            var place = runner.Owner.WorldPosition.Z;
            // hp starts at 0, so the first frame can't count as a loss.
            var isHurt = hp > runner.attributeConfig.HP;
            if (isHurt)
            {
                hearts += hp - runner.attributeConfig.HP;
                // In a boss fight the metre says little, so the state the boss is in names the hit
                // instead.
                hurts.Add(Scene.Find<BossFighter>() is { } boss ? boss.Hsm.CurrentStateName : PlaceOf(scene, place));
            }

            hp = runner.attributeConfig.HP;
            // A hit, a new key press, a stretch without a road to watch or a resting piece starts
            // the dull time anew. With a press at 12 s and the next at 15.5 s, the stretch between
            // them comes to about 3.5 s.
            if (isHurt || player.Presses > keys || IsCarried(runner) || breaths.Exists(rest => place > rest.From && place < rest.To))
                (keys, since) = (player.Presses, Clock.Time);
            // While a stretch is the longest so far, this moves on with each frame, so dullAt ends
            // up as the place where it stopped.
            if (Clock.Time - since > dull) (dull, dullAt) = ((float)(Clock.Time - since), PlaceOf(scene, place));
        }

        var tasks = TaskViewModel.Instance!;
        // Stars count only at the goal; a run that ended by a fall or by the time limit gets 0.
        // The clock still holds this run's time here, as the next run has not started: 90 presses
        // in 120 s are 45 a minute.
        return new(
            tasks.HasReachedGoal, tasks.HasReachedGoal ? tasks.Stars : 0, hearts,
            (float)(player.Presses * 60 / Clock.Time), (dull, dullAt), tasks.CurrentValue, hurts);
    }

    /// <summary>There is no road to care for: he flies, shoots from a tower, fights a boss, or breaks everything as a giant or in his car.</summary>
    private static bool IsCarried(PlayerController runner) =>
        !runner.IsGrounded || runner.IsDriving || FPSModeController.Instance is { EnableFpsMode: true }
            || IBossBattle.Instance is { IsFighting: true } || ItemEffectManager.Instance?.HasEffect(nameof(EffectType.GaintPlayerStateEffect)) == true;

    /// <summary>The piece, and the metre on it.</summary>
    private static string PlaceOf(string scene, float place)
    {
        var at = ChunkLibrary.Instance.StartLength;
        foreach (var piece in ChunkLibrary.Instance.Drawings.Where(piece => piece.Group == scene))
        {
            // The piece's id starts with the scene's name and one more character, which are cut
            // off. With a start of 20 m and pieces of 30 m and 40 m, place 55 lies in the second,
            // which begins at 50, so it is metre 5.
            if (place < at + piece.Length) return $"{piece.Id[(scene.Length + 1)..]} {place - at:0} m";
            at += piece.Length;
        }

        return "the end";
    }

    /// <summary>Metres from the start of the track.</summary>
    private static List<(float From, float To)> Rests(string scene)
    {
        var at = ChunkLibrary.Instance.StartLength;
        // The stretch before the first piece counts as a rest too.
        var found = new List<(float From, float To)> { (0, at) };
        foreach (var piece in ChunkLibrary.Instance.Drawings.Where(piece => piece.Group == scene))
        {
            // The ending of the id decides, so a name in Breaths also matches pieces with
            // something more in front of it.
            if (Array.Exists(Breaths, breath => piece.Id.EndsWith(breath, StringComparison.Ordinal))) found.Add((at, at + piece.Length));
            at += piece.Length;
        }

        return found;
    }

    private readonly record struct Outcome(
        bool IsAtGoal, int Stars, float Hearts, float KeysAMinute, (float Seconds, string EndsAt) Dull, float Task, List<string> Hurts);
}

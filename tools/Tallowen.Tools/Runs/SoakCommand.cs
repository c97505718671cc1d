/*
 * Plays a scene over many seeds and collects everything suspicious in one list of faults, which
 * also decides the exit code. Run listens to the log while the games go on, adds up each game's
 * tally and at last plays seed 1 again to see whether it brings the same result. Play drives the
 * game frame by frame with the bot's keys and a few stray ones, and checks the runner's height,
 * his state and the track ahead after each frame. Time is counted in frames of the game, not by
 * the wall clock.
 */
using System.Globalization;
using Tallowen.Core.Testing;

namespace Tallowen.Tools.Runs;

/// <summary>Lets a bot with clumsy fingers run for hours and watches the road, the runner and the pools.</summary>
internal sealed class SoakCommand : IToolCommand
{
    private const int SecondsOfGame = 1200;
    private const int SecondsInState = 30;
    private const float DeepestPit = -7;

    /// <summary>One frame in so many gets a key that the bot didn't want.</summary>
    private const int Clumsiness = 90;
    private static readonly Key[] Keys = [Key.Left, Key.Right, Key.Up, Key.Down, Key.Space, Key.B, Key.E];

    private readonly List<string> faults = [];
    private readonly LaneBot bot = new();
    private readonly InputFrame input = new();
    /// <summary>
    /// Null lets the bot steer throughout; with a value it plays only while the counterController
    /// is running, and the hero otherwise gets just the stray keys.
    /// </summary>
    private float? attack;

    public string Name => "soak";

    public string Usage => "[SCENE] [HOURS] [ATTACK]: play a scene for so many hours, over many seeds, and report what went wrong; "
        + "with a strength the hero runs straight at his enemies";

    public int Run(string[] arguments)
    {
        var scene = arguments.ElementAtOrDefault(0) ?? "ForestScene";
        var hours = float.Parse(arguments.ElementAtOrDefault(1) ?? "1", CultureInfo.InvariantCulture);
        attack = arguments.Length > 2 ? float.Parse(arguments[2], CultureInfo.InvariantCulture) : null;
        // One hour makes 3600 / 1200 = 3 games; a tenth of an hour would round down to 0, so at
        // least one is played.
        var games = Math.Max(1, (int)(hours * 3600 / SecondsOfGame));
        Log.Written += Hear;
        float metres = 0;
        var (deaths, goals) = (0, 0);
        var first = "";
        for (var seed = 1; seed <= games; seed++)
        {
            var result = Play(scene, seed);
            if (seed == 1) first = result;
            Console.WriteLine($"seed {seed}: {result}");
            // The tally must be read before the next Play starts a new game.
            var tally = RunTally.Instance;
            metres += tally.Distance;
            deaths += tally.Deaths;
            goals += tally.Goals;
        }

        // The same seed must give the same text, or something in the game depends on more than its
        // seed. This replay adds nothing to the metres, deaths and goals.
        if (Play(scene, seed: 1) is var again && again != first) faults.Add($"seed 1 again: {again}");

        Log.Written -= Hear;
        // Only the first 40 different faults are printed, while the closing line counts all
        // entries.
        foreach (var fault in faults.Distinct().Take(40)) Console.WriteLine(fault);
        Console.WriteLine($"{scene}: {games} games of {SecondsOfGame} s, {metres / 1000:0} km, {deaths} deaths, {goals} goals, {faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>What the run has brought, to be compared with another of the same seed.</summary>
    private string Play(string scene, int seed)
    {
        // What an earlier game has kept would make this one another.
        using var folder = new TemporaryFolder();
        RunningGame.Start(seed);
        Application.DataFolder = folder.FullName;
        RunTuning.Instance.Attack = attack;
        Scene.Load(scene);
        // The stray keys have their own generator with the game's seed, so a replay gets them in
        // the same frames.
        var clumsy = new Random(seed);
        var known = new HashSet<string>();
        var fights = new FightAudit(Note);
        var (state, since) = ("", 0L);
        while (Clock.Frame < SecondsOfGame * Clock.FramesPerSecond)
        {
            input.Clear();
            if (attack is null || PlayerController.Instance?.counterController is { IsRunning: true }) bot.Play(input);
            if (clumsy.Next(Clumsiness) == 0) input.Press(Keys[clumsy.Next(Keys.Length)]);
            GameLoop.RunFrame(input);
            fights.Check();
            // Until there is a runner with a state machine, only the fights can be checked.
            if (PlayerController.Instance is not { Hsm: not null } runner) continue;
            if (!runner.IsDead && runner.Owner.WorldPosition.Y < DeepestPit)
                Note($"fell through {ChunkManager.Instance?.currentChunk?.Owner.Name} in {runner.Hsm.CurrentStateName} after {runner.Hsm.PreviousState?.Name}");
            if (LevelManager.IsEndless && ChunkManager.Instance is { TrackAhead: < 50 }) Note("less than 50 m of track left");
            // A change of state restarts the count. The test is for the exact frame at which 30 s
            // are full, so a longer stay is noted once; idling may last.
            if (runner.Hsm.CurrentStateName != state) (state, since) = (runner.Hsm.CurrentStateName, Clock.Frame);
            else if (state != PlayerControllerStateName.IdleState && Clock.Frame - since == SecondsInState * Clock.FramesPerSecond) Note($"stays in {state}");
        }

        return $"{fights.Kills} enemies beaten, score {fights.Score:0}, gold {fights.Gold:0}";

        // A fault that lasts is told once.
        void Note(string fault)
        {
            // The text is compared without seed and frame, and the set belongs to one game, so
            // another seed can report the same fault again.
            if (known.Add(fault)) faults.Add($"seed {seed}, frame {Clock.Frame}: {fault}");
        }
    }

    private void Hear(LogLevel level, string source, string text)
    {
        // Warnings and anything graver count as faults, and repeats are not held back here.
        if (level >= LogLevel.Warn) faults.Add($"seed {RunningGame.Current.Seed}, frame {Clock.Frame}: {level} {source}: {text}");
    }
}

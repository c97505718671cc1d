/*
 * Plays one scene with the bots of HumanHands.Make for each seed and gathers hearts lost and keys
 * pressed by piece id. Run hands the same dictionary to each Play call, so the sums grow over all
 * seeds and are divided only when printed. Play compares the runner's hearts from frame to frame
 * and books the difference on the piece he is on.
 */
using System.Globalization;

namespace Tallowen.Tools.Runs;

/// <summary>Lets three players who can't fall run over the road of an episode, and prints how hard each of its pieces is.</summary>
internal sealed class PiecesCommand : IToolCommand
{
    private const float LongestRun = 600;
    private const float ManyHearts = 1000;

    /// <summary>On one piece.</summary>
    private const float UsualSeconds = 5;

    public string Name => "pieces";

    public string Usage => "SCENE [SEEDS] [ATTACK]: how often each piece of an episode hurts three bots, and how many keys it asks for";

    public int Run(string[] arguments)
    {
        if (arguments is not [var scene, ..]) return IToolCommand.WrongArguments;
        var (seeds, attack) = (arguments.Number(1, 5), arguments.Number(2, 10));
        var found = new Dictionary<string, Piece>();
        for (var seed = 1; seed <= seeds; seed++)
            foreach (var (index, player) in HumanHands.Make(seed).Index()) Play(scene, player, index, seed, attack, found);
        Console.WriteLine("hurts a visit: weak, average, sharp | keys a minute | piece, and the metres where it hurts");
        foreach (var (name, piece) in found)
        {
            var share = piece.Hurts.Select(hurts => (hurts / seeds).ToString("0.00", CultureInfo.InvariantCulture));
            // Each seed counts as one visit of UsualSeconds: with 5 seeds and 10 keys this gives
            // 10 * 60 / 25 = 24 keys a minute.
            Console.WriteLine($"{string.Join(' ', share)} | {piece.Keys * 60 / (seeds * UsualSeconds),3:0} | {name} {string.Join(' ', piece.Metres.Order())}");
        }

        return 0;
    }

    private static void Play(string scene, HumanHands player, int index, int seed, int attack, Dictionary<string, Piece> found)
    {
        float hp = 0;
        var (isReady, keys) = (false, 0);
        foreach (var runner in TrialRun.Play(scene, player, seed, LongestRun, attack))
        {
            // The hearts are set before the first reading of hp, so the change from the scene's
            // own hearts isn't booked as a loss.
            if (!isReady) runner.attributeConfig.ResetWithHP(ManyHearts, alwaysUpdateConfig: true);
            if (!isReady) (isReady, hp) = (true, runner.attributeConfig.HP);
            if (TaskViewModel.Instance is { HasReachedGoal: true }) break;
            // Without a piece that has an id, hp and keys stay as they were, so what happens
            // meanwhile is booked on the next known piece.
            if (ChunkManager.Instance?.currentChunk is not { } chunk || chunk.Owner.Get<EndlessChunkMetaData>()?.instanceID is not { } piece) continue;
            if (!found.TryGetValue(piece, out var sums)) found.Add(piece, sums = new());
            if (hp > runner.attributeConfig.HP) sums.Metres.Add((int)(runner.Owner.WorldPosition.Z - chunk.startNode.WorldPosition.Z));
            // Regained hearts make the difference negative and lower the sum.
            sums.Hurts[index] += hp - runner.attributeConfig.HP;
            if (index == 1) sums.Keys += player.Presses - keys;
            (keys, hp) = (player.Presses, runner.attributeConfig.HP);
        }

        // A run that reaches the goal leaves the loop earlier, so the clock tells the two endings
        // apart.
        if (Clock.Time >= LongestRun) Console.Error.WriteLine($"{player.Name} never came to the goal");
    }

    /// <summary>What the players met on one piece.</summary>
    private sealed class Piece
    {
        /// <summary>Hearts, one sum a player.</summary>
        public float[] Hurts { get; } = new float[3];

        public List<int> Metres { get; } = [];

        /// <summary>Of the average player.</summary>
        public int Keys { get; set; }
    }
}

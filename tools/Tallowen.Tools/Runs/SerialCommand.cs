/*
 * Plays the forest scene with the bots of HumanHands.Make, once for each seed and player, and
 * prints distances and the pieces that cost hearts. Play turns each run into a Fall, and Run
 * groups these by player, then their hits by the style of the piece and by its id. Each Fall must
 * be filled before the next run starts, since its numbers are read from the game's current state.
 */
using System.Globalization;

namespace Tallowen.Tools.Runs;

/// <summary>
/// Lets a weak, an average and a sharp player run in the serial until they fall, and prints how far they come and
/// what hurts them in which place.
/// </summary>
internal sealed class SerialCommand : IToolCommand
{
    /// <summary>
    /// A runner still on his feet after so many seconds of game time is stopped, and counts as a
    /// fall at the distance he has reached.
    /// </summary>
    private const float LongestRun = 1200;

    public string Name => "serial";

    public string Usage => "[SEEDS] [ATTACK] [HEARTS]: play the serial with three bots; prints how far they come, and the pieces that hurt";

    public int Run(string[] arguments)
    {
        var (seeds, attack, hearts) = (arguments.Number(0, 10), arguments.Number(1, 10), arguments.Number(2, 3));
        var falls = new List<Fall>();
        for (var seed = 1; seed <= seeds; seed++)
            foreach (var player in HumanHands.Make(seed)) falls.Add(Play(player, seed, attack, hearts));
        foreach (var group in falls.GroupBy(static fall => fall.Player))
        {
            // Sorted, so the middle entry is the median and the ends are the shortest and longest
            // way. Of 10 runs the middle is index 5, the upper of the two middle ones.
            var ways = group.Select(static fall => fall.Distance).Order().ToArray();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{group.Key,-7} | falls at {ways[ways.Length / 2]} m, from {ways[0]} "
                + $"to {ways[^1]} | {group.Average(static fall => fall.KeysAMinute):0} keys/min | {group.Average(static fall => fall.Diamonds):0.0} diamonds"));
            foreach (var place in group.SelectMany(static fall => fall.Hurts).GroupBy(static hurt => hurt.Style))
            {
                var worst = place.GroupBy(static hurt => hurt.Piece).OrderByDescending(static hurts => hurts.Count()).Take(8);
                Console.WriteLine($"    {place.Key}: {string.Join(", ", worst.Select(static hurts => $"{hurts.Key} ×{hurts.Count()}"))}");
            }
        }

        return 0;
    }

    private Fall Play(HumanHands player, int seed, int attack, int hearts)
    {
        var hurts = new List<(string Style, string Piece)>();
        float hp = 0;
        var isReady = false;
        foreach (var runner in TrialRun.Play(nameof(ForestScene), player, seed, LongestRun, attack))
        {
            // HEARTS takes effect after the first frame; hp is still 0 then, so setting it isn't
            // taken for a hit.
            if (!isReady) (isReady, runner.attributeConfig.HP) = (true, hearts);
            // A hit counts once however many hearts it costs, and one without a known piece is
            // left out. During a boss fight the hit goes to "boss", under the style of the current
            // piece.
            if (hp > runner.attributeConfig.HP && ChunkManager.Instance?.currentChunk is { } piece && piece.Owner.Get<EndlessChunkMetaData>() is { } what)
                hurts.Add((piece.style, IBossBattle.Instance is { IsFighting: true } ? "boss" : what.instanceID));
            hp = runner.attributeConfig.HP;
            // This comes after the comparison, so the hit that fells him is still recorded.
            if (runner.IsDead) break;
        }

        return new(player.Name, GameData.Instance!.Distance, (float)(player.Presses * 60 / Clock.Time), (int)GameData.Instance.DiamondCount, hurts);
    }

    private readonly record struct Fall(string Player, int Distance, float KeysAMinute, int Diamonds, List<(string Style, string Piece)> Hurts);
}

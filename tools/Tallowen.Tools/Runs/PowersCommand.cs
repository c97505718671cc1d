using System.Globalization;
using Tallowen.Tools.Careers;

namespace Tallowen.Tools.Runs;

/// <summary>Lets an average player run with each weapon, firing its power as soon as it is charged, and prints how often that is.</summary>
internal sealed class PowersCommand : IToolCommand
{
    /// <summary>Extras that an episode needs for a power to matter there.</summary>
    private const int Crowd = 8;

    /// <summary>Percent of the recommended attack.</summary>
    private static readonly int[] Strengths = [50, 100, 200];

    public string Name => "powers";

    public string Usage => "[SEEDS] [STEP] [WEAPON…]: play each STEP-th episode that has a crowd of extras, with these weapons or all; "
        + "prints how often their powers are used in an episode, at half, all and twice of the recommended attack";

    public int Run(string[] arguments)
    {
        var (seeds, step) = (arguments.Number(0, 1), arguments.Number(1, 1));
        RunningGame.Start(seed: 1);
        GameDataSet.Instance.InitOnce();
        string[] weapons = arguments.Length > 2 ? arguments[2..] : [.. GameDataSet.Instance.WeaponItemDataDictionary.Keys];
        string[] episodes =
        [
            .. TrialRun.Episodes.Where(static scene => RoadOffer.Of(ChunkLibrary.Instance, scene).Enemies >= Crowd).Where((_, index) => index % step == 0),
        ];
        Console.WriteLine(
            $"{episodes.Length} episodes\n{string.Join(" | ", Strengths.Select(static strength => $"{strength,3}%: mean, least to most"))} | weapons");

        // Those with the same power run alike.
        foreach (var alike in weapons.GroupBy(static weapon => string.Join(' ', RunTuning.Instance.Powers.ByWeapon.GetValueOrDefault(weapon) ?? [])).ToArray())
        {
            var uses = Strengths.Select(strength => Text([.. episodes.Select(scene => Uses(scene, alike.First(), seeds, strength / 100f))]));
            Console.WriteLine($"{string.Join(" | ", uses)} | {string.Join(", ", alike)}");
        }

        return 0;

        static string Text(double[] uses) => string.Create(CultureInfo.InvariantCulture, $"{uses.Average(),10:0.0}, {uses.Min(),5:0.0} to {uses.Max(),4:0.0}");
    }

    /// <summary>In one run of the episode, on average.</summary>
    private static double Uses(string scene, string weapon, int seeds, float strength) => Enumerable.Range(1, seeds).Average(seed =>
    {
        var uses = 0;
        foreach (var _ in TrialRun.PlayEpisode(scene, HumanHands.Average(seed), seed, strength, weapon))
        {
            if (PowerUpItemCreator.Instance is not { ConditionRatio: <= 0 } power) continue;
            power.TakeWeaponSkill();
            if (power.ConditionRatio > 0) uses++;
        }

        return uses;
    });
}

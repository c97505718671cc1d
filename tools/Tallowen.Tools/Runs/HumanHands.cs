namespace Tallowen.Tools.Runs;

/// <summary>Presses what the bot wants as a person would: late, one key after the other, and now and then not at all.</summary>
/// <param name="name">How well the person plays.</param>
/// <param name="lateness">Usual seconds between seeing and pressing beyond the bot's own.</param>
/// <param name="rest">Seconds between two keys.</param>
/// <param name="slips">Share of the keys that are missed.</param>
/// <param name="greed">Share of the chances for coins and stars that are taken: dangers come first, and the rest is seen too late.</param>
/// <param name="seed">Makes one person's mistakes repeatable.</param>
internal sealed class HumanHands(string name, float lateness, float rest, float slips, float greed, int seed) : IBot
{
    /// <summary>Seconds until somebody notices that he missed a key.</summary>
    private const float Inattention = 0.45f;

    /// <summary>Seconds until a chance that he has let go by is another one.</summary>
    private const float Indifference = 2.5f;

    // Who takes every chance has run here before.
    private readonly LaneBot bot = new() { KnowsRoads = greed >= 1 };
    private readonly InputFrame wanted = new();
    private readonly Random chance = new(seed);
    private UInt128 keys;
    private double pressAt;
    private double freeAt;
    private double greedyAt;

    public string Name => name;

    public int Presses { get; private set; }

    public static HumanHands[] Make(int seed) => [new("weak", 0.09f, 0.34f, 0.06f, 0.25f, seed), Average(seed), new("sharp", 0, 0.1f, 0, 1, seed)];

    public static HumanHands Average(int seed) => new("average", 0.04f, 0.22f, 0.02f, 0.5f, seed);

    public void Play(InputFrame next)
    {
        if (Clock.Scale == 0)
        {
            // The run waits for him, and so would the time until his next key.
            bot.Play(next);
            return;
        }

        if (keys != 0)
        {
            if (Clock.Time < pressAt) return;
            next.Keys = keys;
            keys = 0;
            freeAt = Clock.Time + rest;
            Presses++;
            return;
        }

        if (Clock.Time < freeAt) return;
        wanted.Clear();
        bot.Play(wanted);
        if (wanted.Keys == 0 || (bot.IsForGain && Clock.Time < greedyAt)) return;
        if (bot.IsForGain && greed < 1 && chance.NextSingle() > greed)
        {
            greedyAt = Clock.Time + Indifference;
            return;
        }

        if (chance.NextSingle() < slips)
        {
            freeAt = Clock.Time + Inattention;
            return;
        }

        keys = wanted.Keys;
        pressAt = Clock.Time + (lateness * 2 * chance.NextSingle());
    }
}

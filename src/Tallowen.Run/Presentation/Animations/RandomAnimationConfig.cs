namespace Tallowen.Run.Presentation.Animations;

/// <summary>One of several animations among which chance decides by weight.</summary>
public sealed class RandomAnimationConfig
{
    public float probabilityWeight = 1;
    public string animationTriggerName = "";

    private static readonly Log Log = new(typeof(RandomAnimationConfig));

    /// <summary>The share of chance up to and with this one.</summary>
    public float NormalizedProbability { get; private set; }

    /// <summary>Once, before the first draw.</summary>
    public static void SetupRandomConfig(List<RandomAnimationConfig> configs)
    {
        if (configs.Count == 0) return;
        var sum = 0f;
        foreach (var config in configs) sum += config.probabilityWeight;
        if (sum == 0)
        {
            Log.Error("Invalid weight");
            return;
        }

        var total = 0f;
        foreach (var config in configs) config.NormalizedProbability = total += config.probabilityWeight / sum;
    }

    /// <summary>Now and then, at the very end of the range, none.</summary>
    public static RandomAnimationConfig? GetRandomAnimationConfig(List<RandomAnimationConfig> configs)
    {
        var chance = Rng.Run.Between(0, 1);
        foreach (var config in configs)
            if (config.NormalizedProbability > chance) return config;
        return null;
    }
}

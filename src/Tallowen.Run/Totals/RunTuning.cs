namespace Tallowen.Run.Totals;

/// <summary>Figures of runs that are tuned by playing, read once a game.</summary>
public sealed class RunTuning
{
    public const string File = "run.json";

    private readonly JsonContent content = new(Path.Combine(DataManager.Instance.ContentFolder, File));

    public RunTuning()
    {
        content.Expect(content.All, "effects", "powers", "bosses", "bow", "endless", "guide");
        Effects = Read<Dictionary<string, EffectFigures>>("effects") ?? [];
        Endless = Read<EndlessFigures>("endless") ?? new();
        Powers = Read<PowerFigures>("powers") ?? new();
    }

    public static RunTuning Instance => RunningGame.Get<RunTuning>();

    /// <summary>The timed effects by their names.</summary>
    public Dictionary<string, EffectFigures> Effects { get; }

    public EndlessFigures Endless { get; }

    /// <summary>What weapons, heroes and pets do once they are charged.</summary>
    public PowerFigures Powers { get; }

    /// <summary>The hero's strength, for trying a level; null leaves it to what he owns.</summary>
    public float? Attack { get; set; }

    /// <summary>Whose power he has, for trying it; null is the weapon in his hand.</summary>
    public string? Weapon { get; set; }

    /// <summary>One part of the file, or null when it is missing.</summary>
    public T? Read<T>(string part)
        where T : class => content.Read<T>(content.All?[part]);

    /// <summary>Tells of all that a part names and that doesn't exist.</summary>
    public void Expect(string part, IEnumerable<string> names) => content.Expect(content.All?[part], names);
}

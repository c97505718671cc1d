using Newtonsoft.Json.Linq;

namespace Tallowen.Run.Totals;

/// <summary>Figures of runs that are tuned by playing, read once a game.</summary>
public sealed class RunTuning
{
    public const string File = "run.json";

    private static readonly Log Log = new(typeof(RunTuning));
    private readonly JObject all;

    public RunTuning()
    {
        var file = Path.Combine(Application.ContentFolder, File);
        try
        {
            all = JObject.Parse(System.IO.File.ReadAllText(file));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or Newtonsoft.Json.JsonException)
        {
            Log.Error($"{file} can't be read: {fault.Message}");
            all = [];
        }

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

    /// <summary>One part of the file, or null when it is missing or malformed.</summary>
    public T? Read<T>(string part)
        where T : class
    {
        try
        {
            return all[part]?.ToObject<T>();
        }
        catch (Newtonsoft.Json.JsonException fault)
        {
            Log.Error($"{File}, {part}: {fault.Message}");
            return null;
        }
    }
}

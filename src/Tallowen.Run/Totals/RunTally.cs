namespace Tallowen.Run.Totals;

/// <summary>What all runs since the start of the program have brought together.</summary>
public sealed class RunTally
{
    private string lastScene = "";

    public static RunTally Instance => RunningGame.Get<RunTally>();

    public float Distance { get; private set; }

    public double Gold { get; private set; }

    public int Deaths { get; set; }

    public int Goals { get; set; }

    /// <summary>The most stars that one of them earned.</summary>
    public int Stars { get; set; }

    /// <summary>Asks, as a run begins, whether it is the last one once more.</summary>
    public bool Repeats(string scene)
    {
        var isRepeated = scene == lastScene;
        lastScene = scene;
        return isRepeated;
    }

    /// <summary>Takes over a run that has ended.</summary>
    public void Add(float distance, double gold)
    {
        Distance += distance;
        Gold += gold;
    }
}

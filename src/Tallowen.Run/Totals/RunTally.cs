namespace Tallowen.Run.Totals;

/// <summary>What all runs since the start of the program have brought together.</summary>
public sealed class RunTally
{
    public static RunTally Instance => RunningGame.Get<RunTally>();

    public float Distance { get; private set; }

    public double Gold { get; private set; }

    public int Deaths { get; set; }

    public int Goals { get; set; }

    /// <summary>Takes over a run that has ended.</summary>
    public void Add(float distance, double gold)
    {
        Distance += distance;
        Gold += gold;
    }
}

namespace Tallowen.Run.Totals;

/// <summary>What all runs since the start of the program have brought together.</summary>
public sealed class RunTally
{
    public static RunTally Instance => RunningGame.Get<RunTally>();

    public float Distance { get; private set; }

    public double Gold { get; private set; }

    public int Deaths { get; set; }

    public int Goals { get; set; }

    /// <summary>The most stars that one of them earned.</summary>
    public int Stars { get; set; }

    /// <summary>The next run is the last one once more.</summary>
    public bool IsRepeated { get; set; }

    /// <summary>Asks once whether the run that begins is a repeated one.</summary>
    public bool TakeRepeat()
    {
        var isRepeated = IsRepeated;
        IsRepeated = false;
        return isRepeated;
    }

    /// <summary>Takes over a run that has ended.</summary>
    public void Add(float distance, double gold)
    {
        Distance += distance;
        Gold += gold;
    }
}

namespace Tallowen.Data.Tables;

/// <summary>Waiting time, price and number of prizes of a treasure box.</summary>
public sealed class TimeGachaboxConfig
{
    public TimeGachaboxType type;

    public bool isCountDown;

    public TimeSpan countDown;

    /// <summary>For each minute of waiting that is skipped.</summary>
    public FloatPayment unitPayment = new();

    public Payment payment = new();

    /// <summary>Prizes from the normal list.</summary>
    public int normalRandom;

    /// <summary>Prizes from the special list, drawn after the others.</summary>
    public int specialRandom;
}

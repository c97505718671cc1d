namespace Tallowen.Client.Contracts;

/// <summary>Offers the money that somebody lacks, over whatever he is doing.</summary>
public interface IQuickPayment
{
    static IQuickPayment? Instance => Scene.Find<IQuickPayment>();

    /// <summary>The offer has closed, whatever came of it.</summary>
    event Action? ExitDialog;

    /// <summary>Offers what covers the shortage; afterwards the caller may go on.</summary>
    void Open(CurrencyType currency, int amount, Action? bought = null);
}

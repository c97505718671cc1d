namespace Tallowen.Data.Tables;

/// <summary>What one piece of pet food gives and costs.</summary>
public sealed class ExpProvideData
{
    public int Exp { get; set; }

    /// <summary>In gold.</summary>
    public int Price { get; set; }
}

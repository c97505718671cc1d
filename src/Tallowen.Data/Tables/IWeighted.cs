namespace Tallowen.Data.Tables;

/// <summary>Something that is drawn more often the more it weighs.</summary>
public interface IWeighted
{
    int Weight { get; }

    /// <summary>The weights of its list up to and including its own.</summary>
    int TotalWeight { get; set; }
}

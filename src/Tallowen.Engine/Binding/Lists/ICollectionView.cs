namespace Tallowen.Engine.Binding.Lists;

/// <summary>Lets a view model choose and order the rows of its list without touching the list.</summary>
public interface ICollectionView
{
    /// <summary>Told after each <see cref="Refresh"/>.</summary>
    event Action ViewChanged;

    /// <summary>Items that passed the filter.</summary>
    int Count { get; }

    /// <summary>Null shows every item; it counts from the next <see cref="Refresh"/>.</summary>
    Predicate<object>? Filter { get; set; }

    /// <summary>Null leaves the order alone; it counts from the next <see cref="Refresh"/>.</summary>
    Comparison<object>? Sort { get; set; }

    void Refresh();
}

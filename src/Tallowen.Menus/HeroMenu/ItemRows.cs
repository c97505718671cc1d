using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Menus.HeroMenu;

/// <summary>Lists of heroes, pets and clothes: in which order they are shown, and the steps from one to the next.</summary>
public static class ItemRows
{
    /// <summary>What is owned first.</summary>
    public static readonly Comparison<object> OwnedFirst = static (one, other) => ((IComparable)one).CompareTo(other);

    /// <summary>A list has made its rows, or another one has.</summary>
    public static void Sort(ref ICollectionView? view, ICollectionView? next, Comparison<object>? order = null)
    {
        if (view is not null) view.Sort = null;
        view = next;
        if (next is not null) next.Sort = order ?? OwnedFirst;
    }

    /// <summary>Chooses the item that is shown before the chosen one.</summary>
    public static ICommand Previous<T>(Func<IReadOnlyCollection<T>> items, Func<T?> chosen)
        where T : OwnableItemModel => new RelayCommand(
            () => Choose(items(), chosen() is { } item ? item.Index - 1 : -1), () => items().Count > 0 && chosen() is { Index: > 0 });

    public static ICommand Next<T>(Func<IReadOnlyCollection<T>> items, Func<T?> chosen)
        where T : OwnableItemModel => new RelayCommand(
            () => Choose(items(), chosen() is { } item ? item.Index + 1 : 0),
            () => chosen() is not { } item || item.Index < items().Count - 1);

    private static void Choose<T>(IEnumerable<T> items, int index)
        where T : OwnableItemModel => items.FirstOrDefault(item => item.Index == index)?.SelectCommand?.Execute();
}

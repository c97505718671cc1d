using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Menus.HeroMenu;

/// <summary>Lists of heroes, pets and clothes: in which order they are shown.</summary>
public static class ItemRows
{
    /// <summary>What is owned first.</summary>
    public static readonly Comparison<object> OwnedFirst = static (one, other) => ((IComparable)one).CompareTo(other);

    /// <summary>A list has made its rows, or another one has.</summary>
    public static void Sort(ref ICollectionView? view, ICollectionView? next, Comparison<object>? order = null)
    {
        if (view is not null) view.Sort = null;
        view = next;
        if (next is null) return;
        next.Sort = order ?? OwnedFirst;
        next.Refresh();
    }
}

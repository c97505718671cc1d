namespace Tallowen.Engine.Binding.Lists;

/// <summary>An item that is told its place in a sorted list.</summary>
public interface ICollectionViewItem
{
    int Index { get; set; }
}

namespace Tallowen.Client.Items;

/// <summary>What a plain cell shows of an item.</summary>
public interface IShowItem
{
    string IconName { get; }

    string IconBgName { get; }

    string Grade { get; }
}

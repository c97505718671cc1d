namespace Tallowen.Client.Items;

/// <summary>A hero, pet or accessory as the boxes of new items and upgrades show it.</summary>
public interface IGrowthUpItemModel
{
    string AssetName { get; }

    int StarLevel { get; }

    int Level { get; }

    string Name { get; }

    string GradeImageName { get; }

    bool IsNew { get; }

    ItemType ModelItemType { get; }

    List<ISkillModel>? GetSkillItemList();
}
